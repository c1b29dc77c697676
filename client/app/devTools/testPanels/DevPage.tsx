/*
 * Shows one test panel at a time under a button that carries its name. A press puts another name
 * into the state, and the redraw that follows looks up the panel for it. Two names are treated
 * apart: the flow page needs its screen in gState before it is drawn, and the workshop can take
 * over the whole page.
 */
import type { ComponentType } from 'react';
import { getNextCyclic } from '@/core/getNextCyclic';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { FlowScreen } from '@/engine/FlowScreen';
import { FlowScreenView } from '@/lessonScreens/FlowScreenView';
import { backIconPageSettings } from '@/navigation/backIconPageSettings';
import { Page } from '@/navigation/Page';
import { TopBar } from '@/navigation/TopBar';
import { transText } from '@/texts/transText';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { AnimationTesting } from './AnimationTesting';
import { BoxSizingText } from './BoxSizingText';
import { NotificationTestButtons } from './NotificationTestButtons';
import { ReviewLibTestButtons } from './ReviewLibTestButtons';
import { ShadowTesting } from './ShadowTesting';
import { TaskTypeWorkshop } from './TaskTypeWorkshop';
import { TextLengthTesting } from './TextLengthTesting';

const WORKSHOP = 'Task-type workshop (for Rundo)';
const FLOW_PAGE = 'Flow-page';

/**
 * The key serves as label, as state and for the lookup. With null the page shows just the top bar
 * and the button.
 */
const panels: Record<string, ComponentType | null> = {
  TextLengthTesting,
  BoxSizingTest: BoxSizingText,
  'Button-styles': () => <Div marginVerticalCW={20} />,
  'Adjust test-buttons': ReviewLibTestButtons,
  AvatarTest: null,
  AnimationTesting: AnimationTesting,
  [FLOW_PAGE]: FlowScreenView,
  'Notification-testing': NotificationTestButtons,
  'Shadow-testing': ShadowTesting,
  [WORKSHOP]: TaskTypeWorkshop,
};
const names = Object.keys(panels);

/** Tries out one piece of the app at a time. */
export default class DevPage extends Page<{ name: string }> {
  override state = { name: names[0]! };

  constructor(props: object) {
    super(props, 'DevPage', backIconPageSettings);
  }

  override render() {
    const { name } = this.state;
    const Panel = panels[name];
    if (name === FLOW_PAGE) {
      const text = transText('Great work! Let’s make this a bit harder…');
      // Set while rendering, so that it is in place before the panel below is drawn. A redraw of
      // this page makes a new one.
      gState.activeFlowScreen = new FlowScreen({ type: 'EXTRA-CHALLENGE', text });
    }
    // In dev mode the workshop replaces the top bar and the button too; otherwise it stands below
    // them like other panels.
    if (Panel && name === WORKSHOP && isDevMode) return <Panel />;
    return (
      <Div makeScreenSize makeScrollable putContentTop>
        <TopBar />
        <Button
          text={`${name} (click to change)`}
          buttonId="DevPage panel"
          onPress={() => this.setState({ name: getNextCyclic(names, name)! })}
          marginBottom={12}
        />
        {Panel && <Panel />}
      </Div>
    );
  }
}
