import { useEffect } from 'react';
import { getActiveInputField } from '@/account/getActiveInputField';
import { InputField } from '@/account/InputField';
import { report } from '@/core/report';
import { prepareSearchSoon } from './prepareSearchSoon';

export function BrowseSearchField() {
  useEffect(prepareSearchSoon, []);
  const field = getActiveInputField('search');
  if (field) return <InputField obj={field} />;
  report('!searchField');
  return null;
}
