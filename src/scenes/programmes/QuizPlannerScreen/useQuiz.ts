/*
 * Holds the state of the quiz: a page number, the two measures and the chosen options. Pages 0 and
 * 1 ask for weight and height, the later ones show the given questions. Moving on and submitting
 * both pass through one check of the current page, which shows a message instead of going ahead
 * when something is lacking.
 */
import { useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import type { PlanningQuizQuestion, QuizAnswers } from '@/domain/records/content';

import { calculateBMI, isGiven, noHeight, noWeight, reflectHeight, reflectWeight } from './measures';

/** Weight and height stand before the questions of the server. */
const MEASURES = 2;

/** Which page she is on and what she has answered. */
export function useQuiz(questions: PlanningQuizQuestion[]) {
  const [page, setPage] = useState(0);
  const [weight, setWeight] = useState(noWeight);
  const [height, setHeight] = useState(noHeight);
  /** By the question's place: the place of the option that she chose. */
  const [chosen, setChosen] = useState<Partial<Record<number, number>>>({});

  const total = MEASURES + questions.length;
  // Negative on the two measure pages, so no question is found there; page 2 gives place 0, the
  // first question.
  const place = page - MEASURES;
  const missing = () => {
    // The kilogram field can speak for all units, because typing in any of them refills it: 10
    // stone gives 63.50.
    if (page === 0) return isGiven(weight.weight) ? null : 'Please enter your weight';
    if (page === 1) return isGiven(height.h_cm) ? null : 'Please enter your height';
    return chosen[place] === undefined ? 'Please select your answer' : null;
  };
  const goOn = (next: () => void) => {
    const lacks = missing();
    if (lacks) fireSnackbar(lacks);
    else next();
  };

  const quiz_detail = (): QuizAnswers['quiz_detail'] =>
    questions.flatMap(({ quiz_key, answerDetail }, at) => {
      // An unanswered question looks up index -1, finds nothing and is left out of the list.
      const answer = answerDetail?.[chosen[at] ?? -1];
      return answer ? [{ quiz_key, answer_key: answer.answer_key }] : [];
    });

  return {
    page,
    total,
    weight,
    height,
    question: questions[place],
    chosen: chosen[place],
    isLast: page === total - 1,
    _reflectWeight: (unit: keyof typeof weight, typed: string) => setWeight(reflectWeight(unit, typed)),
    _reflectHeight: (unit: keyof typeof height, typed: string) => setHeight(reflectHeight(unit, typed)),
    _answerSelection: (option: number) => setChosen({ ...chosen, [place]: option }),
    scrollPrevious: () => setPage(Math.max(0, page - 1)),
    scrollNext: () => goOn(() => setPage(page + 1)),
    // Checks only the page she is on; scrollNext has checked the earlier ones on her way here.
    submit: (send: (result: { answeredList: QuizAnswers } & ReturnType<typeof calculateBMI>) => void) =>
      goOn(() => send({ answeredList: { quiz_detail: quiz_detail() }, ...calculateBMI(weight, height) })),
  };
}
