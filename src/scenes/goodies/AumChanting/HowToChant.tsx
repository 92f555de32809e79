/*
 * A link that opens a dialog with the steps of chanting, all worded in the language handed in.
 * Whether it is open is known only here: the link opens it, and its button or going back closes
 * it.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { getString } from '@/texts/tools';
import { facesOf } from '@/theme';
import { AumChantingStyle as sheet } from '@/theme/sheets/AumChantingStyle';

/**
 * The names of the texts in the order they are shown, each also the key of its line. Without `as
 * const` the type checker would see plain strings.
 */
const steps = ['how_step_1', 'how_step_2', 'how_step_3'] as const;

/** The way to the instructions, and these. */
export function HowToChant({ language }: { language: Language }) {
  // Closed at each mount, as nothing stores it.
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  // The typeface goes with the language. Each text names its face after the style from the sheet,
  // because the later entry wins; a text added here needs the same.
  const { regular, bold } = facesOf(language);
  // The title is given twice: as the label of the layer and as the heading that is seen.
  return (
    <>
      <Pressable role="button" style={sheet.howToChantTitleContainer} onPress={() => setOpen(true)}>
        <Text style={[sheet.howToChantTitle, { fontFamily: regular }]}>
          {getString(language, 'howToChant')}
        </Text>
        <Image source={pictures.ic_question} style={styles.help} resizeMode="contain" />
      </Pressable>
      <ModalLayer label={getString(language, 'how_title')} visible={isOpen} onBack={close}>
        <View style={sheet.modalContainer}>
          <View style={sheet.modalContent}>
            <Text style={[sheet.modalTitle, { fontFamily: bold }]} role="heading">
              {getString(language, 'how_title')}
            </Text>
            <View style={sheet.howToChantContainer}>
              {steps.map((step) => (
                <Text key={step} style={[sheet.modalText, { fontFamily: regular }]}>
                  {getString(language, step)}
                </Text>
              ))}
            </View>
            <View style={sheet.modalButtonContainer}>
              <Pressable role="button" style={sheet.modalButton} onPress={close}>
                <Text style={[sheet.modalButtonText, { fontFamily: bold }]}>
                  {getString(language, 'modalCloseButton')}
                </Text>
              </Pressable>
            </View>
          </View>
        </View>
      </ModalLayer>
    </>
  );
}

/**
 * A fixed box, into which `contain` fits the picture without stretching it.
 */
const styles = StyleSheet.create({ help: { width: 20, height: 20 } });
