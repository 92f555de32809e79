/*
 * Gives a page two share actions and one loading flag for both. Each action goes through share,
 * which guards against a missing link or a running download, and then through download, which asks
 * permission, fetches the file and passes its bytes on.
 */
import { useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { useGlobal } from '@/core/globalState';
import type { Language } from '@/domain/language';
import { mayDownload, sharePdf, type SharedPdf } from '@/platform/sharePdf';
import { getString } from '@/texts/coursePdf';

import { downloadPage } from './support';

/**
 * In milliseconds: after two minutes the fetch is aborted and rejects, which ends in the failure
 * message of share.
 */
const LONGEST_DOWNLOAD = 120_000;

/** Downloads the programme's PDF and hands it to WhatsApp or to her mail. */
export function useCoursePdf(language: Language, user_type?: string) {
  const link = useGlobal('isCoursePdf')?.coursePdfUrl;
  const [isLoading, setLoading] = useState(false);

  const share = async (about: Omit<SharedPdf, 'name' | 'bytes'>, failure: string) => {
    if (!link) return fireSnackbar('Ooops! Something went wrong.');
    if (isLoading) return;
    setLoading(true);
    // Catching here lets the line below run after a failure too; otherwise the loader would stay
    // on.
    await download(link, about).catch(() => fireSnackbar(failure));
    setLoading(false);
  };

  // Everyone but a planner gets the pregnancy texts, also when user_type is undefined.
  const course = user_type === 'planner' ? 'planner' : 'preg';
  const opening = getString(language, `share_pdf_content_1_${course}`);
  // Only the mail uses this text; WhatsApp gets a short fixed one.
  const message = `${opening} ${downloadPage}\n\n${getString(language, `share_pdf_content_2_${course}`)}`;
  return {
    isLoading,
    downloadAndSharePDF: () =>
      share(
        { target: 'whatsapp', title: 'Dodador course', message: 'Dodador course' },
        'Something went wrong while sharing the PDF.',
      ),
    downloadAndSharePDFViaEmail: () =>
      share(
        { target: 'email', title: 'Dodador Course', subject: 'Dodador Course Information', message },
        'Failed to share the PDF.',
      ),
  };
}

/**
 * A refused permission ends quietly. A status other than 200 shows its own message and returns
 * normally, so the caller's failure message does not follow it; whatever throws is left to the
 * caller.
 */
async function download(link: string, about: Omit<SharedPdf, 'name' | 'bytes'>) {
  if (!(await mayDownload())) return;
  const response = await fetch(link, { signal: AbortSignal.timeout(LONGEST_DOWNLOAD) });
  if (response.status !== 200) return fireSnackbar('Download failed. Please try again.');
  await sharePdf({ ...about, name: 'shared-pdf.pdf', bytes: new Uint8Array(await response.arrayBuffer()) });
}
