/** A button, as the server words it. Its colours may be empty. */
export interface MeasuringImpactAction {
  actionName: string;
  /** On the greeting 1 is the button that starts the questions. */
  actionSequence: number;
  mobileLightColor: string;
  mobileDarkColor: string;
}

/** One step of the scale of confidence. */
export interface MeasuringImpactAnswer {
  answerId: number;
  answer: string;
  /** Its place from the left, 1 to 5. */
  answerSequence: number;
  answerImage: string;
  answerPoint: number;
}

/** What the member has answered to which question. */
export interface ChosenAnswer extends MeasuringImpactAnswer {
  questionId: number;
}

export interface MeasuringImpactQuestion {
  questionId: number;
  /** May hold an <i>italic</i> part, as all longer texts of the poll. */
  question: string;
  questionSequence: number;
  answers: MeasuringImpactAnswer[];
  actions: MeasuringImpactAction[];
}

/** What members are told whose answers together have so many points. */
export interface MeasuringImpactResult {
  answerResultId: number;
  minPoint: number;
  maxPoint: number;
  /** Chooses the picture: CARD_1, CARD_2 or CARD_3; any other has no title either. */
  cardType: string;
  cardTitle: string;
  cardBody: string;
  actions: MeasuringImpactAction[];
}

/** A greeting, a few questions, and a result that depends on the answers. */
export interface MeasuringImpactPoll {
  groupId: number;
  groupTitle: string;
  groupBody: string;
  mobileLightColor: string;
  mobileDarkColor: string;
  pollActions: MeasuringImpactAction[];
  pollQuestions: MeasuringImpactQuestion[];
  pollResults: MeasuringImpactResult[];
}

/** The answers as the server takes them. */
export interface MeasuringImpactSaveBody {
  groupId: number;
  answerResultId: number;
  confirms: { answerId: number; questionId: number }[];
}
