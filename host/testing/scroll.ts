import {isDrawnAs, type TestElement} from './layers';

const WIDTH = 390;
const HEIGHT = 700;
const ROW = 100;

const partsOf = (list: TestElement) =>
  list.findAll(element => isDrawnAs(element, 'View') && element.props.onLayout);

const place = (y: number, height: number) => ({nativeEvent: {layout: {x: 0, y, width: WIDTH, height}}});

/** Gives the drawn rows their places, as a phone does. Without them a list never draws more than its first ten. */
export const layOut = (list: TestElement) => {
  const parts = partsOf(list);
  list.props.onLayout(place(0, HEIGHT));
  parts.forEach((part, index) => part.props.onLayout(place(index * ROW, ROW)));
  list.props.onContentSizeChange(WIDTH, parts.length * ROW);
};

/** Moves the list to its top, or to the end of the rows drawn so far. */
export const scroll = (list: TestElement, to: 'top' | 'end') => {
  const height = partsOf(list).length * ROW;
  list.props.onScroll({
    nativeEvent: {
      contentOffset: {x: 0, y: to === 'top' ? 0 : Math.max(0, height - HEIGHT)},
      contentSize: {width: WIDTH, height},
      layoutMeasurement: {width: WIDTH, height: HEIGHT},
    },
    timeStamp: Date.now(),
  });
};
