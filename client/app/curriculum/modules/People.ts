/*
 * Moves from basic words for people to friends, neighbours and descriptions, with two dialogues
 * that put them to use. The second dialogue comes last because it draws on young, nice, old and
 * funny from the list just before it, and on boy and girl from the first lesson. The list of
 * descriptions also serves the PhysicalAppearance module, which includes it by id.
 */
import { conversation, normal, type WrittenModule } from '../writtenLesson';

/**
 * Renaming 'NORMAL_Descriptions' means changing the string in PhysicalAppearance too. English
 * "neighbour" covers two German forms, so the entry carries =NACHBAR and =NACHBARIN, and the sign
 * order of a sentence says which is used: DU MEIN NACHBAR KENNEN, but MEIN NACHBARIN NETT. Sign
 * orders keep words in their base form, so "Kinder" appears as KIND. "Thank you" closes the party
 * dialogue without German, as Greetings already gives it.
 */
export const People: WrittenModule = {
  title: 'Menschen',
  englishTitle: 'People',
  icon: 'normal_women',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Man_and_woman',
      'Mann, Frau und Kind',
      'people_g1_ay',
      `
      2s Man | Mann | @
      6s Woman | Frau | @
      10s Boy | Junge | @
      14s Girl | Mädchen | @
      18s Who is the woman? | Wer ist die Frau? | FRAU WER
      `,
    ),
    normal(
      'NORMAL_Friends_and_neighbours',
      'Freunde und Nachbarn',
      'friends_g1_ay',
      `
      2s Friend | Freund / Freundin | =FREUND =FREUNDIN
      8s Neighbour | Nachbar / Nachbarin | =NACHBAR =NACHBARIN
      12s Know (a person) | Kennen
      16s Like | Mögen
      22s Do you know my neighbour? | Kennst du meinen Nachbarn? | DU MEIN NACHBAR KENNEN
      26s I like you. | Ich mag dich. | ICH DU MÖGEN
      `,
    ),
    conversation(
      'CONVO_At_the_party',
      'Auf der Party',
      'party_g1_jm',
      'party_g2_ay',
      `
      < 2s Who is the man? | Wer ist der Mann? | MANN WER
      > 2s He is my neighbour. | Er ist mein Nachbar. | ER MEIN NACHBAR
      < 8s Do you know the woman too? | Kennst du die Frau auch? | DU FRAU AUCH KENNEN
      > 8s Yes, she is my friend. | Ja, sie ist meine Freundin. | JA SIE MEIN FREUNDIN
      < 12s Is she deaf? | Ist sie gehörlos? | SIE GEHÖRLOS
      > 14s Yes, she can help you learn. | Ja, sie kann dir beim Lernen helfen. | JA SIE LERNEN HELFEN KÖNNEN
      < 16s Thank you
      `,
    ),
    normal(
      'NORMAL_Descriptions',
      'Menschen beschreiben',
      'descriptions_g1_ay',
      `
      2s Young | Jung | ~opposites
      6s Old | Alt | ~opposites
      10s Nice | Nett
      14s Funny | Lustig
      18s Beautiful | Schön
      24s My neighbour is nice. | Meine Nachbarin ist nett. | MEIN NACHBARIN NETT
      `,
    ),
    conversation(
      'CONVO_The_new_neighbour',
      'Die neue Nachbarin',
      'newneighbour_g1_jm',
      'newneighbour_g2_ay',
      `
      < 2s Do you know the new neighbour? | Kennst du die neue Nachbarin? | DU NACHBARIN NEU KENNEN
      > 2s Yes, she is young and nice. | Ja, sie ist jung und nett. | JA SIE JUNG NETT
      < 8s Does she have children? | Hat sie Kinder? | SIE KIND HABEN
      > 8s Yes, a boy and a girl. | Ja, einen Jungen und ein Mädchen. | JA JUNGE MÄDCHEN
      < 14s Does she have a dog too? | Hat sie auch einen Hund? | SIE HUND AUCH HABEN
      > 14s Yes, the dog is old and funny. | Ja, der Hund ist alt und lustig. | JA HUND ALT LUSTIG
      `,
    ),
  ],
};
