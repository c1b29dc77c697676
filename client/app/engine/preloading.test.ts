/*
 * Tests the fetching of media at two moments: on entering a lesson, where delays spread the
 * requests, and ahead of the next step in chats, conversations and practice. Loading is mocked, so
 * the tests read the requests from the recorded calls.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { getLesson } from '@/course/getLesson';
import { getLU } from '@/course/getLU';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import type { ContentData } from '@/curriculum/contentTypes';
import { loadLuAsset } from '@/signs/loadLuAsset';
import { loadForNextThing } from './loadForNextThing';
import { scheduleLoading_lessonEnter } from './scheduleLoading_lessonEnter';

vi.mock('@/platform/files', () => ({ files: {} }));
vi.mock('@/signs/loadLuAsset', () => ({ loadLuAsset: vi.fn() }));

// The tests count calls, so those of earlier tests have to go.
beforeEach(() => vi.mocked(loadLuAsset).mockClear());

/**
 * Makes the lesson active and sets the flags by which loadForNextThing tells chats and
 * conversations apart.
 */
function hold(lessonId: string, content: ContentData = sampleContent) {
  holdContent(content);
  const lesson = getLesson(lessonId)!;
  gState.activeLesson = lesson;
  gState.isInChatLesson = lesson.isChatLesson();
  gState.isInConversationLesson = lesson.isConversationLesson();
  return lesson;
}

/**
 * Keeps only the owners of video requests, since stills are requested for the same signs.
 */
const getVideosLoaded = () =>
  vi.mocked(loadLuAsset).mock.calls.flatMap(([category, owner]) => (category === 'SIGN-MP4-VIDEO' ? owner : []));

test('the media of a lesson are fetched one after another, stills twice as fast', () => {
  scheduleLoading_lessonEnter(hold('NORMAL_Things'));
  const getDelays = (category: string) =>
    vi.mocked(loadLuAsset).mock.calls.flatMap(([asked, , delay]) => (asked === category ? delay! : []));
  // Four items each: stills are 250 ms apart and videos 500 ms, so the fourth still is due at 1000
  // and the fourth video at 2000.
  expect(getDelays('SIGN-JPG-IMAGE')).toEqual([250, 500, 750, 1000]);
  expect(getDelays('SIGN-MP4-VIDEO')).toEqual([500, 1000, 1500, 2000]);
  expect(getDelays('LU-ILLUSTRATION-PNG-IMAGE')).toEqual([500, 1000, 1500, 2000]);
});

test('after any answer in a chat its sign is there, and the end asks for nothing', () => {
  const [, question, sign, end] = hold('CHAT_First').getChatFlow();
  gState.activeChatStep = question!;
  loadForNextThing();
  expect(getVideosLoaded()).toEqual([sign!.getLU()!.getVideoId()]);
  gState.activeChatStep = end!;
  loadForNextThing();
  // Still the one video from the first call, so the end step added none.
  expect(getVideosLoaded()).toHaveLength(1);
  // loadForNextThing catches its errors, so a failure would not show up as a throw here.
  expect(gState.reportLog).toBeNull();
});

test('in a conversation everything that can be said next is there', () => {
  // The flow is changed below, and the sample content is shared with other tests, so a copy is
  // needed.
  const lessons = structuredClone(sampleContent.lessons);
  const { convoFlow } = lessons.CONVO_First as { convoFlow: object[] };
  // Makes the second step conditional. Starting from the first, the search then goes on to the
  // step after it, which gives the two videos expected below.
  Object.assign(convoFlow[1]!, { idOfLuThatMustBeShownFirst: 'Bye' });
  gState.activeConversationStep = hold('CONVO_First', { ...sampleContent, lessons }).getConversationFlow()[0]!;
  loadForNextThing();
  expect(getVideosLoaded()).toEqual(['greet_g2_cd[1s]', 'sent_g1_cd[2s]']);
});

// A chat lesson is active in both cases, which shows that these fields take precedence over the
// chat flow.
test.each(['nextThingToShow', 'activeFlashcard'] as const)('what practice shows next comes first: %s', (field) => {
  hold('CHAT_First');
  gState[field] = getLU('House')!;
  loadForNextThing();
  expect(getVideosLoaded()).toEqual([getLU('House')!.getVideoId()]);
});
