// What only the closed test gives.
import type { ItemDef } from '../items.ts'

export const lpass: ItemDef = {
  name: 'Секретный пропуск',
  kind: 'key',
  rar: 5,
  price: 0,
  text: 'Билет, напечатанный дома. На обороте маркером: «Klusaihax. Примет только шестой терминал». Уголок приклеен жвачкой.',
  note: 'Тратится на экране прыжка.',
}
