/**
 * Holds the Vietnamese texts of the news feed and its cards, which t finds by group and name, as
 * in NEW_FEED.TITLE. NEW_POST and NEW_POSTS read the same because the noun has no plural, yet both
 * must keep {{n}}, as in English. NEW_ARTICLE ends in a blank because the title follows it.
 */
export const feed = {
  NEW_FEED: {
    TITLE: 'Bảng tin',
    NEW_FOR_ME: 'Mới cho tôi',
    MY_NOTEBOOK: 'Sổ tay của tôi',
    MY_TOPIC: 'Chủ đề của tôi',
    DICTIONARY: 'Từ điển',
    MAIL_BOX: 'Hộp thư',
    LIBRARY: 'Thư viện',
    NEW_POST: '{{n}} bài đăng mới',
    NEW_POSTS: '{{n}} bài đăng mới',
    NO_ARTICLE: 'Chưa có bài viết nào',
    ACCESS_NAV_ARTICLE: 'Chuyển đến màn hình bài viết',
    NEW_ARTICLE: 'Bài viết mới: ',
    YOU_HAVE_NEW_ARTICLES: 'Có bài viết mới cho bạn',
  },
  QUESTION_TYPE: {
    REMINDER: 'Lời nhắc thân thiện:',
    POLL: 'Bình chọn nhé!',
    FACT: 'Có thể bạn chưa biết!',
  },
  CARD_QUESTION: {
    CLOSE_CARD_QUESTION: 'Đóng thẻ câu hỏi',
    TITLE_RESULT: 'Cộng đồng đã trả lời như sau:',
  },
  CARD_GUIDE: {
    FENNIC_19: 'FENNIC-19',
    QUICK_GUIDE: 'Hướng dẫn nhanh',
    NEW_CLINICAL: 'Đã có thử nghiệm lâm sàng mới cho ZRX! Chạm vào đây để xem bạn có phù hợp không',
  },
  CARD_DISPLAY_NAME: {
    HELLO_AGAIN: 'Chào bạn trở lại!',
    HAVE_YOU_ADDED: 'Bạn đã thêm tên hiển thị chưa?',
    UPDATE_YOUR_PROFILE: 'Cập nhật hồ sơ',
  },
  CARD_MEASURING_IMPACT: {
    EXIT: 'Thoát',
  },
};
