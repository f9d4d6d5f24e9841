/** Whether verses carry the sign "B1". The texts of the help follow. */
export const picturesAreHere: boolean = false;

/** What the help adds where it explains pictures, so that nobody searches for them in vain. */
export const picturesFollow = picturesAreHere
  ? ''
  : ' Die ersten Bilder kommen mit einem späteren Update.';
