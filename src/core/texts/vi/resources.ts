/**
 * Holds the Vietnamese texts of the resources: one group for the list and its forms for inviting
 * friends and suggesting articles, and further groups for the single resources. Names such as
 * SUB_TITLE recur from group to group, so a text is found only by group and name together, as in
 * TAKE_ACTION.SUB_TITLE. None of these texts takes a value; one that did would need the same
 * {{value}} in English, because a test compares the two. A double \n parts the paragraphs of a
 * long text. The invitations for text messages end in a blank, so that more can follow them
 * directly.
 */
export const resources = {
  RESOURCES: {
    TITLE: 'Tài nguyên',
    DUNMERE_SUPPORT_NETWORK: 'Mạng lưới hỗ trợ Dunmere',
    ZORET_WARRIORS: 'Zoret Warriors',
    TAKE_ACTION: 'Hành động',
    CLINICAL_TRIAL: 'Thử nghiệm lâm sàng',
    FINANCIAL_ASSISTANCE: 'Hỗ trợ tài chính',
    REFER_A_FRIEND: 'Giới thiệu bạn bè',
    SUGGEST_ARTICLE: 'Gợi ý bài viết',
    TRENDING_ARTICLE: 'Bài viết nổi bật',
    EMAIL: 'Email',
    ADD_NOTE: 'Thêm lời nhắn riêng',
    REFER_A_FRIEND_SUB_TITLE:
      'Bạn có biết ai sẽ thấy Velmora hữu ích không? Hãy gửi lời mời để họ mở tài khoản ngay hôm nay!',
    SUGGEST_ARTICLE_SUB_TITLE: 'Gợi ý bài viết này cho đội ngũ Velmora, có thể họ sẽ thấy thú vị.',
    COPY_LINK: 'Vui lòng dán liên kết của bài viết',
    LINK: 'Liên kết',
    SHARE_SUCCESSFUL:
      'Chúng tôi đã nhận được bài viết bạn gợi ý! Chúng tôi sẽ xem và trả lời bạn sớm nhất có thể. Cảm ơn bạn.',
    SEE_MORE_ACTIVITY: 'Xem thêm hoạt động',
    NO_ITEM: 'Chưa có gì ở đây. Mời bạn quay lại sau.',
    SEND_SUCCESSFULLY: 'Đã gửi lời mời!',
    REFER_A_FRIEND_SMS_TITLE:
      'Bạn có biết ai sẽ thấy Velmora hữu ích không? Hãy gửi lời mời để họ tải ứng dụng ngay hôm nay!:',
    REFER_A_FRIEND_SMS_MESSAGE: 'Mời bạn tham gia Cộng đồng Ostrel: ',
    REFER_A_FRIEND_SMS_MESSAGE_FENNIC_ANDROID: 'Mời bạn tham gia Velmora for Fennic: ',
    REFER_A_FRIEND_SMS_COPY: 'SAO CHÉP',
    REFER_A_FRIEND_SMS_OPEN_APP: 'MỞ ỨNG DỤNG TIN NHẮN',
    REFER_A_FRIEND_VIA_EMAIL: 'Qua email',
    REFER_A_FRIEND_VIA_SMS: 'Qua tin nhắn',
    ACCESS_ENTER_EMAIL: 'Nhập email',
    ACCESS_ENTER_PERSONALIZED_NOTE: 'Nhập lời nhắn riêng',
  },
  DUNMERE: {
    TITLE: 'Quỹ Dunmere đã lập danh sách các trung tâm y tế hiểu rõ về zoret.',
    START_SEARCH: 'Bắt đầu tìm ngay!',
    SUB_TITLE: 'Xem kết quả gần bạn',
    SUB_TITLE_1: 'Các cơ sở thuộc mạng lưới chăm sóc Dunmere',
    SUB_TITLE_2: 'Nhóm hỗ trợ',
    SUB_TITLE_3: 'Trung tâm y tế',
    ZORET: 'Quỹ Dunmere',
  },
  ZORET_WARRIORS: {
    TITLE: '',
    START_SEARCH: 'Tham gia miễn phí ngay hôm nay!',
    SUB_TITLE: 'Zoret Warriors là nhóm tình nguyện của người bệnh và những người thân yêu của họ.',
    SUB_TITLE_1: 'Gặp mặt hằng tháng (trực tiếp và trực tuyến)',
    SUB_TITLE_2: 'Người bệnh từ khắp nước Mỹ và hơn mười nước khác',
  },
  TAKE_ACTION: {
    TITLE: 'Hãy nói với các nhà lập pháp ở Washington điều quan trọng với bạn.',
    SUB_TITLE:
      'Không ai hiểu cuộc sống với zoret rõ hơn bạn. Khi người bệnh lên tiếng, các nhà lập pháp lắng nghe và việc nghiên cứu được ủng hộ.\n\nLời nhắn của bạn cũng có thể giúp nhiều người được chăm sóc hơn. Chỉ mất vài phút thôi.',
    SEND_MESSAGE: 'Gửi lời nhắn ngay!',
  },
  CLINICAL_TRIAL: {
    TITLE: 'Tìm hiểu một thử nghiệm lâm sàng mới',
    SUB_TITLE:
      'Thử nghiệm lâm sàng cho biết một cách điều trị mới có an toàn và hiệu quả không. Mọi cách điều trị ngày nay đều đã được những người tình nguyện thử trước.\n\nNghiên cứu Tavenor đang tìm người sống chung với zoret. Vài câu hỏi sẽ cho biết nghiên cứu này có phù hợp với bạn không.',
    START_SEARCH: 'Xem bạn có phù hợp không',
  },
  FINANCIAL_ASSISTANCE: {
    SUB_TITLE:
      'Quỹ Bệnh nhân Ellerby là một tổ chức phi lợi nhuận toàn quốc. Quỹ giúp những người đủ điều kiện trả tiền thuốc cần dùng.\n\nQuỹ có chương trình dành cho người sống chung với zoret. Bạn có thể nộp đơn trực tuyến, miễn phí.',
    APPLY_NOW: 'Nộp đơn ngay!',
  },
};
