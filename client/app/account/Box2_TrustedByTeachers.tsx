/*
 * Draws a card for the teacher named in its props, so several cards can stand on one page. The
 * text comes from the shared teacherQuotes list, while a module variable, common to the cards, is
 * set to a card's own teacher after it mounts or updates.
 */
import { doEval } from '@/core/doEval';
import { getNextCyclic } from '@/core/getNextCyclic';
import { SubComponent } from '@/core/SubComponent';
import { Div } from '@/view/Div';
import { logTeacherClick, teacherQuotes } from './teacherQuotes';

/** The teacher whose card was drawn last. */
let current = teacherQuotes[0]!;

interface Props {
  name: string;
  marginTopCW: number;
}

/** What a teacher says, on a card among others. */
export class Box2_TrustedByTeachers extends SubComponent<Props> {
  /**
   * Looks the teacher up anew at each call, so a changed name prop needs no further care. The name
   * must occur in teacherQuotes: otherwise find gives undefined and render throws on taking it
   * apart. With two equal names the first entry wins.
   */
  getTeacher = () => teacherQuotes.find(({ name }) => name === this.props.name)!;

  override extraComponentDidMount() {
    current = this.getTeacher();
  }

  override componentDidUpdate() {
    current = this.getTeacher();
  }

  press = () => {
    current = getNextCyclic(teacherQuotes, current)!;
    logTeacherClick(current);
    this.forceUpdate();
  };

  override render() {
    doEval('trustedTeachersArr', teacherQuotes);
    const { name, role, quote, portraitId } = this.getTeacher();
    return (
      <Div
        makeStandardWidth
        flexDirection="row"
        alignItems="center"
        marginTopCW={this.props.marginTopCW}
        paddingCW={12}
        borderWidthCW={1}
        borderColor="#E1E1E1"
        borderRadiusCW={14}
        onPress={this.press}
      >
        <Div sourceId={portraitId} heightAndWidthCW={56} makeRound marginRightCW={12} overflow="hidden" />
        <Div extraStyleParams={{ flex: 1 }}>
          <Div text={`“${quote}”`} fontSizeFS={13} color="#011E2B" />
          <Div text={`${name}, ${role}`} fontSizeFS={12} color="#686D73" marginTopCW={6} />
        </Div>
      </Div>
    );
  }
}
