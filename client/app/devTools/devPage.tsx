import type { ComponentType } from 'react';
import { Page } from '@/navigation/Page';

/** Makes a page of something that developers want to look at. */
export const devPage = (name: Page['pageName'], Content: ComponentType) =>
  class extends Page {
    constructor(props: object) {
      super(props, name);
    }

    override render() {
      return <Content />;
    }
  };
