/*
 * Renders the choice between "pregnant" and "planner" as two cards on a QuestionPage and keeps the
 * stored LMP date in step with the card tapped. The choice itself lives with the caller: a tap
 * goes through choose to onChoose and comes back as chosen, which marks the card. Continue goes
 * through goOn, which passes the choice on, or shows a hint and shakes the answers while there is
 * none. Local state holds just that failed attempt and whether an LMP date stored earlier is still
 * to be left alone.
 */
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { ShakeableView, type ShakeableRef } from '@/components/motion/ShakeableView';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { localDay } from '@/domain/day';
import type { Language } from '@/domain/language';
import type { Status } from '@/domain/pregnancy';
import { loginSupport, openChat } from '@/features/support/support';
import { keep } from '@/lib/kept';
import { getString } from '@/texts/onboardingQuestions';
import { AppColors, AppFonts, facesOf } from '@/theme';

import { OptionCard } from './OptionCard';
import { QuestionPage } from './QuestionPage';

/**
 * Handed to openChat as it stands, in English whatever the language of the page.
 */
const query = 'Hello, I have a query regarding login to Tavomi app.';

interface Props {
  language: Language;
  /**
   * Null as long as no card is chosen; goOn refuses to continue then.
   */
  chosen: Status | null;
  onChoose(status: Status): void;
  /** Whether the stored LMP may come from an earlier visit; the first tap on "pregnant" leaves that one. */
  keepsLmp?: boolean;
  /** Before the sign-in the steps are counted. */
  counted?: boolean;
  onBack(): void;
  onContinue(status: Status): void;
}

/** Asks whether she is pregnant or plans a baby. */
export function StatusQuestion({
  language,
  chosen,
  onChoose,
  keepsLmp = false,
  counted,
  onBack,
  onContinue,
}: Props) {
  // Takes keepsLmp as its first value, so a later change of the prop has no effect. It can turn
  // from true to false, but not back while the component is mounted.
  const [leavesLmp, setLeavesLmp] = useState(keepsLmp);
  const [missing, setMissing] = useState(false);
  const cards = useRef<ShakeableRef>(null);
  const { w300, w500 } = facesOf(language);
  // Needs both a refused attempt and no choice, so the hint goes as soon as the caller hands down
  // a chosen status.
  const wrong = missing && !chosen;

  const choose = (status: Status) =>
    whenOnline(() => {
      const lmp = status === 'planner' ? localDay(new Date()) : '';
      // With keepsLmp set, a tap on "pregnant" writes nothing and the stored date stays. A tap on
      // "planner" writes today's date and ends that exception, so a change to "pregnant"
      // afterwards replaces the date by ''. Without this the planner's date would remain as the
      // LMP of a pregnancy. onChoose does not wait for the write.
      if (status === 'planner' || !leavesLmp) void keep(AppKeys.lmpDate, lmp);
      if (status === 'planner') setLeavesLmp(false);
      setMissing(false);
      onChoose(status);
    });

  const goOn = () =>
    whenOnline(() => {
      if (chosen) return onContinue(chosen);
      setMissing(true);
      cards.current?.startShake();
    });

  // The count has 3 steps for a planner and 4 otherwise, also before a choice: a tap on "planner"
  // turns "Step 2 of 4" into "Step 2 of 3".
  return (
    <QuestionPage
      language={language}
      title={getString(language, 'status_selection_new_one')}
      description={getString(language, 'status_selection_new_two')}
      steps={counted ? { step: 2, steps: chosen === 'planner' ? 3 : 4, growing: [1, 2] } : undefined}
      onBack={onBack}
      onContinue={goOn}
      footer="Your data is safe and secure with us"
    >
      <ShakeableView ref={cards} style={styles.answers}>
        <View role="radiogroup" style={styles.answers}>
          {(['pregnant', 'planner'] as const).map((status) => {
            // The status is part of the text's key: "pregnant" reads preg_status_pregnant_1 for
            // the name and preg_status_pregnant_2 for the description, so a further status would
            // need both texts.
            const name = getString(language, `preg_status_${status}_1`);
            return (
              <OptionCard
                key={status}
                selected={status === chosen}
                wrong={wrong}
                onPress={() => choose(status)}
              >
                <View style={styles.card}>
                  <Image
                    source={status === 'pregnant' ? pictures.ic_pregnant_p : pictures.ic_planner_p}
                    style={styles.picture}
                  />
                  <View style={styles.texts}>
                    <Text style={[styles.name, { fontFamily: w500 }]}>{name}</Text>
                    <Text style={[styles.description, { fontFamily: w300 }]}>
                      {getString(language, `preg_status_${status}_2`)}
                    </Text>
                  </View>
                </View>
              </OptionCard>
            );
          })}
        </View>
        {wrong && (
          <View style={styles.hint} role="alert">
            <LineIcon name="hand" size={20} color={AppColors.ROYAL_GOLD} />
            <Text style={[styles.hintText, { fontFamily: w500 }]}>
              {getString(language, 'status_selection_new_three')}
            </Text>
          </View>
        )}
        <View style={styles.chat}>
          <Text style={styles.query}>Have any query?</Text>
          <Pressable role="link" style={styles.link} onPress={() => openChat(loginSupport, query)}>
            <Text style={styles.linkText}>chat with us</Text>
          </Pressable>
        </View>
      </ShakeableView>
    </QuestionPage>
  );
}

const styles = StyleSheet.create({
  answers: { gap: 12 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingTop: 8 },
  picture: { width: 104, height: 104 },
  texts: { flex: 1 },
  name: { fontSize: 18, lineHeight: 28, color: AppColors.black_new },
  description: { fontSize: 14, lineHeight: 21, color: AppColors.LIGHT_GRAY },
  hint: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  hintText: { flexShrink: 1, fontSize: 14, lineHeight: 22, color: AppColors.red_color },
  chat: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexWrap: 'wrap' },
  query: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    lineHeight: 22,
    color: AppColors.LIGHT_GRAY,
  },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 6 },
  linkText: {
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: 14,
    lineHeight: 22,
    color: AppColors.THEME_PINK,
    textDecorationLine: 'underline',
  },
});
