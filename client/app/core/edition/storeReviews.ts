import type { StoreReview } from '../settingsTypes';

export const reviewsIOS: StoreReview[] = [
  {
    header: 'Endlich mit meiner Enkelin plaudern',
    text: 'Meine Enkelin ist gehörlos. Nach drei Wochen habe ich sie zum ersten Mal gefragt, wie ihr Tag war. Ihr Strahlen vergesse ich nie.',
  },
  {
    header: 'Fünf Minuten, die bleiben',
    text: 'Ich übe jeden Morgen in der Bahn. Die Lektionen sind kurz, und was ich fast vergessen hätte, kommt genau rechtzeitig wieder.',
  },
  {
    header: 'Klare Videos, gute Übungen',
    text: 'Jede Gebärde ist gut zu erkennen, und mit der Schildkröte läuft sie langsamer. So komme ich auch bei ganzen Sätzen mit.',
  },
  {
    header: 'Mehr als nur Vokabeln',
    text: 'Ich lerne nicht nur Gebärden, sondern auch viel über die Gehörlosenkultur. Das hilft mir im Gespräch mit meinem Kollegen sehr.',
  },
];

export const reviewsAndroid: StoreReview[] = [
  {
    text: 'Mein Sohn ist taub, und wir lernen als Familie gemeinsam. Am Frühstückstisch gebärden jetzt alle mit, sogar der Opa.',
  },
  {
    text: 'Ich hatte mir Gebärdensprache viel schwerer vorgestellt. Die kleinen Schritte motivieren mich, und meine Serie steht bei 60 Tagen!',
  },
  {
    text: 'Ich arbeite in einer Kita und kann mich mit einem gehörlosen Kind nun viel besser verständigen. Danke dafür!',
  },
  {
    text: 'Abwechslungsreiche Aufgaben, deutliche Videos und ein Wörterbuch zum Nachschlagen. Genau so macht Lernen Spaß.',
  },
];
