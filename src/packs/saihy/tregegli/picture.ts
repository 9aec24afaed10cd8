// Tregegli's eidolon picture: the inn at dusk, and the room that is in no ledger.
import { shadow } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { disc, ell, halo, ledge, rect, ring } = Kit

function porch(g: Kit.Context): void {
  for (const x of [96, 192]) {
    ledge(g, '#48302a', '#a87850', x, 175, 32, 4)
    for (const leg of [2, 27]) rect(g, '#48302a', x + leg, 179, 3, 11)
  }
  for (const x of [106, 117]) {
    ell(g, '#8c2c40', x, 165, 4.4, 10)
    ell(g, '#e8607c', x, 169, 4.6, 6)
    disc(g, '#ffffff', x, 166, 2)
  }
  ring(g, '#40241c', 1.6, 208, 157, 4)
  ledge(g, '#a85838', '#d89060', 195, 157, 26, 18)
  for (const x of [199, 215]) rect(g, '#40241c', x, 157, 2, 18)
}

function keyBoard(g: Kit.Context): void {
  Kit.frameBox(g, 94, 95, 36, 24, '#a87850', '#3c241c')
  for (let i = 0; i < 13; i++) {
    const [x, y, col] = [99 + 4.4 * (i % 7), 101 + 8 * Math.floor(i / 7), i === 12 ? '#ff8ab0' : '#e8c060']
    disc(g, col, x, y, 1.5)
    rect(g, col, x - 0.5, y, 1, 5)
  }
}

function attic(g: Kit.Context): void {
  Kit.arch(g, 133, 35, 22, 26, '#5c3c2c')
  Kit.arch(g, 136, 38, 16, 21, '#ffd890')
  rect(g, '#5c3c2c', 143, 38, 2, 21)
  halo(g, 144, 48, 26, '#ffb060', 0.35)
  rect(g, '#6c4038', 171, 42, 11, 20)
  ledge(g, '#8c5848', '#c08868', 169, 39, 15, 4)
}

function porchLamp(g: Kit.Context, sway: number): void {
  Kit.turned(g, 208, 92, sway, () => Kit.lantern(g, 0, 14, 1.4, '#d84040', '#ffd890'))
}

Kit.addScene('tregegli', {
  title: 'Тринадцатый номер',
  aura: 'petal',
  frags: [
    ['Тёплые тапочки', 'Одна пара тапочек всегда греется у порога. Даже когда мест нет.'],
    ['Доска с ключами', 'Номеров в гостинице двенадцать, а ключей почему-то тринадцать.'],
    ['Окно под крышей', 'Тринадцатый на чердаке. Он для тех, кому некуда идти и нечем платить.'],
    ['Труба без дров', 'Дров на него не положено. Она топит сама и потому засыпает на ходу.'],
    ['Фонарь у крыльца', 'Когда-то на этот фонарь пришла девушка без билета. Её ни о чём не спросили.'],
    ['Чемодан у стойки', 'Она до сих пор платит за ту ночь. Только не хозяйке, а следующему.'],
  ],
  paint(g, _X, live) {
    Saihy.inn(g)
    if (!live) Saihy.rageflethBack(g, 'refamai', 92, 0.55)
    if (!live) porchLamp(g, 0)
    porch(g)
    keyBoard(g)
    attic(g)
  },
  decor(g, t) {
    Kit.lampGlow(g, t, 208, 106, 28, '#ff9050', 7)
    Kit.smoke(g, t, 176, 38, 6, 8, '#ffc0d0', 0.4)
  },
  life(g, t, X) {
    const guest = 140 + Math.sin(0.6 * t)
    porchLamp(g, 0.12 * Math.sin(1.5 * t))
    disc(g, '#6c4038', guest, 50, 2.6)
    rect(g, '#6c4038', guest - 3, 53, 6, 6)
    shadow(g, 266, 216, 28)
    X.S.fig('plugris', 266, 216, { flip: true })
    Saihy.lunchBox(g, 242, 216, 0.9)
    Saihy.petals(g, 0.4 * t, 20, 95, '#ff8ab0', 0.9)
  },
})
