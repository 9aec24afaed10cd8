// The colours that the pictures of the train Rudazara share.
export const LIVERY = {
  claret: '#8a1a26',
  gold: '#d8a848',
  pane: '#ffd890',
  chimney: '#1a1c28',
  lens: '#fff6dc',
  bronze: '#4a3c34',
} as const
