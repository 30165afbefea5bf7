import type {ReactNode} from 'react';

/** Every file in a folder of `examples/` exports one as `example`, and so stands on the page of widgets. */
export interface WidgetExample {
  /** The widget's name. */
  title: string;
  /** A component of its own, so it may use hooks. */
  render: () => ReactNode;
}
