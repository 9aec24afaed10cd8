// Bredipal's eidolon picture: the tailor's shop, and the customers who never flinch.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Saihy from '../scenes/kit.ts'

Kit.addScene('bredipal', {
  title: 'Ателье на тихой улице',
  aura: 'phys',
  frags: [
    ['Красный рулон', 'По средам он запирает ателье и уходит с рулоном. Все думают: драться.'],
    ['Жёлтая подкладка', 'Он ходит в школу для глухих детей. Шьёт к утреннику костюмы, на подкладке.'],
    ['Синий рулон', 'Там никто не вздрагивает. Дети кладут ладони ему на грудь и просят ещё.'],
    ['Дощатый пол', 'Через пол его голос слышно пятками. Поэтому он читает им сказки. ВСЛУХ.'],
    ['Вязаный заяц', 'Одного зайца назвали в его честь. На бирке: «Дядя, который мурлычет».'],
    ['Белый плюш', 'Заказали двадцать заячьих костюмов. И ещё один, очень большого размера.'],
  ],
  paint(g, _X, live) {
    Saihy.atelier(g)
    if (!live) Saihy.rageflethBack(g, 'baibli', 92, 0.55)
    Saihy.bunny(g, 44, 210, 1.6)
  },
  decor(g, t) {
    Kit.lampGlow(g, t, 160, 0, 130, '#ffb060', 9)
    Kit.twinkle(g, t, 100, 60, 120, 120, 97, 8)
  },
  life(g, t) {
    for (const [i, x] of [72, 94, 232, 256, 280].entries())
      Saihy.bunny(g, x, 216 + 4 * (i % 2) - 7 * Math.max(0, Math.sin(4 * t - i)), 1.1)
  },
})
