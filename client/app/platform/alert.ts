/*
 * Turns the system's dialogs into promises that resolve when a button is pressed or the dialog is
 * dismissed.
 */
import { Alert } from 'react-native';
import type { Confirm, ShowAlert } from './alert.types';

/** Shows a text until the learner confirms it. */
export const alert = (text: string) =>
  new Promise<void>((done) => Alert.alert('', text, [{ text: 'OK', onPress: () => done() }], { onDismiss: done }));
alert satisfies ShowAlert;

/**
 * Dismissing counts as a no. Should it follow a button's answer, it changes nothing, since a
 * promise settles only once.
 */
export const confirm = (question: string, texts: { yes: string; no: string }) =>
  new Promise<boolean>((answer) =>
    Alert.alert(
      '',
      question,
      [
        { text: texts.no, style: 'cancel', onPress: () => answer(false) },
        { text: texts.yes, onPress: () => answer(true) },
      ],
      { onDismiss: () => answer(false) },
    ),
  );
confirm satisfies Confirm;
