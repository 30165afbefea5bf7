/** The pictures on the image host that the screens always show, as file names for `http.imagUrl`. */
export const pictures = {
  customerService: 'customer_service_white.png',
  passageNotice: 'passage_notice_bg.png',
};
