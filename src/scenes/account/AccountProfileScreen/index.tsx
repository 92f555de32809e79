/*
 * Loads her record and shows it as a form in which only her name can be changed. The screen waits
 * for `useOwnInfo`, with `Unready` standing in until then, and mounts `Form` once there is a
 * value. Save checks the name, sends it through the queue called 'name', and announces it to the
 * rest of the app after the server has answered. The partner's lines are for reading only, and
 * deleting the account is left to `DeleteAccount`.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { updateProfileAPI } from '@/api';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { announce, useAccountCall } from '@/core/session/session';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { asLanguage } from '@/domain/language';
import type { UserInfo } from '@/domain/records/user';
import { Unready } from '@/features/content/Unready';
import { inTurn } from '@/lib/inTurn';
import { getString } from '@/texts/profile';
import { AppColors } from '@/theme';
import { AccountProfileStyle } from '@/theme/sheets/AccountProfileStyle';

import { DeleteAccount } from './DeleteAccount';
import { ProfileField } from './ProfileField';
import { Page } from '../shared/Page';
import { useOwnInfo } from '../shared/useOwnInfo';

/** Who she is for us, and who her partner is. */
export default function AccountProfileScreen({ navigation }: ScreenProps<'AccountProfileScreen'>) {
  const info = useOwnInfo([302]);
  const back = () => navigation.goBack();
  // `Form` takes its first state from the record, so it must not be mounted before the record is
  // there.
  return (
    <Page name="accountprofile" toolbar={<ToolBarNew titleName="Account" onLeftImagePress={back} />}>
      <Unready of={info} />
      {info.value && <Form info={info.value} onClose={back} />}
    </Page>
  );
}

function Form({ info, onClose }: { info: UserInfo; onClose(): void }) {
  // The record is read only at mounting: if it is loaded again while she types, her text stays. A
  // missing name starts as '', which Save refuses.
  const [name, setName] = useState(info.full_name ?? '');
  const { busy, run } = useAccountCall();
  /** The name that is on its way: a second press sends it no second time. */
  const sending = useRef<string>(undefined);
  // Without a partner the whole second section, heading included, is left out.
  const partner = info.partnerInfo;
  const language = asLanguage(info.user_lang);

  const _callUpdateProfile = async () => {
    // Catches the empty field alone. A name of nothing but spaces gets past it and meets the
    // pattern below as ''.
    if (!name) return fireSnackbar(getString(language, 'name_validation'), AppColors.red_color);
    if (!AppKeys.NAME.test(name.trim()))
      return fireSnackbar('Name should be allowed only alphabetic', AppColors.red_color);
    // Two presses with 'Ann' send one request. If she changes it to 'Anna' in between, the second
    // press goes through and waits its turn, so the later name is also the last to reach the
    // server.
    if (sending.current === name) return;
    sending.current = name;
    // A name that she corrects while the first is on its way follows it.
    const answer = await inTurn('name', () =>
      run(({ token }) =>
        updateProfileAPI(
          {
            full_name: name,
            country_code: '',
            countryName: '',
            stateCode: '',
            stateName: '',
            cityName: '',
            is_declaration_accept: '',
            declaration_accept_details: '',
          },
          token,
        ),
      ),
    );
    // Only the request for the newest name clears the mark. When 'Ann' comes back while 'Anna' is
    // waiting, the mark already says 'Anna' and must stay, or another press would send 'Anna'
    // twice. It is cleared before the answer is looked at, so that the same name can be sent again
    // after a failure.
    if (sending.current === name) sending.current = undefined;
    if (!answer) return;
    // Uses the name this call has sent; the state may hold newer letters by now that aren't saved.
    announce.name(name);
    setTimeout(() => fireSnackbar(answer.message, AppColors.GREEN), 300);
  };

  // The bar stands outside the scrolling part, so Save and Close stay in view however long the
  // form is. Inside it, `handled` lets a tap on a button count at once while the keyboard is open,
  // instead of only closing the keyboard. An account whose `is_app_stop` is 'Pause' gets no delete
  // button.
  return (
    <>
      <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
        <Text style={AccountProfileStyle.yourInfoText} role="heading">
          Your Information
        </Text>
        <ProfileField icon="profile" label="Name" value={name} onChangeText={setName} />
        <ProfileField icon="mail" label="Email" value={info.email} />
        <ProfileField icon="call" label="Mobile Number" value={info.mobile_number} />
        {partner && (
          <>
            <Text style={[AccountProfileStyle.yourInfoText, styles.next]} role="heading">
              Partner Information
            </Text>
            <ProfileField icon="profile" label="Name" value={partner.full_name} />
            <ProfileField icon="mail" label="Email" value={partner.email} />
            <ProfileField icon="call" label="Mobile Number" value={partner.mobile_number} />
          </>
        )}
        {info.is_app_stop !== 'Pause' && <DeleteAccount language={language} userKey={info.user_key} />}
      </ScrollView>
      <View style={styles.bar}>
        <PinkButton style={styles.button} title="Save" onPress={() => void whenOnline(_callUpdateProfile)} />
        <PinkButton style={styles.button} title="Close" plain onPress={onClose} />
      </View>
      <Loader isLoading={busy} />
    </>
  );
}

/**
 * `flex: 1` on both buttons shares the bar equally between them, whatever the length of their
 * titles.
 */
const styles = StyleSheet.create({
  form: { padding: 20, paddingBottom: 32 },
  next: { marginTop: 28 },
  bar: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: AppColors.OFF_WHITE,
  },
  button: { flex: 1, minHeight: 48 },
});
