/*
 * Asks for confirmation before deletion, or for a log-in when there is no token. The choice is
 * made once, in the constructor, and StandarizedPage draws the result. On the log-in path the wish
 * to come back here is left in gState.
 */
import { gState } from '@/core/gState';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { goPage } from '@/navigation/goPage';
import { goPreviousPage } from '@/navigation/goPreviousPage';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { StandarizedPage } from '@/navigation/StandarizedPage';
import { deleteAccount } from './deleteAccount';

const look = {
  topBar: { showBackIcon: true },
  mainIllustrationId: 'Illustration_DogModularSide_Caps',
  mainIllustrationSF: 0.9,
};

/**
 * A function and not a constant, so the token is looked at when the page is opened, not when the
 * module loads. A token that appears or goes while the page is open doesn't change its buttons. An
 * empty token counts as logged out.
 */
const createSettings = () =>
  gState.authToken
    ? new PageSettings({
        ...look,
        headerTextId: 'Sure?',
        subHeaderTextId: 'Are you sure that you want to delete your account?',
        button1: new ButtonSettings({ textId: 'Yes', textOnly: true, cantBeUndone: true, onPress: deleteAccount }),
        button2: new ButtonSettings({ textId: 'No', onPress: () => goPreviousPage() }),
      })
    : new PageSettings({
        ...look,
        headerTextId: 'Log in first',
        subHeaderTextId: 'To delete your account, log in.',
        button1: new ButtonSettings({ textId: 'Log in first', onPress: logInFirst }),
      });

function logInFirst(): void {
  // Set before leaving, so it is already there when the log-in page takes over.
  gState.pageToGoToWhenInited = 'DeleteUserPage';
  goPage('LogInPage');
}

/** Asks once more before the account is deleted. */
export default class DeleteUserPage extends Page {
  constructor(props: object) {
    super(props, 'DeleteUserPage', createSettings());
  }

  override render() {
    return <StandarizedPage />;
  }
}
