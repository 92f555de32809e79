/** Pages of the day's shloka and of its meaning told simply. */
export const SHLOKAS = [
  {
    shloka: [
      `श्लोक
सर्वे भवन्तु सुखिनः
सर्वे सन्तु निरामयाः ।
सर्वे भद्राणि पश्यन्तु
मा कश्चिद् दुःखभाग् भवेत् ॥`,
      `Meaning
May all be happy.
May all be free from illness.
May all see what is good.
May nobody suffer.`,
    ],
    duzir: [
      `Say it for your baby
Read the four lines aloud, slowly, and lay your hand on your belly at the word “all”.
You are part of it, too.`,
      `Carry it on
Think of one person who has a hard time today, and wish them well.`,
    ],
  },
  {
    shloka: [
      `श्लोक
असतो मा सद्गमय ।
तमसो मा ज्योतिर्गमय ।
मृत्योर्मा अमृतं गमय ॥
ॐ शान्तिः शान्तिः शान्तिः ॥`,
      `Meaning
Lead me from the untrue to the true,
from darkness to light,
from what passes to what remains.
Peace, peace, peace.`,
    ],
    duzir: [
      `Say it for your baby
Light a lamp and read the lines three times: aloud, softly, and only in your mind.`,
      `Carry it on
Where did you see a little light today? Tell your baby.`,
    ],
  },
  {
    shloka: [
      `श्लोक
या देवी सर्वभूतेषु
मातृरूपेण संस्थिता ।
नमस्तस्यै नमस्तस्यै
नमस्तस्यै नमो नमः ॥`,
      `Meaning
To her who lives in all beings
in the form of a mother:
I bow to her, again and again.`,
    ],
    duzir: [
      `Say it for your baby
These lines greet the mother in every being. Today they greet you.`,
      `Carry it on
Call your mother, or somebody who has been like a mother to you.`,
    ],
  },
];
