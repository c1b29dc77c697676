/*
 * Shows one teacher at a time and steps through teacherQuotes in either direction. The position is
 * kept in a module variable instead of component state, so a change has to be followed by a forced
 * redraw. Both arrows and the card itself go through the same method, which also logs the teacher
 * now shown.
 */
import { cw } from '@/core/cw';
import { doEval } from '@/core/doEval';
import { getNextCyclic } from '@/core/getNextCyclic';
import { getPreviousCyclic } from '@/core/getPreviousCyclic';
import { SubComponent } from '@/core/SubComponent';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { logTeacherClick, type TeacherQuote, teacherQuotes } from './teacherQuotes';

/** Stays when the page is left. */
let current = teacherQuotes[0]!;

/** What one teacher says. The arrows, or a press anywhere else, bring the others. */
export class Box_TrustedByTeachers extends SubComponent {
  /**
   * The one place where a press changes current. It is set before the redraw is asked for, because
   * render reads it from the module and React can't notice the change by itself.
   */
  show(teacher: TeacherQuote) {
    current = teacher;
    this.forceUpdate();
    logTeacherClick(teacher);
  }

  /**
   * Arrow functions keep this bound when they are handed over as onPress. The ! relies on
   * teacherQuotes having at least one entry.
   */
  showPrevious = () => this.show(getPreviousCyclic(teacherQuotes, current)!);
  showNext = () => this.show(getNextCyclic(teacherQuotes, current)!);

  /**
   * The arrows lie inside the pressable card, so a press on one must be handled by the arrow
   * alone. If both handlers ran, Left would step back and at once forward again, and the same
   * teacher would stay.
   */
  override render() {
    doEval('trustedTeachersArr', teacherQuotes);
    const { name, role, quote, portraitId } = current;
    return (
      // For fingers: by keyboard and ear, the arrows do the same.
      <Clickable
        accessibilityRole="none"
        focusable={false}
        onPress={this.showNext}
        style={{
          width: cw(327),
          alignItems: 'center',
          padding: cw(16),
          borderWidth: Math.max(1, cw(1)),
          borderColor: '#E1E1E1',
          borderRadius: cw(14),
        }}
      >
        <Div flexDirection="row" alignItems="center">
          <Arrow side="Left" label="Previous teacher" onPress={this.showPrevious} />
          <Div sourceId={portraitId} heightAndWidthCW={88} makeRound marginHorizontalCW={24} overflow="hidden" />
          <Arrow side="Right" label="Next teacher" onPress={this.showNext} />
        </Div>
        <Div aria-live="polite" alignItems="center">
          <Div text={name} makeBold fontSizeFS={16} color="#011E2B" marginTopCW={8} />
          <Div text={role} fontSizeFS={13} color="#686D73" marginTopCW={2} />
          <Div text={quote} fontSizeFS={15} color="#011E2B" textAlignCenter marginTopCW={12} />
        </Div>
      </Clickable>
    );
  }
}

/**
 * The side becomes part of the picture's id: 'Left' gives AONB_CharetLeft_Grey. The picture has no
 * text, so the label is what a screen reader can say.
 */
const Arrow = ({ side, label, onPress }: { side: 'Left' | 'Right'; label: string; onPress: () => void }) => (
  <Div sourceId={`AONB_Charet${side}_Grey`} heightAndWidthCW={28} aria-label={label} onPress={onPress} />
);
