/*
 * Asks for the comments on a question and adds the reader's own key to the answer, because the
 * step that shapes the value sees only the answer and needs that key to tell whether the question
 * is hers.
 */
import { getCommentOfYogaQuestionList } from '@/api';
import { itsMessage, useAnswer } from '@/core/useAnswer';
import type { Num } from '@/domain/records/envelope';

/** A question with what was written under it. */
export const useThread = (questionKey: Num | undefined) =>
  useAnswer(
    async (token, user) => ({
      ...(await getCommentOfYogaQuestionList(questionKey, '0', '100', token)),
      reader: user?.user_key,
    }),
    ({ data, question_detail: question, reader }) => {
      // Only when both are missing is there no value. An empty list of comments still makes a
      // thread, and comments without their question give one that is not hers. The keys are
      // compared as text, so 12 and "12" match.
      if (!data && !question) return undefined;
      return {
        comments: data ?? [],
        picture: question?.media_file,
        /** She has asked it herself. */
        isOwn: !!question && String(question.user_key) === String(reader),
      };
    },
    { opening: 500, about: questionKey, say: itsMessage },
  );
