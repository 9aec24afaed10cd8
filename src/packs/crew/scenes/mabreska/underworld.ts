// The chief of the gang throws a fireball, and the doctor treats whoever is left.
import type { Context } from '../../../../art/canvas.ts'
import { firestorm, shock, veil } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eIn, eOut, fireball, FLOOR, hx, lerp, seg, shine } = Kit
const FOES = 230
const GREEN = '#7aff9a'
const BURST = 1.1

/** The doctor's largest syringe, held upright at the point. */
function syringe(g: Context, { x, y }: Kit.Point, T: number): void {
  Kit.placed(g, x + 3, y - 17, 0.15, 0.85, () => {
    Kit.rect(g, '#dce8f0', -1, -58, 2, 22)
    Kit.rect(g, '#8a9ab0', -4, -38, 8, 5)
    Kit.rect(g, '#2c4a40', -9, -34, 18, 46)
    Kit.rect(g, '#e8fff4', -8, -33, 16, 44)
    Kit.rect(g, '#3ad870', -8, -22, 16, 33)
    Kit.rect(g, '#b8ffd0', -6, -31, 3, 40)
    for (let i = 0; i < 4; i++) Kit.rect(g, '#2c4a40', 3, -26 + 9 * i, 5, 1)
    Kit.rect(g, '#5a6a80', -2, 12, 4, 16)
    Kit.rect(g, '#8a9ab0', -11, 11, 22, 3)
    Kit.rect(g, '#8a9ab0', -8, 27, 16, 4)
  })
  shine(g, x + 10, y - 66, 14 + 3 * Math.sin(12 * T), '#9affc0', 0.9)
}

function fireAndMedicine(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [vaiho, hook] = P.m
  const tossed = eIn(seg(t, 0.8, BURST))
  const healed = eOut(seg(t, BURST, 1.6))
  const edge = g._wide ? 374 : 320

  S.bg('under', T, { kind: 'town' })
  veil(g, '#3a1204', 0.35)
  Kit.embers(g, T, 40, 5, 0, 320, FLOOR)
  shine(g, 48, 130, lerp(70, 190, healed), GREEN, 0.4)
  Kit.beaten(S, P, FOES, 206, BURST + 0.02)
  const throws = t < 0.14 ? 'stand' : t < 0.84 ? 'cheer' : t < BURST + 0.1 ? 'strike' : 'cheer'
  Kit.acted(S, hook, 126, 212 - 8 * Math.sin(Math.PI * seg(t, 0.8, 1.15)), { k: 1.9, pose: throws, v: { mouth: 'open' } })
  const nurse = { pose: t < 0.75 ? 'stand' : Kit.SHOWING, v: { mood: 'smile', mouth: t > 0.75 ? 'open' : undefined } } as const
  const hand = Kit.near(S, vaiho, 40, nurse)
  if (t >= 0.75) {
    syringe(g, hand, T)
    Kit.grip(S, vaiho.look, ...Kit.closeUp(40, nurse))
  }
  if (t < BURST)
    fireball(
      g,
      T,
      lerp(126, FOES, tossed),
      lerp(66, 160, tossed) - 30 * Math.sin(Math.PI * tossed),
      lerp(6, 20, eOut(seg(t, 0.15, 0.7))),
    )
  else {
    Kit.placed(g, FOES, 206, 0, 0.75, () => firestorm(g, 0, 0, seg(t, BURST, 1.6)))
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
  swap: 0.75,
  d: 1.6,
  team: 'heal',
  sfx: [
    [0.1, 'confirm'],
    [0.4, 'steam'],
    [0.8, 'whoosh'],
    [1.1, 'break'],
    [1.2, 'heal'],
  ],
  act: fireAndMedicine,
})
