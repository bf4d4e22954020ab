/** What the app and the local cloud must agree on when they run together. */
export const DEMO_PROJECT = {
  projectId: 'demo-velmo',
  supportAccountUid: 'demo-service',
  oceanQuestionnaireId: 'big-five',
  permaQuestionnaireId: 'perma-v',
  communityFallbackContentId: 'Qm4TnV8cLw2RzKp7HsXd',
  mainHosts: ['localhost', 'app.localhost'],
  coachHosts: ['coach.localhost', 'admin.localhost'],
  alexa: { clientId: 'demo-skill-client', consentPath: '/local/amazon', assistantPath: '/local/alexa' },
  brandedEditions: {
    northlight: { title: 'Northlight', code: '#NORTHLIGHT', key: 'northlight', url: 'northlight.localhost' },
  },
};
