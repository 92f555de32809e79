/*
 * Lets a row of short texts slide from beyond the right edge of the screen to beyond the left one.
 * The inner row is laid out first and reports its width, which then switches the motion on and
 * sets both its end and its duration.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Repeating } from '@/components/motion/Repeating';
import { Text } from '@/components/Text';
import { AppColors, AppFonts, screenWidth } from '@/theme';
import { LandingScreenStyle as sheet } from '@/theme/sheets/LandingScreenStyle';

const decorations = [
  [pictures.List_Chart, { bottom: 0, left: 0 }],
  [pictures.List_smileys, { top: 0, right: 0 }],
  [pictures.List_graph, { bottom: 0, right: 0 }],
  [pictures.List_star, { top: 0, left: 0 }],
  [pictures.List_activity, { bottom: 0, right: 0 }],
] as const;

/** A box crosses the window in so many milliseconds, however long the row is. */
const perWindow = 4000;

/** Why others trust us, passing by without end. */
export function TrustFactors({ factors }: { factors: { name?: string }[] }) {
  // Zero until the first layout, which holds the motion back while the end position isn't known.
  // On a screen of 400 with a row of 1200 the duration is 4000 * 1600 / 400 = 16000 ms.
  const [width, setWidth] = useState(0);
  // Has to stay below useState, since React needs the same hooks in the same order at each render.
  if (factors.length === 0) return null;
  return (
    <View style={styles.strip}>
      <Repeating
        isOn={width > 0}
        duration={(perWindow * (screenWidth + width)) / screenWidth}
        translateX={[screenWidth, -width]}
        style={styles.row}
      >
        <View style={styles.row} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          {factors.map(({ name = '' }, index) => {
            // The first word is set in the stronger face: 'Safe for you' gives 'Safe' and 'for
            // you'.
            const [first, ...rest] = name.split(' ');
            // From the sixth box on there is no entry; the empty array then leaves both names
            // undefined and the picture out.
            const [decoration, corner] = decorations[index] ?? [];
            return (
              <View key={index} style={[sheet.DetailBox, styles.box]}>
                {decoration && (
                  <Image source={decoration} style={[sheet.DetailBoxImage, styles.corner, corner]} />
                )}
                <Text style={sheet.DetailBoxheaderText}>
                  <Text style={styles.strong}>{`${first}  `}</Text>
                  {rest.join(' ')}
                </Text>
              </View>
            );
          })}
        </View>
      </Repeating>
    </View>
  );
}

const styles = StyleSheet.create({
  // In a row that may overflow, a phone gives the boxes the width of their texts.
  strip: { flexDirection: 'row', overflow: 'hidden', marginTop: 14 },
  row: { flexDirection: 'row', flexShrink: 0 },
  box: { overflow: 'hidden', paddingHorizontal: 38, backgroundColor: AppColors.white_pure },
  corner: { position: 'absolute' },
  strong: { fontFamily: AppFonts.FONT_FAMILY_EN_500 },
});
