/*
 * Shows a button that opens a warning dialog, and deletes the account only from that dialog's
 * second action. Opening and cancelling share one toggle, while the deletion runs through
 * `useAccountCall`, whose busy state goes to the dialog. When the server has answered, the session
 * is ended with the answer's message; nothing here closes the dialog on that path.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';

import { deleteUserProfileAccount } from '@/api';
import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Dialog } from '@/components/overlays/Dialog';
import { Text } from '@/components/Text';
import { endSession, useAccountCall } from '@/core/session/session';
import { whenOnline } from '@/core/whenOnline';
import type { Language } from '@/domain/language';
import type { Num } from '@/domain/records/envelope';
import { getString } from '@/texts/profile';
import { AppColors, AppFonts, facesOf } from '@/theme';

/**
 * `language` picks the words and the typeface of the dialog's question. `userKey` says whose
 * account goes; without it the signed-in user's own key is taken.
 */
interface Props {
  language: Language;
  userKey?: Num;
}

/** Deletes her account for good, once she has confirmed it. */
export function DeleteAccount({ language, userKey }: Props) {
  const [isModalRemoveAccount, setModalRemoveAccount] = useState(false);
  const { busy, run } = useAccountCall();
  // These faces are for the two texts from `getString`. The button, the title and the actions are
  // fixed English words and don't change with the language.
  const { w400, w500 } = facesOf(language);

  // The button, Cancel and the dialog's back action all come through here. Flipping the latest
  // value instead of a remembered one keeps it right when `whenOnline` runs the function later
  // than the press.
  const toggleModalRemoveAccount = () => void whenOnline(() => setModalRemoveAccount((shown) => !shown));
  const _callDeleteAccount = async () => {
    // `??` falls back only on null or undefined, so a key of 0 or '' would be sent as it is. The
    // token is always that of the user whom `run` hands in.
    const answer = await run((user) => deleteUserProfileAccount(user.token, userKey ?? user.user_key));
    // Without an answer the session goes on and the dialog stays open, so she can try again or
    // cancel.
    if (answer) void endSession('deleted', answer.message);
  };

  return (
    <>
      <Pressable
        role="button"
        onPress={toggleModalRemoveAccount}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <LineIcon name="bin" size={20} color={AppColors.ERROR_COLOR} />
        <Text style={styles.label}>Delete Account</Text>
      </Pressable>
      <Dialog
        visible={isModalRemoveAccount}
        icon={<Image source={pictures.ic_warning} style={styles.warning} />}
        title="Warnings!"
        onBack={toggleModalRemoveAccount}
        actions={[
          { label: 'Cancel', onPress: toggleModalRemoveAccount },
          { label: 'Delete Account', onPress: () => void _callDeleteAccount() },
        ]}
        busy={busy}
      >
        <Text style={[styles.question, { fontFamily: w500 }]}>
          {getString(language, 'delete_account_title')}
        </Text>
        <Text style={[styles.text, { fontFamily: w400 }]}>
          {getString(language, 'delete_account_description')}
        </Text>
      </Dialog>
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    marginTop: 24,
    paddingHorizontal: 20,
  },
  pressed: { opacity: 0.6 },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 15, color: AppColors.ERROR_COLOR },
  warning: { width: 56, height: 56 },
  question: { fontSize: 16, lineHeight: 25, textAlign: 'center', color: AppColors.black_new },
  text: { marginTop: 8, fontSize: 14, lineHeight: 23, textAlign: 'center', color: AppColors.LIGHT_GRAY },
});
