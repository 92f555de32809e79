/*
 * Shows one tip, looked up by the user key and the day in the route parameters. useTip loads it
 * and drops a kind that can't be drawn; the screen then draws Tip for a value, a bare toolbar
 * after a failure, and hands the whole answer to Unready. Tip picks its layout from data_types.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMain } from '@/components/bars/ToolBarMain';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import CustomWebView from '@/components/pages/CustomWebView';
import { ZoomableImage } from '@/components/pictures/ZoomableImage';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { asLanguage } from '@/domain/language';
import type { TipItem } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { osName } from '@/platform/device';
import { facesOf } from '@/theme';
import { PnBookDetailsStyle as styles } from '@/theme/sheets/PnBookDetailsStyle';

import { useTip } from './useTip';

/** The tip of the day: a text, a picture or a film. */
export default function TodayTipsScreen({ navigation, route }: ScreenProps<'TodayTipsScreen'>) {
  // Without parameters the screen still renders: user_key stays undefined and the day becomes an
  // empty string.
  const { user_key, current_day = '', user_lang } = route.params ?? {};
  // Tip brings its own toolbar, so while there is no tip nothing offers a way back; the untitled
  // bar below fills that gap after a failed load.
  const tip = useTip(user_key, current_day);
  // The empty dependency list reports the screen once per mount, not at each load.
  useEffect(() => void analyticsForScreen('today_tips', 'today_tips', osName), []);

  return (
    <SafeAreaView style={styles.container}>
      {tip.value && (
        <Tip tip={tip.value} font={facesOf(asLanguage(user_lang)).regular} onBack={navigation.goBack} />
      )}
      {tip.state === 'failed' && (
        <ToolBarMain titleName="" leftImage={pictures.ic_back} onLeftImagePress={navigation.goBack} />
      )}
      <Unready of={tip} />
    </SafeAreaView>
  );
}

interface TipProps {
  tip: TipItem;
  /** Of the caption. */
  font: string;
  onBack: () => void;
}

function Tip({ tip: { title = '', data_types, media_url = '', description = '' }, font, onBack }: TipProps) {
  // The double negation turns an empty description into false, which React skips, so no empty
  // caption box appears. The text kind leaves caption out, because there the description is the
  // body itself.
  const caption = !!description && (
    <View style={styles.bottomDescriptionView}>
      <Text style={[styles.descriptionImageText, { fontFamily: font }]}>{description}</Text>
    </View>
  );
  const bar = <ToolBarMain titleName={title} leftImage={pictures.ic_back} onLeftImagePress={onBack} />;

  switch (data_types) {
    case 'image':
      return (
        <>
          <ToolBarMainSvgNew titleName={title} leftImage={pictures.arrow_left} onLeftImagePress={onBack} />
          <View style={styles.imageTypeMainContainer}>
            <ZoomableImage uri={media_url} label={title} />
            {caption}
          </View>
        </>
      );
    case 'text':
      return (
        <>
          {bar}
          <ScrollView style={own.fill} contentContainerStyle={styles.textTypeMainContainer}>
            <CustomWebView html={description} />
          </ScrollView>
        </>
      );
    case 'video':
      return (
        <>
          {bar}
          <View style={styles.videoTypeMainContainer}>
            <LinkPlayer link={media_url} />
            {caption}
          </View>
        </>
      );
    // useTip has already turned other kinds into undefined, so a tip from there doesn't get this
    // far.
    default:
      return null;
  }
}

const own = StyleSheet.create({ fill: { flex: 1 } });
