import { ApiClient } from '@/core/http/apiClient';
import { handleApiResolve, handleFunction } from '@/core/http/apiResult';

export const settingsApi = {
  apiDeleteAccount: () => handleFunction<unknown>(ApiClient.delete('v2/users/me/remove')),
  postReportBug: ({ content }: { content: string }) =>
    handleApiResolve<unknown>(ApiClient.post('v2/users/report-issues', { mobile: true, content })),
};
