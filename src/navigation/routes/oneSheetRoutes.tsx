/*
 * Describes the One-Sheet: its two tab pages, and a long list of forms that each add or change one
 * kind of record. The parameter types carry the weight here, because the entries share
 * `ComingPage` and say little more than a tracked name. A form learns from its parameters whether
 * it adds or edits, and this is told in several ways: by `isAdd`, by `isEdit`, by a `type`, or by
 * whether a row was passed.
 */
import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { t } from '@/core/texts/translate';

import { ComingPage } from '../ComingPage';
import type { Entries } from './entries';
import { icon } from './tabIcon';

export type OneSheetPageParams = {
  General: undefined;
  QuestionForMyEye: undefined;
};

/**
 * Both pages are described in every edition; tabs.tsx decides by a flag whether `QuestionForMyEye`
 * becomes a tab.
 */
export const oneSheetPages: Entries<OneSheetPageParams> = {
  General: { screen: ComingPage, trackedName: 'Care', options: { title: t('CARE.GENERAL'), tabBarIcon: icon('user') } },
  QuestionForMyEye: {
    screen: ComingPage,
    trackedName: 'questions-for-my-eye-doctor',
    options: { title: t('QUESTION_FOR_MY_EYE_DOCTOR.TITLE'), tabBarIcon: icon('question') },
  },
};

/** The row that a form changes; without one it adds a row. */
interface Row {
  data?: object;
  /** Its place in the list of the One-Sheet. */
  indexEdit?: number;
}
/** A row of the tables that the server describes. */
interface KeyedRow {
  /**
   * Says outright what the form does, where `Row` leaves it to be seen from the missing data.
   */
  type: 'ADD' | 'EDIT';
  POSKey: string;
  title: string;
  initValues?: object;
  /**
   * The type ties neither path to 'ADD' or 'EDIT': both may be left out, and the compiler will not
   * notice when the one that is needed is absent.
   */
  submitCreatePath?: string;
  updatePath?: string;
}

/** Sharing the One-Sheet, and the form of each kind of record. */
export type OneSheetParams = {
  SharePos: { link: string };
  /**
   * The item is optional in the forms with `isAdd`, so { isAdd: true } is enough for a new record.
   * The compiler does not ask for an item when `isAdd` is false.
   */
  FormAddCarePhysicians: { isAdd: boolean; careTeamsItem?: object };
  FormAddFennicTestResult: { isAdd: boolean; careFennicTestItem?: object; indexEdit?: number };
  /**
   * The item goes under `careTeamsItem`, the same name that the form for physicians uses, though
   * the two are separate routes.
   */
  FormAddMedicationLongTerm: { isAdd: boolean; careTeamsItem?: object; indexEdit?: number };
  FormAddSymptom: { isAdd: boolean; careSymptomItem?: object };
  FormAddLongTermEffect: { isAdd: boolean; careLongTermItem?: object; indexEdit?: number };
  MedicationFennicSymptom: { isAdd: boolean; careMedicationFennicSymptom?: object; indexEdit?: number };
  EditInsuranceInfo: { data: object };
  AddCurrentMedication: { data?: object; isEdit?: boolean };
  /**
   * Each field may be missing but the object may not: the type does not allow undefined, so a
   * caller without any details passes {}.
   */
  CareContactUpdate: { dayOfBirth?: string; phoneNumber?: string; userAddressLine?: string };
  FormCareOtherConditions: { otherConditionsItem?: object };
  FormDrugAllergies: { answer?: string; patientProfileId?: number };
  /**
   * `list` is required for 'ADD' as well as for 'EDIT'; with no surgeries yet it is an empty
   * array.
   */
  AddPastSurgery: { data: { type: 'ADD' | 'EDIT'; list: object[] } };
  /**
   * The only `type` allowed inside `data` is 'EDIT', and then `answer` and `steps` must come with
   * it.
   */
  AddPrimaryDiagnosis: { data?: { type: 'EDIT'; answer: object; steps: object } };
  AddOstrelLaserTreatment: KeyedRow;
  AddOstrelSurgery: KeyedRow;
  AddCare: KeyedRow;
  AddFamilyHistory: Row;
  AddEyeCondition: Row;
  AddOtherMedicalCondition: Row;
  AddCurrentMedicationNew: Row & { isEdit?: boolean };
  AddSerithStage: Row;
  AddSerithSymptoms: Row & { isEdit?: boolean };
};

/**
 * No entry has options, so a header's title is not set here. `AddCare` has no tracked name and is
 * reported under its route's name, while the two medication forms share 'Medications'. The name of
 * `FormCareOtherConditions` is chosen by a flag once, when the module loads.
 */
export const oneSheetRoutes: Entries<OneSheetParams> = {
  SharePos: { screen: ComingPage, trackedName: 'Share POS' },
  FormAddCarePhysicians: { screen: ComingPage, trackedName: 'Care team' },
  FormAddFennicTestResult: { screen: ComingPage, trackedName: 'FENNIC-19 test result' },
  FormAddMedicationLongTerm: {
    screen: ComingPage,
    trackedName: 'Medications/Treatments for long-term effects of FENNIC-19',
  },
  FormAddSymptom: { screen: ComingPage, trackedName: 'Symptom' },
  FormAddLongTermEffect: { screen: ComingPage, trackedName: 'Long-term effects of FENNIC-19' },
  MedicationFennicSymptom: { screen: ComingPage, trackedName: 'Medications/Treatments for FENNIC-19 symptoms' },
  EditInsuranceInfo: { screen: ComingPage, trackedName: 'Insurance' },
  AddCurrentMedication: { screen: ComingPage, trackedName: 'Medications' },
  CareContactUpdate: { screen: ComingPage, trackedName: 'Contact' },
  FormCareOtherConditions: {
    screen: ComingPage,
    trackedName: isGetProjectConfig(flags.projectShowPreExistingCondition)
      ? 'Pre-existing conditions'
      : 'Other conditions',
  },
  FormDrugAllergies: { screen: ComingPage, trackedName: 'Drug allergies' },
  AddPastSurgery: { screen: ComingPage, trackedName: 'Past surgeries' },
  AddPrimaryDiagnosis: { screen: ComingPage, trackedName: 'Diagnosis' },
  AddOstrelLaserTreatment: { screen: ComingPage, trackedName: 'Prior ostrel laser treatment' },
  AddOstrelSurgery: { screen: ComingPage, trackedName: 'Prior ostrel surgery' },
  AddCare: { screen: ComingPage },
  AddFamilyHistory: { screen: ComingPage, trackedName: 'Family history of ostrel' },
  AddEyeCondition: { screen: ComingPage, trackedName: 'Other eye conditions' },
  AddOtherMedicalCondition: { screen: ComingPage, trackedName: 'Other medical conditions' },
  AddCurrentMedicationNew: { screen: ComingPage, trackedName: 'Medications' },
  AddSerithStage: { screen: ComingPage, trackedName: 'Serith stage' },
  AddSerithSymptoms: { screen: ComingPage, trackedName: 'Symptoms' },
};
