/** What the record of an order with several stops begins with. Nobody is rewarded for having shared one. */
export const manyStops = {goodsSource: '4', shareUserId: ''};
