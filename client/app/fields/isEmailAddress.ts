const LONGEST_ADDRESS = 254;
const LONGEST_LOCAL_PART = 64;

const localPart = /^[\w!#$%&'*+/=?^`{|}~-]+(\.[\w!#$%&'*+/=?^`{|}~-]+)*$/;
/** Letters of all scripts, since domains may have umlauts. */
const domainLabel = /^[\p{L}\p{N}]([\p{L}\p{N}-]{0,61}[\p{L}\p{N}])?$/u;
const topLevelDomain = /^[\p{L}\p{N}-]*\p{L}[\p{L}\p{N}-]*$/u;

/** Whether a text has the form of an e-mail address. */
export function isEmailAddress(text: string): boolean {
  const [local = '', domain = '', ...more] = text.split('@');
  const labels = domain.split('.');
  return (
    text.length <= LONGEST_ADDRESS &&
    !more.length &&
    local.length <= LONGEST_LOCAL_PART &&
    localPart.test(local) &&
    labels.length > 1 &&
    labels.every((label) => domainLabel.test(label)) &&
    topLevelDomain.test(labels.at(-1)!)
  );
}
