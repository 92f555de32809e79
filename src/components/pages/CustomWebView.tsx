import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HtmlPage } from '@/platform/WebPage';
import { AppColors, AppFonts, normalize } from '@/theme';
import { faceRules } from '@/theme/face';

const look = `<style>
  ${faceRules}
  body { font: ${normalize(15)}px/1.65 ${AppFonts.FONT_FAMILY_REGULAR}, sans-serif; color: ${AppColors.DARL_GRAY}; }
  a { color: ${AppColors.THEME_PINK}; }
</style>`;

/** HTML from the server, as tall as its content, for a screen that scrolls by itself. */
export default function CustomWebView({ html }: { html: string }) {
  const [height, setHeight] = useState(1);
  return (
    <View style={styles.place}>
      <HtmlPage html={look + html} onHeight={setHeight} style={{ height }} />
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignSelf: 'stretch', paddingVertical: 5 } });
