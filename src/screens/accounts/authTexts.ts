/** The texts of the sign-in and sign-up screens, and the service's error codes that they answer. */
export const AUTH_TEXTS = {
  linkResetPW: 'Or change password.',
  linkResetNEW: 'Or create a new account.',
  linkTerms: 'Terms',
  linkPrivacy: 'Privacy',
  linkHelp: 'Support',
  linkAbout: 'About',
  linkForgot: 'Forgot your password?',
  linkLogin: 'Log In',
  linkSignup: 'Sign Up',

  ERROR_CODE_ACCOUNT_EXISTS: 'auth/account-exists-with-different-credential',
  ERROR_CODE_EMAIL_IN_USE: 'auth/email-already-in-use',
  ERROR_MSG_ACCOUNT_EXISTS:
    'Seems you already have a login with Velmo. Please try logging in with your email address.',
  ERROR_MSG_ALREADY_MET: 'Hi there, we’ve already met! Looks like you already have an account. Please',
  ERROR_CODE_USER_NOT_FOUND: 'auth/user-not-found',
  ERROR_MSG_USER_NOT_FOUND:
    "Sorry, we couldn't find an account with that email address. Please enter a different email address.",
  ERROR_CODE_WRONG_PASSWORD: 'auth/wrong-password',
  ERROR_MSG_WRONG_PASSWORD:
    "Sorry, the password isn't right. Please try again or use the link below to reset your password.",
  ERROR_MSG_SOCIAL_APPLE:
    'Previously, you signed in with Apple on this email, so please use the Apple sign-in again.',
  ERROR_MSG_SOCIAL_GOOGLE:
    'Previously, you signed in with Google on this email, so please use the Google sign-in again.',
  ERROR_MSG_SOCIAL_FACEBOOK:
    'Previously, you signed in with Facebook on this email, so please use the Facebook sign-in again.',
  ERROR_MSG_SOCIAL_MICROSOFT:
    'Previously, you signed in with Microsoft on this email, so please use the Microsoft sign-in again.',
  ERROR_CODE_INVALID_EMAIL: 'auth/invalid-email',
  ERROR_MSG_INVALID_EMAIL: 'Please enter your email address in the format name@example.com',
  ERROR_CODE_INVALID_CREDENTIAL: 'auth/invalid-credential',
  ERROR_MSG_INVALID_CREDENTIAL:
    'We are not able to process your social login at this moment, please sign in by your Email',
  ERROR_MSG_SOCIAL_CANCELLED: 'Social login cancelled',
  ERROR_MSG_SOCIAL_BLOCKED:
    'Your browser has blocked the window of the social login. Please allow it and try again, or sign in by your Email',
  ERROR_MSG_SOCIAL_FAILED: 'Your sign up did not provide a valid email',
  ERROR_MSG_GETDEFAULTSETTING_FAILED: 'We had a problem with the internet connection',
  ERROR_MSG_RECORD_REFUSED:
    'Your profile could not be stored, so we have signed you out. Please log in again.',
  ERROR_MSG_INVALID_CODE: 'This code is not available or not valid anymore',
  ERROR_MSG_ADD_INFO: 'Please add your sign up information',
  ERROR_MSG_ADD_EMAIL: 'Please add your email!',
  ERROR_MSG_ADD_PASSWORD: 'Please add your password!',

  passwordEnded:
    'Any old password of this account no longer works, as its address had never been confirmed. Please go on signing in this way, or choose a new one by “Forgot your password?”.',

  question_code: 'Have you been invited by someone and/or do you have a Coach-Code?',
  form_email: 'Email address',
  form_password: 'Password',
  form_username: 'Nick name',
  form_code: 'Add coach code ',
} as const;
