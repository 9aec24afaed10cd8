// Veklaith has everybody on file, and one file has him; then his tide comes indoors.
import { Gfx } from '../../../art/gfx.ts'
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.veklaith = {
  rim: '#8ae8c8',
  brief: 'archive',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 whoosh',
    archive: '1.2: 0.12 door, 0.26 door, 0.4 door, 0.54 door, 0.62 break_obj, 0.84 deny',
    tide: '1.3: 0.1 tech, 0.26 splash, 0.44 splash, 0.56 rumble, 0.62 splash, 0.84 cancel',
    pose: '1.4: 0.15 star4',
  }),
}

const { ell, eOut, hx, lerp, path, poly, rect, rgba, seg, shine } = Kit
const { cos, min, PI, sin } = Math
const PAPER = '#f4ead0'
const PRINT = '#c8b890'
const LABELS = ['Пугригре: кражи', 'Гроракс: взрывы', 'Рагепло: …', 'Зибек: долги']
/** Where they stand, above what is said. */
const FLOOR = 206

Kit.PAINTERS.veklaith = {
  card: Kit.advCard({
    name: 'Веклайт',
    cls: 'копейщик',
    stats: [
      ['Сила', 0.54],
      ['Ловкость', 0.68],
      ['Магия', 0.46],
      ['Интеллект', 0.66],
    ],
    big: ['Хладнокровие', '#2a9a8a', '#d8fff4'],
    stamp: 'О ПРОШЛОМ МОЛЧИТ',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 10; i++) {
        const way = (0.7 * T + i / 10) % 1
        rect(g, rgba('#d8fff4', 0.7 * wow * (1 - way)), 130 + 200 * way, 20 + 200 * hx(i, 1, 113), 18, 1)
      }
    },
  }),

  archive(S, hero) {
    const { g, t, T } = S
    if (t > 0.82) return filed(S, hero)
    const burst = seg(t, 0.62, 0.8)
    if (burst > 0 && burst < 0.25) Kit.shake(g, T, 4)
    Kit.guildBack(g, T)
    cabinet(g, t)
    Kit.actor(S, hero, 246, FLOOR, 0.8, { flip: true, v: { mood: burst > 0 ? 'blank' : 'serious' } })
    for (let i = 0; i < 26 && burst > 0; i++) {
      const angle = PI * (0.05 + 0.5 * hx(i, 1, 114))
      const way = (60 + 140 * hx(i, 2, 114)) * eOut(burst)
      const y = 150 - 0.6 * way * sin(angle) + 120 * burst * burst * hx(i, 3, 114)
      leaf(g, 130 + 1.2 * way * cos(angle), min(y, FLOOR - 4 * (i % 5)), 3 * T + i, 1.4)
    }
    heap(g, 240, FLOOR + 4, seg(t, 0.7, 0.82))
  },

  tide(S, hero) {
    const { g, t, T } = S
    const horned = seg(t, 0.06, 0.2)
    const coils = seg(t, 0.16, 0.42)
    const pillar = eOut(seg(t, 0.38, 0.56))
    const flood = seg(t, 0.56, 0.8)
    if (flood > 0 && flood < 0.3) Kit.shake(g, T, 5)
    Kit.guildBack(g, T)
    if (pillar > 0) waterPillar(g, 66, pillar, flood)
    Kit.actor(S, 'zibek', 66, FLOOR, 0.8, { v: t > 0.38 ? { mouth: 'open' } : undefined })
    Kit.actor(S, hero, 252, FLOOR, 0.8, { flip: true, v: { mood: 'serious' } })
    horns(S, hero, horned)
    if (coils > 0) serpent(g, T, coils, 1 - flood)
    if (flood === 0) S.bust('pugrigre', 160, 276, 104)
    else under(S, lerp(232, 142, eOut(flood)), flood)
  },
}

/** Four drawers come out in turn, and the last has too much in it. */
function cabinet(g: Kit.Context, t: number): void {
  ell(g, 'rgba(0, 0, 0, 0.35)', 104, FLOOR, 82, 5)
  rect(g, '#5a3a20', 30, 62, 148, FLOOR - 62)
  rect(g, '#7a5030', 30, 62, 148, 4)
  rect(g, '#452a16', 30, FLOOR - 12, 148, 12)
  for (const [i, label] of LABELS.entries()) {
    const last = i === 3
    const out = eOut(seg(t, 0.1 + 0.14 * i, 0.18 + 0.14 * i))
    const pull = last ? 26 * out : 16 * out * (1 - seg(t, 0.2 + 0.14 * i, 0.26 + 0.14 * i))
    const y = 69 + 31 * i
    rect(g, '#2a1a10', 35, y, 138, 28)
    if (last && out > 0) {
      for (let j = 0; j < 7; j++) {
        const top = y - 14 * out + (j % 2 ? 0 : 4)
        rect(g, PAPER, 40 + 18 * j, top, 15, 24)
        rect(g, PRINT, 42 + 18 * j, top + 4, 10, 1)
      }
    }
    const [left, w] = [35 - 0.3 * pull, 138 + 0.6 * pull]
    const top = y + 0.2 * pull
    rect(g, 'rgba(0, 0, 0, 0.35)', left, top + 26, w, 3 + 0.2 * pull)
    rect(g, last ? '#9a6a3a' : '#8a5a34', left, top, w, 26 + 0.1 * pull)
    rect(g, '#b88a58', left, top, w, 1)
    rect(g, '#efe0c0', 50, top + 4, 108, 12)
    Kit.lettering(g, label, 104, top + 13, `bold 9px ${Kit.SERIF}`, '#2a1a10')
    rect(g, '#d8b050', 97, top + 19, 14, 3)
  }
}

/** All that is left of him to see. He has no complaints. */
function filed(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.guildBack(g, T)
  const settle = 1 - seg(t, 0.82, 0.94)
  for (let i = 0; i < 12; i++) leaf(g, Kit.across(g, hx(i, 1, 115)), 216 - 190 * hx(i, 2, 115) * settle, 2 * T * settle + i, 2)
  S.bust(hero, 160, 238, 168, { v: { ...Kit.unarmed({ look: hero }), mood: 'flat' } })
  for (const [x, y, turn] of [
    [132, 92, -0.3],
    [186, 84, 0.25],
  ])
    leaf(g, x, y, turn, 3)
  for (let i = 0; i < 44; i++) {
    const x = Kit.across(g, (i + hx(i, 1, 116)) / 44)
    const slope = Math.abs(x - 160) / 160
    leaf(g, x, 212 + 22 * slope + 26 * hx(i, 2, 116), 3 * hx(i, 3, 116) - 1.5, 3.2)
  }
  Kit.bubble(g, 236, 72, '…', seg(t, 0.84, 0.9))
}

function leaf(g: Kit.Context, x: number, y: number, angle: number, s: number): void {
  Kit.pinned(g, x, y, s, angle, () => {
    rect(g, '#8a7a58', -6.4, -4.4, 12.8, 8.8)
    rect(g, PAPER, -6, -4, 12, 8)
    for (const line of [-2, 0, 2]) rect(g, PRINT, -4, line, line ? 8 : 5, 0.6)
  })
}

function heap(g: Kit.Context, x: number, y: number, k: number): void {
  if (k <= 0) return
  ell(g, '#d8c8a0', x, y, 70 * k, 30 * k)
  for (let i = 0; i < 22; i++) {
    const angle = PI * (1 + hx(i, 1, 117))
    leaf(g, x + 62 * k * hx(i, 2, 117) * cos(angle), y + 30 * k * sin(angle) * hx(i, 3, 117) - 2, i, 1.6 * k)
  }
}

/** He has them only while he calls the water. */
function horns(S: Kit.CineStage, hero: Kit.Look, k: number): void {
  if (k <= 0) return
  const { g } = S
  const eye = Gfx.figEye(S.look(hero), 1)
  const { x, y } = Kit.figAt(252, FLOOR, 1.6, 24, eye.y - 9)
  shine(g, x, y - 6, 22, '#7ae8c8', 0.6 * k)
  g.save()
  g.globalAlpha *= k
  for (const side of [-1, 1]) {
    const foot = x + 8 * side
    poly(g, '#1a5a50', [
      foot - 4,
      y + 3,
      foot + 4 * side,
      y - 10,
      foot + 10 * side,
      y - 23,
      foot + 9 * side,
      y - 8,
      foot + 4,
      y + 3,
    ])
    poly(g, '#3aa894', [
      foot - 3,
      y + 2,
      foot + 4 * side,
      y - 9,
      foot + 9 * side,
      y - 20,
      foot + 7 * side,
      y - 8,
      foot + 3,
      y + 2,
    ])
    path(g, '#bff8e8', 1, [foot, y, foot + 5 * side, y - 10, foot + 8 * side, y - 17])
  }
  g.restore()
}

/** It rises behind whoever stands at `x`. */
function waterPillar(g: Kit.Context, x: number, k: number, flood: number): void {
  const top = FLOOR - 190 * k
  Kit.lighter(g, () => {
    for (const [i, half] of [18, 28, 38].entries()) {
      const col = rgba('#5ab0f0', [0.4, 0.28, 0.18][i] * (1 - 0.6 * flood))
      poly(g, col, [x - half, FLOOR, x - 0.5 * half, top, x + 0.5 * half, top, x + half, FLOOR])
    }
  })
  for (let i = 0; i < 9; i++) {
    const spray = hx(i, 1, 118) - 0.5
    ell(g, rgba('#e8f8ff', 0.7 * k * (1 - flood)), x + 56 * spray, top + 6 + 30 * spray * spray, 6, 4)
  }
  shine(g, x, 90, 50, '#9ad8ff', 0.3 * k)
}

/** It winds out of his spear up to the lamps as `k` runs from 0 to 1. */
function serpent(g: Kit.Context, T: number, k: number, a: number): void {
  if (a <= 0) return
  const at = (way: number): number[] => {
    const turn = 4 * PI * way + 2 * T
    return [230 - 50 * way + 20 * cos(turn), 152 - 100 * way + 10 * sin(turn)]
  }
  const body = Array.from({ length: 41 }, (_, i) => at((k * i) / 40)).flat()
  g.save()
  g.lineCap = 'round'
  g.lineJoin = 'round'
  g.globalAlpha *= a
  path(g, '#1a6a68', 11, body)
  path(g, '#4ac8b8', 8, body)
  path(g, '#d8fff4', 2, body)
  if (k > 0.9) {
    const [x, y] = at(k)
    shine(g, x, y, 30, '#7ae8d8', 0.6)
    for (const fin of [-8, 2]) poly(g, '#2aa890', [x + 8 + fin, y - 5, x + 20 + fin, y - 18, x + 14 + fin, y - 2])
    poly(g, '#bff8e8', [x + 12, y - 9, x - 4, y - 8, x - 22, y + 1, x - 6, y + 3, x - 18, y + 7, x - 2, y + 10, x + 12, y + 7])
    ell(g, '#0d4a48', x - 3, y - 3, 2.6, 2)
    rect(g, '#ffffff', x - 4, y - 4, 1, 1)
  }
  g.restore()
}

/** The hall is under water up to the row `level`, and Pugrigre floats. */
function under(S: Kit.CineStage, level: number, k: number): void {
  const { g, T } = S
  const edge = g._wide ? [-64, 384] : [0, 320]
  const surface = (x: number): number => level + 4 * sin(0.08 * x + 6 * T)
  const sheet = (col: string, deeper: number): void => {
    const top: number[] = []
    for (let x = edge[0]; x <= edge[1]; x += 8) top.push(x, surface(x) + deeper)
    poly(g, col, [...top, edge[1], Kit.LH, edge[0], Kit.LH])
  }
  sheet(rgba('#3a8ac8', 0.75), 0)
  S.bust('pugrigre', 160, level + 44 + 3 * sin(5 * T), 104, { v: { mouth: 'open' } })
  for (const deeper of [16, 30, 40]) sheet(rgba('#3a8ac8', 0.5), deeper)
  for (let x = edge[0]; x <= edge[1]; x += 16) ell(g, rgba('#e8f8ff', 0.8), x, surface(x), 5, 1.5)
  for (const [i, [x, turn]] of [
    [96, 0.2],
    [214, -0.3],
    [286, 0.1],
    [30, -0.1],
  ].entries())
    leaf(g, x + 4 * sin(T + i), surface(x) - 1, turn + 0.15 * sin(3 * T + i), 1.5)
  for (let i = 0; i < 4 && k === 1; i++) {
    const rise = (T + i / 4) % 1
    Kit.ring(g, rgba('#e8f8ff', 1 - rise), 1, 132 + 18 * i, level - 22 * rise, 3)
  }
}

Kit.LINES.veklaith = {
  archive: ['Веклайт', 'Долги Зибек. Ящиков: один. Мало. Записано.'],
  tide: ['Веклайт', 'Прилив. В помещении. Записано.'],
}
Kit.QUOTES.veklaith = 'Новая гильдия. Три протечки. Одна моя. Записано.'
