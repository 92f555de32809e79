import { createContext, use } from 'react';

type WidgetLabel =
  | 'Back'
  | 'Close'
  | 'Previous'
  | 'Next'
  | 'Previous month'
  | 'Next month'
  | 'Like {{name}}'
  | 'Loading'
  | 'Country'
  | 'Country code'
  | 'Show password'
  | 'Hide password'
  | 'Period'
  | 'Pictures'
  | 'Video'
  | 'Web page'
  | 'Text'
  | 'Picture {{number}}'
  | 'This page could not be opened.';

type Spoken = (label: WidgetLabel, values?: Record<string, string | number>) => string;

/** Widgets and the browser's frames know no language: the app's root tells them how their few labels sound in hers. */
export const SpokenContext = createContext<Spoken>((label) => label);

export const useSpoken = () => use(SpokenContext);
