/*
 * Shows the seconds since its first drawing. Ticks merely redraw; the time comes from the clock,
 * so late ticks add no error.
 */
import { useEffect, useReducer, useState } from 'react';
import { Div } from '@/view/Div';

const TICK_MS = 100;

export function Stopwatch() {
  const [startedMs] = useState(() => Date.now());
  const [, tick] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setInterval(tick, TICK_MS);
    return () => clearInterval(timer);
  }, []);
  return <Div text={((Date.now() - startedMs) / 1000).toFixed(2)} />;
}
