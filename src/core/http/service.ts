import {BaseRequest} from './BaseRequest';
import type {Class} from '../utils/objectMapper';

/**
 * How a request is declared: its path, its inputs in the order of the wire, and its reply record.
 *
 *   export class ReqSaveCoordinate extends service(
 *     'oms-app/order/punch/saveCoordinate',
 *     {latitude: text, longitude: text, remark: optional(text), type: '1'},
 *     ResultData,
 *   ) {}
 *
 *   const reply = await new ReqSaveCoordinate({latitude, longitude}).request();
 *   if (reply.isSuccess()) ...
 *
 * Every input must be named by the caller, even when its value is absent; one with a start value, or an `optional` one,
 * may be left out. An absent value is not sent, or gives way to the start value. A function gives the start value at
 * the time when the request is made: `userId: () => Method.getLogin().userId`. From a larger record, such as a whole
 * form, a request takes what it declares.
 *
 * A service with many texts names them at once: `{orderId: text, ...texts('planId', 'remark')}`. The path may depend on
 * the inputs: `service(({isBatch}) => (isBatch ? 'oms-app/…/batch' : 'oms-app/…/single'), …)`.
 */
export function service<F extends Fields, T extends object>(
  path: string | ((inputs: Inputs<F>) => string),
  fields: F,
  replyClass: Class<T>,
  body: keyof typeof SENDING = 'plain',
) {
  return class extends inputs(fields) {
    request() {
      return this[SENDING[body]](typeof path === 'string' ? path : path(this.params), replyClass);
    }
  };
}

/** Picks and bids travel encrypted, withdrawals encrypted and signed. */
const SENDING = {
  plain: 'post',
  encrypted: 'postAesEncryptStringWithBase64',
  signed: 'postCashEncryptStringWithBase64',
} as const;

/** A service that answers one page of rows: the reply's data is a `PageList` of the row class. */
export function pagedService<F extends Fields, T extends object>(
  path: string,
  fields: F,
  rowClass: Class<T>,
) {
  return class extends inputs(fields) {
    request() {
      return this.postList(path, rowClass);
    }
  };
}

const INPUT = Symbol('input');
const OPTIONAL = Symbol('optional input');

interface Input<T> {
  readonly kind: typeof INPUT | typeof OPTIONAL;
  /** Only for the type checker. */
  readonly type?: T;
}

const input = <T>(): Input<T> & {kind: typeof INPUT} => ({kind: INPUT});

export const text = input<string>();
export const number = input<number>();
export const flag = input<boolean>();
export const record = <T extends object>() => input<T>();
export const list = <T>() => input<T[]>();
export const optional = <T>(_input: Input<T>): Input<T> & {kind: typeof OPTIONAL} => ({kind: OPTIONAL});

type OptionalText = Input<string> & {kind: typeof OPTIONAL};
type GivenText = Input<string> & {kind: typeof INPUT};

/** Several texts that the caller must name. */
export const given = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, text])) as Record<Name, GivenText>;

/** Several texts that the caller may leave out. */
export const texts = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, optional(text)])) as Record<Name, OptionalText>;

type Fields = Record<string, unknown>;
type Value<F> = F extends Input<infer T> ? T | undefined : F extends () => infer T ? T : F;
type RequiredKeys<F> = {[K in keyof F]: F[K] extends {kind: typeof INPUT} ? K : never}[keyof F];
type Inputs<F> = Plain<
  {[K in RequiredKeys<F>]: Value<F[K]>} & {[K in Exclude<keyof F, RequiredKeys<F>>]?: Value<F[K]>}
>;
/** Lets the type checker name the inputs as the caller knows them. */
type Plain<T> = T extends infer Fields ? {[K in keyof Fields]: Fields[K]} : never;
type InputArguments<F> = [RequiredKeys<F>] extends [never] ? [Inputs<F>?] : [Inputs<F>];

const isInput = (field: unknown): field is Input<unknown> =>
  typeof field === 'object' &&
  field !== null &&
  'kind' in field &&
  (field.kind === INPUT || field.kind === OPTIONAL);

function inputs<F extends Fields>(fields: F) {
  return class extends BaseRequest<Inputs<F>> {
    /** For a form, which asks only for what its request takes. */
    static readonly fields = fields;
    params: Inputs<F>;

    constructor(...[given]: InputArguments<F>) {
      super();
      const values: Fields = given ?? {};
      const startValue = (key: string) => {
        const field = fields[key];
        if (isInput(field)) return undefined;
        return typeof field === 'function' ? field() : field;
      };
      this.params = Object.fromEntries(
        // Replies use null for what is absent, so null gives way to a start value, too.
        Object.keys(fields).map(key => [key, values[key] ?? startValue(key) ?? values[key]]),
      ) as Inputs<F>;
    }
  };
}
