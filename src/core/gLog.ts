import {transport} from './host/transport';

/** Adds a line to the host's error report. */
export const gLog = (text: string) => transport.postException(text);
