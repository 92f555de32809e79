/*
 * Invites a partner by phone number, or withdraws the invitation that is pending. `press` chooses
 * between the two by `myRequest` in the global user information. `Form` first sends the number and
 * asks for a name only if the server doesn't know it. Sending and withdrawing both change
 * `myRequest` on the phone at once and then go through `changed`, so that the entry is right
 * before the server is asked again.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { cancelSavePartnerAPI, savePartnerAPI, sendPartnerRequestAPI } from '@/api';
import { TextInputWithCountryCode } from '@/components/fields/TextInputWithCountryCode';
import { TextInputWithShadow } from '@/components/fields/TextInputWithShadow';
import { GradientButton } from '@/components/GradientButton';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { getGlobal, setGlobal, useGlobal } from '@/core/globalState';
import { announce, loadUserInfo, useAccountCall } from '@/core/session/session';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { isNoNumber, NUMBER_WRONG, typedNumber } from '@/domain/dialCodes';
import { asLanguage, type Language } from '@/domain/language';
import type { UserInfo } from '@/domain/records/user';
import { getString } from '@/texts/partner';
import { AppColors, facesOf, height_layout } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

export interface PartnerSheetRef {
  /** Withdraws her own pending request at once; without one it asks for the partner's number. */
  press(): void;
}

interface Props {
  ref: Ref<PartnerSheetRef>;
  /** A request was sent or withdrawn; the home tab hears of it 300 ms later. */
  onChanged?(): void;
}

/** The entry changes at once, also when the next user information fails. */
const setOwnRequest = (myRequest: UserInfo['myRequest']) =>
  setGlobal({ userInfo: { ...getGlobal('userInfo'), myRequest } });

/** Behind the entry that `partnerEntry` names: inviting her partner, or taking the invitation back. */
export function PartnerSheet({ ref, onChanged }: Props) {
  const info = useGlobal('userInfo');
  const sheet = useRef<BottomSheetRef>(null);
  // Lives outside `Form`, which loses its own state when the sheet closes.
  const [dial, setDial] = useState('91');
  const { busy, run } = useAccountCall();
  const close = () => sheet.current?.close();

  const changed = () => {
    onChanged?.();
    // The screen that holds the sheet is told first, the others after the pause.
    setTimeout(announce.partner, 300);
  };

  // `known` is the key of the request. It is missing for one sent just now, because `onSent`
  // stores only the number and the status.
  const cancel = async (known?: string) => {
    // Loading the key and withdrawing are one call for `run`, so `busy` covers both steps.
    const withdrawn = await run(async ({ token }) => {
      // Of a request that she has just sent only the next user information tells the key.
      if (!known) await loadUserInfo({ memory: 'no', endsOn: [] });
      // Read from the global state and not from `info`, which still belongs to the render before
      // the load.
      const key = known || getGlobal('userInfo')?.myRequest?.key;
      // With no key there is nothing to withdraw, and an answer with an empty message stands in
      // for the server's.
      return key ? cancelSavePartnerAPI(key, token) : { message: '' };
    });
    // A failed withdrawal leaves the entry as it is.
    if (!withdrawn) return;
    setOwnRequest(null);
    changed();
  };

  // Without a list of dependencies the handle is renewed after each render, so `press` decides by
  // the newest `info`.
  useImperativeHandle(ref, () => ({
    press() {
      const own = info?.myRequest;
      if (own) void cancel(own.key);
      else void whenOnline(() => sheet.current?.show());
    },
  }));

  return (
    <>
      <BottomSheetNew
        label={getString(info?.user_lang, 'add_partner_head')}
        ref={sheet}
        height={Platform.select({ ios: height_layout(60), default: 290 })}
        radius={24}
        onRequestClose={close}
      >
        <Form
          language={asLanguage(info?.user_lang)}
          dial={dial}
          onDial={setDial}
          onSent={(mobile_number) => {
            // No key is known yet; if she withdraws this request straight away, `cancel` has to
            // load it.
            setOwnRequest({ mobile_number, status: 'Pending' });
            close();
            changed();
          }}
        />
      </BottomSheetNew>
      <Loader isLoading={busy} />
    </>
  );
}

const say = (text: string) => fireSnackbar(text, AppColors.red_color);

/** Where they can't be had, the server judges the number alone. */
const loadPlans = () => import('./numberingPlans').catch(() => null);

interface FormProps {
  language: Language;
  dial: string;
  onDial(dial: string): void;
  /**
   * Gets the dial code and the number joined together, as the server does in
   * `sendPartnerRequestAPI`.
   */
  onSent(number: string): void;
}

/** Starts anew each time the sheet opens; only the dial code stays. */
function Form({ language, dial, onDial, onSent }: FormProps) {
  // Without the dial code, which is put in front only when the request is sent.
  const [number, setNumber] = useState('');
  const [name, setName] = useState('');
  /** The server does not know the number, so it needs a name. */
  const [isNew, setNew] = useState(false);
  const { busy, run } = useAccountCall();
  const { w500 } = facesOf(language);

  // Text that is no number brings a message, but the field still takes what `typedNumber` makes of
  // it.
  const type = (text: string) => {
    if (isNoNumber(text)) say(NUMBER_WRONG);
    setNumber(typedNumber(text, dial));
  };

  // The first step. The cheap checks run before the numbering plans are loaded, and each failed
  // check ends the step with a message and leaves the form as it was.
  const sendNumber = async () => {
    if (!dial.trim()) return say('please enter country code');
    if (!number) return say('please enter mobile number');
    const plans = await loadPlans();
    // When the plans could not be loaded, `plans` is null and this check is passed over.
    if (plans && !plans.isValidPhone(dial, number)) return say(NUMBER_WRONG);
    const answer = await run(({ token }) => sendPartnerRequestAPI(dial + number, token));
    // Covers a call without an answer as well as an answer with another status.
    if (answer?.status !== 200) return;
    // The flag may come as 1 or '1'. If it is set, the form turns to the name and nothing counts
    // as sent yet; otherwise the invitation is out.
    if (Number(answer.is_new_patner) === 1) setNew(true);
    else onSent(dial + number);
  };

  // The second step. The name field has replaced the number field by now, so `number` and `dial`
  // are still those that the server was asked about. Here they are passed separately, not joined.
  const sendName = async () => {
    if (!name.trim()) return say('please enter full name');
    if (!AppKeys.NAME.test(name.trim())) return say('please enter valid full name');
    if (await run(({ token }) => savePartnerAPI(name, number, dial, token))) onSent(dial + number);
  };

  // The button and the keyboard's "done" key share this, so both follow the step that is showing.
  const submit = () => void whenOnline(isNew ? sendName : sendNumber);

  return (
    <View style={styles.form}>
      <View style={LanguageStyle.underLine} />
      <Text style={[LoginStyle.dateHeadText, styles.title, { fontFamily: w500 }]} role="heading">
        {getString(language, isNew ? 'new_head' : 'add_partner_head')}
      </Text>
      {isNew ? (
        <TextInputWithShadow
          key="name"
          autoFocus
          styleMain={LoginStyle.inputView}
          styleTextInput={[LoginStyle.inputText, styles.name]}
          value={name}
          onChangeText={setName}
          placeHolder="full name"
          placeholderTextColor={AppColors.LIGHT_GRAY}
          returnKeyType="done"
          onSubmitEditing={submit}
        />
      ) : (
        <TextInputWithCountryCode
          styleMain={LoginStyle.inputViewMargin}
          plusTextStyle={LoginStyle.plusText}
          styleTextInputCode={LoginStyle.inputTextCode}
          valueCode={dial}
          onChangeTextCode={onDial}
          keyboardTypeCode="phone-pad"
          maxLengthCode={3}
          styleTextInput={LoginStyle.inputText}
          value={number}
          onChangeText={type}
          placeHolder={getString(language, 'add_partner_mobile')}
          placeholderTextColor={AppColors.LIGHT_GRAY}
          keyboardType="phone-pad"
          returnKeyType="done"
          onSubmitEditing={submit}
        />
      )}
      <GradientButton title="Send request" onPress={submit} style={styles.button} />
      <Loader isLoading={busy} />
    </View>
  );
}

/**
 * `name` sets `flex` to 0 and gives a least height instead, so the field for the name takes its
 * height from its content and not from the room left over.
 */
const styles = StyleSheet.create({
  form: { paddingHorizontal: 16 },
  title: { lineHeight: 24 },
  name: { flex: 0, minHeight: 44 },
  button: { paddingHorizontal: 40, marginTop: 28 },
});
