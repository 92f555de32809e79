/*
 * Shows a poll in a sliding layer and leads her through one or two steps. The question, its
 * loading state and its error come from outside; the two choices and the step are kept here.
 * Choosing an option asks followUpOf whether a second question belongs to it, and that decides
 * which question is shown and when Submit can be pressed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { Outline } from '@/components/illustrations/LineIcon';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import { Text } from '@/components/Text';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { followUpOf, type usePoll } from './usePoll';

/**
 * Takes its fields from what usePoll returns, so the page can spread the hook's result into the
 * component and a change in the hook shows up here as a type error.
 */
interface Props extends ReturnType<typeof usePoll> {
  onSubmit(): void;
  onClose(): void;
}

const pink = AppColors.LinerSecound;

/** One question before the workshop, and for some answers a second one. */
export function Poll({ poll, pollLoading, pollError, onSubmit, onClose }: Props) {
  const spoken = useSpoken();
  const [primary, setPrimary] = useState<string>();
  const [second, setSecond] = useState<string>();
  const [step, setStep] = useState(0);

  // Worked out anew in each render instead of being stored, so it can't disagree with the poll or
  // the first choice.
  const followUp = followUpOf(poll, primary);
  const shown = step ? followUp : poll;
  const chosen = step ? second : primary;
  const hasOptions = !!shown?.options?.length;
  // A question without options can be submitted at once. Otherwise an option must be chosen, and
  // on the first step it must be one without a follow-up. Say A has a follow-up and B has none: B
  // can be submitted directly, while A moves on to step 1 and waits for a choice there. Back on
  // step 0 A is still marked, but Submit stays off.
  const canSubmit = !pollLoading && (!hasOptions || (chosen !== undefined && (!!step || !followUp)));

  const handleOptionSelect = (option: string) => {
    if (step) return setSecond(option);
    setPrimary(option);
    // A second answer belongs to the first one, so any touch on the first step clears it, even on
    // the option that was already chosen.
    setSecond(undefined);
    // Asks with option and not with primary, which still holds the earlier choice until the next
    // render. Touching A again after Back therefore opens its follow-up once more.
    setStep(followUpOf(poll, option) ? 1 : 0);
  };

  // On the first step an empty box as wide as the Back button keeps the title centred. The place
  // in each key keeps the keys apart when two options have the same text.
  return (
    <ModalLayer label={spoken('Poll')} visible animation="slide" onBack={onClose}>
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <View style={styles.header}>
            {step ? (
              <HeaderButton
                label={spoken('Back')}
                d="M19.5 12H4.5M11 5.5L4.5 12L11 18.5"
                onPress={() => setStep(0)}
              />
            ) : (
              <View style={styles.side} />
            )}
            <Text role="heading" numberOfLines={2} style={styles.title}>
              {pollLoading ? 'Loading...' : shown?.question || 'No poll available'}
            </Text>
            <HeaderButton label="Close poll" d="M6 6L18 18M18 6L6 18" onPress={onClose} />
          </View>
          <ScrollView style={styles.options} role="radiogroup">
            {shown?.options?.map((option, i) => (
              <Pressable
                key={`${i} ${option}`}
                role="radio"
                aria-checked={option === chosen}
                onPress={() => handleOptionSelect(option)}
                style={[styles.option, option === chosen && styles.chosen]}
              >
                <View style={[styles.circle, option === chosen && { borderColor: pink }]}>
                  {option === chosen && <View style={styles.dot} />}
                </View>
                <Text style={styles.optionText}>{option}</Text>
              </Pressable>
            ))}
          </ScrollView>
          <Pressable role="button" disabled={!canSubmit} onPress={onSubmit}>
            <LinearGradient
              colors={canSubmit ? [AppColors.LinerFirst, pink] : ['#bbb', '#aaa']}
              style={styles.submit}
            >
              <Text style={styles.submitText}>Submit</Text>
            </LinearGradient>
          </Pressable>
          {!!pollError && (
            <Text role="alert" style={styles.error}>
              {pollError}
            </Text>
          )}
        </View>
      </View>
    </ModalLayer>
  );
}

const HeaderButton = ({ label, d, onPress }: { label: string; d: string; onPress(): void }) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={styles.side}>
    <Outline d={d} size={20} color="#111" />
  </Pressable>
);

/**
 * flexGrow 0 lets the options take just the height they need, so Submit follows right below them;
 * the card stops at 90% of the height and a longer list scrolls.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  card: {
    width: '100%',
    maxWidth: 720,
    maxHeight: '90%',
    padding: 16,
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
  },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: 14 },
  side: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: {
    flex: 1,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: 18,
    color: '#111',
  },
  options: { flexGrow: 0, marginBottom: 6 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 10,
    paddingHorizontal: 14,
    marginBottom: 10,
    borderWidth: 1,
    borderColor: '#eee',
    borderRadius: 12,
    backgroundColor: AppColors.white_pure,
  },
  chosen: { borderColor: pink, backgroundColor: '#FFE8EF' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderWidth: 2,
    borderColor: '#999',
    borderRadius: 9,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: pink },
  optionText: { flex: 1, fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 15, color: '#111' },
  submit: { alignItems: 'center', justifyContent: 'center', minHeight: 48, borderRadius: 10 },
  submitText: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: 15, color: AppColors.white_pure },
  error: {
    marginTop: 10,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 13,
    color: AppColors.ERROR_COLOR,
  },
});
