import type { Confirm, ShowAlert } from './alert.types';

export const alert = async (text: string) => window.alert(text);
alert satisfies ShowAlert;

/** The browser names the buttons itself. */
export const confirm = async (question: string) => window.confirm(question);
confirm satisfies Confirm;
