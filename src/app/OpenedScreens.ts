import type {NavigationAction, NavigationState, Router} from '@react-navigation/native';
import {Listeners} from '../core/Listeners';
import {RouteTable} from './RouteTable';

export const isKnown = (name: unknown) => RouteTable.some(entry => entry.name === name);

const UNKNOWN_PAGE = 'UnknownPage';

interface OpeningPayload {
  name?: string;
  routes?: {name: string}[];
}

/**
 * The screens that the navigator lists: those that were opened so far, the start screen first. It goes through its whole
 * list at every opening and closing, which takes long with hundreds.
 */
export class OpenedScreens {
  private readonly listeners = new Listeners();
  private names: string[];

  constructor(start: string) {
    this.names = [isKnown(start) ? start : UNKNOWN_PAGE];
  }

  follow = this.listeners.follow;
  list = () => this.names;

  /** Lets the navigator learn of a screen as an action opens it. */
  router = (original: Router<NavigationState, NavigationAction>): Partial<typeof original> => ({
    getStateForAction: (state, action, options) => {
      const {name, routes = []} = (action.payload ?? {}) as OpeningPayload;
      const added = [...new Set([name, ...routes.map(route => route.name)])].filter(
        (opened): opened is string => isKnown(opened) && !this.names.includes(opened as string),
      );
      if (!added.length) return original.getStateForAction(state, action, options);
      this.names = [...this.names, ...added];
      const next = original.getStateForAction({...state, routeNames: this.names}, action, {
        ...options,
        routeNames: this.names,
      });
      this.listeners.tell();
      return next;
    },
    getRehydratedState: (state, options) =>
      original.getRehydratedState(state, {...options, routeNames: this.names}),
  });
}
