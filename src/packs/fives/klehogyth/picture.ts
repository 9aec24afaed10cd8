// Klehogyth's eidolon picture: the board where somebody answers his moves at night.
import { bolt } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { sin } = Math

Kit.addScene('klehogyth', {
  title: 'Доска в Обители',
  aura: 'elec',
  frags: [
    ['Партия на доске', 'Уходя спать, он оставляет на доске партию. Утром камни стоят иначе.'],
    ['Сторожевые башни', 'Стража клянётся: ночью никто не входил. Генерал впервые не выспался.'],
    ['Белые камни', 'Под подозрение попал чиж. Чижа отпустили, но ходы стали только сильнее.'],
    ['Фонарь на ветру', 'Ветер тоже оправдан. Три года генерал отступал и был совершенно счастлив.'],
    ['Чёрные камни', 'Это уборщица. Она смахивала пыль и ставила камни обратно как красивее.'],
    ['Низкий стол', 'Он ничего ей не сказал. Только каждый вечер нарочно пылит на доску.'],
  ],
  paint(g, _X, live) {
    Fives.grethaxNight(g, 0, 170)
    Fives.floor(g, 170)
    if (!live) Fives.lordGiant(g, 70, 200, 0.75, 0.35, 0)
    Fives.goTable(g, 262, 214, 1.1)
  },
  decor(g, t) {
    for (const [i, x] of [16, 160, 304].entries()) Kit.lampGlow(g, t, x, 120, 20, '#ff9a40', i)
  },
  life(g, t) {
    Fives.lordGiant(g, 70, 200, 0.75, 0.35 + 0.1 * sin(1.5 * t), t)
    if (t % 2.5 < 0.5) bolt(g, 84, 22, 92, 84, Math.floor(12 * t), Fives.LIGHTNING, 1)
  },
})
