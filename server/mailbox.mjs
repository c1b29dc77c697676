/** @type {Map<string, string>} */
const lastCodes = new Map();

/** Stands in for the e-mail: the code appears in the console. @param {string} email @param {string} code */
export function mailCode(email, code) {
  lastCodes.set(email, code);
  console.log(`Log-in code for ${email}: ${code}`);
}

/** @param {string} email */
export const lastCodeFor = (email) => lastCodes.get(email) ?? null;

export const emptyMailbox = () => lastCodes.clear();
