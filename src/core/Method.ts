import {channels} from './host/channels';
import {files} from './host/files';
import {hostData} from './host/hostData';
import {identity} from './host/identity';
import {location} from './host/location';
import {messages} from './host/messages';
import {nativeScreens} from './host/nativeScreens';
import {notices} from './host/notices';
import {payments} from './host/payments';
import {pictures} from './host/pictures';
import {transport} from './host/transport';
import {web} from './host/web';

/** Everything that screens ask of the host app. What Method itself builds on imports the group it needs. */
export const Method = {
  ...messages,
  ...pictures,
  ...files,
  ...hostData,
  ...transport,
  ...location,
  ...web,
  ...nativeScreens,
  ...notices,
  ...payments,
  ...channels,
  ...identity,
};
