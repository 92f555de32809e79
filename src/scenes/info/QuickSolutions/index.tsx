/*
 * Shows one daily problem with its description and YouTube videos, and chips to switch to related
 * solutions. The route's params fill the page at once, while useSolutions loads the related ones;
 * a tap on a chip replaces the shown problem in state. A second piece of state holds the link of
 * the video being played, and the dialog is open as long as that link is not empty. If loading
 * fails, the problem from the params stays readable and the failure is shown below it.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Loader } from '@/components/overlays/Loader';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import CustomWebView from '@/components/pages/CustomWebView';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import type { Problem, ProblemVideo } from '@/domain/records/user';
import { videoLink } from '@/domain/videoLink';
import { Unready } from '@/features/content/Unready';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { osName } from '@/platform/device';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';

import { QuickSolutionStyle as styles } from './QuickSolutionStyle';
import { useSolutions } from './useSolutions';

/** What helps with a daily problem, and the solutions to those like it. */
export default function QuickSolutions({
  navigation,
  route: { params = {} },
}: ScreenProps<'QuickSolutions'>) {
  // The params count for the first render only; afterwards the chips alone change what is shown.
  // `??` replaces a missing title or description but leaves an empty one as it is.
  const [shown, setShown] = useState<Problem>({
    id: params.dailyProblemId,
    problem_name: params.dailyProblemTitle ?? 'Default Title',
    problem_description: params.dailyProblemDescription ?? 'Default Description',
    problem_banner: params.dailyProblemBanner,
    daily_problem_videos: params.dailyProblemVideo,
  });
  // An empty string means that no video is open.
  const [video, setVideo] = useState('');
  // Looked up by the heading from the route and not by the problem on show, so the row of chips
  // stays the same when another is chosen.
  const { solutions, loaded } = useSolutions(params.dailyProblem);
  // Accepts a single address or a list: 'a' becomes ['a'] and gives 'a', ['a', 'b'] is flattened
  // and also gives 'a'. With no banner or an empty list it is undefined, and the pink ground of
  // the banner shows instead.
  const banner = [shown.problem_banner].flat()[0];
  const videos = shown.daily_problem_videos?.filter(isYoutube) ?? [];

  // `void` makes the effect return undefined, since React would take any other returned value for
  // a cleanup function.
  useEffect(() => void analyticsForScreen('QuickSolution', 'QuickSolution', osName), []);

  // A chip is marked by comparing ids, and the check for undefined comes first because two
  // problems without an id would otherwise count as the same one.
  return (
    <SafeAreaView style={styles.screen}>
      <ToolBarNew titleName="Quick Solutions" onLeftImagePress={() => navigation.goBack()} />
      <View style={styles.banner}>
        {!!banner && <Image source={{ uri: banner }} style={StyleSheet.absoluteFill} resizeMode="cover" />}
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.chipRow}
          contentContainerStyle={styles.chips}
        >
          {solutions.map((solution, place) => (
            <Chip
              key={place}
              name={solution.problem_name}
              isShown={solution.id !== undefined && solution.id === shown.id}
              onPress={() => setShown(solution)}
            />
          ))}
        </ScrollView>
      </View>
      <View style={styles.panel}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <Text style={styles.title} role="heading">
            {shown.problem_name}
          </Text>
          <CustomWebView html={shown.problem_description ?? ''} />
          {videos.length > 0 && <Videos videos={videos} onPress={setVideo} />}
          {loaded.state === 'failed' && <Unready isSection of={loaded} />}
        </ScrollView>
      </View>
      <Loader isLoading={loaded.state === 'loading'} />
      <VideoDialog link={video} onClose={() => setVideo('')} />
    </SafeAreaView>
  );
}

/**
 * A video for which videoLink gives nothing is dropped as well, because undefined is not
 * 'youtube'.
 */
const isYoutube = ({ video_url }: ProblemVideo) => videoLink(video_url, true)?.kind === 'youtube';

const Chip = ({ name, isShown, onPress }: { name?: string; isShown: boolean; onPress(): void }) => (
  <Pressable
    role="button"
    aria-pressed={isShown}
    style={({ pressed }) => [styles.chip, isShown && styles.chosen, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text style={[styles.chipText, isShown && styles.chosenText]}>{name}</Text>
  </Pressable>
);

/**
 * The spoken label counts from one, so the card at index 0 is announced with number 1. The cards
 * show no title, which makes this label the only words a screen reader gets for them.
 */
const Videos = ({ videos, onPress }: { videos: ProblemVideo[]; onPress(link: string): void }) => {
  const spoken = useSpoken();
  return (
    <>
      <Text style={styles.heading} role="heading">
        RECOMMENDED VIDEO
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.videos}>
        {videos.map(({ video_url = '', thumbnail_image }, place) => (
          <Pressable
            key={place}
            role="button"
            aria-label={spoken('Play video {{number}}', { number: place + 1 })}
            style={({ pressed }) => [styles.video, pressed && styles.pressed]}
            onPress={() => onPress(video_url)}
          >
            {!!thumbnail_image && (
              <Image source={{ uri: thumbnail_image }} style={StyleSheet.absoluteFill} resizeMode="cover" />
            )}
            <View style={styles.play}>
              <LineIcon name="play" size={26} color={AppColors.white_pure} />
            </View>
          </Pressable>
        ))}
      </ScrollView>
    </>
  );
};

/**
 * Visibility follows from `link`, so there is no separate flag to keep in step: the back action
 * and the Close button both call `onClose`, which empties the link. The veil itself has no press
 * handler.
 */
const VideoDialog = ({ link, onClose }: { link: string; onClose(): void }) => {
  const spoken = useSpoken();
  return (
    <ModalLayer label={spoken('Video')} visible={!!link} onBack={onClose}>
      <View style={styles.veil}>
        <View style={styles.dialog}>
          <LinkPlayer strict link={link} height={styles.player.height} />
          <Pressable
            role="button"
            style={({ pressed }) => [styles.close, pressed && styles.pressed]}
            onPress={onClose}
          >
            <Text style={styles.closeText}>Close</Text>
          </Pressable>
        </View>
      </View>
    </ModalLayer>
  );
};
