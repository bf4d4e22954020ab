export type AgentIssue = 'inactive' | 'connection' | 'policy' | 'unavailable';

/** What the app says in place of a service that failed. */
export type CannedReply = { recipient_id: string | undefined; text: string; issue: AgentIssue }[];

export function cannedReply(issue: AgentIssue, sender: string | undefined, agentDomain: string): CannedReply {
  const texts = {
    inactive: ['The stage is yours.'],
    connection: [
      'Sorry, I cannot connect to my servers...',
      'Probably my servers are updated right now, please try again in a few minutes.',
    ],
    policy: [
      'Oh no!',
      'Your device policy does not allow me to access my cloud servers.',
      `Please ensure to have access to the URL *.${agentDomain}`,
    ],
    unavailable: [
      'Oh no!',
      'I have problems to connect with my memory.',
      'Probably my servers are upgraded right now and I am learning something new, please try again in 10 minutes.',
    ],
  };
  return texts[issue].map((text) => ({ recipient_id: sender, text, issue }));
}

export const isCanned = (reply: object): reply is CannedReply =>
  Array.isArray(reply) && reply.some((item) => 'issue' in item);
