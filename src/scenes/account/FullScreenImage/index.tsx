/*
 * Shows one picture or one video under a toolbar, as the route's type tells. The picture is drawn
 * here by a zoomable image, while the video address is handed to VideoPage, which picks the
 * player.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMainBook } from '@/components/bars/ToolBarMainBook';
import { ZoomableImage } from '@/components/pictures/ZoomableImage';
import type { ScreenProps } from '@/core/navigation/routes';
import { osName } from '@/platform/device';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';

import { VideoPage } from './VideoPage';

/** A picture to enlarge, or a video, over the whole screen. */
export default function FullScreenImage({ navigation, route }: ScreenProps<'FullScreenImage'>) {
  const spoken = useSpoken();
  // Only the exact type 'image' leads to the picture; any other type, or none, is treated as a
  // video. A picture without an address leaves just the toolbar.
  const { image_url = '', type } = route.params ?? {};
  return (
    <SafeAreaView style={styles.screen}>
      <ToolBarMainBook
        titleName="Viewed image"
        leftImage={pictures.ic_back}
        onLeftImagePress={() => navigation.goBack()}
      />
      <View style={styles.screen}>
        {type !== 'image' && <VideoPage address={image_url} />}
        {type === 'image' && !!image_url && (
          <ZoomableImage uri={image_url} label={spoken('Viewed image')} atTop={osName === 'ios'} />
        )}
      </View>
    </SafeAreaView>
  );
}

/**
 * Used twice, for the safe area and for the space below the toolbar, so both fill what is left.
 */
const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.white_pure } });
