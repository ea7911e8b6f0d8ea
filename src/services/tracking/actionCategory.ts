/*
 * Gives the category under which the tracking counts an action, looked up by page and then by
 * action. The edition's own entries are laid over a table common to all, so `NewsFeed.save` is
 * 'save' in general and 'content_save' for ZORET. Callers pass the result to `trackEvent` beside
 * the action's name, and an action without a category is not reported.
 */
import { functionByProject } from '@/core/config/editions';
import { mergeData } from '@/core/utils/mergeData';

/**
 * The page matters as much as the action: `share` counts as 'share' under Article but as 'my_care'
 * under Care. Values are written with underscores; `trackEvent` turns them into dashes for the
 * tracker where the edition wants that, as in 'content-save'.
 */
const everyEdition = {
  Article: {
    article_comment: 'comment',
    newsfeed_comment: 'comment',
    save: 'content_save',
    print: 'print',
    useful: 'useful',
    suggest_article: 'share',
    social_share: 'share',
    share: 'share',
    suggest: 'suggest',
    topic_click: 'topic',
    read: 'click',
  },
  Community: {
    comment: 'post',
    create: 'post',
    like: 'post',
    support: 'post',
    related_links: 'related_links',
    click_in_related_resources: 'related_resources',
    view_activity: 'community',
  },
  Dictionary: { show_definition: 'dictionary' },
  Login: {
    exist_user: 'login',
    forgot_password: 'login',
    login_success: 'login',
    password_incorrect: 'login',
    remember_me: 'login',
  },
  Care: {
    download: 'my_care',
    print: 'my_care',
    share: 'my_care',
    update: 'my_care',
    information: 'my_care',
    gotIt: 'my_care',
  },
  MyTopic: { follow: 'my_topics', unFollow: 'my_topics' },
  NewsFeed: {
    save: 'save',
    share: 'share',
    comment: 'comment',
    newsfeed_click_banner: 'newsfeed_banner',
    useful: 'useful',
  },
  Notification: {
    change_setting: 'notifications',
    open_notifications: 'notifications',
    open_items: 'notifications',
    open_push_notification: 'notifications',
  },
  Profile: { update_profile: 'profile' },
  Reaction: { concern: 'react', encourage: 'react', entertain: 'react', inform: 'react', surprise: 'react' },
  Search: { search_icon_click: 'search', search_tab_click: 'search', search_save: 'search', search_order: 'search' },
  Settings: { support: 'support_pages', accessibility_click: 'accessibility', delete_account: 'delete_account' },
  Share: { share_community: 'share', copy: 'share', email: 'share' },
  SharePos: { email: 'share' },
  SignUp: {
    exist_user: 'sign_up',
    sign_up_success: 'sign_up',
    sign_up: 'sign_up',
    successful_registration: 'sign_up',
  },
  Notebook: { add_new_folder: 'notebook' },
  Link: { click_link: 'outbound' },
  Accessibility: { change_accessibility: 'accessibility', reset_all_click: 'accessibility' },
  MeasuringImpact: { stage1: 'poll', stage2: 'poll' },
  // Only Zoret reports these.
  Resources: {} as { notifications?: string; resources?: string },
};

/**
 * Names only what differs. The merge has to reach down to the single action, or NewsFeed would
 * lose its other entries, such as `comment`. Resources is filled here alone; elsewhere its lookups
 * give undefined, which makes `trackEvent` return without a report.
 */
const zoret = {
  NewsFeed: { save: 'content_save' },
  Resources: { notifications: 'notifications', resources: 'resources' },
};

/** The group that an action is counted in. Its keys are not always those of `eventsAction`. */
export const actionCategory = mergeData(
  everyEdition,
  functionByProject<object>({ base: {}, ZORET: zoret }),
) as typeof everyEdition;
