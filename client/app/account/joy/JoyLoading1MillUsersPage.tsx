/*
 * Shows JoyLoadingPage with a line in capitals of its own in place of the default. Whatever goes
 * beyond drawing is left to WaitingPage.
 */
import { JoyLoadingPage } from './JoyLoadingPage';
import { WaitingPage } from './WaitingPage';

export default class JoyLoading1MillUsersPage extends WaitingPage {
  constructor(props: object) {
    super(props, 'JoyLoading1MillUsersPage', 5000);
  }

  override render() {
    return (
      <JoyLoadingPage
        capsTextId="COURSE BUILDING..."
        textId="Get ready to join the more than *1,000,000 people* who have learned ASL with ASL Kestrune!"
      />
    );
  }
}
