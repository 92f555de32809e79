/*
 * Lets a member publish a caption, a picture or both under one category. The entries are state of
 * this component; _AddPostAPI checks them, has formOf build the form and sends it with addPost.
 * The category comes from the route or, when that has none, from the chips shown here. A refusal
 * leaves all entries as they are, so that she can try again; success empties caption and picture
 * and leaves the screen after a short pause.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { addPost } from '@/api';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { GradientButton } from '@/components/GradientButton';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { Text, TextInput } from '@/components/Text';
import { leave } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { messageOf } from '@/core/session/session';
import { usePress } from '@/core/usePress';
import type { Num } from '@/domain/records/envelope';
import { noToken } from '@/domain/records/token';
import { Unready } from '@/features/content/Unready';
import { appendFile, type PickedFile } from '@/platform/formFile';
import { quietly } from '@/platform/quietly';
import { useSpoken } from '@/texts/spoken';
import { AppColors, verticalScale } from '@/theme';
import { MakePostStyle as sheet } from '@/theme/sheets/MakePostStyle';

import { PictureBox } from './PictureBox';
import { Chip } from '../shared/Chip';
import { useCommunity } from '../shared/useCommunity';

/**
 * Asynchronous because appendFile has to be awaited. If it fails, the caller gets a rejection and
 * not a form that lacks its picture.
 */
async function formOf(category_key: Num, caption: string, picture: PickedFile | null) {
  const form = new FormData();
  // Without a picture image_path still goes along, as empty text, so the field is not simply left
  // out.
  if (picture) await appendFile(form, 'image_path', picture);
  else form.append('image_path', '');
  // Form fields are text, so a numeric key such as 7 is sent as '7'.
  form.append('category_key', String(category_key));
  form.append('content', caption);
  return form;
}

/** She writes to the community, with a picture if she likes. */
export default function MakePost({ navigation, route }: ScreenProps<'MakePost'>) {
  const { params } = route;
  const spoken = useSpoken();
  const { member, categories, joined } = useCommunity(params);
  // Undefined when the screen was opened without a category, until a chip sets it. Whether the
  // chips are shown goes by the params and not by this state; otherwise they would vanish with the
  // first choice and she could not change her mind.
  const [category, setCategory] = useState(params?.category_key);
  const [picture, setPicture] = useState<PickedFile | null>(null);
  const [caption, write] = useState('');
  // While a press is being worked on, busy shows the loader and locks the caption, so the text
  // cannot change between sending and being emptied.
  const { busy, press } = usePress();

  const _AddPostAPI = () => {
    // Both checks come before press, so a missing entry gives a message at once, without loader or
    // request.
    if (!category) return fireSnackbar('Please select a tag');
    // One of the two is enough: a picture with an empty caption passes, and so does a caption
    // without a picture.
    if (!picture && !caption) return fireSnackbar('Please select image or write caption');
    void press(async () => {
      // The picture may be gone from her phone by now.
      const form = await quietly(() => formOf(category, caption, picture));
      // Without a form no request is made, and answer is then as empty as form; the next line
      // treats that like a refusal.
      const answer = form && (await addPost(form, member?.token ?? noToken));
      // Only 201 counts as posted; even a 200 would be reported as a failure. The empty object
      // gives messageOf something to read when there is no answer.
      if (answer?.status !== 201) return fireSnackbar(messageOf(answer ?? {}));
      // Emptied before the pause below, not after it: another press on Post in the meantime stops
      // at the check for picture or caption and does not send the same post twice.
      write('');
      setPicture(null);
      // Nothing waits for this timer, so the work given to press is over before the screen is
      // left. The message is fired after leaving, so it announces the success on the screen she
      // returns to.
      setTimeout(() => {
        leave(navigation, route);
        fireSnackbar('Post added successfully!');
      }, 700);
    });
  };

  return (
    <SafeAreaView style={sheet.MainConatiner}>
      <ToolBarNew titleName="Make a post" onLeftImagePress={navigation.goBack} />
      <AboveKeyboard style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled">
          <View style={sheet.ScreenViewConatiner}>
            {!params?.category_key && (
              <View style={styles.chooser}>
                <Text style={sheet.TitleText}>Select a tag</Text>
                <Unready isSection of={joined} />
                <View style={styles.tags} role="radiogroup">
                  {categories.map(({ category_key, category_name }, place) => (
                    <Chip
                      key={category_key ?? place}
                      label={category_name}
                      isChosen={category_key === category}
                      style={styles.tag}
                      onPress={() => setCategory(category_key)}
                    />
                  ))}
                </View>
              </View>
            )}
            <PictureBox picture={picture} onPick={setPicture} />
            <TextInput
              style={sheet.input}
              multiline
              maxLength={1150}
              placeholder="Write your caption"
              aria-label={spoken('Write your caption')}
              placeholderTextColor={AppColors.accent24}
              value={caption}
              onChangeText={write}
              editable={!busy}
            />
            <GradientButton
              title="Post"
              style={sheet.PostButton}
              textStyle={sheet.PostButtonText}
              onPress={_AddPostAPI}
            />
          </View>
        </ScrollView>
      </AboveKeyboard>
      <Loader isLoading={busy} />
    </SafeAreaView>
  );
}

/**
 * Two tags of 48.5% take up 97% of a row, and space-between leaves the other 3% as the gap; a
 * third tag wraps onto the next row.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  chooser: { gap: 12, marginBottom: verticalScale(8) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
  tag: { width: '48.5%', marginRight: 0, paddingHorizontal: 8, backgroundColor: AppColors.white_pure },
});
