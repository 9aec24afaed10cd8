// Greglair's eidolon picture: the tile parlour, and what became of the catalogue.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { ell, halo, ledge, dustMotes, poly, rect, white } = Kit
const { sin, PI } = Math

const BINDINGS = ['#a84038', '#3a8860', '#c8a050', '#486098', '#d8c8a8']
const WOOD = '#8c5c34'

function parlour(g: Kit.Context): void {
  Kit.woodWall(g, '#182420', '#2c3c30', '#304838', '#1c2c24')
  Kit.plankFloor(g, 178, '#6c4828', '#30200f', '#24140a')
  for (const [i, x] of [4, 48, 268].entries()) Kit.bookshelf(g, x, 40, i < 2 ? 42 : 48, 140, 47 + i, BINDINGS)
  halo(g, 180, 140, 130, '#ffe0a0', 0.18)
  // The table, with a leg propped on index cards.
  Fours.shadow(g, 240, 204, 110)
  for (const x of [194, 284]) rect(g, '#4c2c18', x, 180, 5, 22)
  ledge(g, '#e8dcc0', '#ffffff', 191, 200, 11, 4)
  poly(g, '#28885c', [196, 162, 282, 162, 294, 178, 188, 178])
  ledge(g, WOOD, '#c08850', 188, 178, 106, 5)
}

function secrets(g: Kit.Context): void {
  Fours.stool(g, 110, 172, WOOD)
  poly(g, '#e8d0d8', [95, 159, 110, 161, 125, 158, 123, 166, 126, 173, 94, 173, 97, 166])
  ell(g, '#c8a8b8', 110, 165, 7, 2.5)
  // The catalogue's drawers.
  rect(g, '#4c2c18', 97, 92, 30, 27)
  for (let i = 0; i < 6; i++) {
    const [x, y] = [99 + 14 * (i % 2), 94 + 8 * Math.floor(i / 2)]
    rect(g, i === 3 ? '#100a08' : WOOD, x, y, 12, 7)
    if (i !== 3) rect(g, '#e8dcc0', x + 4, y + 2, 4, 2)
  }
  rect(g, '#a08868', 144, 0, 1, 40)
  for (const lean of [-0.35, 0.3, 0]) Fours.note(g, 144 + 14 * lean, 47, -lean)
  Fours.clock(g, 177, 45, WOOD)
  Kit.frameBox(g, 195, 91, 26, 28, '#c8a050')
  Fours.tile(g, 208, 102, 0.8, 2)
  rect(g, '#5c5468', 201, 111, 14, 1)
}

/** With `t` the tiles hop, one after another. */
function hand(g: Kit.Context, t?: number): void {
  for (let i = 0; i < 6; i++) {
    const hop = t === undefined ? 0 : Math.max(0, sin(2 * t - 0.6 * i)) ** 6
    Fours.tile(g, 206 + 14 * i, 165 - 9 * hop, 1, i, 0.3 * hop)
  }
}

Kit.addScene('greglair', {
  title: 'Зал для игры в Куварн',
  aura: 'quant',
  frags: [
    ['Казённая подушка', 'Однажды ей не спалось. К утру каталогу не хватало одной карточки.'],
    ['Пустой ящичек', 'Утром поняла: с каталогом архиву не нужны одиннадцать стариков-хранителей.'],
    ['Связка карточек', 'Карточки она вынесла в рукавах. Ими до сих пор подпирают столы.'],
    ['Сонные часы', 'Где что лежит, пришлось запомнить. Оттого и спит: голова тяжёлая.'],
    ['Правила турнира', 'Старики ищут бумаги неделями и счастливы. Подсказки она им проигрывает.'],
    ['Не та фишка', 'Поддаться так, чтобы не заметили, — вот это работа. И без выходных.'],
  ],
  paint(g, _X, live) {
    parlour(g)
    secrets(g)
    if (!live) hand(g)
  },
  decor(g, t) {
    dustMotes(g, t, { n: 14, speed: 0.07, seed: 47, col: '#ffe0a0', peak: 0.8, x: 216, w: 56, y: 70, dy: 86 })
  },
  life(g, t) {
    hand(g, t)
    for (let i = 0; i < 3; i++) {
      const risen = (0.25 * t + i / 3) % 1
      Fours.sign(g, 'z', 108 + 6 * sin(5 * risen), 156 - 32 * risen, 11, white(sin(PI * risen)))
    }
  },
})
