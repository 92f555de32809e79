/*
 * Holds the food content: full-day menus, foods grouped by nutrient, recipes and a diet tip. Menus
 * and nutrient groups share one shape, a title with a list of foods, while recipes have a richer
 * one with a meal kind, a time and a formatted method. Names, amounts and meal titles that recur
 * are constants at the top, so their wording stays the same wherever they appear. Everything is
 * evaluated from top to bottom when the module loads, so a constant or helper must stand above the
 * list that uses it.
 */
import { page, words, type Text } from './words';

/**
 * A tuple, so position decides the meaning. Name and quantity have the same type, and swapping
 * them would compile. The quantity may be a plain string where no word needs translating: almonds
 * have '5', whereas a bowl or a glass needs its four translations.
 */
type Food = [name: Text, quantity: Text, icon: string];
/**
 * The title is a time of day in `MEALS` but a nutrient with its benefit in `NUTRIENTS`. Code that
 * handles this type shouldn't assume that the title names a meal.
 */
export type Meal = { title: Text; foods: Food[] };

/**
 * Plain roti only. The bajra roti in the second menu has its own texts, because Gujarati and
 * Marathi use a different word for it, so it can't be composed from this constant.
 */
const ROTI = words('Roti', 'रोटी', 'રોટલી', 'पोळी');
/**
 * Used both in the second menu's lunch and among the proteins, so a new wording changes both. The
 * spinach dal is a separate text and stays as it is.
 */
const DAL = words('Dal', 'दाल', 'દાળ', 'डाळ');
const CURD = words('Curd', 'दही', 'દહીં', 'दही');
/**
 * Says warm milk in each language and serves the first breakfast and the second dinner. The
 * calcium group has its own entry for milk in general, so don't merge the two.
 */
const MILK = words('Warm milk', 'गुनगुना दूध', 'હૂંફાળું દૂધ', 'कोमट दूध');

/**
 * The number is part of the text, in the same digits for all four languages. Another amount, such
 * as two bowls, needs its own `words` call; the constant can't be multiplied.
 */
const BOWL = words('1 bowl', '1 कटोरी', '1 વાટકી', '1 वाटी');
const GLASS = words('1 glass', '1 गिलास', '1 ગ્લાસ', '1 ग्लास');

/**
 * These five titles are shared by both menus, so a correction here reaches each of them. They are
 * display texts, not keys: the recipes sort themselves by `kind`, which has no value for the time
 * of waking.
 */
const ON_WAKING = words('On waking', 'उठते ही', 'ઊઠતાંની સાથે', 'उठल्यावर');
const BREAKFAST = words('Breakfast', 'नाश्ता', 'નાસ્તો', 'नाश्ता');
const LUNCH = words('Lunch', 'दोपहर का भोजन', 'બપોરનું ભોજન', 'दुपारचे जेवण');
const SNACK = words('Evening snack', 'शाम का नाश्ता', 'સાંજનો નાસ્તો', 'संध्याकाळचा नाश्ता');
const DINNER = words('Dinner', 'रात का भोजन', 'રાતનું ભોજન', 'रात्रीचे जेवण');

/**
 * The outer list holds whole menus, the next one the meals of a day, and each meal its foods.
 * `MEALS[1][3]` is thus the evening snack of the second menu, with the fruit bowl and the
 * buttermilk. Both menus have the same five meals in the order of the day. Keep that order in a
 * new menu, since the type accepts any number of meals in any order.
 */
export const MEALS: Meal[][] = [
  [
    {
      title: ON_WAKING,
      foods: [
        [words('Soaked almonds', 'भीगे बादाम', 'પલાળેલી બદામ', 'भिजवलेले बदाम'), '5', 'almonds'],
        [words('Dates', 'खजूर', 'ખજૂર', 'खजूर'), '2', 'dates'],
      ],
    },
    {
      title: BREAKFAST,
      foods: [
        [words('Vegetable poha', 'सब्ज़ी पोहा', 'શાક પૌંઆ', 'भाज्यांचे पोहे'), BOWL, 'bowl-with-spoon'],
        [MILK, GLASS, 'glass-of-milk'],
        [words('Banana', 'केला', 'કેળું', 'केळे'), '1', 'banana'],
      ],
    },
    {
      title: LUNCH,
      foods: [
        [ROTI, '2', 'flatbread'],
        [words('Spinach dal', 'पालक दाल', 'પાલક દાળ', 'पालक डाळ'), BOWL, 'pot-of-food'],
        [
          words('Carrot salad', 'गाजर का सलाद', 'ગાજરનું સલાડ', 'गाजराची कोशिंबीर'),
          words('1 plate', '1 प्लेट', '1 પ્લેટ', '1 ताटली'),
          'carrot',
        ],
        [CURD, BOWL, 'bowl-with-spoon'],
      ],
    },
    {
      title: SNACK,
      foods: [
        [
          words('Roasted chana', 'भुने चने', 'શેકેલા ચણા', 'भाजलेले चणे'),
          words('1 handful', '1 मुट्ठी', '1 મુઠ્ઠી', '1 मूठ'),
          'chana',
        ],
        [words('Coconut water', 'नारियल पानी', 'નાળિયેર પાણી', 'शहाळ्याचे पाणी'), GLASS, 'coconut'],
      ],
    },
    {
      title: DINNER,
      foods: [
        [words('Moong khichdi', 'मूँग खिचड़ी', 'મગની ખીચડી', 'मुगाची खिचडी'), BOWL, 'curry-rice'],
        [words('Steamed vegetables', 'उबली सब्ज़ियाँ', 'બાફેલાં શાક', 'वाफवलेल्या भाज्या'), BOWL, 'broccoli'],
      ],
    },
  ],
  [
    {
      title: ON_WAKING,
      foods: [
        [words('Walnuts', 'अखरोट', 'અખરોટ', 'अक्रोड'), '2', 'walnut'],
        [words('Warm water', 'गुनगुना पानी', 'હૂંફાળું પાણી', 'कोमट पाणी'), GLASS, 'glass-of-water'],
      ],
    },
    {
      title: BREAKFAST,
      foods: [
        [words('Moong chilla', 'मूँग का चीला', 'મગના પુડલા', 'मुगाचे धिरडे'), '2', 'pancakes'],
        [
          words('Mint chutney', 'पुदीना चटनी', 'ફુદીનાની ચટણી', 'पुदिना चटणी'),
          words('2 spoons', '2 चम्मच', '2 ચમચી', '2 चमचे'),
          'herb',
        ],
      ],
    },
    {
      title: LUNCH,
      foods: [
        [words('Rice', 'चावल', 'ભાત', 'भात'), BOWL, 'cooked-rice'],
        [DAL, BOWL, 'pot-of-food'],
        [words('Beetroot sabzi', 'चुकंदर की सब्ज़ी', 'બીટનું શાક', 'बीटाची भाजी'), BOWL, 'beetroot'],
      ],
    },
    {
      title: SNACK,
      foods: [
        [words('Fruit bowl', 'फलों का कटोरा', 'ફળોની વાટકી', 'फळांची वाटी'), BOWL, 'red-apple'],
        [words('Buttermilk', 'छाछ', 'છાશ', 'ताक'), GLASS, 'glass-of-milk'],
      ],
    },
    {
      title: DINNER,
      foods: [
        [words('Bajra roti', 'बाजरे की रोटी', 'બાજરીનો રોટલો', 'बाजरीची भाकरी'), '1', 'flatbread'],
        [words('Paneer and peas', 'मटर पनीर', 'મટર પનીર', 'मटार पनीर'), BOWL, 'paneer'],
        [MILK, GLASS, 'glass-of-milk'],
      ],
    },
  ],
];

/**
 * Three groups of three foods, in the same shape as a meal. Dates are written out both here and in
 * the first menu, not shared like dal and curd, so a new wording or icon has to be entered twice.
 */
export const NUTRIENTS: Meal[] = [
  {
    title: words('Iron for the blood', 'ख़ून के लिए आयरन', 'લોહી માટે આયર્ન', 'रक्तासाठी लोह'),
    foods: [
      [words('Spinach', 'पालक', 'પાલક', 'पालक'), '', 'leafy-green'],
      [words('Dates', 'खजूर', 'ખજૂર', 'खजूर'), '', 'dates'],
      [words('Jaggery', 'गुड़', 'ગોળ', 'गूळ'), '', 'jaggery'],
    ],
  },
  {
    title: words('Calcium for the bones', 'हड्डियों के लिए कैल्शियम', 'હાડકાં માટે કેલ્શિયમ', 'हाडांसाठी कॅल्शियम'),
    foods: [
      [words('Milk', 'दूध', 'દૂધ', 'दूध'), '', 'glass-of-milk'],
      [words('Sesame', 'तिल', 'તલ', 'तीळ'), '', 'sesame'],
      [words('Paneer', 'पनीर', 'પનીર', 'पनीर'), '', 'paneer'],
    ],
  },
  {
    title: words('Protein for growth', 'विकास के लिए प्रोटीन', 'વિકાસ માટે પ્રોટીન', 'वाढीसाठी प्रथिने'),
    foods: [
      [DAL, '', 'pot-of-food'],
      [words('Peanuts', 'मूँगफली', 'મગફળી', 'शेंगदाणे'), '', 'peanuts'],
      [CURD, '', 'bowl-with-spoon'],
    ],
  },
];

/**
 * A recipe stands on its own. Moong chilla and spinach dal also occur in `MEALS`, but with
 * separate texts and no reference between them, so renaming a dish here leaves the menu as it was.
 */
export type Dish = {
  title: Text;
  /**
   * A fixed set of codes, independent of language. Note the plural 'snacks', which the compiler
   * insists on. `DISHES` has one recipe for each of the four.
   */
  kind: 'breakfast' | 'lunch' | 'snacks' | 'dinner';
  /**
   * Already formatted text, made by `minutes`, so it can't be sorted or added up without going
   * back to the numbers.
   */
  time: Text;
  icons: string[];
  /** HTML */
  method: Text;
};

/**
 * Puts the same count into all four languages: `minutes(20)` gives '20 min' in English and '20
 * मिनट' in Hindi. The count is neither rounded nor checked, and the Marathi unit is a plural,
 * which suits the 15 to 30 minutes used here but not a count of one.
 */
const minutes = (count: number) => words(`${count} min`, `${count} मिनट`, `${count} મિનિટ`, `${count} मिनिटे`);

export const WATCH = words('Watch how it is done', 'बनाने का तरीक़ा देखें', 'બનાવવાની રીત જુઓ', 'कृती पहा');

/**
 * The recipe lines start at the left margin because a template literal keeps its indentation as
 * part of the text. Ingredients are lines that begin with '- ', and the four languages of a recipe
 * have the same lines in the same order, so add or drop a line in all of them. The time covers the
 * work, not the preparation: moong chilla says 20 minutes although its dal soaks for four hours
 * beforehand.
 */
export const DISHES: Dish[] = [
  {
    title: words('Moong chilla', 'मूँग का चीला', 'મગના પુડલા', 'मुगाचे धिरडे'),
    kind: 'breakfast',
    time: minutes(20),
    icons: ['pancakes', 'herb', 'onion'],
    method: page(
      `You need
- 1 cup of moong dal, soaked for four hours
- 1 small onion, a piece of ginger, some coriander
- salt, cumin and a little oil
Grind the dal with the ginger to a smooth batter. Stir in the onion, the coriander and the spices.
Spread a ladle of it on a hot tawa and bake both sides until golden.`,
      `सामग्री
- 1 कप मूँग दाल, चार घंटे भिगोई हुई
- 1 छोटा प्याज़, अदरक का एक टुकड़ा, थोड़ा हरा धनिया
- नमक, जीरा और थोड़ा तेल
दाल को अदरक के साथ बारीक पीस लें। इसमें प्याज़, धनिया और मसाले मिलाएँ।
गरम तवे पर एक करछी घोल फैलाएँ और दोनों ओर से सुनहरा होने तक सेकें।`,
      `સામગ્રી
- 1 કપ મગની દાળ, ચાર કલાક પલાળેલી
- 1 નાની ડુંગળી, આદુનો ટુકડો, થોડી કોથમીર
- મીઠું, જીરું અને થોડું તેલ
દાળને આદુ સાથે ઝીણી વાટી લો. તેમાં ડુંગળી, કોથમીર અને મસાલા ભેળવો.
ગરમ તવા પર એક ચમચો ખીરું પાથરો અને બંને બાજુ સોનેરી થાય ત્યાં સુધી શેકો.`,
      `साहित्य
- 1 कप मूग डाळ, चार तास भिजवलेली
- 1 लहान कांदा, आल्याचा तुकडा, थोडी कोथिंबीर
- मीठ, जिरे आणि थोडे तेल
डाळ आल्यासोबत बारीक वाटून घ्या. त्यात कांदा, कोथिंबीर आणि मसाले मिसळा.
गरम तव्यावर एक पळी पीठ पसरा आणि दोन्ही बाजूंनी सोनेरी होईपर्यंत भाजा.`,
    ),
  },
  {
    title: words('Spinach dal', 'पालक दाल', 'પાલક દાળ', 'पालक डाळ'),
    kind: 'lunch',
    time: minutes(30),
    icons: ['pot-of-food', 'leafy-green', 'garlic'],
    method: page(
      `You need
- 1 cup of toor dal
- 2 handfuls of spinach, washed and chopped
- garlic, cumin, turmeric, 1 spoon of ghee
Cook the dal with turmeric until it is soft and add the spinach for the last five minutes.
Heat the ghee, let the cumin and the garlic crackle, and pour it over the dal. A few drops of lemon help your body to take up the iron.`,
      `सामग्री
- 1 कप अरहर दाल
- 2 मुट्ठी पालक, धोकर कटा हुआ
- लहसुन, जीरा, हल्दी, 1 चम्मच घी
दाल को हल्दी के साथ गलने तक पकाएँ और आख़िरी पाँच मिनट में पालक डालें।
घी गरम करके जीरे और लहसुन का तड़का लगाएँ और दाल पर डालें। नींबू की कुछ बूँदों से शरीर आयरन बेहतर सोखता है।`,
      `સામગ્રી
- 1 કપ તુવેર દાળ
- 2 મુઠ્ઠી પાલક, ધોઈને સમારેલી
- લસણ, જીરું, હળદર, 1 ચમચી ઘી
દાળને હળદર સાથે બરાબર ચડવા દો અને છેલ્લી પાંચ મિનિટમાં પાલક ઉમેરો.
ઘી ગરમ કરી જીરું અને લસણનો વઘાર કરો અને દાળ પર રેડો. લીંબુનાં થોડાં ટીપાંથી શરીરમાં આયર્ન સારી રીતે શોષાય છે.`,
      `साहित्य
- 1 कप तूर डाळ
- 2 मुठी पालक, धुऊन चिरलेला
- लसूण, जिरे, हळद, 1 चमचा तूप
डाळ हळद घालून मऊ शिजवा आणि शेवटच्या पाच मिनिटांत पालक घाला.
तूप गरम करून जिरे आणि लसणाची फोडणी करा आणि डाळीवर ओता. लिंबाच्या काही थेंबांमुळे शरीरात लोह चांगले शोषले जाते.`,
    ),
  },
  {
    title: words('Date and nut laddu', 'खजूर मेवा लड्डू', 'ખજૂર મેવાના લાડુ', 'खजूर सुकामेवा लाडू'),
    kind: 'snacks',
    time: minutes(15),
    icons: ['laddus', 'dates', 'almonds'],
    method: page(
      `You need
- 15 soft dates without stones
- 1 cup of mixed nuts, roasted and chopped
- 1 spoon of ghee
Warm the dates in the ghee and mash them. Mix in the nuts and roll small balls. They keep for two weeks; one a day is enough.`,
      `सामग्री
- 15 नरम खजूर, गुठली निकाले हुए
- 1 कप मिले-जुले मेवे, भूनकर कटे हुए
- 1 चम्मच घी
खजूर को घी में गरम करके मसल लें। मेवे मिलाकर छोटे लड्डू बाँधें। ये दो हफ़्ते चलते हैं; रोज़ एक काफ़ी है।`,
      `સામગ્રી
- 15 નરમ ખજૂર, ઠળિયા કાઢેલી
- 1 કપ સૂકો મેવો, શેકીને સમારેલો
- 1 ચમચી ઘી
ખજૂરને ઘીમાં ગરમ કરીને મસળી લો. મેવો ભેળવી નાના લાડુ વાળો. તે બે અઠવાડિયાં સારા રહે છે; રોજ એક પૂરતો છે.`,
      `साहित्य
- 15 मऊ खजूर, बिया काढलेले
- 1 कप सुकामेवा, भाजून चिरलेला
- 1 चमचा तूप
खजूर तुपात परतून कुस्करा. सुकामेवा मिसळून छोटे लाडू वळा. ते दोन आठवडे टिकतात; रोज एक पुरेसा आहे.`,
    ),
  },
  {
    title: words('Vegetable khichdi', 'सब्ज़ी खिचड़ी', 'શાક ખીચડી', 'भाज्यांची खिचडी'),
    kind: 'dinner',
    time: minutes(25),
    icons: ['curry-rice', 'carrot', 'pea-pod'],
    method: page(
      `You need
- half a cup of rice and half a cup of moong dal
- carrots, peas and beans, cut small
- cumin, turmeric, salt and ghee
Roast the cumin in the ghee, add everything and four cups of water, and cook it for three whistles.
Light for the stomach, and you will sleep well.`,
      `सामग्री
- आधा कप चावल और आधा कप मूँग दाल
- गाजर, मटर और फलियाँ, बारीक कटी हुई
- जीरा, हल्दी, नमक और घी
घी में जीरा भूनें, बाक़ी सब कुछ और चार कप पानी डालें और तीन सीटी आने तक पकाएँ।
पेट के लिए हल्की है, और नींद भी अच्छी आएगी।`,
      `સામગ્રી
- અડધો કપ ચોખા અને અડધો કપ મગની દાળ
- ગાજર, વટાણા અને ફણસી, ઝીણાં સમારેલાં
- જીરું, હળદર, મીઠું અને ઘી
ઘીમાં જીરું તતડાવો, બાકીનું બધું અને ચાર કપ પાણી ઉમેરો અને ત્રણ સીટી વગાડો.
પચવામાં હલકી છે, અને ઊંઘ પણ સારી આવશે.`,
      `साहित्य
- अर्धा कप तांदूळ आणि अर्धा कप मूग डाळ
- गाजर, मटार आणि फरसबी, बारीक चिरलेली
- जिरे, हळद, मीठ आणि तूप
तुपात जिरे परता, बाकी सगळे आणि चार कप पाणी घाला आणि तीन शिट्ट्या करा.
पचायला हलकी आहे, आणि झोपही छान लागेल.`,
    ),
  },
];

/**
 * A single tip, not a list, although its title speaks of the day. The title is a simple text,
 * while the description goes through `page` because it has one leading sentence and three points.
 * The hours it names are written into the prose of each language, so a change of advice means four
 * edits.
 */
export const DIET_TIPS = {
  title: words('Tip of the day', 'आज का सुझाव', 'આજની ટિપ', 'आजची टीप'),
  description: page(
    `Eat little and often.
- Something small every two to three hours keeps sickness and tiredness away.
- Drink between the meals rather than with them.
- Have tea and coffee an hour after food, so that the iron reaches you.`,
    `थोड़ा-थोड़ा और बार-बार खाएँ।
- हर दो-तीन घंटे में कुछ हल्का खाने से मतली और थकान दूर रहती है।
- पानी खाने के साथ नहीं, दो भोजन के बीच पिएँ।
- चाय-कॉफ़ी खाने के एक घंटे बाद लें, ताकि शरीर को पूरा आयरन मिले।`,
    `થોડું થોડું અને વારંવાર ખાઓ.
- દર બે-ત્રણ કલાકે કંઈક હલકું ખાવાથી ઊબકા અને થાક દૂર રહે છે.
- પાણી જમતી વખતે નહીં, બે ભોજનની વચ્ચે પીઓ.
- ચા-કૉફી જમ્યાના એક કલાક પછી લો, જેથી શરીરને પૂરું આયર્ન મળે.`,
    `थोडे थोडे आणि वारंवार खा.
- दर दोन-तीन तासांनी काही हलके खाल्ल्याने मळमळ आणि थकवा दूर राहतो.
- पाणी जेवताना नको, दोन जेवणांच्या मध्ये प्या.
- चहा-कॉफी जेवणानंतर तासाभराने घ्या, म्हणजे शरीराला पुरेसे लोह मिळेल.`,
  ),
};
