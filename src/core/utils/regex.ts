/** The shared patterns of what members type. */
export const regex = {
  email: /^[\w.!#$%&'*+/=?^`{|}~-]+@([a-z\d-]+\.)+[a-z\d-]{2,}$/i,
  /** Names that members see of each other. */
  userName: /^[a-zA-Z0-9 ]+$/,
};
