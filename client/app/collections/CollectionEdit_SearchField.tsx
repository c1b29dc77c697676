import { useEffect } from 'react';
import { getActiveInputField } from '@/account/getActiveInputField';
import { InputFieldField } from '@/account/InputFieldField';
import { report } from '@/core/report';
import { prepareSearchSoon } from './prepareSearchSoon';

export function CollectionEdit_SearchField() {
  useEffect(prepareSearchSoon, []);
  const field = getActiveInputField('add-lu-search');
  if (field) return <InputFieldField obj={field} marginTopCW={24} marginBottomCW={24} />;
  report('!searchField');
  return null;
}
