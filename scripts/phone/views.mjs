/** In the units in which the screens are laid out. */
export const window = {width: 360, height: 800, scale: 3, fontScale: 1};

const LINE = 20;
const nothing = () => {};

const textsOf = ({props, children}) => [props.text, ...children.flatMap(textsOf)];
const withParts = view => [view, ...view.children.flatMap(withParts)];
const isScroll = ({name}) => name === 'RCTScrollView';

/**
 * React Native's native side of the views. Keeps them as plain records, gives them rough heights, since a list draws no
 * further rows before it knows where the drawn ones lie, and does to them what a user does.
 */
export function nativeViews(onDrawn) {
  let shown = [];
  let send = nothing;

  const heights = new WeakMap();
  const heightOf = view => {
    if (!heights.has(view)) heights.set(view, layOut(view));
    return heights.get(view);
  };
  const layOut = ({name, props, children}) => {
    const inside = children.map(heightOf);
    if (props.height > 0) return props.height;
    if (isScroll({name})) return window.height;
    if (name === 'RCTText' || name === 'AndroidTextInput') return LINE;
    return props.flexDirection === 'row' ? Math.max(0, ...inside) : sum(inside);
  };
  const sum = numbers => numbers.reduce((total, each) => total + each, 0);

  /** What each view was last told of its place. */
  const places = new WeakMap();
  const tellPlaces = views => {
    let y = 0;
    for (const view of views) {
      const {owner, props, children} = view;
      const layout = {x: 0, y, width: window.width, height: heightOf(view)};
      y += layout.height;
      const place = `${layout.y} ${layout.height}`;
      if (props.onLayout && places.get(owner.stateNode) !== place) {
        places.set(owner.stateNode, place);
        setTimeout(() => send(owner, 'topLayout', {layout}));
      }
      tellPlaces(children);
    }
  };

  const last = fits => shown.flatMap(withParts).findLast(fits);

  return {
    texts: () => shown.flatMap(textsOf),

    /** Types into the last field. */
    type(text) {
      send(last(({name}) => name === 'AndroidTextInput').owner, 'topChange', {text, eventCount: 1});
    },

    /** Scrolls the last list from its top to the end of what it has drawn. */
    scrollToEnd() {
      const list = last(isScroll);
      const height = sum(list.children.map(heightOf));
      for (const y of [0, Math.max(0, height - window.height)]) {
        send(list.owner, 'topScroll', {
          contentOffset: {x: 0, y},
          contentSize: {width: window.width, height},
          layoutMeasurement: window,
        });
      }
    },

    manager: {
      createNode: (_tag, name, _root, props, owner) => ({owner, name, props: {...props}, children: []}),
      cloneNodeWithNewChildren: view => ({...view, children: []}),
      cloneNodeWithNewProps: (view, changes) => ({...view, props: {...view.props, ...changes}}),
      cloneNodeWithNewChildrenAndProps: (view, changes) => ({
        ...view,
        props: {...view.props, ...changes},
        children: [],
      }),
      appendChild: (view, child) => view.children.push(child),
      createChildSet: () => [],
      appendChildToSet: (set, child) => set.push(child),
      completeRoot(_root, set) {
        shown = set;
        onDrawn(() => tellPlaces(set));
      },
      registerEventHandler: handler => (send = handler),
      unstable_getCurrentEventPriority: () => 16,
      unstable_DefaultEventPriority: 16,
      dispatchCommand: nothing,
      measure: nothing,
      measureInWindow: nothing,
      setNativeProps: nothing,
    },
  };
}
