/*
 * Holds the wording for the two kinds of live class, daily yoga and the weekly expert, and for the
 * dialog in which she picks a yoga time. defineTexts takes the four languages together and gives
 * back the getString that is exported here.
 */
import { defineTexts } from '.';

/**
 * The four languages carry the same six keys, so a text that is added, renamed or removed in one
 * has to be changed in the other three as well. The name getString is also exported by the other
 * text modules, so code that needs two of them must rename one on import. The dialog promises a
 * reminder before each class, and its wording has to change if that does.
 */
export const { getString } = defineTexts({
  english: {
    live_class_yoga_title: 'Daily live yoga',
    live_class_yoga_desc: 'Gentle yoga and breathing with our teachers, live every day.',
    live_class_weekly_title: 'Weekly expert class',
    live_class_weekly_desc: 'Health, food, feelings: every week an expert answers your questions live.',
    yoga_batch_select_dialog_head: 'When would you like to do yoga?',
    yoga_batch_select_dialog_desc:
      'Choose the time that suits your day. We will remind you before each class.',
  },
  hindi: {
    live_class_yoga_title: 'रोज़ का लाइव योग',
    live_class_yoga_desc: 'हमारे योग शिक्षकों के साथ हर दिन लाइव: हल्का योग और प्राणायाम।',
    live_class_weekly_title: 'हर हफ़्ते विशेषज्ञ की क्लास',
    live_class_weekly_desc: 'सेहत, खान-पान या मन की बात: हर हफ़्ते एक विशेषज्ञ लाइव आपके सवालों के जवाब देते हैं।',
    yoga_batch_select_dialog_head: 'आप योग कब करना चाहेंगी?',
    yoga_batch_select_dialog_desc: 'अपने दिन के हिसाब से समय चुनें। हर क्लास से पहले हम आपको याद दिलाएँगे।',
  },
  gujarati: {
    live_class_yoga_title: 'રોજનો લાઇવ યોગ',
    live_class_yoga_desc: 'અમારા યોગ શિક્ષકો સાથે રોજ લાઇવ: હળવો યોગ અને પ્રાણાયામ.',
    live_class_weekly_title: 'દર અઠવાડિયે નિષ્ણાતનો ક્લાસ',
    live_class_weekly_desc: 'તબિયત, ખોરાક કે મનની વાત: દર અઠવાડિયે એક નિષ્ણાત લાઇવ તમારા સવાલોના જવાબ આપે છે.',
    yoga_batch_select_dialog_head: 'તમે યોગ ક્યારે કરવા માંગો છો?',
    yoga_batch_select_dialog_desc: 'તમારા દિવસને અનુકૂળ સમય પસંદ કરો. દરેક ક્લાસ પહેલાં અમે તમને યાદ કરાવીશું.',
  },
  marathi: {
    live_class_yoga_title: 'रोजचा लाइव्ह योग',
    live_class_yoga_desc: 'आमच्या योग शिक्षकांसोबत रोज लाइव्ह: हलका योग आणि प्राणायाम.',
    live_class_weekly_title: 'दर आठवड्याला तज्ज्ञांचा क्लास',
    live_class_weekly_desc: 'तब्येत, आहार किंवा मनातले काही: दर आठवड्याला एक तज्ज्ञ लाइव्ह तुमच्या प्रश्नांची उत्तरे देतात.',
    yoga_batch_select_dialog_head: 'तुम्हाला योग कधी करायला आवडेल?',
    yoga_batch_select_dialog_desc: 'तुमच्या सोयीची वेळ निवडा. प्रत्येक क्लासच्या आधी आम्ही तुम्हाला आठवण करून देऊ.',
  },
});
