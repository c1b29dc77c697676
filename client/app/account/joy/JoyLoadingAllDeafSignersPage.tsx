/*
 * Shows a fact about the instructors on JoyLoadingPage; without a capsTextId the default
 * "LOADING..." stands above it.
 */
import { JoyLoadingPage } from './JoyLoadingPage';
import { WaitingPage } from './WaitingPage';

export default class JoyLoadingAllDeafSignersPage extends WaitingPage {
  constructor(props: object) {
    super(props, 'JoyLoadingAllDeafSignersPage', 6500);
  }

  override render() {
    return <JoyLoadingPage textId="Did you know? All of our instructors are native Deaf signers." />;
  }
}
