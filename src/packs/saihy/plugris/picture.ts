// Plugris's eidolon picture: the bank where she learned to kick, and the ferry that no longer runs.
import { shadow, star5 } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { curve, ell, ledge, line, poly, rect, turned } = Kit
const { sin } = Math

const WOOD = '#7c5030'

function post(g: Kit.Context): void {
  ell(g, Kit.black(0.2), 104, 203, 20, 3)
  rect(g, WOOD, 100, 84, 9, 119)
  rect(g, '#a87848', 107, 84, 2, 119)
  ledge(g, WOOD, '#b88858', 82, 94, 46, 6)
  for (let i = 0; i < 9; i++) rect(g, '#f8e4b8', 100, 104 + 2 * i + 0.5 * i * i, 6, 1)
  ledge(g, WOOD, '#b88858', 102, 177, 24, 3)
  Saihy.lunchBox(g, 116, 177, 1)
}

function kite(g: Kit.Context, t: number): void {
  const x = 144 + 3 * sin(t)
  curve(g, '#8c6448', 0.7, [x, 46, 134, 78, 106, 86])
  turned(g, x, 44, 0.4 + 0.15 * sin(1.7 * t), () => {
    poly(g, '#d83c30', [0, -12, 9, -3, 0, 12, -9, -3])
    poly(g, '#fff0c0', [0, -12, 9, -3, -9, -3, 0, 12])
    curve(g, '#d83c30', 1, [0, 12, 8 * sin(3 * t + 1), 18, -8 * sin(3 * t + 1), 24, 0, 30])
  })
}

function ferry(g: Kit.Context, bob: number): void {
  ell(g, '#305890', 214, 178, 36, 3)
  line(g, WOOD, 2, 220, 168 + bob, 220, 90 + bob)
  line(g, WOOD, 2, 221, 92 + bob, 206, 92 + bob)
  Kit.lantern(g, 208, 104 + bob, 1.2, '#d85030', '#ffe8a0')
  poly(g, '#5c3820', [178, 162 + bob, 250, 162 + bob, 240, 177, 188, 177])
  rect(g, '#c89860', 178, 161 + bob, 72, 2)
  line(g, '#c89860', 2, 196, 150 + bob, 214, 184)
}

Kit.addScene('plugris', {
  title: 'Старая переправа',
  aura: 'ice',
  frags: [
    ['Лишний обед', 'Каждый вечер у неё остаётся один лишний обед. Говорит, обсчиталась.'],
    ['Столб с зарубками', 'Здесь её учил бить ногой старый паромщик. Брал по котлете за урок.'],
    ['Змей на бечёвке', 'Он поднимал змея всё выше: «Достанешь — будешь сильная насовсем».'],
    ['Вон та звезда', 'В двенадцать лет она достала. Он сказал: «Я имел в виду вон ту звезду».'],
    ['Фонарь паромщика', 'Потом построили мост, и старик уехал. Фонарь она зажигает сама.'],
    ['Пустой паром', 'Она давно поняла: он просто не любил ужинать один. И всё равно прыгает.'],
  ],
  paint(g, _X, live) {
    Saihy.riverbank(g)
    if (!live) {
      Saihy.rageflethBack(g, 'zoumen', 92, 0.55)
      kite(g, 0)
      ferry(g, 0)
    }
    post(g)
    star5(g, 178, 42, 10, 0, '#d88838')
    star5(g, 178, 42, 7, 0, '#fffce8')
  },
  decor(g, t) {
    Kit.twinkle(g, t, 220, 152, 96, 34, 93, 14)
    Kit.lampGlow(g, t, 208, 104, 18, '#ffb050', 5)
    Kit.smoke(g, t, 116, 152, 4, 6, '#ffffff', 0.4)
  },
  life(g, t, X) {
    kite(g, t)
    ferry(g, sin(1.4 * t))
    shadow(g, 268, 216, 30)
    X.S.fig('tregegli', 268, 216, { flip: true })
    const leap = Kit.cycle(t, 4, 0.8)
    if (leap !== undefined) ell(g, '#e8f0f8', 44 + 26 * leap, 174 - 20 * sin(Math.PI * leap), 5, 2, 2.4 * leap - 1.2)
  },
})
