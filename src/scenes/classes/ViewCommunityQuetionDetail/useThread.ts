import { useState } from 'react';

import { getCommentOfYogaQuestionList } from '@/api';
import { useAccountCall } from '@/core/session/session';
import type { YogaQuestionComment } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { listOf, recordOf } from '@/domain/records/listOf';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';

interface Thread {
  comments: YogaQuestionComment[];
  /** Sent with the question. */
  picture?: string | null;
  /** She has asked it herself. */
  isOwn: boolean;
}

const nothing: Thread = { comments: [], isOwn: false };

/** A question with what was written under it. */
export function useThread(questionKey: Num | undefined) {
  const [thread, setThread] = useState<Thread | null>(null);
  const { run } = useAccountCall();

  const load = async () => {
    let userKey: Num = '';
    const answer = await run(({ user_key, token }) => {
      userKey = user_key;
      return getCommentOfYogaQuestionList(questionKey, '0', '100', token);
    });
    if (!answer) return setThread((last) => last ?? nothing);
    const question = recordOf(answer.question_detail);
    setThread({
      comments: listOf(answer.data),
      picture: question?.media_file,
      isOwn: !!question && String(question.user_key) === String(userKey),
    });
  };
  useReloadOnFocus(() => void load());

  return { thread: thread ?? nothing, isLoading: !thread, load };
}
