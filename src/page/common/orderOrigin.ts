import {Method} from '../../core/Method';

/** Where the user came to an order from. The host keeps it for the usage records of the screens that follow. */
export const orderOrigin = {
  set: (startpage: string) => {
    Method.putStringExtra('kovo_startpage', startpage);
    Method.putStringExtra('kovo_viewsource', '1');
  },

  /** As the usage records carry it. */
  get: () => ({
    startpage: Method.getStringExtra('kovo_startpage'),
    viewsource: Method.getStringExtra('kovo_viewsource'),
  }),
};
