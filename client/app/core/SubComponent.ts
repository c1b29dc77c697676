import { Component } from 'react';
import type { EventName } from './EventName';
import { type Listener, subscribe, unsubscribe } from './notify';

export type Events = EventName | EventName[] | undefined;

/** A view that redraws whenever one of the events in `subTo` is published. */
export class SubComponent<Props = object, State = object> extends Component<Props, State> {
  /** Set before the view is mounted. */
  subTo: Events;
  updateFunction?: Listener;
  /** Late callbacks look here before they touch the view. */
  unmounted?: boolean;
  extraComponentDidMount?(): void;
  extraComponentWillUnmount?(): void;

  override componentDidMount(): void {
    this.listen();
    this.extraComponentDidMount?.();
  }

  protected listen(): void {
    if (!this.subTo) return;
    this.subTo = [this.subTo].flat();
    this.updateFunction = () => this.forceUpdate();
    for (const name of this.subTo) subscribe(name, this.updateFunction);
  }

  override componentWillUnmount(): void {
    for (const name of [this.subTo ?? []].flat()) unsubscribe(name, this.updateFunction!);
    this.extraComponentWillUnmount?.();
    this.unmounted = true;
  }
}
