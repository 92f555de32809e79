import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { addPost } from '@/api';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { GradientButton } from '@/components/GradientButton';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text, TextInput } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { messageOf } from '@/core/session/session';
import { usePress } from '@/core/usePress';
import type { Num } from '@/domain/records/envelope';
import { Unready } from '@/features/content/Unready';
import { useLater } from '@/lib/useLater';
import { appendFile, type PickedFile } from '@/platform/formFile';
import { quietly } from '@/platform/quietly';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, lifted, scale } from '@/theme';

import { PictureBox } from './PictureBox';
import { Chip } from '../shared/Chip';
import { useCommunity } from '../shared/useCommunity';

async function formOf(category_key: Num, caption: string, picture: PickedFile | null) {
  const form = new FormData();
  if (picture) await appendFile(form, 'image_path', picture);
  else form.append('image_path', '');
  form.append('category_key', String(category_key));
  form.append('content', caption);
  return form;
}

/** She writes to the community, with a picture if she likes. */
export default function MakePost({ navigation, route: { params } }: ScreenProps<'MakePost'>) {
  const spoken = useSpoken();
  const { member, categories, joined } = useCommunity(params);
  const [category, setCategory] = useState(params?.category_key);
  const [picture, setPicture] = useState<PickedFile | null>(null);
  const [caption, write] = useState('');
  const { busy, press } = usePress();
  const later = useLater();

  const _AddPostAPI = () => {
    if (!category) return fireSnackbar('Please select a tag');
    if (!picture && !caption) return fireSnackbar('Please select image or write caption');
    void press(async () => {
      // The picture may be gone from her phone by now.
      const form = await quietly(() => formOf(category, caption, picture));
      const answer = form && (await addPost(form, member?.token ?? ''));
      if (answer?.status !== 201) return fireSnackbar(messageOf(answer ?? {}));
      write('');
      setPicture(null);
      later(700, () => {
        navigation.goBack();
        fireSnackbar('Post added successfully!');
      });
    });
  };

  return (
    <SafeAreaView style={styles.screen}>
      <ToolBarNew titleName="Make a post" onLeftImagePress={navigation.goBack} />
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          <View style={styles.card}>
            {!params?.category_key && (
              <>
                <Text style={styles.title}>Select a tag</Text>
                <Unready isSection of={joined} />
                <View style={styles.tags} role="radiogroup">
                  {categories.map(({ category_key, category_name }, place) => (
                    <Chip
                      key={category_key ?? place}
                      label={category_name}
                      isChosen={category_key === category}
                      onPress={() => setCategory(category_key)}
                    />
                  ))}
                </View>
              </>
            )}
            <PictureBox picture={picture} onPick={setPicture} />
            <TextInput
              style={styles.caption}
              multiline
              maxLength={1150}
              placeholder="Write your caption"
              aria-label={spoken('Write your caption')}
              placeholderTextColor={AppColors.LIGHT_GRAY}
              value={caption}
              onChangeText={write}
            />
            <GradientButton title="Post" style={styles.post} onPress={_AddPostAPI} />
          </View>
        </ScrollView>
      </KeyboardAvoidingView>
      <Loader isLoading={busy} />
    </SafeAreaView>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium } = AppFonts;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flex: 1 },
  content: { padding: 20 },
  card: { gap: 16, padding: 16, borderRadius: 18, backgroundColor: AppColors.white_pure, ...lifted(2) },
  title: { fontFamily: medium, fontSize: scale(16), color: AppColors.LinerSecound },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  caption: {
    minHeight: 140,
    padding: 14,
    borderRadius: 14,
    textAlignVertical: 'top',
    fontFamily: regular,
    fontSize: 15,
    lineHeight: 22,
    color: AppColors.DARL_GRAY,
    backgroundColor: AppColors.WHITE,
  },
  post: { marginTop: 4, marginBottom: 4 },
});
