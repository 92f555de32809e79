import type { Status } from '@/domain/pregnancy';

import { html, words, type Text } from './words';

type Problem = { id: number; name: Text; icons: string[]; solution: string; film?: boolean };
export type ProblemArea = { title: string; name: Text; problems: Problem[] };

const BODY = words('Physical discomfort', 'शारीरिक तकलीफ़ें', 'શારીરિક તકલીફો', 'शारीरिक त्रास');
const MIND = words('Emotional challenges', 'भावनात्मक चुनौतियाँ', 'ભાવનાત્મક પડકારો', 'भावनिक आव्हानं');
const DOCTOR = 'Call your doctor if it is strong, lasts, or comes with fever or bleeding.';

export const PROBLEMS: Record<Status, ProblemArea[]> = {
  pregnant: [
    {
      title: 'PHYSICAL DISCOMFORT',
      name: BODY,
      problems: [
        {
          id: 1,
          name: words('Morning sickness', 'सुबह जी मिचलाना', 'સવારે ઊબકા', 'सकाळची मळमळ'),
          icons: ['lemon', 'ginger-root', 'rice-cracker'],
          film: true,
          solution: html(`Eat something dry before you get up.
- Ginger tea or a slice of lemon calms the stomach.
- Small meals every two hours work better than three large ones.
${DOCTOR}`),
        },
        {
          id: 2,
          name: words('Back pain', 'कमर दर्द', 'કમરનો દુખાવો', 'कंबरदुखी'),
          icons: ['woman-in-lotus-position-medium', 'hot-springs'],
          solution: html(`Sit with a cushion behind your lower back and stand up every half hour.
- Ten rounds of cat and cow loosen the spine.
- Sleep on your side with a pillow between your knees.
${DOCTOR}`),
        },
        {
          id: 3,
          name: words('Heartburn', 'सीने में जलन', 'છાતીમાં બળતરા', 'छातीत जळजळ'),
          icons: ['fire', 'glass-of-milk', 'banana'],
          solution: html(`Eat slowly, and have dinner two hours before you lie down.
- Cold milk or a banana soothes quickly.
- Raise the head of your bed a little.
${DOCTOR}`),
        },
      ],
    },
    {
      title: 'EMOTIONAL CHALLENGES',
      name: MIND,
      problems: [
        {
          id: 4,
          name: words('Mood swings', 'मूड बदलना', 'મૂડ બદલાવો', 'मूड बदलणं'),
          icons: ['sun-behind-rain-cloud', 'hugging-face', 'hot-beverage'],
          solution:
            html(`Your hormones change faster now than ever before. You are not difficult; you are pregnant.
- Name the feeling aloud. It gets smaller.
- Go outside for ten minutes.
If the sadness stays for two weeks, please talk to your doctor or to our counsellor.`),
        },
        {
          id: 5,
          name: words('Fear of birth', 'प्रसव का डर', 'પ્રસૂતિનો ડર', 'बाळंतपणाची भीती'),
          icons: ['heart-hands-medium', 'lotus'],
          solution: html(`Fear becomes smaller when it gets answers.
- Write your questions down and take them to the next appointment.
- Practise the long breath out each evening. It is the one that you will need.`),
        },
      ],
    },
  ],
  planner: [
    {
      title: 'PHYSICAL DISCOMFORT',
      name: BODY,
      problems: [
        {
          id: 11,
          name: words('Irregular periods', 'अनियमित माहवारी', 'અનિયમિત માસિક', 'अनियमित पाळी'),
          icons: ['spiral-calendar', 'cherry-blossom'],
          solution: html(`Sleep, weight and stress all speak to your cycle.
- Keep a calendar for three months.
- Eat at regular hours and walk daily.
See a doctor when your cycle is shorter than 21 or longer than 35 days.`),
        },
        {
          id: 12,
          name: words('Tiredness', 'थकान', 'થાક', 'थकवा'),
          icons: ['sleepy-face', 'leafy-green'],
          solution: html(`Have your iron, vitamin D and thyroid checked before you conceive.
- Go to bed half an hour earlier for a week.`),
        },
      ],
    },
    {
      title: 'EMOTIONAL CHALLENGES',
      name: MIND,
      problems: [
        {
          id: 13,
          name: words('When it takes time', 'जब समय लगे', 'સમય લાગે ત્યારે', 'वेळ लागतो तेव्हा'),
          icons: ['hourglass-not-done', 'two-hearts'],
          solution: html(`For most couples it takes several months. That is normal, and nobody's fault.
- Plan evenings together that have nothing to do with a baby.
After a year without success, or after six months if you are over 35, see a doctor together.`),
        },
      ],
    },
  ],
};
