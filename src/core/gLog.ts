import {transport} from './host/transport';

/** Adds a line to the host's error report. */
export const gLog = (text: string) => {
  try {
    transport.postException(text);
  } catch {
    // No log line is worth a screen that fails.
  }
};
