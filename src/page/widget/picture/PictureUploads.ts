import {useLayoutEffect, useState, useSyncExternalStore} from 'react';
import {Method} from '../../../core/Method';
import {settled} from '../../../core/pause';
import {
  type Failure,
  fileOf,
  type PickedPicture,
  readPicked,
  type UploadedPicture,
  uploadPicture,
} from './pickedPictures';
import type {Run} from '../page/Run';
import type {PictureSource} from './cameraAndAlbum';

/** A picture that the user has chosen, until the back end has it. */
export interface PictureUpload {
  id: number;
  picked: PickedPicture;
  /** Where the phone has it. */
  file: string;
  /** It can be tried again. */
  hasFailed: boolean;
}

export interface UploadOptions {
  source: PictureSource;
  /** Uploads one picture after the other, so that they keep the order in which they were chosen. */
  inTurn?: boolean;
  /** Told when uploads are under way, and when all have ended. */
  showLoading?: (show: boolean) => void;
  /** What the user is told when the answer of the camera can't be read. */
  unreadable?: string;
  /** Sends failures to the host's error report under this name, an unreadable answer with `faultCode`. */
  reportAs?: string;
  faultCode?: string;
}

interface Uploading extends UploadOptions {
  /** How many more pictures there may be, those under way included. */
  room: () => number;
  onStored: (picture: UploadedPicture) => void;
}

/** How long the host's camera may take to cover the screen. */
const OPENING_MS = 2000;

/** More would only share the same poor network, and make a cheap phone stutter. */
const AT_ONCE = 3;

let count = 0;

/** Has the user take pictures and uploads them, while he goes on with the form. */
class PictureUploads {
  list: PictureUpload[] = [];
  /** Some are under way. */
  isBusy = false;

  private opening = false;
  private whenEnded: (() => void)[] = [];
  /** Absent once the widget is gone: then uploads that end change nothing and say nothing. */
  private draw?: () => void;

  constructor(private options: Uploading) {}

  workWith(options: Uploading) {
    this.options = options;
  }

  follow = (draw: () => void) => {
    this.draw = draw;
    return () => {
      this.draw = undefined;
      this.tellBusy(false);
    };
  };

  /** Opens the camera or the album. */
  choose = () => {
    if (!this.draw || this.opening) return;
    this.opening = true;
    // A camera that the user left may never answer.
    const opened = setTimeout(() => (this.opening = false), OPENING_MS);
    const {source, unreadable, faultCode} = this.options;
    const most = Math.max(this.room(), 1);
    source.pick(Math.min(most, source.most ?? most), (code, text) => {
      clearTimeout(opened);
      this.opening = false;
      if (!this.draw) return;
      const picked = readPicked(code, text, unreadable, faultCode);
      if (Array.isArray(picked)) {
        this.add(picked.slice(0, source.most));
      } else {
        this.report(picked.failure);
        if (picked.told) Method.showToast(picked.told);
      }
    });
  };

  retry = ({id}: PictureUpload) => {
    if (this.find(id)?.hasFailed) void this.send([id]);
  };

  drop = ({id}: PictureUpload) => {
    if (this.find(id)) Method.showToast('已删除图片');
    this.change(this.list.filter(upload => upload.id !== id));
  };

  clear = () => this.change([]);

  /** Whether the form may be sent. Not while a picture is under way or has failed: then the user has been told. */
  check = () => {
    if (!this.list.length) return true;
    Method.showToast(this.isBusy ? '图片正在上传，请稍候再提交' : '有图片上传失败，请重试或删除后再提交');
    return false;
  };

  /** Resolves once no upload is under way any more, whether they succeeded or not. */
  private ended = () =>
    new Promise<void>(resolve => {
      if (this.isBusy) this.whenEnded.push(resolve);
      else resolve();
    });

  /** A step of a press: waits for those that are under way, and checks then. */
  arrived = async (run: Pick<Run, 'isOver'>, check = this.check) => {
    await this.ended();
    // The user may have deleted one a moment ago.
    await settled();
    // A run that is over goes no further, and the user is told nothing of it.
    return run.isOver || check();
  };

  private room = () => this.options.room() - this.list.length;

  private find = (id: number) => this.list.find(upload => upload.id === id);

  private add(picked: PickedPicture[]) {
    const uploads = picked
      .slice(0, Math.max(this.room(), 0))
      .map(each => ({id: count++, picked: each, file: fileOf(each), hasFailed: false}));
    if (uploads.length < picked.length) Method.showToast('图片数量已达上限！');
    this.change([...this.list, ...uploads]);
    void this.send(uploads.map(({id}) => id));
  }

  private async send(ids: number[]) {
    const failures: string[] = [];
    const waiting = [...ids];
    const work = async () => {
      for (let id = waiting.shift(); id !== undefined; id = waiting.shift()) {
        const failure = await this.upload(id);
        if (failure) failures.push(failure);
      }
    };
    await Promise.all(Array.from({length: this.options.inTurn ? 1 : AT_ONCE}, work));
    if (!this.draw || !failures.length) return;
    Method.showToast(ids.length === 1 ? failures[0] : `${failures.length}张图片上传失败，请重试`);
  }

  /** Answers what the user is to be told, if it fails. */
  private upload = (id: number) =>
    new Promise<string | undefined>(resolve => {
      const before = this.find(id);
      if (!this.draw || !before) return resolve(undefined);
      // Each try has a record of its own.
      const upload = {...before, hasFailed: false};
      this.put(upload);

      const fail = ({told, failure}: Failure) => {
        if (!this.draw || this.find(id) !== upload) return resolve(undefined);
        this.report(failure);
        this.put({...upload, hasFailed: true});
        resolve(told || '上传失败，请重试');
      };
      const late = () => fail({failure: '上传超时'});
      void uploadPicture(this.options.source, upload.picked, late).then(answer => {
        if ('failure' in answer) return fail(answer);
        // An upload that was given up still counts, unless the user has deleted it or a later try was faster.
        if (this.draw && this.find(id)) {
          this.list = this.list.filter(each => each.id !== id);
          this.options.onStored(answer);
          this.change(this.list);
        }
        return resolve(undefined);
      });
    });

  private put(upload: PictureUpload) {
    this.change(this.list.map(each => (each.id === upload.id ? upload : each)));
  }

  private change(list: PictureUpload[]) {
    this.list = list;
    this.draw?.();
    this.tellBusy(list.some(({hasFailed}) => !hasFailed));
  }

  private tellBusy(isBusy: boolean) {
    if (isBusy === this.isBusy) return;
    this.isBusy = isBusy;
    this.options.showLoading?.(isBusy);
    // The owner takes over the pictures before the form goes on.
    if (!isBusy) for (const end of this.whenEnded.splice(0)) setTimeout(end);
  }

  private report(failure: string) {
    const {reportAs} = this.options;
    if (reportAs) Method.postException(`${reportAs} ${failure}`);
  }
}

/** The uploads of a widget. `waiting` are those that are under way or have failed. */
export const useUploads = (options: Uploading) => {
  const [uploads] = useState(() => new PictureUploads(options));
  // An upload takes long: at its end it uses the options that the owner gives by then.
  useLayoutEffect(() => uploads.workWith(options));
  return {uploads, waiting: useSyncExternalStore(uploads.follow, () => uploads.list)};
};
