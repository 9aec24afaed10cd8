// The agency's own colour: its link and its chain attacks.
export const SQUAD_YELLOW = '#e8e040'
