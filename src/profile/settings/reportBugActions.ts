/*
 * Declares the request that sends a problem report, with its callbacks.
 */
import { createAction, payload } from '@/core/store/action';
import type { Callbacks } from '@/core/store/request';

export const reportBugRequest = createAction('REPORT_BUG_REQUEST', payload<{ content: string } & Callbacks>());
