/*
 * Serves the privacy policy and the terms of service as German HTML pages. Both are put together
 * once, when the module loads, and each request gets the same Html object. The contact address is
 * read from the environment at that time too, so a new one shows only after a restart. `page`
 * inserts title and body unchanged, so a value from outside has to be escaped before it gets
 * there, as `contact` is: an & becomes &#38;.
 */
import { Html } from '../replies.mjs';

/** @param {string} title @param {string} body */
const page = (title, body) =>
  new Html(`<!doctype html>
<html lang="de">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { max-width: 40rem; margin: 0 auto; padding: 2rem 1.25rem 4rem; font: 1.0625rem/1.6 Nunito, system-ui, sans-serif; color: #011e2b }
  h1 { font-size: min(1.75rem, 6.75vw); line-height: 1.25 }
  h2 { margin-top: 2rem; font-size: 1.2rem }
</style>
<h1>${title}</h1>
${body}
</html>`);

/** Whom learners ask about their data. */
const contact = (process.env.CONTACT_EMAIL ?? '').replace(/[&<"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/**
 * Without CONTACT_EMAIL the last sentence points to the feedback form in the profile instead of a
 * mail link. The paragraph on error reports describes what the addLogObj routes keep, including
 * emailHeader, so the two should change together.
 */
const privacy = page(
  'Datenschutz',
  `<p>Kurz gesagt: Wir speichern, was du zum Lernen brauchst, und geben es nicht weiter.</p>
<h2>Was auf deinem Gerät bleibt</h2>
<p>Ohne Konto liegen deine Fortschritte nur auf deinem Gerät. Löschst du die App oder die Daten im Browser, sind sie weg.</p>
<h2>Was wir speichern, wenn du ein Konto hast</h2>
<p>Deine E-Mail-Adresse und deinen Namen, damit du dich anmelden kannst. Dazu deine Lektionen, Antworten und Lerntage,
damit du auf jedem Gerät dort weitermachst, wo du aufgehört hast.</p>
<h2>Wenn etwas nicht klappt</h2>
<p>Stürzt die App ab oder meldest du einen Fehler, schickt sie uns, was gerade auf dem Bildschirm war. Bist du angemeldet,
steht deine E-Mail-Adresse dabei. So finden wir den Fehler und können dir antworten.</p>
<h2>Deine Rechte</h2>
<p>Du kannst dein Konto jederzeit im Profil löschen. Damit löschen wir alles, was dazugehört. Du kannst auch verlangen, dass
wir dir sagen, was wir über dich gespeichert haben, oder dass wir es berichtigen. Schreib uns dafür
${contact ? `an <a href="mailto:${contact}">${contact}</a>` : 'in deinem Profil unter „Feedback geben“'}.</p>`,
);

/**
 * Fixed text with nothing inserted; the title serves both as the tab's title and as the heading.
 */
const terms = page(
  'Nutzungsbedingungen',
  `<p>Mit dieser App lernst du Deutsche Gebärdensprache (DGS). Wenn du sie benutzt, gilt Folgendes:</p>
<h2>Dein Konto</h2>
<p>Dein Konto gehört dir allein. Gib die Codes, die wir dir zum Anmelden schicken, nicht weiter.</p>
<h2>Videos und Bilder</h2>
<p>Die Videos und Bilder sind zum Lernen da. Du darfst sie nicht kopieren, verändern oder veröffentlichen, wenn wir dem
nicht zugestimmt haben.</p>
<h2>Was die App leistet</h2>
<p>Wir prüfen die Inhalte sorgfältig. Trotzdem können Fehler vorkommen, und Gebärden unterscheiden sich von Region zu Region.
Die App ersetzt keine Dolmetscherin und keinen Dolmetscher.</p>
<h2>Aufhören</h2>
<p>Du kannst jederzeit aufhören und dein Konto im Profil löschen.</p>`,
);

/** @type {import('../routes.mjs').Routes} */
export const routes = {
  'GET /privacy-policy': () => privacy,
  'GET /terms-of-service': () => terms,
};
