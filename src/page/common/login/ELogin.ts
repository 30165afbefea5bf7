import type {HostLogin} from '../../../core/host/OpenNativeModule';

/** The signed-in user in his present role, as `Method.getLogin` answers him. */
export type ELogin = HostLogin;
