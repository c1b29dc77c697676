import { createRef } from 'react';
import type { ScrollView } from 'react-native';
import { SubComponent } from '@/core/SubComponent';
import type { LearnElement } from '@/engine/LearnElement';
import { registerLastThingShown } from './registerLastThingShown';

/** The steps of a chat or conversation so far. The list opens at its newest one. */
export abstract class StepList extends SubComponent {
  protected scrollView = createRef<ScrollView>();

  protected abstract getSteps(): LearnElement[] | null;

  override extraComponentDidMount() {
    this.registerLastStep();
    setTimeout(() => this.scrollView.current?.scrollToEnd({ animated: false }), 10);
  }

  override componentDidUpdate() {
    this.registerLastStep();
  }

  private registerLastStep(): void {
    const steps = this.getSteps() ?? [];
    registerLastThingShown(steps.at(-1) ?? null, steps);
  }
}
