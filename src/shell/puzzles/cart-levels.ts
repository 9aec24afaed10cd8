// The boards of the cart puzzle, three for each day in the mining town.
//
// "." has no rail, everything else has. B and Y are the blue and the yellow buffers, O is a heap of ore, C an empty and K
// a loaded cart. Where three rails meet there is a turnout, marked T.

export interface CartPuzzle {
  day: 1 | 2 | 3
  title: string
  rows: readonly string[]
}

export const CART_PUZZLES: Readonly<Record<string, CartPuzzle>> = {
  cart1: { day: 1, title: 'Первая проверка', rows: ['..B....', '..=....', 'C=T===.'] },
  cart2: { day: 1, title: 'Груз к жёлтому', rows: ['C==O==Y'] },
  cart3: { day: 1, title: 'Два упора', rows: ['B.....Y', '=.....=', 'T==C==T', '=.....=', 'O.....K'] },
  cart4: { day: 2, title: 'Развилка', rows: ['Y==T==B', '...=...', '...=...', 'C==T=OC'] },
  cart5: { day: 2, title: 'Очередь на пути', rows: ['B=K=T=C=Y', '....=....', '....O....'] },
  cart6: { day: 2, title: 'Объезд', rows: ['C===T===B', '....=...=', 'K===T===Y'] },
  cart7: { day: 3, title: 'Три вагонетки', rows: ['Y===T===B', '....=....', 'C=O=T=C=B', '....=....', '....C....'] },
  cart8: { day: 3, title: 'Разгрузка', rows: ['K=T=O=T=B', '..=...=..', '..Y...C..'] },
  cart9: {
    day: 3,
    title: 'Экзамен мастера',
    rows: ['B==T==C==T==Y', '...=.....=...', '...O.....T==B', '...=.....=...', 'K==T.....C...'],
  },
}
