const TITLE =
  /^(the|dr|prof|professor|sir|lady|lord|captain|commander|king|queen|prince|princess|mr|mrs|ms|miss|master)\.? (?=\S)/i;

/** What people call each other: "Maren", "Bramwell". */
export const firstName = (name: string) => name.trim().replace(TITLE, '').split(' ')[0] ?? name;
