/*
 * Shows page-sized pieces inside a scrolling list: server HTML, a web page screen, the learning
 * header and page, and the empty state in two variants. The web page screen normally lives in a
 * navigator; here it sits in a modal and gets handmade navigation and route props, tied to one
 * open flag.
 */
import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { fireSnackbar } from '@/components/overlays/snackbar';
import CustomWebView from '@/components/pages/CustomWebView';
import type { Language } from '@/domain/language';
import NoData from '@/features/content/NoData';
import { LearnHome } from '@/scenes/learn/LearnHome';
import { SectionTitle } from '@/scenes/learn/LearnScreen/kit';
import { LearnHeader, ManageDownloadsButton } from '@/scenes/learn/LearnScreen/links';
import { AppColors, height_layout } from '@/theme';

import { Button, Section } from './pieces';
import { samples } from './samples';
import { screenOf } from '../navigation/screens';

/**
 * Looked up once, outside the component, so the element type can't change between renders; a
 * changed type would make React mount the screen afresh.
 */
const WebviewScreen = screenOf('WebviewScreen');

export function Pages({ language }: { language: Language }) {
  const { title, html } = samples[language];
  const [open, setOpen] = useState(false);
  // Only goBack and isFocused are provided, so the screen can't use other navigation methods here.
  // Going back closes the modal, and focus means that it is open. The leading slash resolves
  // against the current origin and drops the current path, so a page at /gallery/x yields
  // /contact-us on the same host.
  const props = {
    navigation: { goBack: () => setOpen(false), isFocused: () => open },
    route: { params: { module_name: title, redirect_url: new URL('/contact-us', location.href).href } },
  };

  return (
    <>
      <Section title="HTML from the server">
        <View style={styles.html}>
          <CustomWebView html={html} />
        </View>
      </Section>
      <Section title="Web page">
        <View style={styles.html}>
          <Button label="Open a web page" onPress={() => setOpen(true)} />
        </View>
        <Modal visible={open}>
          <WebviewScreen {...props} />
        </Modal>
      </Section>
      <Section title="Learning header">
        <LearnHeader />
        <SectionTitle right={<ManageDownloadsButton onPress={() => fireSnackbar('Manage downloads')} />}>
          {null}
        </SectionTitle>
      </Section>
      <Section title="Learning page">
        <LearnHome />
      </Section>
      <Section title="Nothing to show">
        <View style={styles.page}>
          <NoData currentDay={0} segment="video" />
        </View>
      </Section>
      <Section title="Nothing could be loaded">
        <View style={styles.page}>
          <NoData statusCode={0} currentDay={12} segment="video" />
        </View>
      </Section>
    </>
  );
}

/**
 * The empty states get 80 as a definite height, since a scrolling parent gives flexible children
 * no height to fill.
 */
const styles = StyleSheet.create({
  html: { paddingHorizontal: 12, backgroundColor: AppColors.white_pure },
  page: { height: height_layout(80) },
});
