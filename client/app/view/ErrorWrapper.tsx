/*
 * A React error boundary that swaps its children for an apology screen once something below it
 * throws while drawing, and reports the failure. React first passes the error to the static
 * method, whose result lands in the state, and render then picks the error screen;
 * componentDidCatch stores and reports it. One check on the active page decides both which buttons
 * appear and what the main one does, so label and action agree. Nothing in the class takes the
 * error out of the state again: the way back is to leave for a page that unmounts the boundary.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { cw } from '@/core/cw';
import { getErrorJson } from '@/core/getErrorJson';
import { getLogStrParams } from '@/core/getLogStrParams';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { prodWrap } from '@/core/prodWrap';
import { registry } from '@/core/registry';
import { reportLocal } from '@/core/reportLocal';
import { reportProblem } from '@/core/reportProblem';
import { secondaryStorage } from '@/core/secondaryStorage';
import { settings } from '@/core/settings';
import { alert } from '@/platform/alert';
import { isEnglishLanguage } from '@/texts/isEnglishLanguage';
import { plainText } from '@/texts/plainText';
import { trans } from '@/texts/trans';
import { Button } from './Button';
import { Div } from './Div';

interface Props {
  /** Set around a page, whose learner can go home; without it the whole app stands in here. */
  wrapsPage?: boolean;
  children: ReactNode;
}

/** Shows the error screen in place of its content once something in it has failed to draw. */
export class ErrorWrapper extends Component<Props, { error?: unknown }> {
  override state: { error?: unknown } = {};
  /**
   * An instance field and not state, because changing it needs no new drawing.
   */
  private hasCaught = false;

  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  override componentDidCatch(error: unknown, errorInfo: ErrorInfo) {
    if (isDevMode) console.warn(error, errorInfo);
    registry.extraReportingLessonError?.({ error, errorInfo, origin: 'ErrorWrapper' });
    this.saveSecondaryStorage(error, errorInfo);
    // A later catch by the same instance ends here. The steps above still run for it, so the
    // storage call is made for each caught error, while the reports below go out once.
    if (this.hasCaught) return;
    this.hasCaught = true;
    reportProblem({ error, errorInfo: { ...errorInfo }, message: 'Error-screen shown', errorScreenWasShown: true });
    registry.logUserObjMessage?.(`Error-screen ${getMessage(error)}`);
    this.logToSegment(error);
  }

  /**
   * Strings are joined as they are, other parts as JSON. If a part fails to serialise, that is
   * reported and the parts joined before it are still stored.
   */
  saveSecondaryStorage(...parts: unknown[]) {
    let text = '';
    try {
      for (const part of parts) text += typeof part === 'string' ? part : getErrorJson(part, 2);
    } catch (failure) {
      reportLocal('ErrorWrapper saveSecondaryStorage', failure);
    }
    secondaryStorage.addVal('ERROR_PAGE', text || '()');
  }

  logToSegment(error: unknown) {
    prodWrap(() => {
      const { s, sa, lastProdWrap } = registry;
      // The conditional spreads leave out keys without a value. The log parameters come last, so
      // they win where a key is the same.
      registry.logEventSegment?.('Dev-report', {
        errorScreenShown: true,
        error: getErrorJson(error, 2),
        ...(getMessage(error) && { errorMessage: getMessage(error) }),
        ...(s && { s }),
        ...(sa && { sa }),
        ...(lastProdWrap && { lastProdWrap }),
        ...getLogStrParams(),
      });
    });
  }

  override render() {
    return this.getIfShow() ? this.errorScreen() : this.props.children;
  }

  /**
   * Looks for the key and not for a truthy value, because code may throw undefined or null, and {
   * error: undefined } must still bring up the error screen.
   */
  getIfShow = () => 'error' in this.state;

  errorScreen() {
    const { wrapsPage } = this.props;
    return (
      <Div makeScreenSize={!wrapsPage} makeNonNavbarSize={wrapsPage} flexDirection="column" alignItems="center">
        <Div flexGrow putContentCenter>
          {this.illustration()}
          {this.header()}
          {this.subHeader()}
        </Div>
        {this.buttonSection()}
      </Div>
    );
  }

  /** The pictures arrive after the first drawing. */
  illustration = () =>
    registry.assets && <Div sourceId="Illustration_Dog_Sad" maxWidthCW={327} maxHeightCW={180} marginBottomCW={52} />;

  header = () => (
    <Div
      textId="Oops! Something went wrong."
      accessibilityRole="header"
      fontSizeFS={28}
      makeBoldest
      textAlignCenter
      makeStandardWidth
    />
  );

  subHeader() {
    const text = plainText(trans('We have been notified, and will try to fix this bug.'));
    const details = isDevMode ? `\nError message: ${getMessage(this.state.error)}` : '';
    return <Div text={text + details} fontSizeFS={18} marginTopCW={12} textAlignCenter makeStandardWidth />;
  }

  /**
   * Where the main button leads home, "More info" gets a text-only button of its own above it.
   * Elsewhere the main button itself is "More info", so the details can be reached either way.
   */
  buttonSection = () => (
    <Div>
      {this.getIfMainButtonLeadsToHomePage() && this.button1()}
      {this.button2()}
    </Div>
  );

  button1 = () => <Button textId="More info" showTextOnly marginBottom={cw(12)} onPress={this.showInfoAlert} />;
  button2 = () => (
    <Button textId={this.getTextIdSecondButton()} setScreenBottomMargin onPress={this.onPressSecondButton} />
  );

  getTextIdSecondButton = () => (this.getIfMainButtonLeadsToHomePage() ? 'Go home' : 'More info');

  /**
   * Reads gState anew at each call, so a press acts on the page that is active then, not on the
   * one at the last drawing.
   */
  getIfMainButtonLeadsToHomePage = () =>
    !!this.props.wrapsPage && gState.activePage !== 'HomePage' && !!gState.activePageSettings;

  onPressSecondButton = () => {
    if (!this.getIfMainButtonLeadsToHomePage()) {
      this.showInfoAlert();
      return;
    }
    // The home page stands in no boundary, so this one goes away together with its error.
    registry.goPage?.('HomePage');
    // The buttons depend on gState, which is neither props nor state of this component, so the
    // redraw has to be asked for.
    this.forceUpdate();
  };

  showInfoAlert = () => {
    const message = getMessage(this.state.error);
    const parts = [
      plainText(
        trans(
          "To get things to work again, you could try restarting the app. If that doesn't work, reinstalling may or may not help.",
        ),
      ),
      plainText(
        trans(
          'We have been notified of this problem, but it is also possibility to send us feedback if you want (by clicking "Give feedback" from the Profile-page).',
        ),
      ),
      message && `${plainText(trans('Error message:'))}\n${message}`,
      isEnglishLanguage(settings.language) && `Page:\n${gState.activePage}`,
    ];
    // Parts that are undefined, empty or false drop out and leave no blank paragraph. An error
    // without a message, in a language other than English, gives two paragraphs.
    alert(parts.filter(Boolean).join('\n\n'));
  };
}

/**
 * Takes whatever was thrown. Null, undefined, a bare string and an object whose message isn't a
 * string all give undefined.
 */
function getMessage(error: unknown): string | undefined {
  const message = (error as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' ? message : undefined;
}
