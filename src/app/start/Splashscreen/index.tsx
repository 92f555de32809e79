/*
 * Draws the brand while useLaunch works out where the app goes; the navigating is done in that
 * hook, and this screen only reads the two values it returns. Until the hook has found that this
 * is not a first run, the page is plain white. After that the layout depends on the partner's
 * logo: with one, the logo and slogan stand above the animation and the product name below;
 * without one, the app's own name stands above and the slogan below.
 */
import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';

import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Text } from '@/components/Text';
import type { Navigation } from '@/core/navigation/routes';
import { dodador } from '@/texts/messages';
import { AppColors, height_layout, normalize, verticalScale, width_layout } from '@/theme';
import { SplashStyle as styles } from '@/theme/sheets/SplashStyle';
import { StylesDrawerComponent } from '@/theme/sheets/StylesDrawerComponent';

import { useLaunch } from './useLaunch';

const slogan = '"Companion for stress free pregnancy"';
/**
 * Comes after quorvelText in the style arrays, so its font size wins over the one in the sheet.
 */
const product = { fontSize: normalize(20) };

/** The first screen of every launch: shows the brand while the start route is chosen. */
export default function Splashscreen({ navigation }: { navigation: Navigation }) {
  const { isFirstRun, partnerLogo } = useLaunch(navigation);
  // Undefined means that the stored flag has not been read yet, or that this is a first run and
  // the hook is moving on to another screen. Testing for falsiness instead would treat both the
  // same as false and flash the brand.
  if (isFirstRun !== false) return <View style={{ flex: 1, backgroundColor: AppColors.white_pure }} />;

  return (
    <View style={styles.containerView}>
      {partnerLogo ? (
        <View style={[styles.bottomWelcomeTextView, { flex: 1.5, marginBottom: 30 }]}>
          <View style={StylesDrawerComponent.versionInfoView}>
            <PartnerLogo uri={partnerLogo} />
            <Text style={[styles.splashSubtitleText, { marginTop: verticalScale(5) }]}>{slogan}</Text>
          </View>
        </View>
      ) : (
        <View style={styles.upperLogoTextView}>
          <Text style={styles.quorvelText}>Dodador</Text>
          <Text style={styles.dodadorText}>{dodador}</Text>
        </View>
      )}
      <View style={styles.middleAnimatedImgView}>
        <View style={{ height: height_layout(35), width: width_layout(70) }}>
          <NamedAnimation name="splash" autoPlay loop style={{ flex: 1 }} />
        </View>
      </View>
      {partnerLogo ? (
        <View style={[styles.bottomWelcomeTextView, { flex: 1.5 }]}>
          <View style={StylesDrawerComponent.versionInfoView}>
            <Text
              style={[
                StylesDrawerComponent.inAssociationText,
                { fontSize: normalize(13), color: AppColors.LIGHT_GRAY },
              ]}
            >
              Powered by
            </Text>
            <Text style={[styles.quorvelText, product]}>
              Tavo<Text style={[styles.quorvelText, product, { color: AppColors.THEME_PINK }]}>mi</Text>
            </Text>
          </View>
        </View>
      ) : (
        <View style={[styles.bottomWelcomeTextView, { flex: 0.7 }]}>
          <Text style={styles.splashSubtitleText}>{slogan}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * An image from an address has no size of its own in the layout, so the width is fixed and the
 * height follows from the ratio measured here. A logo of 300 by 100 gives 3, and is a third as
 * high as it is wide. Until the size is known, or if it can't be read, the ratio of 1 keeps a
 * square box.
 */
function PartnerLogo({ uri }: { uri: string }) {
  const [ratio, setRatio] = useState(1);
  useEffect(() => {
    Image.getSize(
      uri,
      (width, height) => height > 0 && setRatio(width / height),
      () => undefined,
    );
  }, [uri]);
  return (
    <Image
      source={{ uri }}
      resizeMode="contain"
      style={{ width: width_layout(42), aspectRatio: ratio, marginTop: 20 }}
    />
  );
}
