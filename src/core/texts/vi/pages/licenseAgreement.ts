/*
 * Builds the Vietnamese licence agreement as two groups of texts that share one body. The shared
 * object is spread into both groups, so a change to it shows in both, while a text for one group
 * alone belongs in that group. The name of the maker is put in once, when the module loads;
 * {{date}} stays in its text until the text is looked up with a value. The table of Vietnamese
 * texts spreads these groups at its top level, so a later group of the same name would replace one
 * of them whole.
 */
import { maker } from '@/core/config/maker';

/**
 * Names with and without _ZORET are alternatives and must not be mixed within one list. With the
 * suffix, point e ends in "hoặc" (or) and f closes the list with a full stop; without it, e ends
 * in a semicolon, f in "hoặc" and g closes the list. Points b and c keep their letters in separate
 * texts ending in _1, while the other points carry the letter themselves. In MESSAGE_HEADER a new
 * sentence starts right after the name of the maker, with no full stop between them here.
 */
const agreement = {
  TITLE: 'Thỏa thuận cấp phép người dùng cuối',
  LAST_UPDATE_ZORET: 'Có hiệu lực từ ngày 15 tháng 3 năm 2022',
  LAST_UPDATE: 'Có hiệu lực từ ngày 10 tháng 5 năm 2022',
  MESSAGE_HEADER: `Đây là thỏa thuận giữa bạn và ${maker.name} Thỏa thuận nói rõ bạn được dùng ứng dụng Velmora như thế nào và có thể trông đợi gì.`,
  MESSAGE_HEADER_2:
    'Vui lòng đọc trước khi dùng ứng dụng. Khi dùng ứng dụng, bạn đồng ý với các điều khoản này. Nếu không đồng ý, xin đừng dùng ứng dụng.',
  MESSAGE_HEADER_3:
    'Velmora cho bạn thông tin chung và một nơi để trò chuyện. Velmora không đưa ra lời khuyên y tế và không thay thế bác sĩ của bạn. Trong trường hợp khẩn cấp, hãy gọi số cấp cứu tại nơi bạn ở.',
  SCOPE_CONTENT_ZORET:
    'Bạn được dùng ứng dụng miễn phí, cho riêng mình, trên các thiết bị của bạn. Bạn không được bán hay chuyển quyền này cho người khác. Trang của đối tác mở trên trang web của họ, và điều khoản của họ áp dụng ở đó.',
  SCOPE_CONTENT:
    'Bạn được dùng ứng dụng miễn phí, cho riêng mình, trên điện thoại, máy tính bảng hoặc máy tính của bạn. Quyền này chỉ thuộc về bạn: bạn không được bán hay chuyển cho người khác. Bản thân ứng dụng vẫn thuộc về Velmora Health.',
  RES_LABEL: 'Hạn chế',
  RES_CONTENT: 'Bạn đồng ý không:',
  RES_CONTENT_A: 'a) sao chép, bán, cho thuê hoặc cho mượn ứng dụng;',
  RES_CONTENT_B: 'sửa đổi, tháo rời ứng dụng hoặc dùng nó để làm ứng dụng khác;',
  RES_CONTENT_B_1: 'b) ',
  RES_CONTENT_C: 'dùng ứng dụng để làm hại, đe dọa, lừa dối người khác hoặc vi phạm pháp luật;',
  RES_CONTENT_C_1: 'c) ',
  RES_CONTENT_D: 'd) tìm cách vào tài khoản của thành viên khác hoặc máy chủ của chúng tôi;',
  RES_CONTENT_E_ZORET: 'e) thu thập thông tin về thành viên khác hoặc phát tán điều họ viết ở đây; hoặc',
  RES_CONTENT_E: 'e) thu thập thông tin về thành viên khác hoặc phát tán điều họ viết ở đây;',
  RES_CONTENT_F_ZORET: 'f) gửi quảng cáo, phần mềm độc hại hoặc che ghi chú bản quyền của chúng tôi.',
  RES_CONTENT_F: 'f) gửi quảng cáo hoặc phần mềm độc hại; hoặc',
  RES_CONTENT_G: 'g) xóa hoặc che ghi chú bản quyền của chúng tôi.',
  MODIFY_LABEL: 'Thay đổi ứng dụng',
  MODIFY_CONTENT_ZORET:
    'Chúng tôi có thể thêm, thay đổi hoặc ngừng một phần của ứng dụng, tạm thời hoặc vĩnh viễn. Hãy cài bản cập nhật khi có, vì phiên bản cũ có thể ngừng hoạt động.',
  MODIFY_CONTENT:
    'Chúng tôi luôn cải tiến ứng dụng. Chúng tôi có thể thêm, thay đổi hoặc ngừng một phần của ứng dụng, tạm thời hoặc vĩnh viễn. Bản cập nhật đến qua cửa hàng ứng dụng. Phiên bản cũ có thể ngừng hoạt động sau một thời gian.',
  TERM_LABEL: 'Thời hạn và chấm dứt ',
  TERM_1: 'Thỏa thuận này bắt đầu khi bạn dùng ứng dụng lần đầu và kéo dài đến khi bạn hoặc chúng tôi chấm dứt.',
  TERM_2: 'Bạn có thể chấm dứt bất cứ lúc nào: xóa tài khoản trong Cài đặt và gỡ ứng dụng khỏi thiết bị.',
  TERM_3: 'Chúng tôi có thể chấm dứt nếu bạn vi phạm thỏa thuận này hoặc nguyên tắc cộng đồng.',
  TERM_4: 'Khi tài khoản bị xóa, những gì bạn đã lưu trong đó không thể khôi phục.',
  TERM_5: 'Nếu muốn giữ One-Sheet, hãy tải xuống trước khi rời đi.',
  TERM_6: 'Phần về trách nhiệm vẫn áp dụng sau khi thỏa thuận kết thúc.',
  LIMIT_LABEL: 'Giới hạn trách nhiệm',
  LIMIT_CONTENT:
    'Chúng tôi làm việc cẩn thận, nhưng không thể hứa rằng ứng dụng luôn hoạt động hay không có sai sót. Trong phạm vi pháp luật cho phép, Velmora Health không chịu trách nhiệm về thiệt hại do dùng ứng dụng hoặc do tin vào điều bạn đọc trong đó. Điều này không ảnh hưởng đến những quyền mà pháp luật luôn dành cho bạn.',
  SEVERABILITY_LABEL: 'Hiệu lực từng phần',
  SEVERABILITY_CONTENT: 'Nếu tòa án thấy một phần của thỏa thuận không có hiệu lực, các phần khác vẫn áp dụng.',
  AMEND_LABEL: 'Sửa đổi thỏa thuận',
  AMEND_CONTENT:
    'Chúng tôi có thể sửa đổi thỏa thuận này. Trang này luôn có bản mới nhất và ngày của nó. Nếu tiếp tục dùng ứng dụng sau khi sửa đổi, bạn đồng ý với điều khoản mới.',
  CONTACT_LABEL: 'Thông tin liên hệ',
  CONTACT_CONTENT: 'Nếu có điều gì chưa rõ, vui lòng liên hệ với chúng tôi.',
  CONTACT_CONTENT_HELP: 'liên hệ với chúng tôi',
  HISTORY_LABEL: 'Lịch sử thay đổi',
  HISTORY_CONTENT: 'Ngày 15 tháng 3 năm 2022: công bố lần đầu',
  DATE_LAST_REVISION: 'Ngày sửa đổi gần nhất: {{date}}',
};

/**
 * Own texts come after the spread, so one that had the name of a shared text would win over it.
 * The two texts ending in _ANDROID_FENNIC have names of their own and therefore replace nothing:
 * MESSAGE_HEADER and TERM_1 stay available beside them in the second group.
 */
export const licenseAgreement = {
  LICENSE_AGREEMENT: {
    ...agreement,
    SCOPE_LABEL: 'Phạm vi cấp phép',
  },
  LICENSE_AGREEMENT_FENNIC: {
    ...agreement,
    MESSAGE_HEADER_ANDROID_FENNIC: `Đây là thỏa thuận giữa bạn và ${maker.name} Thỏa thuận nói rõ bạn được dùng ứng dụng Velmora for Fennic như thế nào và có thể trông đợi gì.`,
    TERM_1_ANDROID_FENNIC:
      'Thỏa thuận này bắt đầu khi bạn dùng Velmora for Fennic lần đầu và kéo dài đến khi bạn hoặc chúng tôi chấm dứt.',
  },
};
