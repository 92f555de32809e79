import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { dataNotFoundAPI } from '@/api';
import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { useAccountCall } from '@/core/session/session';
import { restartApp } from '@/platform/restart';
import { AppColors, height_layout, width_layout } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

interface Props {
  /** 0: the request failed or was not made. Anything else: the server had nothing to show. */
  statusCode?: number;
  currentDay?: number | string | null;
  /** Names the missing content in a report. */
  segment?: string | null;
}

const texts = {
  failed: {
    title: 'Oops!\nSomething went wrong',
    text: 'Please check your network connection or just restart an app for better experiance',
  },
  empty: {
    title: 'Trust me, it is empty!',
    text: 'No Data found. Try after some time or report us by clicking button below',
  },
};

/** Stands in place of a screen's content when there is none. */
export default function NoData({ statusCode, currentDay, segment }: Props) {
  const [isReported, setReported] = useState(false);
  const { busy, run } = useAccountCall();

  if (currentDay == null || currentDay === '' || !segment) return null;

  const report = async () => {
    if (isReported) return fireSnackbar('It is already reported');
    const answer = await run(({ token }) => dataNotFoundAPI(currentDay, segment, token));
    if (!answer) return;
    setReported(true);
    fireSnackbar('Thank you for reporting. We will look in to this.');
  };

  const failed = statusCode === 0;
  const { title, text } = failed ? texts.failed : texts.empty;
  const button = failed
    ? { label: 'RESTART', onPress: restartApp }
    : { label: isReported ? 'REPORTED' : 'REPORT US', onPress: report };

  return (
    <View style={HomeStyle.containerGoodiesView}>
      <ScrollView
        style={styles.fill}
        contentContainerStyle={styles.scrolled}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
      >
        <View style={[HomeStyle.goodiesCategoryMainContainer, styles.page]}>
          <View style={HomeStyle.middleAnimatedImgView}>
            <NamedAnimation name="empty" autoPlay loop style={styles.animation} />
          </View>
          <Text style={[HomeStyle.helloText, { marginTop: 20 }]} role="heading">
            {title}
          </Text>
          <Text style={HomeStyle.chatDescription}>{text}</Text>
          <Pressable
            role="button"
            style={[
              HomeStyle.openChatBox,
              styles.button,
              { backgroundColor: isReported ? AppColors.GREEN : AppColors.DARL_GRAY },
            ]}
            onPress={button.onPress}
          >
            <Text style={HomeStyle.welcomeText}>{button.label}</Text>
          </Pressable>
        </View>
      </ScrollView>
      <Loader isLoading={busy} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignSelf: 'stretch' },
  scrolled: { flexGrow: 1, justifyContent: 'center', paddingBottom: height_layout(10) },
  page: { paddingTop: 0, alignItems: 'center' },
  animation: { height: height_layout(30), width: width_layout(70) },
  button: { width: width_layout(50) },
});
