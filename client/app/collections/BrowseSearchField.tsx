import { useEffect } from 'react';
import { report } from '@/core/report';
import { getActiveInputField } from '@/fields/getActiveInputField';
import { InputField } from '@/fields/InputField';
import { prepareSearchSoon } from './prepareSearchSoon';

export function BrowseSearchField() {
  useEffect(prepareSearchSoon, []);
  const field = getActiveInputField('search');
  if (field) return <InputField obj={field} />;
  report('!searchField');
  return null;
}
