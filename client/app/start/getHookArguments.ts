import { Component, createElement } from 'react';
import { Image, Pressable, ScrollView, Text, View } from 'react-native';
import { logEventSegment } from '@/analytics/logEventSegment';
import { assets } from '@/assets/assets';
import { abParams } from '@/core/abParams';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { getIfRundo } from '@/core/getIfRundo';
import { gState } from '@/core/gState';
import { notify, subscribe } from '@/core/notify';
import { registry } from '@/core/registry';
import { request } from '@/core/request';
import { screenWidth } from '@/core/screenWidth';
import { setFlashMessage } from '@/core/setFlashMessage';
import { settings } from '@/core/settings';
import { getCourse } from '@/course/getCourse';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { goPage } from '@/navigation/goPage';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { pageSources } from '@/navigation/pageRegistry';
import { alert } from '@/platform/alert';
import { deviceStore } from '@/platform/deviceStore';
import { isAndroid, isIos, isWebBuild } from '@/platform/os';
import { clientTranslations } from '@/texts/clientTranslations';
import { trans } from '@/texts/trans';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';

/** What every hook gets as its last argument. */
export const getHookArguments = (): Record<string, unknown> => ({
  abParams,
  gState,
  settings,
  contentData: gState.contentData,
  pageSources,
  clientTranslations,
  Div,
  Button,
  Page,
  sub: subscribe,
  notify,
  setFlashMessage,
  getIfRundo,
  ButtonSettings,
  trans,
  PageSettings,
  isIos,
  isAndroid,
  isWeb: isWebBuild,
  goPage,
  getCourse,
  taskTypes: registry.taskTypeDescriptors,
  screenWidth,
  screenHeight: androidContentHeight,
  cw,
  fs,
  logEventSegment,
  assets,
  registry,
  deviceStore,
  alert,
  request,
  View,
  Text,
  Image,
  Pressable,
  ScrollView,
  Component,
  createElement,
});
