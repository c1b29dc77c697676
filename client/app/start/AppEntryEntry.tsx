import { Component } from 'react';
import { report } from '@/core/report';
import { AppContainer } from './AppContainer';
import { startApp } from './startApp';
import { startAttribution, stopAttribution } from './startAttribution';

/** The root of the view tree. */
export class AppEntryEntry extends Component<object, { startError?: unknown }> {
  override state: { startError?: unknown } = {};

  constructor(props: object) {
    super(props);
    startAttribution();
  }

  override componentDidMount() {
    startApp().catch((startError) => {
      report('startApp', startError);
      this.setState({ startError });
    });
  }

  override componentWillUnmount() {
    stopAttribution();
  }

  override render() {
    return <AppContainer {...this.state} />;
  }
}
