/*
 * Puts one text on the photo that can be written, coloured, dragged and removed. The parent says
 * whether it is active, while text, colour and place live here and are lost when it is unmounted.
 * While active, the input lies over an invisible copy of the same text, and that copy gives the
 * box its height; otherwise the copy is what she sees. A tap beside the box finishes the text, or
 * removes it if it is blank.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text, TextInput, type TextInputRef } from '@/components/Text';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, height_layout, scaleSize, width_layout } from '@/theme';
import { PhotoMemoryStyle as sheet } from '@/theme/sheets/PhotoMemoryStyle';

import { moveFrame, type Size } from './frames';
import { Holder } from './Holder';

interface Props {
  uid: string;
  /** She writes in it: it has its frame and its colours. Otherwise it is plain text on the photo. */
  isActive: boolean;
  /**
   * Gets this text's `uid` when she taps it to write, and null when she has finished.
   */
  onActivate(uid: string | null): void;
  removeTextComponent(uid: string): void;
}

/**
 * The names are also the keys for the spoken labels, and their order is that of the row. The
 * values serve as React keys there, so no two names may share a colour.
 */
const colours = {
  White: AppColors.white_pure,
  Red: AppColors.red_color,
  Green: '#00FF00',
  Blue: '#0000FF',
  Cyan: '#00FFFF',
  Yellow: '#ffff00',
  Pink: '#ff00ff',
  Black: AppColors.BLACK,
};

/** While she writes, keyboards and screen readers meet the field alone. */
const aroundField = { accessible: false, tabIndex: -1 } as const;

const widest = width_layout(100) - 20;
/** Grows with its text until the text has to break. */
const widthFor = (text: string) => Math.min(scaleSize(130) + scaleSize(10) * text.length, widest);

/** A text on the photo: written, coloured, dragged and removed. */
export function DragTextEdit({ uid, isActive, onActivate, removeTextComponent }: Props) {
  const spoken = useSpoken();
  const [text, setText] = useState('');
  const [color, setColor] = useState<string>(colours.White);
  const [place, setPlace] = useState({ x: width_layout(50) - 130, y: Math.trunc(height_layout(33.3)) - 50 });
  // An estimate that holds until `onLayout` brings the real size.
  const [layer, setLayer] = useState<Size>({ width: width_layout(100), height: height_layout(80) });
  // Only `move` reads it, so a ref will do: a new height needs no render of its own. The 60 counts
  // until the first layout.
  const height = useRef(60);
  const input = useRef<TextInputRef>(null);
  // An empty text gets `scaleSize(130)`, and each character adds `scaleSize(10)` until `widest` is
  // reached. It follows from the text and isn't stored, so it can't fall out of step with it.
  const width = widthFor(text);

  // Spaces alone count as no text, so finishing never leaves an invisible box on the photo.
  const leave = () => (text.trim() ? onActivate(null) : removeTextComponent(uid));
  /** A box that has grown wider than the room on its right moves left. */
  const write = (next: string) => {
    // `width` still belongs to the old text here, which is why the next line works out the width
    // for `next`. In a layer 400 wide, a box at 250 that grows to 200 moves to 400 - 200 = 200;
    // one wider than the layer stops at 0.
    setText(next);
    setPlace((at) => ({ ...at, x: Math.max(0, Math.min(at.x, layer.width - widthFor(next))) }));
  };
  // The current width and height come after the spread, so they win over those an earlier
  // `moveFrame` left in the place. The bounds reach `scaleSize(150)` beyond the layer on the
  // right, so the box can be dragged partly out there, but not on the other sides.
  const move = (dx: number, dy: number) =>
    setPlace((at) =>
      moveFrame({ ...at, width, height: height.current }, dx, dy, {
        x: 0,
        y: 0,
        width: layer.width + scaleSize(150),
        height: layer.height,
      }),
    );

  // The order of the children is the order of the layers: the surface that finishes the text comes
  // first, so the colours and the box above it keep their own touches. The outer views let touches
  // through where they have no child, which leaves the photo and other texts within reach. The
  // single space keeps the copy one line high while the text is empty.
  return (
    <View style={[StyleSheet.absoluteFill, styles.through, isActive && styles.above]}>
      {isActive && (
        <Pressable
          role="button"
          aria-label={spoken('Finish text')}
          style={StyleSheet.absoluteFill}
          onPress={leave}
        />
      )}
      {isActive && <ColourRow onSelect={setColor} />}
      <View style={[styles.layer, styles.through]} onLayout={(event) => setLayer(event.nativeEvent.layout)}>
        <Holder
          style={[styles.box, { left: place.x, top: place.y, width }]}
          onMove={move}
          onEnd={() => isActive && text.trim() && onActivate(null)}
        >
          <Pressable
            {...(isActive
              ? aroundField
              : { role: 'button', 'aria-label': spoken('Edit text: {{text}}', { text }) })}
            style={[styles.frame, isActive && styles.framed]}
            onLayout={(event) => {
              // The height comes from the text copy in the frame, so it grows as lines are added,
              // and the next `move` keeps the whole frame inside the layer.
              height.current = event.nativeEvent.layout.height;
            }}
            onPress={() => (isActive ? input.current?.focus() : onActivate(uid))}
          >
            <Text aria-hidden={isActive} style={[styles.text, { color }, isActive && styles.measure]}>
              {text || ' '}
            </Text>
            {isActive && (
              <View style={styles.cover}>
                <TextInput
                  ref={input}
                  aria-label={spoken('Text on the photo')}
                  style={[styles.text, styles.input, { color }]}
                  multiline
                  autoFocus
                  selectTextOnFocus
                  underlineColorAndroid="transparent"
                  value={text}
                  onChangeText={write}
                />
              </View>
            )}
          </Pressable>
          {isActive && (
            <Pressable
              role="button"
              aria-label={spoken('Remove text')}
              hitSlop={8}
              style={styles.close}
              onPress={() => removeTextComponent(uid)}
            >
              <LineIcon name="close" size={16} color={AppColors.BLACK} />
            </Pressable>
          )}
        </Holder>
      </View>
    </View>
  );
}

/**
 * Hands back the colour's value, not its name. The cast is needed because `Object.entries` gives
 * the names as plain strings.
 */
function ColourRow({ onSelect }: { onSelect(colour: string): void }) {
  const spoken = useSpoken();
  return (
    <View style={[sheet.selectColorContainer, styles.colours]}>
      {Object.entries(colours).map(([name, colour]) => (
        <Pressable
          key={colour}
          role="button"
          aria-label={spoken(name as keyof typeof colours)}
          hitSlop={{ top: 10, left: 8, bottom: 20, right: 8 }}
          style={({ pressed }) => [
            sheet.colorButton,
            styles.colour,
            { backgroundColor: colour, opacity: pressed ? 0.6 : 1 },
          ]}
          onPress={() => onSelect(colour)}
        />
      ))}
    </View>
  );
}

/**
 * `text` is shared by the copy and the input, so that both break their lines alike; a font or
 * padding set on one alone would make the box too high or too low for what she types. `measure`
 * uses opacity because a copy that is merely transparent still takes up its room.
 */
const styles = StyleSheet.create({
  through: { pointerEvents: 'box-none' },
  above: { zIndex: 2 },
  layer: { position: 'absolute', top: scaleSize(60), left: 0, right: 0, bottom: 0 },
  box: { position: 'absolute', padding: 7 },
  frame: { minHeight: scaleSize(60), justifyContent: 'center', borderWidth: 1, borderColor: 'transparent' },
  framed: { borderColor: AppColors.white_pure, backgroundColor: '#00000026' },
  text: {
    padding: 10,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 27,
    lineHeight: 34,
    letterSpacing: 2,
    textAlign: 'center',
  },
  measure: { opacity: 0 },
  // Touches go to the frame, which tells a press from a drag.
  cover: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  input: { flex: 1, overflow: 'hidden', outlineWidth: 0, textAlignVertical: 'center' },
  close: {
    position: 'absolute',
    top: -6,
    left: -6,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: AppColors.white_pure,
  },
  colours: { top: scaleSize(60), justifyContent: 'space-around', paddingHorizontal: 10 },
  colour: { marginHorizontal: 0, borderWidth: 0.7, borderColor: AppColors.LIGHT_GRAY },
});
