/** The resources tab and its pages. */
export const resources = {
  RESOURCES: {
    TITLE: 'Resources',
    DUNMERE_SUPPORT_NETWORK: 'Dunmere Support Network',
    ZORET_WARRIORS: 'Zoret Warriors',
    TAKE_ACTION: 'Take Action',
    CLINICAL_TRIAL: 'Clinical Trials',
    FINANCIAL_ASSISTANCE: 'Financial Assistance',
    REFER_A_FRIEND: 'Refer a Friend',
    SUGGEST_ARTICLE: 'Suggest an Article',
    TRENDING_ARTICLE: 'Trending Articles',
    EMAIL: 'Email',
    ADD_NOTE: 'Add a personalized note',
    REFER_A_FRIEND_SUB_TITLE:
      'Do you know somebody who might benefit from Velmora? Send them an invitation to open their own account today!',
    SUGGEST_ARTICLE_SUB_TITLE: 'Suggest this article to Velmora team who may find it interesting.',
    COPY_LINK: 'Please copy article link',
    LINK: 'Link',
    SHARE_SUCCESSFUL:
      'We have received your suggested article! We will review it and get back to you as soon as possible. Thank you.',
    SEE_MORE_ACTIVITY: 'See More Activity',
    NO_ITEM: 'Nothing here yet. Please look in again soon.',
    SEND_SUCCESSFULLY: 'Invitation sent successfully!',
    REFER_A_FRIEND_SMS_TITLE:
      'Do you know somebody who might benefit form Velmora? Please send them an invitation to download our app today!:',
    REFER_A_FRIEND_SMS_MESSAGE: 'Please Join The Ostrel Community: ',
    REFER_A_FRIEND_SMS_MESSAGE_FENNIC_ANDROID: 'Please Join Velmora for Fennic: ',
    REFER_A_FRIEND_SMS_COPY: 'COPY',
    REFER_A_FRIEND_SMS_OPEN_APP: 'OPEN SMS APP',
    REFER_A_FRIEND_VIA_EMAIL: 'Via Email',
    REFER_A_FRIEND_VIA_SMS: 'Via Text',
    ACCESS_ENTER_EMAIL: 'Enter email',
    ACCESS_ENTER_PERSONALIZED_NOTE: 'Enter personalized note',
  },
  DUNMERE: {
    TITLE: 'The Dunmere Foundation has put together a list of medical centers that know zoret well.',
    START_SEARCH: 'Start Your Search Now!',
    SUB_TITLE: 'Get local results for you',
    SUB_TITLE_1: 'Dunmere Care Center Network Sites',
    SUB_TITLE_2: 'Support Groups',
    SUB_TITLE_3: 'Medical Center',
    ZORET: 'Dunmere Foundation',
  },
  ZORET_WARRIORS: {
    TITLE: '',
    START_SEARCH: 'Join for free today!',
    SUB_TITLE: 'Zoret Warriors is a volunteer group of patients and the people who love them.',
    SUB_TITLE_1: 'Monthly meetings (live and online)',
    SUB_TITLE_2: 'Patients from across the US and over a dozen countries',
  },
  TAKE_ACTION: {
    TITLE: 'Tell your lawmakers in Washington what matters to you.',
    SUB_TITLE:
      'Nobody can explain life with zoret better than you. When patients speak up, lawmakers listen, and research gets the support it needs.\n\nYour message can also help more people get the care they need. It takes only a few minutes.',
    SEND_MESSAGE: 'Send a Message Now!',
  },
  CLINICAL_TRIAL: {
    TITLE: 'Get to know a new clinical trial',
    SUB_TITLE:
      'Clinical trials show whether a new treatment is safe and how well it works. Every treatment we have today was first tested by volunteers.\n\nThe Tavenor study is looking for people who live with zoret. A few questions will show if it may be right for you.',
    START_SEARCH: 'Find out if you qualify',
  },
  FINANCIAL_ASSISTANCE: {
    SUB_TITLE:
      'The Ellerby Patient Fund is a national nonprofit. It helps people who qualify to pay for the medicines they need.\n\nThe fund has a program for people who live with zoret. You can apply online, and applying is free.',
    APPLY_NOW: 'Apply now!',
  },
  FENNIC_19: {
    // The header shows it before the page and its texts are loaded.
    FENNIC_19: 'FENNIC-19',
  },
} as const;
