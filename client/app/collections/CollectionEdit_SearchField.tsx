import { useEffect } from 'react';
import { report } from '@/core/report';
import { getActiveInputField } from '@/fields/getActiveInputField';
import { InputFieldField } from '@/fields/InputFieldField';
import { prepareSearchSoon } from './prepareSearchSoon';

export function CollectionEdit_SearchField() {
  useEffect(prepareSearchSoon, []);
  const field = getActiveInputField('add-lu-search');
  if (field) return <InputFieldField obj={field} marginTopCW={24} marginBottomCW={24} />;
  report('!searchField');
  return null;
}
