// The swords that fly around their owner: the words that both their rise and their fall need.
export const FORMATION = 'Строй мечей'
export const STEEL = '#a8e0ff'
