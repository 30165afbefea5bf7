export type TrackingParams = Record<string, unknown>;

const pages = new Map<string, {params: TrackingParams; enterTime: number}>();

/** What each open page told about itself, so that all its later usage records carry it. */
export const PageParamStore = {
  /** The first call enters the page; later ones add to its parameters. */
  setParams(pageId: string, params?: TrackingParams) {
    if (pageId) {
      const page = pages.get(pageId);
      pages.set(pageId, {params: {...page?.params, ...params}, enterTime: page?.enterTime ?? Date.now()});
    }
  },

  getParams: (pageId: string) => pages.get(pageId)?.params,
  getEnterTime: (pageId: string) => pages.get(pageId)?.enterTime ?? Date.now(),
  clear: (pageId: string) => pages.delete(pageId),
  clearAll: () => pages.clear(),
};
