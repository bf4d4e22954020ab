const KEY = 'onboardingResponses';

/** What a visitor answered in the welcome chat, before there was an account to keep it in. */
export const readWelcomeAnswers = (): string[] | undefined => {
  const answers = sessionStorage.getItem(KEY);
  return answers ? answers.split(',') : undefined;
};

export const forgetWelcomeAnswers = () => sessionStorage.removeItem(KEY);

export const keepWelcomeAnswers = (answers: string[]) => sessionStorage.setItem(KEY, answers.join());
