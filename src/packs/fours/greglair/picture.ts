// Greglair's eidolon picture: the tile parlour, and what became of the catalogue.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { halo, ledge, dustMotes, poly, rect } = Kit
const { sin } = Math

const BINDINGS = ['#a84038', '#3a8860', '#c8a050', '#486098', '#d8c8a8']
const WOOD = '#8c5c34'

/**
 * Painted from back to front: wall, floor, shelves, light, table. The halo comes after the shelves
 * to lie on them and before the table, which keeps its own colours.
 */
function parlour(g: Kit.Context): void {
  Kit.woodWall(g, '#182420', '#2c3c30', '#304838', '#1c2c24')
  Kit.plankFloor(g, 178, '#6c4828', '#30200f', '#24140a')
  // The index picks the width, 42 for the two shelves on the left and 48 for the one on the right,
  // and gives each a number of its own from 47 to 49.
  for (const [i, x] of [4, 48, 268].entries()) Kit.bookshelf(g, x, 40, i < 2 ? 42 : 48, 140, 47 + i, BINDINGS)
  halo(g, 180, 140, 130, '#ffe0a0', 0.18)
  // The table.
  Fours.shadow(g, 240, 204, 110)
  // The legs start at 180, and the table's edge, drawn later from 178 to 183, hides their tops.
  for (const x of [194, 284]) rect(g, '#4c2c18', x, 180, 5, 22)
  // The back edge runs from 196 to 282 and the front from 188 to 294, so the top seems to recede.
  // The ledge below starts at 188 and is 106 wide to match that front edge.
  poly(g, '#28885c', [196, 162, 282, 162, 294, 178, 188, 178])
  ledge(g, WOOD, '#c08850', 188, 178, 106, 5)
}

function notice(g: Kit.Context): void {
  Kit.frameBox(g, 195, 91, 26, 28, '#c8a050')
  // Four lines of 14, set in by 6 on both sides of the 26 wide frame.
  for (const y of [99, 103, 107, 111]) rect(g, '#5c5468', 201, y, 14, 1)
}

function hand(g: Kit.Context): void {
  // Six tiles from x 206 to 276, on the green between 162 and 178. `life` flies its tile between
  // these two ends.
  for (let i = 0; i < 6; i++) Fours.tile(g, 206 + 14 * i, 165, 1, i)
}

Kit.addScene('greglair', {
  title: 'Зал для игры в Куварн',
  aura: 'quant',
  frags: [
    ['Первый шкаф', 'Однажды ей не спалось. К утру каталогу не хватало одной карточки.'],
    ['Второй шкаф', 'Утром поняла: с каталогом архиву не нужны одиннадцать стариков-хранителей.'],
    ['Зелёный стол', 'Карточки она вынесла в рукавах. Ими до сих пор подпирают столы.'],
    ['Третий шкаф', 'Где что лежит, пришлось запомнить. Оттого и спит: голова тяжёлая.'],
    ['Правила турнира', 'Старики ищут бумаги неделями и счастливы. Подсказки она им проигрывает.'],
    ['Не та фишка', 'Поддаться так, чтобы не заметили, — вот это работа. И без выходных.'],
  ],
  // The order is needed: the wall would cover the notice and the table top would cover the tiles.
  paint(g) {
    parlour(g)
    notice(g)
    hand(g)
  },
  decor(g, t) {
    // Keeps the motes between x 216 and 272 and y 70 and 156, in the light over the table.
    dustMotes(g, t, { n: 14, speed: 0.07, seed: 47, col: '#ffe0a0', peak: 0.8, x: 216, w: 56, y: 70, dy: 86 })
  },
  life(g, t) {
    // One more goes from sleeve to sleeve.
    const k = 0.5 - 0.5 * Math.cos(t)
    // k swings from 0 to 1 and back, slowing at both ends. The tile goes from x 206 to 276 and
    // returns, at height 152 at the ends and 112 midway.
    Fours.tile(g, 206 + 70 * k, 152 - 40 * sin(Math.PI * k), 1, 1, 4 * t)
  },
})
