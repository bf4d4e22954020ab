/** The phone's sign-in plugins. They fail with an object that holds `errorCode` and `errorMessage`. */
export interface SocialPlugins {
  google: {
    logout(): Promise<unknown>;
    login(options: {
      webClientId: string;
    }): Promise<{ accessToken?: string; idToken?: string; givenName?: string }>;
  };
  facebook: {
    logout(): Promise<unknown>;
    login(options: { permissions: string[] }): Promise<{ authResponse?: { accessToken?: string } }>;
  };
}
