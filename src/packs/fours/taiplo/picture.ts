// Taiplo's eidolon picture: her stall at the fair, whose scales are wrong on purpose.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fours from '../scenes/kit.ts'

/**
 * Paints Taiplo's stall as a still and sets it moving. `paint` lays down the stall, the coins and
 * the lanterns, `decor` adds glow and sparkle, and `life` draws the waving fan and the tossed
 * coin. The fan has two painters: the still holds it only when the picture is not live, otherwise
 * a motionless fan would show behind the moving one.
 */
const { disc, ell, hx, lampGlow, ledge, poly, rect, twinkle } = Kit
const { sin, cos } = Math

const GOLD = '#f0c858'
const GOODS = ['#48a070', GOLD, '#d04838']
/**
 * Shared by the lanterns and their glow, so that light and lamp stay together.
 */
const LANTERNS = [62, 258]

function stall(g: Kit.Context): void {
  Fours.rupagar(g, 0, 140, ['#f09870', '#f8c890', '#f8e8b8'])
  Kit.perspFloor(g, 140, '#a87848', '#50301c', '#000000', 0.15)
  rect(g, '#48241c', 76, 24, 168, 150)
  // Shelves stand at 88, 118 and 148. Adding the row to the jar's number shifts the three colours
  // by one on each shelf, so no column is all of one colour.
  for (let row = 0; row < 3; row++) {
    const y = 88 + 30 * row
    for (let i = 0; i < 11; i++) {
      const [x, h] = [88 + 14.4 * i, 5 + 3 * hx(i, row, 45)]
      // Centred one half-height above the shelf, so that jars of different heights all stand on
      // it.
      ell(g, GOODS[(i + row) % 3], x, y - h, 5, h)
      rect(g, '#e8d8b0', x - 2, y - 2 * h - 1, 4, 2)
    }
    ledge(g, '#8c5430', '#c88850', 78, y, 164, 3)
  }
  for (const x of [72, 243]) rect(g, '#b42c28', x, 24, 5, 150)
  // Each stripe is 15 wide at the top and 18 at the bottom, so the awning spreads from 70–250
  // above to 52–268 below.
  for (let i = 0; i < 12; i++) {
    const [x, col] = [52 + 18 * i, i % 2 ? '#f0dcc0' : '#d03830']
    poly(g, col, [70 + 15 * i, 4, 85 + 15 * i, 4, x + 18, 22, x, 22])
    ell(g, col, x + 9, 22, 9, 5)
  }
  Fours.shadow(g, 160, 204, 220)
  // The clip stops the counter at 204, where its shadow was laid just before.
  Kit.clipRect(g, 0, 0, 320, 204, () => Fours.counter(g, 66, 172, 188))
}

function trade(g: Kit.Context): void {
  for (let i = 0; i < 5; i++) {
    // Three coins lie at x = 103, 112 and 121, and two above them at 107.5 and 116.5, over the
    // gaps. The total of five is what the first fragment speaks of.
    const [x, y] = [i < 3 ? 103 + 9 * i : 80.5 + 9 * i, i < 3 ? 168 : 160]
    disc(g, '#8a5410', x, y, 4.5)
    disc(g, GOLD, x, y, 3.5)
    rect(g, '#8a5410', x - 1, y - 1, 2, 2)
  }
}

Kit.addScene('taiplo', {
  title: 'Лавка на полпути',
  aura: 'coins',
  frags: [
    ['Пять монет', 'Самые большие обороты на ярмарке, а в кассе всегда пять монет. Почему?'],
    ['Верхний ряд банок', 'Весы у неё врут. Проверяли трижды: всегда в пользу того, кто хуже одет.'],
    ['Красный навес', 'Она скупила долги целого квартала и потеряла расписки. По алфавиту.'],
    ['Тёплый фонарь', 'Узнают, что она добрая, — перестанут торговаться. Это конец.'],
    ['Цветные банки', 'Один мальчик догадался. Она дала за молчание леденец. Он запросил два.'],
    ['Веер на прилавке', 'Сошлись на полутора. Теперь он её ученик, и весы у него уже врут.'],
  ],
  paint(g, _X, live) {
    stall(g)
    trade(g)
    for (const [i, x] of LANTERNS.entries()) Fours.lanternR(g, x, 39, 1.4, 0, i, true)
    if (!live) Fours.fan(g, 236, 171, 17, -2.6, -0.5, '#f0dcb0')
  },
  decor(g, t) {
    for (const [i, x] of LANTERNS.entries()) lampGlow(g, t, x, 47, 22, '#ff9a40', i)
    twinkle(g, t, 98, 154, 28, 16, 45, 4)
  },
  life(g, t) {
    // Half the opening angle, from 0.4 to 1.2, taken to both sides of one middle so the fan opens
    // evenly.
    const half = 0.8 + 0.4 * sin(1.6 * t)
    Fours.fan(g, 236, 166 + 3 * sin(2 * t), 19, -1.55 - half, -1.55 + half, '#f0dcb0')
    // A coin is tossed, and never shows which side is up.
    const tossed = (0.6 * t) % 1
    // The toss peaks 50 above its start, halfway through. The height runs from 0.6 to 4, so the
    // spinning coin never vanishes edge-on and is round when it faces us.
    ell(g, GOLD, 86, 168 - 200 * tossed * (1 - tossed), 4, 0.6 + 3.4 * Math.abs(cos(12 * t)))
  },
})
