/**
 * Holds the sources behind the diet as fixed data, with one helper for papers that are reached
 * through a search. papersTitled puts the title in double quotes, so that the search looks for the
 * exact phrase, and encodes it for the query: the quotes become %22 and the spaces %20. Entries 4
 * and 5 get their ref_url this way when the module loads, while the others carry a fixed address.
 * title and Subtitle make up one wording, numbered and source the other; source may be empty, as
 * in entry 3.
 */
const papersTitled = (title: string) =>
  `https://scholar.google.com/scholar?q=${encodeURIComponent(`"${title}"`)}`;

/** What the diet rests on. The plain plan numbers its list, in a wording of its own. */
export const ReferencesList = [
  {
    id: 1,
    title: 'Recommended pregnancy Diet- The ministry of Health, Government of India : ',
    Subtitle: 'My safe motherhood Booklet',
    numbered: '1. Recommended Pregnancy Diet - The Ministry of Health, Government of India :',
    source: 'My Safe Motherhood Booklet',
    ref_url:
      'https://nhm.gov.in/images/pdf/programmes/maternal-health/guidelines/my_safe_motherhood_booklet_english.pdf',
  },
  {
    id: 2,
    title: 'WHO Recommendations on Antenatal Nutrition : ',
    Subtitle: 'Antenatal Nutrition',
    numbered: '2. WHO Recommendations on Antenatal Nutrition :',
    source: 'Antenatal Nutrition',
    ref_url: 'https://pubmed.ncbi.nlm.nih.gov/?term=10.1136%2Fbmjgh-2020-003375',
  },
  {
    id: 3,
    title: 'Nutrition in pregnancy : ',
    Subtitle: 'C. S. Williamson (2006)',
    numbered: '3. Nutrition in Pregnancy: C. S. Williamson:(2006)',
    source: '',
    ref_url: 'https://onlinelibrary.wiley.com/doi/10.1111/j.1467-3010.2006.00541.x',
  },
  {
    id: 4,
    title: 'Regimen for the pregnant Woman : ',
    Subtitle: '(2019)',
    numbered: '4. Regimen for the Pregnant Woman :',
    source: '(2019)',
    ref_url: papersTitled('Regimen for the Pregnant Woman'),
  },
  {
    id: 5,
    title: 'Diet in Pregnancy - An Ayurvedic View : ',
    Subtitle: 'Journal article',
    numbered: '5. Diet in Pregnancy - An Ayurvedic View :',
    source: 'Journal article',
    ref_url: papersTitled('Diet in Pregnancy - An Ayurvedic View'),
  },
] as const;
