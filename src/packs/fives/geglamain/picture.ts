// Geglamain's eidolon picture: the river that nobody keeps safe for skating.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { ell, halo, poly } = Kit
const { sin } = Math

function river(g: Kit.Context): void {
  Fives.snowfield(g, 180)
  poly(g, '#5888c0', [150, 180, 186, 180, 250, 196, 320, 208, 320, 240, 96, 240, 90, 198])
  for (const [x, y] of [
    [8, 186],
    [44, 196],
    [20, 226],
    [74, 232],
    [276, 176],
    [312, 184],
  ]) {
    ell(g, '#8ca8d4', x + 2, y + 2, 26, 7)
    ell(g, '#dce8f8', x, y, 24, 7)
  }
}

Kit.addScene('geglamain', {
  title: 'Луна над застывшей рекой',
  aura: 'ice',
  frags: [
    ['Застывшая река', 'На этой реке была полынья. Никто не приходит затягивать её каждую ночь.'],
    ['Край льда', 'Никто не находил у края детскую варежку и не нырял за её хозяйкой.'],
    ['Холодное небо', 'Девочка не запомнила холодных рук. И не рассказала о них всей школе.'],
    ['Луна вместо фонаря', 'Дети не оставляют на берегу фонарь, чтобы никому было не так темно.'],
    ['Меч в снегу', 'Лёд здесь сам собой ровный, будто срезан мечом. Вешки тоже выросли сами.'],
    ['Сугроб', 'В сугробе кто-то оставил коньки её размера. Кривая восьмёрка на льду — не её.'],
  ],
  paint(g) {
    Fives.winterSky(g, 0)
    Fives.bigMoon(g, 230, 70, 50)
    river(g)
    Fives.stuckSword(g, 70, 206, -0.12)
  },
  decor(g, t) {
    halo(g, 230, 70, 84, '#a8c8ff', 0.1 + 0.07 * sin(1.2 * t))
  },
  life(g, t) {
    Fives.snow(g, t, 22)
    for (const [i, x] of [100, 214, 284].entries()) Fives.iceBloom(g, x, 196, 7 + 2 * sin(2 * t + 2 * i), 0.9)
  },
})
