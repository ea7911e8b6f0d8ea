/** The advertisement that has brought a visitor here, until somebody signs up. */
export const campaign: { params?: Record<string, string> } = {};
