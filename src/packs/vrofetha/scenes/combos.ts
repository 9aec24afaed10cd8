// The films of the agency's three combos.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Vrofetha from './kit.ts'

const { during, eased, eOut, flare, hero, hx, lerp, rect, rgba, seg, addGlow, thrown } = Kit

const { bolt, dome, FEET, GOLD, stage, star } = Vrofetha
const ICE = '#8adfff'
const DOME = { x: 256, y: 146 }

/** The whole agency on one job: her field, her thunder, his stars. */
function allHands(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const grown = eased(t, 0.3, 0.9)
  const volley = seg(t, 1.6, 2.4)

  stage(g)
  dome(g, T, DOME.x, DOME.y, 72 * grown, grown)
  for (const [i, member] of P.m.entries()) hero(S, member, 42 + 58 * i, FEET)
  bolt(g, [244, -10, DOME.x, DOME.y], Math.floor(20 * T), Kit.dying(t, 0.95, 1.4))
  for (let i = 0; i < 6; i++) {
    const flown = seg(volley, 0.1 * i, 0.4 + 0.1 * i)
    const { x, y } = thrown({ x: 184, y: 150 }, DOME, flown, 20)
    if (during(flown, 0, 1)) star(g, x, y, 7, GOLD)
  }
  if (volley > 0.9) addGlow(g, DOME.x, DOME.y, 80, GOLD, 0.9)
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
  const playing = during(t, 0.2, 0.9)
  const burst = seg(t, 1, 1.6)

  stage(g, GOLD)
  hero(S, P.m[1], 66, FEET)
  Vrofetha.player(g, 116, 184, playing ? Math.sin(24 * T) : 0)
  if (playing) Vrofetha.notes(g, 1.2 * t, 5, 116, 168, GOLD)
  hero(S, P.m[0], 212, FEET, { flip: true })
  if (!during(burst, 0, 1)) return
  addGlow(g, 212, 124, 80, '#fff0c0', 1 - burst)
  for (let i = 0; i < 10; i++) {
    const [angle, way] = [0.24 * (i - 4.5), 88 * eOut(burst)]
    star(g, 232 + way * Math.cos(angle), 124 + way * Math.sin(angle), 7, GOLD, 1 - burst)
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

/** In its sheath. */
const katana = Kit.thing((g) => {
  rect(g, '#3c5c98', -34, -2, 50, 4)
  rect(g, '#e8ecf4', 18, -1.5, 16, 3)
  rect(g, GOLD, 16, -5, 2, 10)
})

/** A katana for hire. */
function katanaForHire(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [left, right] = Kit.stageEdges(g)
  const flown = seg(t, 0.35, 0.85)
  const cut = seg(t, 1.05, 1.7)

  stage(g, ICE)
  dome(g, T, 160, 146, 80, 0.7)
  hero(S, P.m[0], 66, FEET)
  hero(S, P.m[1], 254, FEET, { flip: true, v: t < 0.85 ? Kit.without(P.m[1], 'katana') : undefined })
  if (during(flown, 0, 1)) {
    const { x, y } = thrown({ x: 88, y: 148 }, { x: 230, y: 148 }, flown, 76)
    katana(g, x, y, 1, 4 * Math.PI * flown)
  }
  if (during(cut, 0, 1)) {
    Kit.slashMark(g, [ICE, 12, '#ffffff', 3], [right, 44 + 30 * cut, left, 170 + 30 * cut], 1, 1 - cut)
    for (let i = 0; i < 12; i++) {
      const along = (i + 0.5) / 12
      const y = lerp(44, 170, along) + 30 * cut + 40 * (hx(i, 5, 105) - 0.5)
      Kit.flake(g, lerp(right, left, along), y, 4, i, rgba('#e0f8ff', 1 - cut))
    }
  }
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
