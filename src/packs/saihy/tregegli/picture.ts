// Tregegli's eidolon picture: the inn at dusk, and the room that is in no ledger.
import { shadow } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Saihy from '../scenes/kit.ts'

// Registers a picture made of a title, six captioned fragments and three painting steps. The still
// set comes from paint, the lamps from decor, and the figure, lunch box and petals from life. The
// double's back belongs to the set only when live is false.
Kit.addScene('tregegli', {
  title: 'Гостиница в сумерках',
  aura: 'petal',
  frags: [
    ['Бумажная ширма', 'За ширмой всегда греется одна пара тапочек. Даже когда мест нет.'],
    ['Стена под навесом', 'Номеров в гостинице двенадцать, а ключей на стене почему-то тринадцать.'],
    ['Тёмная крыша', 'Тринадцатый под крышей. Он для тех, кому некуда идти и нечем платить.'],
    ['Холодная черепица', 'Дров на него не положено. Она топит сама и потому засыпает на ходу.'],
    ['Сумеречное небо', 'Однажды в сумерках пришла девушка без билета. Её ни о чём не спросили.'],
    ['Пятая ширма', 'Она до сих пор платит за ту ночь. Только не хозяйке, а следующему.'],
  ],
  paint(g, _X, live) {
    Saihy.inn(g)
    if (!live) Saihy.rageflethBack(g, 'refamai', 92, 0.55)
  },
  decor(g, t) {
    // Five lamps in a row, 43 apart, from x = 33 to x = 205.
    for (let i = 0; i < 5; i++) Kit.lampGlow(g, t, 33 + 43 * i, 157, 28, '#ff9050', i)
  },
  life(g, t, X) {
    // The shadow goes under the figure, so it comes first and shares its 266, 216.
    shadow(g, 266, 216, 28)
    X.S.fig('plugris', 266, 216, { flip: true })
    Saihy.lunchBox(g, 242, 216, 0.9)
    Saihy.petals(g, 0.4 * t, 20, 95, '#ff8ab0', 0.9)
  },
})
