import {host, pages, press, screen} from './openScreen';

/** Opens the first paper that is missing, takes a picture for each of the places, and sends them. */
export const uploadPaper = async (paper: string, ...places: number[]) => {
  await press('去上传', 0);
  expect(pages().at(-1)).toBe(paper);
  for (const place of places) {
    await press(screen.getAllByLabelText('添加图片')[place]);
    await host.surface('album').choose(1);
  }
  await press(screen.queryByText('提交上传') ? '提交上传' : '确认提交');
  expect(pages().at(-1)).not.toBe(paper);
};

/** All that a driver has to show of a tractor with its trailer. Of a licence that is valid only one picture is needed. */
export const uploadTractorPapers = async () => {
  await uploadPaper('DrivingHeadLicensePage', 0);
  await uploadPaper('ExpiredTransportUpdatePage', 0);
  await uploadPaper('DrivingGuaLicensePage', 0);
  await uploadPaper('QualificationCertificatePage', 0);
  await uploadPaper('PersonPhotoGroupPage', 0, 0);
  await uploadPaper('AddVehicleCertificationData', 0, 1, 2);
};
