/** What can be published and listened to. Hook code may use names of its own. */
export type EventName =
  | 'ALL_FIELDS'
  | 'Caption-button was pressed'
  | 'Changed flashcard-screen'
  | 'Changed task/instruction/info-screen'
  | 'Chat-step was added'
  | 'Continued from full convo-video'
  | 'Conversation-step was added'
  | 'Entered lesson'
  | 'Fetched collection'
  | 'Flash-message updated'
  | 'Flashcard-option selected/deselected'
  | 'Form-field-value was updated'
  | 'Height of keyboard was set'
  | 'Key-option was clicked'
  | 'Keyboard toggle'
  | 'Loading icon was turned on or off'
  | 'Moved on from answered task in conversation'
  | 'OnbTopBar'
  | 'Option was clicked'
  | 'Page update'
  | 'Page was changed'
  | 'Popup box was added or removed'
  | 'Progress-bar percentage was changed'
  | 'Removed/added flow-screen'
  | 'Speed-button was pressed'
  | 'Start/stop waiting for chat-step'
  | 'TOS checkbox was updated'
  | 'Task answer-state was changed'
  | 'Task-answer was submitted'
  | 'Update collection-page'
  | 'Update learn-content-component'
  | 'Update navbar'
  | 'Update profile-page'
  | 'User picked option in conversation'
  | 'User pressed continue in conversation'
  | 'User saw sign in conversation'
  | 'User submitted task-answer in conversation'
  | 'User-objects loading status changed'
  | 'Verdict is there'
  | 'dropupBox'
  | 'fetchCollectionsForUser finished'
  | `Form-field ${string} was updated`
  | `Error-message for input-field ${string} was updated`
  | `doLuOverwrites ${string}`
  | `Sign ${string} started playing`
  | `Sign ${string} finished playing`
  | `Sign ${string} is no longer finished`
  | `Update ReplayLayer ${string}`
  | `Problems with sign ${string}`;
