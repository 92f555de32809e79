import type { ImageSourcePropType } from 'react-native';

import { pictures } from '@/assets/pictures';
import type { BabyInfoScreen } from '@/domain/records/content';

interface BabyStory {
  images: ImageSourcePropType[];
  messages: string[];
}

const filledOf = (texts: (string | undefined)[]) => texts.map((text) => text?.trim() ?? '').filter(Boolean);

/** What there is to tell about the baby, from the answer with the day's activities; until then two pictures of ours. */
export function babyStory(weekImage?: string, story?: BabyInfoScreen[]): BabyStory {
  const images = story ? filledOf([weekImage, ...story.map((entry) => entry.fruits_image)]) : [];
  return {
    images: images.length ? images.map((uri) => ({ uri })) : [pictures.baby_one, pictures.ic_write_quest],
    messages: filledOf(story?.flatMap((entry) => [entry.top_message, entry.bottom_message]) ?? []),
  };
}
