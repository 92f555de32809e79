/*
 * Draws a notice for an empty page: a looping animation, then a heading, a text and a button, each
 * only if given. It all sits in a scroll view whose content grows to fill the page, so a short
 * notice is centred and one too tall for the window can still be scrolled. No state is kept here;
 * a press on the button goes straight to the caller.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { AppColors, height_layout, width_layout } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { NamedAnimation } from '../motion/NamedAnimation';
import { Text } from '../Text';

interface Props {
  title?: string;
  text?: string;
  /**
   * `color` fills the background; without it `AppColors.DARL_GRAY` does.
   */
  button?: { label: string; onPress(): void; color?: string };
}

/** Fills a page that has nothing to show: a picture, why that is, and what she can do. */
export function Vacant({ title, text, button }: Props) {
  // The `!!` before title and text matters: an empty string would otherwise be left as a bare
  // child of a `View`, and React Native wants strings inside a `Text`.
  return (
    <View style={HomeStyle.containerGoodiesView}>
      <ScrollView
        style={styles.fill}
        contentContainerStyle={styles.scrolled}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        // Without a button a keyboard would have no way in to scroll it.
        tabIndex={button ? undefined : 0}
      >
        <View style={[HomeStyle.goodiesCategoryMainContainer, styles.page]}>
          <View style={[HomeStyle.middleAnimatedImgView, styles.picture]}>
            <NamedAnimation name="empty" autoPlay loop style={styles.animation} />
          </View>
          {!!title && (
            <Text style={HomeStyle.helloText} role="heading">
              {title}
            </Text>
          )}
          {!!text && <Text style={HomeStyle.chatDescription}>{text}</Text>}
          {button && (
            <Pressable
              role="button"
              style={[
                HomeStyle.openChatBox,
                styles.button,
                { backgroundColor: button.color ?? AppColors.DARL_GRAY },
              ]}
              onPress={button.onPress}
            >
              <Text style={HomeStyle.welcomeText}>{button.label}</Text>
            </Pressable>
          )}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1, alignSelf: 'stretch' },
  scrolled: { flexGrow: 1, justifyContent: 'center', paddingBottom: height_layout(10) },
  page: { paddingTop: 0, alignItems: 'center' },
  picture: { marginBottom: 20 },
  animation: { height: height_layout(30), width: width_layout(70) },
  button: { width: width_layout(50), minHeight: 44 },
});
