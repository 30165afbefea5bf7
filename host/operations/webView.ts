import type {HostApp} from '../HostApp';

/** A web page in the host's own view. Some are contracts: the app is told when the user has signed one. */
export const showWeb = (host: HostApp, title: string, address: string) =>
  host.show<boolean>({kind: 'web', title, address}, hasSigned => {
    if (!hasSigned) return;
    host.backEnd.story.signedPages.push(address);
    void host.sendEvent({eventName: 'RxEventPointCar'});
  });
