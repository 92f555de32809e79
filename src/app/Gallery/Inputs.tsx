/*
 * Shows four text fields in working order: plain, phone number with country code, password and
 * search. Each is controlled, so what is typed goes through a state setter and comes back as the
 * value on the next render. The fields share styles from the login sheet, and nothing typed here
 * is sent or stored; it is gone when the component unmounts.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { TextInputWithCountryCode } from '@/components/fields/TextInputWithCountryCode';
import { TextInputWithRightImage } from '@/components/fields/TextInputWithRightImage';
import { TextInputWithSearch } from '@/components/fields/TextInputWithSearch';
import { TextInputWithShadow } from '@/components/fields/TextInputWithShadow';
import type { Language } from '@/domain/language';
import { AppColors } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { Section } from './pieces';
import { samples } from './samples';

/**
 * The language only selects the placeholder of the name field; the other placeholders are fixed
 * English strings.
 */
export function Inputs({ language }: { language: Language }) {
  const [name, setName] = useState('');
  // Held without the plus sign, because the number field compares it with '91' exactly. While it
  // matches, the number may have 10 characters; with '44', or with the code half deleted to '9',
  // the limit becomes 13.
  const [code, setCode] = useState('91');
  const [number, setNumber] = useState('');
  const [password, setPassword] = useState('');
  // Starts false, and secureTextEntry receives its opposite, so the password is masked until the
  // eye handler flips it. Passing isShow from the same state keeps the field's picture and its
  // masking in step.
  const [isShow, setShow] = useState(false);
  const [search, setSearch] = useState('');

  return (
    <Section title="Form inputs">
      <View style={{ paddingHorizontal: 15 }}>
        <TextInputWithShadow
          value={name}
          onChangeText={setName}
          placeHolder={samples[language].name}
          placeholderTextColor={AppColors.LIGHT_GRAY}
          maxLength={30}
          styleMain={LoginStyle.inputView}
          styleTextInput={LoginStyle.inputText}
        />
        <TextInputWithCountryCode
          value={number}
          onChangeText={setNumber}
          placeHolder="Mobile number"
          placeholderTextColor={AppColors.LIGHT_GRAY}
          keyboardType="phone-pad"
          maxLength={code === '91' ? 10 : 13}
          valueCode={code}
          onChangeTextCode={setCode}
          keyboardTypeCode="phone-pad"
          maxLengthCode={3}
          styleMain={LoginStyle.inputViewMargin}
          plusTextStyle={LoginStyle.plusText}
          styleTextInputCode={LoginStyle.inputTextCode}
          styleTextInput={LoginStyle.inputText}
        />
        <TextInputWithRightImage
          value={password}
          onChangeText={setPassword}
          placeHolder="Password"
          placeholderTextColor={AppColors.LIGHT_GRAY}
          isShow={isShow}
          secureTextEntry={!isShow}
          onPressShowPass={() => setShow(!isShow)}
          styleMain={LoginStyle.inputViewMarginVerify}
          styleTextInput={LoginStyle.inputText}
          styleImageView={LoginStyle.rightImageView}
          passImageStyle={LoginStyle.shoHidePassImg}
        />
        <TextInputWithSearch
          value={search}
          onChangeText={setSearch}
          placeHolder="search"
          placeholderTextColor={AppColors.LIGHT_GRAY}
          styleMain={LoginStyle.inputViewSearch}
          styleTextInput={LoginStyle.inputText}
          styleImageView={LoginStyle.rightImageView}
          passImageStyle={LoginStyle.shoHidePassImg}
        />
      </View>
    </Section>
  );
}
