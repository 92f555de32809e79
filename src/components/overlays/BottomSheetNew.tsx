import { useEffect, useEffectEvent, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import {
  Image,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type ColorValue,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { useSpoken } from '@/platform/spoken';
import { AppColors } from '@/theme';
import { BottomSheetStyle } from '@/theme/sheets/BottomSheetStyle';

import { ModalLayer } from './ModalLayer';

export interface BottomSheetRef {
  show(): void;
  close(): void;
}

interface Props {
  ref?: Ref<BottomSheetRef>;
  /** What a screen reader calls it: its title. */
  label: string;
  /** Without it the sheet is as high as what it holds, and doesn't scroll. */
  height?: number;
  children?: ReactNode;
  /** The backdrop that dims the screen. */
  backgroundColor?: ColorValue;
  sheetBackgroundColor?: ColorValue;
  /** Of the two upper corners; 0 gives the usual ones. */
  radius?: number;
  showCloseIcon?: boolean;
  /** Only the sheet's own controls close it then. */
  isDisableBackTouch?: boolean;
  /** Takes the place of closing when she taps the backdrop or the close mark. */
  onClose?: () => void;
  /** The back button was pressed; without it the sheet stays. */
  onRequestClose?: () => void;
  /** Runs once the sheet has closed, whatever closed it. */
  closeFunction?: () => void;
  hasDraggableIcon?: boolean;
  dragIconColor?: ColorValue;
  dragIconStyle?: StyleProp<ViewStyle>;
  scrollable?: boolean;
  scrollContentContainerStyle?: StyleProp<ViewStyle>;
  scrollProps?: ScrollViewProps;
}

/** A tap's own effect stays to be seen for a moment before the sheet goes. */
const closesAfter = 400;

/** A panel that rises from the bottom edge; its owner opens and closes it through the reference. */
export function BottomSheetNew({
  ref,
  label,
  height,
  children,
  backgroundColor = AppColors.veil,
  sheetBackgroundColor = AppColors.white_pure,
  radius,
  showCloseIcon = true,
  isDisableBackTouch,
  onClose,
  onRequestClose,
  closeFunction,
  hasDraggableIcon,
  dragIconColor = '#A3A3A3',
  dragIconStyle,
  scrollable,
  scrollContentContainerStyle,
  scrollProps,
}: Props) {
  const spoken = useSpoken();
  const [modalVisible, setModalVisible] = useState(false);
  const [closing, setClosing] = useState(false);
  const { top, bottom } = useSafeAreaInsets();

  const show = () => {
    setClosing(false);
    setModalVisible(true);
  };
  const close = () => setClosing(true);
  const dismiss = () => (onClose ?? close)();
  useImperativeHandle(ref, () => ({ show, close }));

  const closed = useEffectEvent(() => {
    setClosing(false);
    setModalVisible(false);
    closeFunction?.();
  });
  useEffect(() => {
    if (!closing) return;
    const timer = setTimeout(() => closed(), closesAfter);
    return () => clearTimeout(timer);
  }, [closing]);

  const corner = radius || 10;
  const panel = {
    height: height === undefined ? ('auto' as const) : height + bottom,
    paddingBottom: bottom,
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
    backgroundColor: sheetBackgroundColor,
  };

  return (
    <ModalLayer visible={modalVisible} label={label} onBack={onRequestClose} animation="slide">
      <AboveKeyboard style={[BottomSheetStyle.wrapper, { paddingTop: top, backgroundColor }]}>
        {!isDisableBackTouch && (
          <Pressable
            style={BottomSheetStyle.background}
            role="button"
            aria-label={spoken('Close')}
            aria-hidden={showCloseIcon}
            tabIndex={showCloseIcon ? -1 : 0}
            onPress={dismiss}
          />
        )}
        {showCloseIcon && (
          <Pressable style={styles.close} role="button" aria-label={spoken('Close')} onPress={dismiss}>
            <Image source={pictures.ic_close} style={styles.closeImage} resizeMode="contain" />
          </Pressable>
        )}
        <View style={[BottomSheetStyle.container, styles.panel, panel]}>
          {hasDraggableIcon && (
            <View style={BottomSheetStyle.draggableContainer}>
              <View
                style={[BottomSheetStyle.draggableIcon, dragIconStyle, { backgroundColor: dragIconColor }]}
              />
            </View>
          )}
          {(scrollable ?? height !== undefined) ? (
            <ScrollView
              style={styles.content}
              contentContainerStyle={[styles.scrolled, scrollContentContainerStyle]}
              keyboardShouldPersistTaps="handled"
              nestedScrollEnabled
              // A keyboard scrolls a long text with its arrows.
              tabIndex={0}
              {...scrollProps}
            >
              {children}
            </ScrollView>
          ) : (
            children
          )}
        </View>
      </AboveKeyboard>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'center', padding: 2, marginBottom: 3 },
  closeImage: { width: 40, height: 40 },
  // gives way to the keyboard
  panel: { flexShrink: 1 },
  content: { flex: 1 },
  scrolled: { paddingBottom: 20 },
});
