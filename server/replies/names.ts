const TITLE =
  /^(the|dr|prof|professor|sir|lady|lord|captain|commander|king|queen|prince|princess|mr|mrs|ms|miss|master|grandma|grandpa|granny|aunt|auntie|uncle|doctor|detective|agent|officer|sister|brother|father|mother)\.? (?=\S)/i;

/** What people call each other: "Maren", "Bramwell". */
export const firstName = (name: string) => name.trim().replace(TITLE, '').split(' ')[0] ?? name;
