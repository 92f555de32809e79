import type { Text } from './words';
import { html, words } from './words';

type Food = [name: Text, quantity: string, icon: string];
export type Meal = { title: Text; foods: Food[] };

const ROTI = words('Roti', 'रोटी', 'રોટલી', 'पोळी');
const DAL = words('Dal', 'दाल', 'દાળ', 'डाळ');
const CURD = words('Curd', 'दही', 'દહીં', 'दही');
const MILK = words('Warm milk', 'गुनगुना दूध', 'હૂંફાળું દૂધ', 'कोमट दूध');

const ON_WAKING = words('On waking', 'उठते ही', 'ઊઠતાંની સાથે', 'उठल्यावर');
const BREAKFAST = words('Breakfast', 'नाश्ता', 'નાસ્તો', 'नाश्ता');
const LUNCH = words('Lunch', 'दोपहर का भोजन', 'બપોરનું ભોજન', 'दुपारचं जेवण');
const SNACK = words('Evening snack', 'शाम का नाश्ता', 'સાંજનો નાસ્તો', 'संध्याकाळचा नाश्ता');
const DINNER = words('Dinner', 'रात का भोजन', 'રાતનું ભોજન', 'रात्रीचं जेवण');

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
        [words('Vegetable poha', 'सब्ज़ी पोहा', 'શાક પૌંઆ', 'भाज्यांचे पोहे'), '1 bowl', 'bowl-with-spoon'],
        [MILK, '1 glass', 'glass-of-milk'],
        [words('Banana', 'केला', 'કેળું', 'केळं'), '1', 'banana'],
      ],
    },
    {
      title: LUNCH,
      foods: [
        [ROTI, '2', 'flatbread'],
        [words('Spinach dal', 'पालक दाल', 'પાલક દાળ', 'पालक डाळ'), '1 bowl', 'pot-of-food'],
        [words('Carrot salad', 'गाजर का सलाद', 'ગાજરનું સલાડ', 'गाजराची कोशिंबीर'), '1 plate', 'carrot'],
        [CURD, '1 bowl', 'bowl-with-spoon'],
      ],
    },
    {
      title: SNACK,
      foods: [
        [words('Roasted chana', 'भुने चने', 'શેકેલા ચણા', 'भाजलेले चणे'), '1 handful', 'chana'],
        [words('Coconut water', 'नारियल पानी', 'નાળિયેર પાણી', 'शहाळ्याचं पाणी'), '1 glass', 'coconut'],
      ],
    },
    {
      title: DINNER,
      foods: [
        [words('Moong khichdi', 'मूँग खिचड़ी', 'મગની ખીચડી', 'मुगाची खिचडी'), '1 bowl', 'curry-rice'],
        [words('Steamed vegetables', 'उबली सब्ज़ियाँ', 'બાફેલાં શાક', 'वाफवलेल्या भाज्या'), '1 bowl', 'broccoli'],
      ],
    },
  ],
  [
    {
      title: ON_WAKING,
      foods: [
        [words('Walnuts', 'अखरोट', 'અખરોટ', 'अक्रोड'), '2', 'walnut'],
        [words('Warm water', 'गुनगुना पानी', 'હૂંફાળું પાણી', 'कोमट पाणी'), '1 glass', 'glass-of-water'],
      ],
    },
    {
      title: BREAKFAST,
      foods: [
        [words('Moong chilla', 'मूँग का चीला', 'મગના પુડલા', 'मुगाचे धिरडे'), '2', 'pancakes'],
        [words('Mint chutney', 'पुदीना चटनी', 'ફુદીનાની ચટણી', 'पुदिना चटणी'), '2 spoons', 'herb'],
      ],
    },
    {
      title: LUNCH,
      foods: [
        [words('Rice', 'चावल', 'ભાત', 'भात'), '1 bowl', 'cooked-rice'],
        [DAL, '1 bowl', 'pot-of-food'],
        [words('Beetroot sabzi', 'चुकंदर की सब्ज़ी', 'બીટનું શાક', 'बीटाची भाजी'), '1 bowl', 'beetroot'],
      ],
    },
    {
      title: SNACK,
      foods: [
        [words('Fruit bowl', 'फलों का कटोरा', 'ફળોની વાટકી', 'फळांची वाटी'), '1 bowl', 'red-apple'],
        [words('Buttermilk', 'छाछ', 'છાશ', 'ताक'), '1 glass', 'glass-of-milk'],
      ],
    },
    {
      title: DINNER,
      foods: [
        [words('Bajra roti', 'बाजरे की रोटी', 'બાજરીનો રોટલો', 'बाजरीची भाकरी'), '1', 'flatbread'],
        [words('Paneer and peas', 'मटर पनीर', 'મટર પનીર', 'मटार पनीर'), '1 bowl', 'paneer'],
        [MILK, '1 glass', 'glass-of-milk'],
      ],
    },
  ],
];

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
    title: words('Protein for growth', 'विकास के लिए प्रोटीन', 'વિકાસ માટે પ્રોટીન', 'वाढीसाठी प्रथिनं'),
    foods: [
      [DAL, '', 'pot-of-food'],
      [words('Peanuts', 'मूँगफली', 'મગફળી', 'शेंगदाणे'), '', 'peanuts'],
      [CURD, '', 'bowl-with-spoon'],
    ],
  },
];

export type Dish = {
  title: Text;
  kind: 'breakfast' | 'lunch' | 'snacks' | 'dinner';
  time: string;
  icons: string[];
  /** HTML */
  method: string;
};

export const DISHES: Dish[] = [
  {
    title: words('Moong chilla', 'मूँग का चीला', 'મગના પુડલા', 'मुगाचे धिरडे'),
    kind: 'breakfast',
    time: '20 min',
    icons: ['pancakes', 'herb', 'onion'],
    method: html(`You need
- 1 cup of moong dal, soaked for four hours
- 1 small onion, a piece of ginger, some coriander
- salt, cumin and a little oil
Grind the dal with the ginger to a smooth batter. Stir in the onion, the coriander and the spices.
Spread a ladle of it on a hot tawa and bake both sides until golden.`),
  },
  {
    title: words('Spinach dal', 'पालक दाल', 'પાલક દાળ', 'पालक डाळ'),
    kind: 'lunch',
    time: '30 min',
    icons: ['pot-of-food', 'leafy-green', 'garlic'],
    method: html(`You need
- 1 cup of toor dal
- 2 handfuls of spinach, washed and chopped
- garlic, cumin, turmeric, 1 spoon of ghee
Cook the dal with turmeric until it is soft and add the spinach for the last five minutes.
Heat the ghee, let the cumin and the garlic crackle, and pour it over the dal. A few drops of lemon help your body to take up the iron.`),
  },
  {
    title: words('Date and nut laddu', 'खजूर मेवा लड्डू', 'ખજૂર મેવાના લાડુ', 'खजूर सुकामेवा लाडू'),
    kind: 'snacks',
    time: '15 min',
    icons: ['laddus', 'dates', 'almonds'],
    method: html(`You need
- 15 soft dates without stones
- 1 cup of mixed nuts, roasted and chopped
- 1 spoon of ghee
Warm the dates in the ghee and mash them. Mix in the nuts and roll small balls. They keep for two weeks; one a day is enough.`),
  },
  {
    title: words('Vegetable khichdi', 'सब्ज़ी खिचड़ी', 'શાક ખીચડી', 'भाज्यांची खिचडी'),
    kind: 'dinner',
    time: '25 min',
    icons: ['curry-rice', 'carrot', 'pea-pod'],
    method: html(`You need
- half a cup of rice and half a cup of moong dal
- carrots, peas and beans, cut small
- cumin, turmeric, salt and ghee
Roast the cumin in the ghee, add everything and four cups of water, and cook it for three whistles.
Light for the stomach, and you will sleep well.`),
  },
];

export const DIET_TIPS = {
  title: words('Tip of the day', 'आज का सुझाव', 'આજની ટિપ', 'आजची टीप'),
  description: html(`Eat little and often.
- Something small every two to three hours keeps sickness and tiredness away.
- Drink between the meals rather than with them.
- Have tea and coffee an hour after food, so that the iron reaches you.`),
};
