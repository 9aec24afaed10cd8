// Kusaith's eidolon picture: the yard of the night court, where every third lantern is out.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { arch, curve, ell, halo, path, poly, rect } = Kit
const { sin } = Math

const LANTERN_ROW = 24

function gate(g: Kit.Context): void {
  rect(g, '#04100c', 124, 96, 72, 90)
  for (const x of [112, 208]) {
    rect(g, '#5c2428', x - 6, 70, 12, 118)
    rect(g, '#843838', x - 5, 70, 2, 118)
  }
  rect(g, '#5c2428', 106, 88, 108, 8)
  poly(g, '#143028', [84, 62, 112, 66, 126, 58, 194, 58, 208, 66, 236, 62, 222, 76, 98, 76])
  path(g, '#4c9070', 1, [84, 62, 98, 76, 222, 76, 236, 62])
  for (const side of [0, 1]) curve(g, '#6c5c40', 1, [320 * side, 62, 160 + 116 * (2 * side - 1), 76, 84 + 152 * side, 63])
}

function smallLights(g: Kit.Context): void {
  Fives.stool(g, 108, 172, '#6c5438')
  halo(g, 108, 163, 22, '#ffc060', 0.6)
  arch(g, 101, 154, 14, 18, '#ffe0a0')
  rect(g, '#8c5c30', 100, 170, 16, 2)
  Fives.stool(g, 210, 172, '#6c5438')
  rect(g, '#d8e8d0', 207, 164, 6, 8)
  halo(g, 210, 159, 20, '#5affb0', 0.6)
  Kit.flame(g, 210, 159, 0.7, '#3ce09c', '#d0ffe8')
}

function moth(g: Kit.Context): void {
  for (const side of [-1, 1]) {
    ell(g, '#e8e8c8', 178 + 4 * side, 45, 4.5, 2.6, -0.5 * side)
    ell(g, '#b8c0a0', 178 + 3 * side, 49, 3, 2, 0.5 * side)
  }
  rect(g, '#5c5840', 177.5, 43, 1, 8)
}

function talismans(g: Kit.Context, t: number, sway: number): void {
  for (const [i, x] of [30, 66, 254, 290].entries())
    Fives.talisman(g, x, 80 + 2 * sway * sin(2 * t + i), 0.2 * sway * sin(1.5 * t + i), 1, 1.4)
}

Kit.addScene('kusaith', {
  title: 'Хвост и талисман',
  aura: 'wind',
  frags: [
    ['Ночник', 'По описи во дворе девять фонарей. Каждый третий почему-то не горит.'],
    ['Объяснительная', 'Она пишет, что свечи съели м-мыши. Это единственная её ложь на службе.'],
    ['Пустой фонарь', 'Свечи она отдаёт осуждённым. Вдруг там, куда они уходят, тоже темно.'],
    ['Мотылёк', 'Обратно ей идти через весь двор, мимо трёх тёмных мест. Она бежит.'],
    ['Талисман от страха', 'Талисманы от страха ей не помогают: она сама их пишет и знает, что там.'],
    ['Зелёный огарок', 'Хвост в эти вечера горит втрое ярче. Уверяет, что это у него изжога.'],
  ],
  paint(g, _X, live) {
    Fives.greenNight(g, 0, 186)
    gate(g)
    Fives.courtLanterns(g, 0, LANTERN_ROW)
    Fives.note(g, 112, 107, -0.1)
    Fives.talisman(g, 208, 107, 0.05, 1, 1.2)
    smallLights(g)
    moth(g)
    if (!live) talismans(g, 0, 0)
  },
  decor(g, t) {
    for (let i = 0; i < 9; i++) {
      if (Fives.isLit(i)) halo(g, 16 + 36 * i, LANTERN_ROW + (i % 2 ? 20 : 14), 22, '#ff9a40', 0.3 + 0.12 * sin(3 * t + i))
    }
  },
  life(g, t) {
    talismans(g, t, 1)
    Fives.tailSpirit(g, 270, 214, 0.9, t, 0.9)
  },
})
