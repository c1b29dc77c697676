/*
 * Shows sign boxes in their many variants, fed with units and two tasks that makeExample picks
 * from the course once per visit. The example stays in component state, so the boxes keep their
 * units and tasks through each redraw. Beyond that the page works through shared state:
 * makeExample sets the active task, SpeedSwitch flips the speed flag in gState, and both submit
 * and SpeedSwitch announce what they did through notify.
 */
import { type ReactNode, useReducer, useState } from 'react';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { getAllLUsArr } from '@/course/getAllLUsArr';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { Box } from '@/signs/Box';
import { Task_Match } from '@/tasks/Task_Match';
import { Task_Options } from '@/tasks/Task_Options';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { devPage } from './devPage';

const WHOLE = cw();
/**
 * Two of these and the gap of 15 in Section add up to 327 units, which is what a pair of boxes
 * needs to stand side by side.
 */
const HALF = cw(156);

/** Sign boxes of every kind, side by side, for whoever changes them. */
function SignBoxes() {
  // The function itself is passed, not its result, so React calls it for the first render only.
  // Called on each render, it would make new tasks and drop the picked answers.
  const [example] = useState(makeExample);
  const { words, sentence, drawable, optionTask, matchTask } = example;
  // The cast only quiets the compiler. With fewer than four words that have a video, the last
  // names would be undefined.
  const [first, second, third, fourth] = words as [LanguageUnit, LanguageUnit, LanguageUnit, LanguageUnit];
  // In the options section a unit of the matching task can stand on both sides, so its key joins
  // the id with the side; the id alone would occur twice. Check submits both tasks, whichever of
  // them has been touched.
  return (
    <Div makeScreenSize makeScrollable backgroundColor="#F4F6F8" putContentTop paddingVerticalCW={24}>
      <Section name="Four at once">
        {words.map((unit) => (
          <Box key={unit.id} languageUnit={unit} width={HALF} showCaption />
        ))}
      </Section>
      <SpeedSwitch />

      <Section name="A sentence, its gloss, a caption of one's own">
        <Box languageUnit={sentence} width={WHOLE} addGreyOutline showCaption />
        <Box languageUnit={sentence} width={HALF} showCaption captionsAreInGloss />
        <Box languageUnit={first} width={HALF} showCaption caption="Merk dir die Hand!" />
      </Section>

      <Section name="Waits for a press · plays once · both · faster">
        <Box languageUnit={first} width={HALF} dontAutoplay />
        <Box languageUnit={second} width={HALF} playOnce />
        <Box languageUnit={third} width={HALF} playOnce dontAutoplay />
        <Box languageUnit={fourth} width={HALF} videoSpeedMax={1.6} />
      </Section>

      <Section name="Said by the other one, said by the learner">
        <Box languageUnit={first} width={HALF} playOnce isUsedInConversation isSaidByOtherPerson />
        <Box languageUnit={second} width={HALF} playOnce isUsedInConversation isSaidByUser />
      </Section>

      <Section name="Options: pick one, then check">
        {optionTask.options.map((option) => (
          <Box key={option.lu!.id} isOption option={option} languageUnit={option.lu} width={HALF} showCaptionOnSubmit />
        ))}
        {[...matchTask.getLeftSideOptions(), ...matchTask.getRightSideOptions()].map((option) => (
          <Box
            key={`${option.lu.id} ${option.isOnLeftSide}`}
            isPartOfMatchingTask
            matchOption={option}
            languageUnit={option.lu}
            showLuIllustration={option.isOnRightSide}
            width={HALF}
          />
        ))}
      </Section>
      <Button text="Check" makeWhite onPress={() => submit(optionTask, matchTask)} marginBottom={16} />

      <Section name="Meanings: a picture, a word">
        <Box languageUnit={drawable} width={HALF} showLuIllustration showCaption noOnPress />
        <Box
          languageUnit={drawable}
          width={HALF}
          showLuIllustration
          replaceIllustrationWithText
          longestIllustrationText={drawable.getTranslation()}
          lengthOfLongestIllustrationText={drawable.getTranslation()?.length}
          noOnPress
        />
      </Section>

      <Section name="Narrow, round, large corners, zoomed in">
        <Box languageUnit={first} width={HALF} height={cw(200)} />
        <Box languageUnit={second} width={HALF} height={HALF} makeRound showCaption />
        <Box languageUnit={third} width={HALF} largerBorderRadius />
        <Box languageUnit={fourth} width={HALF} sf={1.4} marginTopFactor={-0.1} marginLeftFactor={-0.1} />
      </Section>

      <Replacement unit={first} />

      <Section name="A video that doesn't exist">
        <Box languageUnit={first} videoId="there_is_none[1s]" width={HALF} showCaption />
      </Section>
    </Div>
  );
}

/**
 * The gap goes through cw like the box widths, so both scale together and the pairs still fit.
 */
const Section = ({ name, children }: { name: string; children: ReactNode }) => (
  <Div makeStandardWidth marginBottomCW={24}>
    <Div text={name} fontSizeFS={18} makeBoldest color="#011E2B" marginBottomCW={12} />
    <Div flexDirection flexWrap extraStyleParams={{ gap: cw(15) }}>
      {children}
    </Div>
  </Div>
);

function SpeedSwitch() {
  // Only a means to redraw: the count is never read. The flag lives in gState, and React does not
  // notice a change there.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // The flag is flipped before the event goes out, so listeners that read it find the new value.
  // The redraw then brings the label up to date.
  const press = () => {
    gState.speedButtonIsSelected = !gState.speedButtonIsSelected;
    notify('Speed-button was pressed');
    redraw();
  };
  // The label names what the next press brings, not the present speed.
  const text = gState.speedButtonIsSelected ? 'Normal speed' : 'Slow motion';
  return <Button text={text} buttonId="Slow motion" makeWhite onPress={press} marginBottom={24} />;
}

/** As when a sign shrinks after a wrong answer: the new box is there before the old one goes. */
function Replacement({ unit }: { unit: LanguageUnit }) {
  const [isSmall, toggle] = useReducer((small: boolean) => !small, false);
  // The width is also the key of the second box. A toggle thus changes the key, and React builds a
  // new box instead of resizing the old one; without the key there would be no replacement to look
  // at.
  const width = isSmall ? HALF : WHOLE;
  return (
    <>
      <Section name="One video twice; a press acts on the later one">
        <Box languageUnit={unit} width={HALF} />
        <Box key={width} languageUnit={unit} width={width} />
      </Section>
      <Button text="Replace" makeWhite onPress={toggle} marginBottom={16} />
    </>
  );
}

function makeExample() {
  // Units without a video are dropped first, so everything picked below has one to play.
  const signs = getAllLUsArr().filter((unit) => unit.getVideoId());
  const words = signs.filter((unit) => unit.getIfWord()).slice(0, 4);
  const pictured = signs.filter((unit) => unit.getConceptId());
  // Takes the signs at 20 and 21, so the course must hold at least 22 with a video. The pictured
  // ones are used up to index 2: the first two for the matching task, the third for the meanings.
  const optionTask = new Task_Options({
    taskType: 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS',
    mainLu: signs[20]!,
    options: [signs[20]!, signs[21]!],
  });
  // Set while the example is made, and so before the first box is drawn. The matching task is not
  // made active.
  gState.activeTask = optionTask;
  return {
    words,
    sentence: signs.find((unit) => unit.getIfSentence())!,
    drawable: pictured[2]!,
    optionTask,
    matchTask: new Task_Match({ taskType: 'MATCH_SIGNS_WITH_IMAGES', lu1: pictured[0]!, lu2: pictured[1]! }),
  };
}

/**
 * All tasks are submitted before the one event goes out, so a box that redraws on it finds its
 * task already judged.
 */
function submit(...tasks: (Task_Options | Task_Match)[]): void {
  for (const task of tasks) task.submitAnswer();
  notify('Task-answer was submitted');
}

export default devPage('SignBoxesPage', SignBoxes);
