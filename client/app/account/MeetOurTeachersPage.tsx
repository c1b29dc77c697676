/*
 * Presents four teachers in two rows of two, between a heading and a button that carries on the
 * onboarding flow. The list is a module constant that is handed to doEval at each render before
 * the rows are cut from it. Line breaks in the heading and the descriptions are part of the
 * strings.
 */
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { doEval } from '@/core/doEval';
import { screenWidth } from '@/core/screenWidth';
import { Page } from '@/navigation/Page';
import { TopBar } from '@/navigation/TopBar';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { Heading } from './Heading';

/** Made up, like their drawn faces: an edition that shows them puts its own teachers here. */
const teachers = [
  { portraitId: 'AONB_TeacherCircle1', name: 'Nora', about: 'Has taught ASL\nfor twelve years' },
  { portraitId: 'AONB_TeacherCircle2', name: 'Malik', about: 'Storyteller and\nuniversity lecturer' },
  { portraitId: 'AONB_TeacherCircle3', name: 'Greta', about: 'Grew up in a\nDeaf family' },
  { portraitId: 'AONB_TeacherCircle4', name: 'Ruben', about: 'Teaches parents\nof Deaf children' },
];

export default class MeetOurTeachersPage extends Page {
  constructor(props: object) {
    super(props, 'MeetOurTeachersPage');
  }

  /**
   * The rows are cut at fixed places: entries 0 and 1, then 2 and 3. A fifth teacher would not be
   * shown, and with three the second row holds one card. Names serve as React keys, so they must
   * differ within a row.
   */
  override render() {
    // Comes before the slices, so a change made to the array itself would show in this same
    // render. The return value is dropped, so a new array handed back would have no effect.
    doEval('ourTeachersArr', teachers);
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
        <TopBar />
        <Heading text={'Meet our expert 🏆\nsign language teachers'} fontSizeFS={23} />
        <Div
          text="All our instructors are native Deaf signers."
          fontSizeFS={15}
          textAlignCenter
          color="#686D73"
          marginTopCW={8}
        />
        <View style={{ flex: 1, justifyContent: 'center' }}>
          {[teachers.slice(0, 2), teachers.slice(2, 4)].map((row, i) => (
            <View key={i} style={{ flexDirection: 'row' }}>
              {row.map((teacher) => (
                <TeacherCard key={teacher.name} {...teacher} />
              ))}
            </View>
          ))}
        </View>
        <Button textId="Next" setScreenBottomMargin flowContext="Onboarding-flow continue" />
      </View>
    );
  }
}

/**
 * The props' type is taken from the list itself, so a renamed field there is reported here by the
 * type checker. The fixed width keeps the two columns in line whatever the length of the text.
 * Being a const below the class is no trouble, as it is first used when the page renders.
 */
const TeacherCard = ({ portraitId, name, about }: (typeof teachers)[number]) => (
  <Div widthCW={160} alignItems="center" marginVerticalCW={12}>
    <Div sourceId={portraitId} heightAndWidthCW={104} />
    <Div text={name} makeBold fontSizeFS={16} color="#011E2B" marginTopCW={8} />
    <Div text={about} fontSizeFS={13} textAlignCenter color="#686D73" marginTopCW={2} />
  </Div>
);
