import { t } from '@/core/texts/translate';

import { ComingPage } from '../ComingPage';
import type { Entries } from './entries';

export type OneSheetPageParams = {
  General: undefined;
  QuestionForMyEye: undefined;
};

export const oneSheetPages: Entries<OneSheetPageParams> = {
  General: { screen: ComingPage, options: { title: t('CARE.GENERAL') } },
  QuestionForMyEye: { screen: ComingPage, options: { title: t('QUESTION_FOR_MY_EYE_DOCTOR.TITLE') } },
};

/** Sharing the One-Sheet, and the form of each kind of record. */
export type OneSheetParams = {
  SharePos: { link: string };
  FormAddCarePhysicians: undefined;
  FormAddFennicTestResult: undefined;
  FormAddMedicationLongTerm: undefined;
  FormAddSymptom: undefined;
  FormAddLongTermEffect: undefined;
  MedicationFennicSymptom: undefined;
  EditInsuranceInfo: undefined;
  AddCurrentMedication: undefined;
  CareContactUpdate: undefined;
  FormCareOtherConditions: undefined;
  FormDrugAllergies: undefined;
  AddPastSurgery: undefined;
  AddPrimaryDiagnosis: undefined;
  AddOstrelLaserTreatment: undefined;
  AddOstrelSurgery: undefined;
  AddCare: undefined;
  AddFamilyHistory: undefined;
  AddEyeCondition: undefined;
  AddOtherMedicalCondition: undefined;
  AddCurrentMedicationNew: undefined;
  AddSerithStage: undefined;
  AddSerithSymptoms: undefined;
};

export const oneSheetRoutes: Entries<OneSheetParams> = {
  SharePos: { screen: ComingPage },
  FormAddCarePhysicians: { screen: ComingPage },
  FormAddFennicTestResult: { screen: ComingPage },
  FormAddMedicationLongTerm: { screen: ComingPage },
  FormAddSymptom: { screen: ComingPage },
  FormAddLongTermEffect: { screen: ComingPage },
  MedicationFennicSymptom: { screen: ComingPage },
  EditInsuranceInfo: { screen: ComingPage },
  AddCurrentMedication: { screen: ComingPage },
  CareContactUpdate: { screen: ComingPage },
  FormCareOtherConditions: { screen: ComingPage },
  FormDrugAllergies: { screen: ComingPage },
  AddPastSurgery: { screen: ComingPage },
  AddPrimaryDiagnosis: { screen: ComingPage },
  AddOstrelLaserTreatment: { screen: ComingPage },
  AddOstrelSurgery: { screen: ComingPage },
  AddCare: { screen: ComingPage },
  AddFamilyHistory: { screen: ComingPage },
  AddEyeCondition: { screen: ComingPage },
  AddOtherMedicalCondition: { screen: ComingPage },
  AddCurrentMedicationNew: { screen: ComingPage },
  AddSerithStage: { screen: ComingPage },
  AddSerithSymptoms: { screen: ComingPage },
};
