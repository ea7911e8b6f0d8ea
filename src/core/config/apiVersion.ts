/*
 * Builds the one table that tells which version to ask of each server operation. It starts from
 * the versions in `everyEdition` and lays over them what `getObjectByProject` gives for the
 * project, once, when the module loads. A value taken from `api` moves with the configuration,
 * while a literal such as '1.2' stays until it is edited here.
 */
import { api } from './api';
import { getObjectByProject } from './editions';

/** The version that each server operation is asked for. */
const everyEdition = {
  apiSignUp: api.apiVersionSignUp,
  apiGetFullNewsFeed: '1.2',
  apiListCommentArticle: '1.2',
  apiUpdateProfileInfo: '1.2',
  apiNewFeedCommunity: '1.2',
  apiCareUpdateOtherMedicalCondition: api.apiVersion,
  apiGetSocialPosts: api.apiVersion,
  apiGetListUserActions: api.apiVersion,
  apiGetListCommentsPostSocial: api.apiVersion,
  apiGetPostSocialById: api.apiVersion,
  apiCreatePostSocial: api.apiVersion,
  apiUpdatePostSocial: api.apiVersion,
  apiCommentPostSocial: api.apiVersion,
  apiUpdatePostSocialComment: api.apiVersion,
  apiGetNotifications: api.apiVersion,
  apiCheckNotification: api.apiVersion,
  apiLikePostOrReply: api.apiVersion,
  apiMyTopicTrending: api.apiVersion,
  apiArticle: api.apiVersion,
  apiGetListQuestionMedication: api.apiVersion,
  apiDiagnosis: api.apiVersion,
  apiGetQuestionPrimaryDiagnosis: api.apiVersion,
  apiAddPrimaryDiagnosis: api.apiVersion,
  apiUpdatePrimaryDiagnosis: api.apiVersion,
  apiLogin: api.apiVersion,
  apiFetchMyProfile: api.apiVersion,
  apiGetMyTopic: api.apiVersion,
  apiGetTopicArticle: api.apiVersion,
  apiArticleFollowTopic: api.apiVersion,
  apiFollowTopic: api.apiVersion,
  refreshToken: api.apiVersion,
  apiGetMyNotebook: api.apiVersion,
  apiGetQuestionCardResult: api.apiVersion,
  apiUpdateCurrentMedicationOstrel: api.apiVersion,
  apiAddCurrentMedicationOstrel: api.apiVersion,
};

/** What the Ostrel edition alone asks for. */
const ostrelOperations = {
  apiAddCurrentMedicationOstrelNew: '1.2',
  apiUpdateCurrentMedicationOstrelNew: '1.2',
  apiCareUpdateEyeConditionOstrel: '1.2',
  apiGetListQuestionOstrelNew: api.apiVersion,
  apiListMedicationOstrelCurrentNew: api.apiVersion,
  apiGenerateFilePdfOstrel: api.apiVersion,
  apiCareGetListQuestionFamilyHistory: api.apiVersion,
  apiCareGetListFamilyHistory: api.apiVersion,
  apiCareAddOtherMedicalConditionOstrel: api.apiVersion,
  apiCareAddEyeConditionOstrel: api.apiVersion,
};

/**
 * An edition lists just what departs from `everyEdition`. ZORET, for example, takes
 * `api.apiVersion` for the community feed in place of '1.2', and '1.0' for posts, comments, likes
 * and notifications.
 */
const differences = getObjectByProject<Partial<typeof everyEdition & typeof ostrelOperations>>({
  base: {},
  Ostrel: { apiCareUpdateOtherMedicalCondition: '1.2', ...ostrelOperations },
  ZORET: {
    apiNewFeedCommunity: api.apiVersion,
    apiGetSocialPosts: '1.0',
    apiGetListUserActions: '1.0',
    apiGetListCommentsPostSocial: '1.0',
    apiGetPostSocialById: '1.0',
    apiCreatePostSocial: '1.0',
    apiUpdatePostSocial: '1.0',
    apiCommentPostSocial: '1.0',
    apiUpdatePostSocialComment: '1.0',
    apiGetNotifications: '1.0',
    apiCheckNotification: '1.0',
    apiLikePostOrReply: '1.0',
  },
});

/**
 * The later spread wins, so the order matters: with Ostrel's entries
 * `apiCareUpdateOtherMedicalCondition` ends as '1.2', not as `api.apiVersion`. Names that stand in
 * `ostrelOperations` alone may be undefined here, as `differences` is partial.
 */
export const apiVersion = { ...everyEdition, ...differences };
