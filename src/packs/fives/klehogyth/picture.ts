// Klehogyth's eidolon picture: the pavilion where somebody answers his moves at night.
import { bolt, shadow } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { ell, loop, lampGlow, path, poly, rect } = Kit
const { sin, PI } = Math

const LACQUER = '#8c2c3c'
const BRASS = '#d8a848'

function pavilion(g: Kit.Context): void {
  for (const x of [112, 208]) {
    shadow(g, x, 176, 22)
    rect(g, LACQUER, x - 5, 20, 10, 154)
    rect(g, '#b84850', x - 4, 20, 2, 154)
    rect(g, '#584868', x - 8, 171, 16, 5)
    for (const side of [-1, 1]) poly(g, BRASS, [x + 5 * side, 26, x + 16 * side, 26, x + 5 * side, 37])
  }
  rect(g, LACQUER, 92, 19, 136, 7)
  poly(g, '#44588c', [62, 6, 92, 10, 118, 0, 202, 0, 228, 10, 258, 6, 238, 20, 82, 20])
  path(g, BRASS, 1, [62, 6, 82, 19, 238, 19, 258, 6])
}

function openCage(g: Kit.Context): void {
  rect(g, BRASS, 144, 26, 1, 8)
  for (const half of [9, 5, 1.5]) loop(g, BRASS, 1, 144.5, 56, half, 22, 0, PI, 2 * PI)
  rect(g, BRASS, 134, 56, 21, 2)
  path(g, '#fce8a0', 1, [152, 45, 159, 47, 159, 56, 153, 55])
}

function duster(g: Kit.Context): void {
  path(g, '#d8b888', 2, [208, 90, 208, 106])
  for (let i = -2; i <= 2; i++) ell(g, i % 2 ? '#f0a8c0' : '#f8e8e0', 208 + 3 * i, 113 - Math.abs(i), 2.2, 8, -0.25 * i)
}

function teaAndStones(g: Kit.Context): void {
  Fives.stool(g, 108, 172, '#94602c')
  ell(g, '#88c0b0', 104, 165, 7, 6.5)
  path(g, '#88c0b0', 2, [99, 167, 94, 161])
  loop(g, BRASS, 1, 104, 160, 5, 6, 0, PI, 2 * PI)
  Fives.teacup(g, 116, 172, '#c8e8dc')
  Fives.stool(g, 208, 172, '#94602c')
  ell(g, '#b87c40', 208, 165, 10, 7)
  ell(g, '#4c2c1c', 208, 161, 7, 2.5)
  for (const x of [204, 208, 212]) ell(g, '#fff8f0', x, x === 208 ? 159 : 161, 2.4, 1.7)
}

Kit.addScene('klehogyth', {
  title: 'Доска в Обители',
  aura: 'elec',
  frags: [
    ['Остывший чай', 'Уходя спать, он оставляет на доске партию. Утром камни стоят иначе.'],
    ['Донесение стражи', 'Стража клянётся: ночью никто не входил. Генерал впервые не выспался.'],
    ['Открытая клетка', 'Под подозрение попал чиж. Чижа отпустили, но ходы стали только сильнее.'],
    ['Колокольчик', 'Ветер тоже оправдан. Три года генерал отступал и был совершенно счастлив.'],
    ['Метёлка', 'Это уборщица. Она смахивала пыль и ставила камни обратно как красивее.'],
    ['Вторая чаша', 'Он ничего ей не сказал. Только каждый вечер нарочно пылит на доску.'],
  ],
  paint(g, _X, live) {
    Fives.grethaxNight(g, 0, 170)
    Fives.floor(g, 170)
    if (!live) Fives.lordGiant(g, 70, 200, 0.75, 0.35, 0)
    pavilion(g)
    Fives.note(g, 112, 105, 0.08)
    openCage(g)
    Fives.bell(g, 176, 48, 26)
    duster(g)
    teaAndStones(g)
    Fives.goTable(g, 262, 214, 1.1)
  },
  decor(g, t) {
    for (const [i, x] of [16, 160, 304].entries()) lampGlow(g, t, x, 120, 20, '#ff9a40', i)
  },
  life(g, t) {
    Fives.lordGiant(g, 70, 200, 0.75, 0.35 + 0.1 * sin(1.5 * t), t)
    if (t % 2.5 < 0.5) bolt(g, 84, 22, 92, 84, Math.floor(12 * t), Fives.LIGHTNING, 1)
  },
})
