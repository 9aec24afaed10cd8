// The game comes on three discs, one a world.

export interface Disc {
  n: number
  title: string
  /** What the ids of its maps begin with. */
  maps: readonly string[]
  col: string
  /** The colour of the printed label. */
  ring: string
}

export const DISCS: readonly Disc[] = [
  { n: 1, title: 'Станция «Кайскин»', maps: ['vo_'], col: '#7ac8ff', ring: '#2a4a8a' },
  { n: 2, title: 'Квеклим-VI', maps: ['j_', 'u_'], col: '#bfe4ff', ring: '#4a5a8a' },
  { n: 3, title: 'Гретакс Рупагар', maps: ['lf_'], col: '#9af0c8', ring: '#2a6a5a' },
]
