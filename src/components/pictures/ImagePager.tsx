/*
 * Shows pictures in a horizontal paging list, either bare or in a full-screen layer with a close
 * button, arrows, dots and a counter. The owner holds the index: swipes, arrows and dots all
 * report through `onIndex`, and the index that comes back moves the list. Refs tell a swipe from a
 * move that the list makes by itself, so that the two don't answer each other. Zoom is known in
 * two places, in the list to lock its scrolling and in each page to reset its picture once another
 * is shown.
 */
import { useEffect, useRef, useState } from 'react';
import {
  FlatList,
  Pressable,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useSpoken } from '@/platform/spoken';
import { AppColors, AppFonts, screenWidth } from '@/theme';

import { LightStatusBar } from '../bars/LightStatusBar';
import { LineIcon } from '../illustrations/LineIcon';
import { ModalLayer } from '../overlays/ModalLayer';
import { PageDots } from '../pages/PageDots';
import { Text } from '../Text';
import { ZoomableImage } from './ZoomableImage';
import { Spinner } from '../Spinner';

interface PagesProps {
  /** Their addresses; a picture without one shows a spinner. */
  images: (string | null | undefined)[];
  /** The picture shown; its owner keeps it. */
  index: number;
  /**
   * Must lead to a new `index`; the arrows and dots move nothing by themselves.
   */
  onIndex(index: number): void;
  /** Of the spinners. */
  color?: string;
  /** They stand at the top of their pages, not in the middle. */
  atTop?: boolean;
  onSwipeDown?(): void;
}

interface PagerProps extends PagesProps {
  visible: boolean;
  /**
   * Reached in three ways: going back from the layer, the close button, and a swipe down on a
   * picture.
   */
  onClose(): void;
  /** With it come the dots and the counter. */
  title?: string;
  /** Words beside the arrows. */
  labelled?: boolean;
}

/** Pictures side by side, each to be enlarged. An enlarged one can't be swiped away; moving on lets it shrink. */
export function ImagePages({ images, index, onIndex, color, atTop, onSwipeDown }: PagesProps) {
  const spoken = useSpoken();
  const list = useRef<FlatList>(null);
  // The place last reported or scrolled to, kept in a ref so that scroll events between two
  // renders compare with the latest value.
  const inView = useRef(index);
  /** Where the list moves by itself; the pictures that it passes are not shown. */
  const target = useRef<number | null>(null);
  // Zero until the first layout. The pages take it as a fixed height, and `extraData` makes the
  // list draw its rows again when it changes.
  const [height, setHeight] = useState(0);
  // The place of the enlarged picture. While it is set the list can't scroll, so a moving finger
  // drags the picture and not the list.
  const [large, setLarge] = useState<number | null>(null);
  // When the owner moves on, the lock is lifted during the render itself. The condition is false
  // in the render that follows, so this doesn't loop.
  if (large !== null && large !== index) setLarge(null);

  useEffect(() => {
    // After a swipe `scrolled` has already stored this index, and the list is where it should be.
    if (inView.current === index) return;
    inView.current = index;
    // Set before the scroll starts, because its events arrive while the list is still under way.
    // Going from 0 to 3, the events for 1 and 2 find 3 here and are ignored; otherwise each would
    // be reported and the owner's index would turn back.
    target.current = index;
    list.current?.scrollToOffset({ offset: index * screenWidth });
  }, [index]);

  const scrolled = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const page = Math.round(nativeEvent.contentOffset.x / screenWidth);
    // A bounce past either end gives places that don't exist: at a width of 400, offset -250
    // rounds to -1 and becomes 0.
    const next = Math.min(Math.max(page, 0), images.length - 1);
    // On arrival the list is free to report again. Nothing is reported for the arrival itself,
    // since `inView` already holds that place.
    if (target.current === next) target.current = null;
    if (target.current !== null || next === inView.current) return;
    inView.current = next;
    onIndex(next);
  };

  return (
    <View style={styles.pages} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <FlatList
        ref={list}
        horizontal
        pagingEnabled
        tabIndex={0}
        data={images}
        extraData={height}
        keyExtractor={(_, place) => String(place)}
        initialScrollIndex={index}
        getItemLayout={(_, place) => ({ length: screenWidth, offset: place * screenWidth, index: place })}
        // The neighbours of the picture in view are there before she comes to them.
        initialNumToRender={1}
        maxToRenderPerBatch={2}
        windowSize={3}
        scrollEnabled={large === null}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScrollBeginDrag={() => {
          // A finger may stop the list before it arrives. If the target stayed set, the swipes
          // that follow would go unreported until that very place came into view.
          target.current = null;
        }}
        onScroll={scrolled}
        renderItem={({ item, index: place }) => (
          <Page
            height={height}
            uri={item}
            label={spoken('Picture {{number}}', { number: place + 1 })}
            isShown={place === index}
            onZoom={(isLarge) => setLarge(isLarge ? place : null)}
            color={color}
            atTop={atTop}
            onSwipeDown={onSwipeDown}
          />
        )}
      />
    </View>
  );
}

interface PageProps {
  height: number;
  uri?: string | null;
  label: string;
  /**
   * Turning false while the picture is large is what resets the zoom.
   */
  isShown: boolean;
  onZoom(isLarge: boolean): void;
  color?: string;
  atTop?: boolean;
  onSwipeDown?(): void;
}

/**
 * The rest in `picture`, that is `atTop` and `onSwipeDown`, goes on to `ZoomableImage` untouched.
 */
function Page({ height, uri, label, isShown, onZoom, color = AppColors.THEME_PINK, ...picture }: PageProps) {
  const [isLarge, setLarge] = useState(false);
  // Serves as the key of `ZoomableImage`: a new number mounts it afresh, and a fresh one starts at
  // its normal size. The zoom lives inside that component, so it can't be set from here.
  const [shrunk, setShrunk] = useState(0);
  if (isLarge && !isShown) {
    setLarge(false);
    setShrunk(shrunk + 1);
  }
  // The page needs its own copy besides telling the list: the list clears its value as soon as the
  // index changes, while the page must still know that its picture has to shrink.
  const zoomed = (large: boolean) => {
    setLarge(large);
    onZoom(large);
  };

  return (
    <View style={{ width: screenWidth, height }} aria-hidden={!isShown}>
      {uri ? (
        <ZoomableImage key={shrunk} uri={uri} label={label} color={color} onZoom={zoomed} {...picture} />
      ) : (
        <Spinner size="large" color={color} style={styles.missing} />
      )}
    </View>
  );
}

/** Pictures over the whole screen; a swipe down closes it. */
export function ImagePager({ visible, onClose, title, labelled, ...pages }: PagerProps) {
  const spoken = useSpoken();
  const { images, index, onIndex } = pages;
  // With three pictures this is 2, so at index 2 the forward arrow is off and the counter reads 3
  // of 3. With none it is -1, and at index 0 both arrows are off.
  const last = images.length - 1;
  return (
    <ModalLayer label={title || spoken('Pictures')} visible={visible} onBack={onClose}>
      <SafeAreaView style={styles.screen}>
        <LightStatusBar />
        <View style={styles.head}>
          {!!title && (
            <Text style={styles.title} role="heading">
              {title}
            </Text>
          )}
          <Pressable role="button" aria-label={spoken('Close')} style={styles.close} onPress={onClose}>
            <LineIcon name="close" color={AppColors.white_pure} />
          </Pressable>
        </View>
        <ImagePages {...pages} color={AppColors.white_pure} onSwipeDown={onClose} />
        {!!title && (
          <PageDots
            count={images.length}
            current={index}
            onPick={onIndex}
            look={(isCurrent) => [styles.dot, isCurrent && styles.current]}
          />
        )}
        <View style={styles.foot}>
          <Step word={labelled && 'Previous'} disabled={index <= 0} onPress={() => onIndex(index - 1)} />
          {!!title && images.length > 0 && (
            <Text style={styles.counter}>{[index + 1, images.length].join(labelled ? ' / ' : '/')}</Text>
          )}
          <Step
            word={labelled && 'Next'}
            forward
            disabled={index >= last}
            onPress={() => onIndex(index + 1)}
          />
        </View>
      </SafeAreaView>
    </ModalLayer>
  );
}

interface StepProps {
  /**
   * Shown beside the arrow and read out as its label. Without it only the arrow is drawn, and the
   * label comes from `spoken`.
   */
  word?: string | false;
  forward?: boolean;
  disabled: boolean;
  onPress(): void;
}

/**
 * In the list of styles `pressed` comes last, since it replaces the background that `step` sets.
 * `forward` reverses the row, which puts the word before its arrow.
 */
const Step = ({ word, forward, disabled, onPress }: StepProps) => {
  const spoken = useSpoken();
  return (
    <Pressable
      role="button"
      aria-label={word || spoken(forward ? 'Next' : 'Previous')}
      disabled={disabled}
      style={({ pressed }) => [
        styles.step,
        forward && styles.forward,
        disabled && styles.off,
        pressed && styles.pressed,
      ]}
      onPress={onPress}
    >
      <LineIcon name={forward ? 'right' : 'left'} size={20} color={AppColors.white_pure} />
      {!!word && <Text style={styles.word}>{word}</Text>}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  pages: { flex: 1 },
  missing: { flex: 1 },
  screen: { flex: 1, backgroundColor: '#0D0D0D' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingLeft: 20,
    paddingRight: 8,
    paddingVertical: 6,
  },
  title: { flex: 1, fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: 17, color: AppColors.white_pure },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: '#FFFFFF47' },
  current: { width: 20, backgroundColor: AppColors.THEME_PINK },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 6,
    paddingBottom: 20,
    paddingHorizontal: 20,
  },
  counter: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: 14, color: '#FFFFFFB3' },
  step: {
    minWidth: 48,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: '#FFFFFF2E',
  },
  forward: { flexDirection: 'row-reverse' },
  off: { opacity: 0.35 },
  pressed: { backgroundColor: '#FFFFFF47' },
  word: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 14, color: AppColors.white_pure },
});
