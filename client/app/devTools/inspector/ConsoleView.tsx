/*
 * Sets up the root of the value tree inside a vertical and a horizontal scroll view.
 */
import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { Any_ConsoleView } from './Any_ConsoleView';

/** A tree of everything that a value holds. */
export function ConsoleView({ value, clickToOpen }: { value: unknown; clickToOpen?: boolean }) {
  // Each drawing begins anew, with everything closed.
  const drawings = useRef(0);
  // The count becomes the key of the tree, so React drops the old nodes with their opened states.
  // It lives in a ref, because raising a state here would cause another render.
  drawings.current += 1;
  return (
    <ScrollView style={{ width: '100%' }}>
      <ScrollView horizontal contentContainerStyle={{ minWidth: '100%', justifyContent: 'center' }}>
        <Any_ConsoleView
          key={drawings.current}
          value={value}
          path=""
          depth={0}
          listDepth={0}
          scale={1}
          backgroundColor="rgba(0, 0, 0, 0.05)"
          clickToOpen={clickToOpen}
          drawn={new Map()}
        />
      </ScrollView>
    </ScrollView>
  );
}
