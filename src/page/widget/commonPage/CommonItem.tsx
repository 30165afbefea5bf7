/*
 * Draws the rows in order and holds the one `show` state that all rows with a drawing of their own
 * share, so a toggle in one of them redraws the others too.
 */
import {Fragment, useState} from 'react';
import type {CommonItemE} from './CommonBody';
import {CommonSmallItem} from './CommonSmallItem';

/** Rows of labels and values, together one card. */
export const CommonItem = ({data = []}: {data?: CommonItemE[]}) => {
  const [show, setShow] = useState(true);
  const toggle = () => setShow(shown => !shown);
  return data.map((row, index) => (
    <Fragment key={index}>
      {row.uniqueAllLabel ? (
        row.uniqueAllLabel(show, toggle)
      ) : (
        <CommonSmallItem {...row} roundBottom={index === data.length - 1} roundTop={index === 0} />
      )}
    </Fragment>
  ));
};
