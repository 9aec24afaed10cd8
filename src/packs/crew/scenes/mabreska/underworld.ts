// The chief of the gang throws a fireball, and the doctor treats whoever is left.
import { firestorm, shock, veil } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eIn, eOut, fireball, FLOOR, hx, lerp, seg, shine } = Kit
const FOES = 230
const GREEN = '#7aff9a'
const BURST = 1.1
const CUT = 1.26

const needle = Kit.prop((g) => {
  Kit.rect(g, '#dce8f0', -1, -58, 2, 22)
  Kit.rect(g, '#8a9ab0', -4, -38, 8, 5)
  Kit.rect(g, '#e8fff4', -9, -34, 18, 46)
  Kit.rect(g, '#3ad870', -8, -22, 16, 33)
  Kit.rect(g, '#c8ffdc', -8, -22, 16, 2)
  for (const [i, y] of [-14, -4, 5].entries()) Kit.ell(g, '#a8ffc8', 3 * (i % 2) - 4, y, 1.6, 1.6)
  for (let i = 0; i < 4; i++) Kit.rect(g, '#2c4a40', 3, -26 + 9 * i, 5, 1)
  Kit.rect(g, '#5a6a80', -2, 12, 4, 16)
  Kit.rect(g, '#b8c4d8', -12, 11, 24, 4)
  Kit.rect(g, '#b8c4d8', -8, 27, 16, 4)
})

/** The doctor's largest syringe, held upright at the point. */
function syringe(S: Kit.CineStage, { x, y }: Kit.Point): void {
  const { g, T } = S
  needle(S, x + 3, y - 17, { rot: 0.15 })
  shine(g, x + 10, y - 66, 14 + 3 * Math.sin(12 * T), '#9affc0', 0.9)
}

function fireAndMedicine(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [vaiho, hook] = P.m
  const tossed = eIn(seg(t, 0.8, BURST))
  const healed = eOut(seg(t, BURST, 2.1))
  const edge = g._wide ? 374 : 320

  S.bg('under', T, { kind: 'town' })
  veil(g, '#3a1204', 0.35)
  Kit.embers(g, T, 40, 5, 0, 320, FLOOR)
  shine(g, 48, 130, lerp(70, 190, healed), GREEN, 0.4)
  // The chief is near us until her fire has landed, and then the doctor.
  const thrown = t < CUT
  if (thrown) Kit.far(S, vaiho, 140, { k: 1.45, pose: t < 0.4 ? 'stand' : 'guard', v: t < 0.4 ? {} : { closed: true } })
  else Kit.far(S, hook, 132, { k: 1.45, pose: 'cheer', v: { mouth: 'open', closed: true } })
  Kit.beaten(S, P, FOES, 206, BURST + 0.02)
  if (thrown) {
    const pose = t < 0.14 ? 'stand' : t < 0.84 ? 'cheer' : 'strike'
    Kit.near(S, hook, lerp(48, 66, seg(t, 0.8, 0.95)), { k: 2.7, pose, v: { mouth: 'open' } })
  } else {
    const nurse = { pose: Kit.SHOWING, v: { mood: 'smile', mouth: 'open' } } as const
    syringe(S, Kit.near(S, vaiho, 44, nurse))
    Kit.grip(S, vaiho.look, ...Kit.closeUp(44, nurse))
  }
  if (t < BURST)
    fireball(
      g,
      T,
      lerp(50, FOES, tossed),
      lerp(62, 160, tossed) - 30 * Math.sin(Math.PI * tossed),
      lerp(6, 26, eOut(seg(t, 0.15, 0.7))),
    )
  else {
    Kit.placed(g, FOES, 206, 0, 0.75, () => firestorm(g, 0, 0, seg(t, BURST, 1.7)))
    shock(g, FOES, 160, 130, seg(t, BURST, 1.6), '#ff7a20', '#ffd0a0')
    for (let i = 0; i < 16; i++) {
      const y = FLOOR + 8 - healed * (40 + 120 * hx(i, 2, 7))
      Kit.crossMark(g, lerp(330 - edge, edge - 10, i / 15), y, 3 + 4 * hx(i, 1, 7), GREEN, 0.9)
    }
  }
  Kit.flare(S, '#ffd0a0', 0.5, BURST, 1.2)
}

Kit.addFusionFilm('f_underworld', {
  lines: [
    [1, 'Объявляю катаклизьму!'],
    [0, 'А теперь всем по укольчику.'],
  ],
  swap: CUT,
  d: 2.2,
  team: 'heal',
  sfx: [
    [0.1, 'confirm'],
    [0.4, 'steam'],
    [0.8, 'whoosh'],
    [1.1, 'break'],
    [1.4, 'heal'],
  ],
  act: fireAndMedicine,
})
