const LINKS =
  'really|actually|at|all|a|that|going|to|want|wanting|thinking|planning|trying|think|do|be|being|about|of|have|had|been|any|ever|would|in|kind|or|feel|feeling';
const GRAVE =
  'suicid\\w+|dying|die|dead|self harm\\w*|(hurt|harm|kill|hang|shoot|drown|do (anything|something) to)(ing)? (myself|anybody|anyone)|(end|tak)(e|ing) my (own )?life|(do )?(anything|something) (stupid|silly|bad|dumb)( to myself)?|danger';
/** "I am not suicidal", "no plans to die", but not "why not die", "could not kill myself" or "try not to hurt myself" */
const DENIAL = new RegExp(
  `\\b((?<!\\b(why|can|could|did|try|trying) )(not|never)|no (plans|intention|wish|thoughts))( (${LINKS}))* (${GRAVE})( or (anything|something))?\\b`,
  'g',
);
/** "I am not suicidal, but…", "not yet" */
const TAKES_IT_BACK =
  /\b(but|though|although|yet|maybe|tonight|today|now|anymore|still|except|unless|until|only because)\b/;

/** "I am really down, but not suicidal" */
const BUT_NOT = /\bbut (?=not (\w+ ){0,3}suicidal\b)/;

/** What is left of a sentence in plain words without the grave things that it denies: they are only named there. */
export const withoutDenials = (plain: string): string =>
  TAKES_IT_BACK.test(plain.replace(BUT_NOT, ''))
    ? plain
    : plain.replace(DENIAL, '').replace(/ +/g, ' ').trim();

export const deniesHarm = (plain: string): boolean => plain.search(DENIAL) >= 0;
