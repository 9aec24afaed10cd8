// Plugris's eidolon picture: the bank where she learned to kick, and the ferry that no longer runs.
import { shadow } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { ell, ledge, rect } = Kit

const WOOD = '#7c5030'

function post(g: Kit.Context): void {
  ell(g, Kit.black(0.2), 104, 203, 20, 3)
  rect(g, WOOD, 100, 84, 9, 119)
  rect(g, '#a87848', 107, 84, 2, 119)
  ledge(g, WOOD, '#b88858', 82, 94, 46, 6)
}

Kit.addScene('plugris', {
  title: 'Старая переправа',
  aura: 'ice',
  frags: [
    ['Деревянный столб', 'Здесь её учил бить ногой старый паромщик. Брал по котлете за урок.'],
    ['Перекладина', 'Бить велел выше перекладины: «Достанешь — будешь сильная насовсем».'],
    ['Вечернее небо', 'В двенадцать лет она достала. Он сказал: «Я имел в виду вон ту звезду».'],
    ['Песок у воды', 'Потом построили мост, и старик уехал. Песок у столба так и утоптан.'],
    ['Зелёный берег', 'Каждый вечер у неё остаётся лишний обед. Она смотрит на тот берег.'],
    ['Тихая река', 'Она давно поняла: он просто не любил ужинать один. И всё равно прыгает.'],
  ],
  paint(g, _X, live) {
    Saihy.riverbank(g)
    if (!live) Saihy.rageflethBack(g, 'zoumen', 92, 0.55)
    post(g)
  },
  decor(g, t) {
    Kit.twinkle(g, t, 220, 152, 96, 34, 93, 14)
  },
  life(g, t, X) {
    shadow(g, 268, 216, 30)
    X.S.fig('tregegli', 268, 216, { flip: true })
    const leap = Kit.cycle(t, 4, 0.8)
    if (leap !== undefined) ell(g, '#e8f0f8', 44 + 26 * leap, 174 - 20 * Math.sin(Math.PI * leap), 5, 2, 2.4 * leap - 1.2)
  },
})
