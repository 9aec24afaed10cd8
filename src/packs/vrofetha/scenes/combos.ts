// The films of the agency's three combos.
import type { Look } from '../../../art/people/look.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Vrofetha from './kit.ts'

const { during, eased, eOut, flare, hero, hump, hx, lerp, placed, ray, rect, rgba, seg, shine, thrown, waning } = Kit
const { sin, cos, PI } = Math

const { bolt, dome, FEET, GOLD, stage, star } = Vrofetha
const ICE = '#8adfff'

/** The face of a member whose line begins at the time `from`. */
const speaking = (t: number, from: number): Look => (during(t, from + 0.1, from + 0.55) ? { mouth: 'open' } : {})

/** The whole agency on one job: her field, her thunder, his stars. */
function allHands(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const grown = eased(t, 0.3, 0.9)
  const volley = seg(t, 1.6, 2.4)

  stage(g)
  dome(g, T, 256, 146, 72 * grown, grown)
  for (const [i, member] of P.m.entries()) {
    const turn = hump(seg(t, 0.8 * i, 0.8 * i + 1))
    shine(g, 42 + 58 * i, 120, 64, [Vrofetha.VIOLET, Vrofetha.VOLT, GOLD][i], 0.2 + 0.4 * turn)
    hero(S, member, 42 + 58 * i, FEET, { v: speaking(t, 0.8 * i) })
  }
  bolt(g, [244, -10, 256, 146], Math.floor(20 * T), Kit.dying(t, 0.95, 1.4))
  for (let i = 0; i < 6; i++) {
    const flown = seg(volley, 0.1 * i, 0.4 + 0.1 * i)
    const { x, y } = thrown({ x: 184, y: 150 }, { x: 256, y: 146 }, flown, 50 - 14 * i)
    if (during(flown, 0, 1)) star(g, x, y, 8, GOLD)
  }
  if (volley > 0.9) {
    shine(g, 256, 146, 80, GOLD, 0.9)
    star(g, 256, 146, 36 * eased(t, 2.32, 2.5), '#fff4c0')
  }
}

Kit.addFusionFilm('f_vrofetha', {
  d: 2.6,
  lines: [
    [0, 'Работаем, Врофета! Счёт потом!'],
    [1, 'Цель определена.'],
    [2, 'Звёздные рыцари, вперёд!'],
  ],
  swaps: [0.8, 1.6],
  sfx: [
    [0.1, 'lever'],
    [0.5, 'debuff'],
    [0.95, 'tech'],
    [1.2, 'break'],
    [1.7, 'crit'],
    [1.9, 'crit'],
    [2.1, 'star4'],
  ],
  act: allHands,
})

/** She puts on the theme of his show, and he lives up to it. */
function mainTheme(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const playing = seg(t, 0.2, 0.3) * waning(t, 0.9, 1.1)
  const burst = seg(t, 1, 1.6)

  stage(g, GOLD)
  shine(g, 56, 120, 64, Vrofetha.VOLT, 0.25)
  hero(S, P.m[1], 56, FEET, { v: t > 0.6 ? { closed: true } : speaking(t, 0) })
  Vrofetha.player(g, 124, 188, playing * sin(24 * T))
  Vrofetha.notes(g, 1.2 * t, 5, 124, 168, GOLD, playing)
  hero(S, P.m[0], 196, FEET, { flip: true, v: speaking(t, 0.85) })
  if (burst === 0) return
  shine(g, 196, 124, 80, '#fff0c0', 0.8 * (1 - burst))
  for (let i = 0; i < 10; i++) {
    const [angle, way] = [0.24 * (i - 4.5), eOut(burst) * (i % 2 ? 62 : 88)]
    ray(g, rgba(GOLD, 0.5 * (1 - burst)), 2, 220, 124, angle, way)
    star(g, 220 + way * cos(angle), 124 + way * sin(angle), 9, GOLD, waning(t, 1.5, 1.8))
  }
}

Kit.addFusionFilm('f_starknight', {
  d: 1.8,
  lines: [
    [1, 'Включаю главную тему.'],
    [0, 'Мираж… звёздного света!'],
  ],
  swap: 0.85,
  sfx: [
    [0.1, 'select'],
    [0.4, 'strum'],
    [0.7, 'strum'],
    [1, 'ult'],
    [1.2, 'crit'],
    [1.45, 'star4'],
  ],
  act: mainTheme,
})

/** A katana for hire, with the price still on it. */
function katanaForHire(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [left, right] = Kit.stageEdges(g)
  const flown = seg(t, 0.35, 0.85)
  const cut = seg(t, 1.05, 1.7)
  const { x, y } = thrown({ x: 88, y: 148 }, { x: 230, y: 148 }, flown, 76)

  stage(g, ICE)
  dome(g, T, 160, 146, 80, 0.7)
  if (during(cut, 0, 1)) {
    Kit.slashMark(g, [ICE, 12, '#ffffff', 3], [right, 44 + 30 * cut, left, 170 + 30 * cut], 1, 1 - cut * cut)
    for (let i = 0; i < 12; i++) {
      const along = (i + 0.5) / 12
      const drift = cut * (90 * hx(i, 5, 105) - 20)
      Kit.flake(g, lerp(right, left, along), lerp(44, 170, along) + drift, 5, 3 * cut + i, rgba('#e0f8ff', 1 - cut * cut))
    }
  }
  shine(g, 254, 120, 64, ICE, 0.3)
  hero(S, P.m[0], 66, FEET, { v: speaking(t, 0) })
  hero(S, P.m[1], 254, FEET, { flip: true, v: { ...Kit.without(P.m[1], 'katana'), ...speaking(t, 0.85) } })
  placed(g, x, y, 4 * PI * flown - 1.2, 1, () => {
    rect(g, '#3c5c98', -34, -2, 50, 4)
    rect(g, ICE, -34, -2, 50, 1)
    rect(g, '#e8ecf4', 18, -1.5, 16, 3)
    rect(g, GOLD, 16, -5, 2, 10)
    rect(g, '#ff9ad0', 28, 3, 5, 8)
  })
  flare(S, '#e0f8ff', 0.55, 1.05, 1.15)
}

Kit.addFusionFilm('f_katana', {
  d: 1.8,
  lines: [
    [0, 'Новичком ты была куда милее.'],
    [1, 'Я уже не тот новичок.'],
  ],
  swap: 0.85,
  sfx: [
    [0.1, 'debuff'],
    [0.5, 'whoosh'],
    [0.9, 'glint'],
    [1.15, 'crit'],
    [1.3, 'break'],
  ],
  act: katanaForHire,
})
