import type {Inputs} from '../backEnd/reply';
import type {HostApp} from '../HostApp';

/** Operations by name. Each gives its answer, at once or later. */
export type Extension = Record<string, (params: Inputs) => unknown>;

/** Operations that open a screen of the host and answer at once. */
export const openScreens = (host: HostApp, titles: Record<string, string>): Extension =>
  Object.fromEntries(
    Object.entries(titles).map(([name, title]) => [
      name,
      details => {
        host.show({kind: 'screen', title, details});
        return null;
      },
    ]),
  );
