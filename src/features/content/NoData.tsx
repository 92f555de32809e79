/*
 * Fills the place of missing content in one of three ways: nothing at all, a failure view with a
 * restart button, or an empty view whose button reports the gap to the server. The report runs
 * through the account call, which supplies the token and the busy flag for the loader. `Unready`
 * shares the texts of the failure view.
 */
import { useState } from 'react';

import { dataNotFoundAPI } from '@/api';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Vacant } from '@/components/pages/Vacant';
import { useAccountCall } from '@/core/session/session';
import { restartApp } from '@/platform/restart';
import { AppColors } from '@/theme';

interface Props {
  /** 0: the request failed or was not made. Anything else: the server had nothing to show. */
  statusCode?: number;
  currentDay?: number | string | null;
  /** Names the missing content in a report. */
  segment?: string | null;
}

export const failureView = {
  title: 'Oops!\nSomething went wrong',
  text: 'Please check your network connection or just restart an app for better experiance',
};

/** Stands in place of a screen's content when there is none. */
export default function NoData({ statusCode, currentDay, segment }: Props) {
  const [isReported, setReported] = useState(false);
  const { busy, run } = useAccountCall();

  // A report has to name both the day and the segment, so without either nothing is shown, even
  // for status 0. Day 0 passes, because `== null` matches only null and undefined.
  if (currentDay == null || currentDay === '' || !segment) return null;
  if (statusCode === 0) return <Vacant {...failureView} button={{ label: 'RESTART', onPress: restartApp }} />;

  const report = async () => {
    if (isReported) return fireSnackbar('It is already reported');
    const answer = await run(({ token }) => dataNotFoundAPI(currentDay, segment, token));
    // Without an answer the button keeps its label and can be pressed again.
    if (!answer) return;
    setReported(true);
    fireSnackbar('Thank you for reporting. We will look in to this.');
  };

  return (
    <>
      <Vacant
        title="Trust me, it is empty!"
        text="No Data found. Try after some time or report us by clicking button below"
        button={{
          label: isReported ? 'REPORTED' : 'REPORT US',
          color: isReported ? AppColors.GREEN : undefined,
          onPress: report,
        }}
      />
      <Loader isLoading={busy} />
    </>
  );
}
