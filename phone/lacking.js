/** What the types know but the phone's engine lacks: the lint forbids it in the app, and the phone run takes it away. */
module.exports = {
  Intl: [
    'DisplayNames',
    'DurationFormat',
    'ListFormat',
    'Locale',
    'PluralRules',
    'RelativeTimeFormat',
    'Segmenter',
    'supportedValuesOf',
  ],
  'Intl.DateTimeFormat.prototype': ['formatRange', 'formatRangeToParts'],
  Array: ['fromAsync'],
  'Array.prototype': ['toSorted'],
  Map: ['groupBy'],
  Object: ['groupBy'],
  Promise: ['try', 'withResolvers'],
};
