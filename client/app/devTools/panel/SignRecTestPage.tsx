/*
 * Shows the box of a sign recogniser on a page of its own, with listeners that put what they are
 * given into alerts. A button below asks the registry which signs are covered and alerts the
 * answer.
 */
import { registry } from '@/core/registry';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { Page } from '@/navigation/Page';
import { alert } from '@/platform/alert';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { SignRecBox } from './SignRecBox';

declare module '@/core/registry' {
  interface Registry {
    /** What a recogniser knows; there when one is. */
    getSignsCovered: () => Promise<unknown>;
  }
}

const toJson = (value: unknown) => JSON.stringify(value, null, 2);
/**
 * With no recogniser on the registry, the optional call yields undefined and the alert shows an
 * empty list. A recogniser that resolves to null or undefined reads the same.
 */
const showSignsCovered = async () => alert(`Signs covered:\n${toJson((await registry.getSignsCovered?.()) ?? [])}`);

/** For trying out a recogniser of signs. */
export default class SignRecTestPage extends Page {
  constructor(props: object) {
    super(props, 'SignRecTestPage', emptyPageSettings);
  }

  override render() {
    return (
      <Div makeScreenSize putContentCenter>
        <SignRecBox
          isOn
          onTurnedOn={() => alert('Turned on ;)')}
          onSignRecognized={(result) => alert(`Sign recognized:\n${toJson(result)}`)}
          onError={(error) => alert(`Error: ${JSON.stringify(error)}`)}
          onWarning={(warning) => alert(`Warning: ${JSON.stringify(warning)}`)}
        />
        <Button text="Signs covered" buttonId="Signs covered" onPress={() => void showSignsCovered()} marginTop={20} />
      </Div>
    );
  }
}
