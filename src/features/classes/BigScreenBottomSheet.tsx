/*
 * Shows a sheet from the bottom with two steps: a link to open on the larger screen, and a pairing
 * code to enter there. The caller owns the visibility and supplies the link and the code; the
 * backdrop, the back action and the closing button all just call its close handler. Copying,
 * sharing and opening go through the platform helpers. The only state kept here is whether the
 * link failed to open, which shows a dialog.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { IconButton } from '@/components/IconButton';
import { Dialog } from '@/components/overlays/Dialog';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import { copyText } from '@/platform/clipboard';
import { openOutside } from '@/platform/links';
import { shareText } from '@/platform/share';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

interface Props {
  visible: boolean;
  /**
   * Without it, closing does nothing, because the sheet never hides itself: it waits for the
   * visible flag to change.
   */
  onClose?(): void;
  /**
   * When left out it becomes an empty string, and the link row then ignores opening, copying and
   * sharing.
   */
  displayUrl?: string;
  pairingCode?: string;
  /**
   * Shown as given. The sheet runs no clock, so a caller with another validity has to pass its own
   * text.
   */
  validityText?: string;
}

/** How to go on watching on a television or laptop. English in every language of the app. */
export function BigScreenBottomSheet({
  visible,
  onClose = () => undefined,
  displayUrl = '',
  pairingCode = '',
  validityText = '(Valid for 5 mins)',
}: Props) {
  // Translates the labels for screen readers, while the visible texts stay as written.
  const spoken = useSpoken();
  const copyCode = async () => {
    // The message waits for the copy to report success, so a failed copy is not announced as done.
    if (await copyText(pairingCode)) fireSnackbar('Pairing code copied');
  };

  // The backdrop comes before the panel, so the panel lies over it and a tap on the panel does not
  // close the sheet. The panel takes at most 90% of the height, which leaves a strip of backdrop
  // to tap, and longer content scrolls inside it.
  return (
    <ModalLayer label="Attend on Big Screen" visible={visible} onBack={onClose} animation="slide">
      <Pressable style={styles.backdrop} role="button" aria-label={spoken('Close')} onPress={onClose} />
      <SafeAreaView edges={['bottom']} style={styles.panel}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.bar} />
          <Text role="heading" style={styles.title}>
            Attend on Big Screen
          </Text>
          <Text style={[styles.text, styles.centred]}>
            Follow these quick steps to start watching on your TV or laptop.
          </Text>

          <Text style={styles.step}>Step 1</Text>
          <Text style={styles.text}>Open this link on your Laptop/TV:</Text>
          <CopyShareRow
            label="Display URL"
            value={displayUrl}
            shareMessagePrefix="Open this link on your TV:"
          />

          <Text style={styles.step}>Step 2</Text>
          <Text style={styles.text}>Enter this Pairing Code:</Text>
          <View style={[styles.row, styles.codeRow]}>
            <Text selectable style={styles.code}>
              {pairingCode}
            </Text>
            <IconButton
              icon="copy"
              label={spoken('Copy the pairing code')}
              color={AppColors.THEME_PINK}
              onPress={() => void copyCode()}
            />
          </View>
          <Text style={styles.validity}>{validityText}</Text>

          <PinkButton title="Got it" style={styles.done} textStyle={styles.doneText} onPress={onClose} />
        </ScrollView>
      </SafeAreaView>
    </ModalLayer>
  );
}

interface RowProps {
  label?: string;
  value: string;
  shareMessagePrefix: string;
}

/**
 * One row for a link: tapping the text opens it, and the two icons copy or share it. The row keeps
 * its own failure state, so the sheet need not know about it.
 */
function CopyShareRow({ label, value, shareMessagePrefix }: RowProps) {
  const spoken = useSpoken();
  const [hasFailed, setFailed] = useState(false);
  const handleOpenLink = async () => {
    // An empty value stops at the first test, so it neither opens anything nor counts as a
    // failure. The flag stays set until the dialog is dismissed.
    if (value && !(await openOutside(value))) setFailed(true);
  };
  const handleCopy = async () => {
    if (value && (await copyText(value))) fireSnackbar('Link copied to clipboard');
  };
  // Joins prefix and link with one space, as in "Open this link on your TV:" followed by the link.
  // With an empty prefix the trim removes the leading space.
  const handleShare = () => value && shareText(`${shareMessagePrefix} ${value}`.trim());

  // Only the caption and the link are inside the first pressable, so the icons beside it take
  // their own taps. The link is cut to one line on screen, but the full value is opened, copied
  // and shared.
  return (
    <View style={styles.row}>
      <Pressable role="link" style={styles.link} onPress={() => void handleOpenLink()}>
        {!!label && <Text style={styles.caption}>{label}</Text>}
        <Text style={styles.url} numberOfLines={1}>
          {value}
        </Text>
      </Pressable>
      <IconButton
        icon="copy"
        label={spoken('Copy the link')}
        color={AppColors.THEME_PINK}
        onPress={() => void handleCopy()}
      />
      <IconButton
        icon="share"
        label={spoken('Share the link')}
        color={AppColors.THEME_PINK}
        onPress={() => void handleShare()}
      />
      <Dialog
        visible={hasFailed}
        title="Error"
        text="Could not open the link"
        onBack={() => setFailed(false)}
        actions={[{ label: 'OK', onPress: () => setFailed(false) }]}
      />
    </View>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium, FONT_FAMILY_EN_700: bold } = AppFonts;

/**
 * The automatic top margin pushes the panel to the bottom edge. The link and the code share the
 * row style; the code's own style comes later in the array, so its background wins.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: AppColors.veil },
  panel: {
    maxHeight: '90%',
    marginTop: 'auto',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: AppColors.white_pure,
  },
  content: { padding: 20, paddingTop: 12 },
  bar: {
    alignSelf: 'center',
    width: 48,
    height: 5,
    marginBottom: 16,
    borderRadius: 3,
    backgroundColor: AppColors.THEME_PINK,
  },
  title: { fontFamily: bold, fontSize: 20, textAlign: 'center', color: AppColors.headerColorP },
  text: { marginTop: 4, fontFamily: regular, fontSize: 14, lineHeight: 21, color: AppColors.LIGHT_GRAY },
  centred: { textAlign: 'center' },
  step: {
    marginTop: 20,
    fontFamily: bold,
    fontSize: 12,
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: AppColors.THEME_PINK,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 8,
    paddingLeft: 14,
    paddingRight: 4,
    borderRadius: 14,
    backgroundColor: AppColors.WHITE,
  },
  link: { flex: 1, minHeight: 56, justifyContent: 'center' },
  caption: {
    fontFamily: medium,
    fontSize: 10,
    letterSpacing: 0.6,
    textTransform: 'uppercase',
    color: AppColors.LIGHT_GRAY,
  },
  url: { marginTop: 2, fontFamily: medium, fontSize: 14, color: AppColors.headerColorP },
  codeRow: { minHeight: 60, backgroundColor: AppColors.LIGHT_PINK },
  code: { flex: 1, fontFamily: bold, fontSize: 26, letterSpacing: 4, color: AppColors.headerColorP },
  validity: { marginTop: 6, fontFamily: regular, fontSize: 12, color: AppColors.LIGHT_GRAY },
  done: { minHeight: 48, marginTop: 20, borderRadius: 24 },
  doneText: { fontFamily: bold },
});
