/*
 * Shows the first tutorial of an activity in a modal layer, with a player for its link and a
 * scrolling web view for its text. `hasHelp` reads the same entry, so a caller can ask it
 * beforehand whether there is anything to open. Visibility belongs to the caller: the Close button
 * and the layer's back action both just call `onClose`.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { ModalLayer } from '@/components/overlays/ModalLayer';
import CustomWebView from '@/components/pages/CustomWebView';
import { Text } from '@/components/Text';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { useSpoken } from '@/texts/spoken';
import { AppColors, height_layout } from '@/theme';
import { ModuleLandingStyle as sheet } from '@/theme/sheets/ModuleLandingStyle';

/**
 * Derived from the launch parameters, so the type follows any change made there.
 */
type Tutorials = ModuleLaunchParams['tutorialsInfo'];

/** Whether an activity has help to show. */
export const hasHelp = (tutorials: Tutorials): boolean => {
  // Entries after the first are ignored. A missing or empty list gives false, and so does an entry
  // whose content and url are both empty; one of the two is enough for true.
  const tutorial = tutorials?.[0];
  return !!(tutorial?.content || tutorial?.url);
};

interface Props {
  visible: boolean;
  tutorials: Tutorials;
  /** Off for a video that speaks for itself. */
  hasHeading?: boolean;
  onClose(): void;
}

/** How an activity is done: a video and a text. */
export function HelpWindow({ visible, tutorials, hasHeading = true, onClose }: Props) {
  const spoken = useSpoken();
  // May be undefined, as nothing here insists on `hasHelp`; the text part is then left out and the
  // player gets no link.
  const tutorial = tutorials?.[0];
  return (
    <ModalLayer label={spoken('Help')} visible={visible} onBack={onClose}>
      <View style={styles.veil}>
        <View style={[sheet.modalContent, styles.card]}>
          {hasHeading && (
            <Text style={sheet.modalTitle} role="heading">
              Help
            </Text>
          )}
          <LinkPlayer link={tutorial?.url} share={0.25} />
          {!!tutorial?.content && (
            <ScrollView style={styles.text}>
              <CustomWebView html={tutorial.content} />
            </ScrollView>
          )}
          <Pressable
            role="button"
            onPress={onClose}
            style={({ pressed }) => [sheet.modalButton, styles.button, pressed && styles.pressed]}
          >
            <Text style={sheet.modalButtonText}>Close</Text>
          </Pressable>
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * A scroll view grows by default, so `flexGrow: 0` lets a short text take just the height it
 * needs, and `maxHeight` makes a long one scroll and keeps Close within reach. `card` and `button`
 * stand after the shared sheet's styles in their arrays and so override its borders and sizes.
 */
const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: AppColors.modelBackground,
  },
  card: { maxWidth: '100%', alignItems: 'center', borderWidth: 0, borderRadius: 20 },
  text: { alignSelf: 'stretch', flexGrow: 0, maxHeight: height_layout(35), marginTop: 8 },
  button: { width: 'auto', minWidth: 120, height: 44 },
  pressed: { opacity: 0.8 },
});
