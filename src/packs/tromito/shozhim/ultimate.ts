// Shozhim's ultimate: the wand rises, hearts grow around her, and she is embarrassed by all of it.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { PINK, TURN } from '../paint.ts'
import { FEET, heartShield, inPink, wand } from '../scenes/props.ts'

const { eased, ell, hero, rgba, seg } = Kit
const { sin, cos } = Math

function loveWins(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const pink = inPink()
  Kit.skyOf(g, '#2a0a24', '#2a0a20', [0.6, '#5a1a44'])
  Kit.lighter(g, () => {
    for (let i = 0; i < 12; i++) {
      const [from, to] = [0, 0.14].map((edge) => 0.4 * T + (TURN * i) / 12 + edge)
      Kit.poly(g, rgba('#ff9ad0', 0.1), [
        160,
        100,
        160 + 300 * cos(from),
        100 + 300 * sin(from),
        160 + 300 * cos(to),
        100 + 300 * sin(to),
      ])
    }
  })
  // The wand goes up; then she would rather hide behind her hands.
  const shy = t > 1.1
  const her = {
    s: 0.94,
    pose: shy ? 'guard' : t > 0.12 ? 'lift' : 'reach',
    v: { ...Kit.without(pink, 'heartwand'), closed: shy },
  } as const
  const hand = Kit.handOf(S, pink.look, 160, FEET, { k: 2, ...her })
  // In her grey hood she lifts the wand, and is somebody else.
  const changed = t > 0.24
  hero(S, changed ? pink : P, 160, FEET, changed ? her : { ...her, v: Kit.without(P, 'heartwand') })
  Kit.flare(S, '#ffd0ec', 0.7, 0.24, 0.5)
  // She lets go of it for that.
  const dropped = Kit.eIn(seg(t, 1.1, 1.35))
  const held = shy ? { x: Kit.lerp(186, 206, dropped), y: Kit.lerp(50, FEET - 22, dropped) } : { x: hand.x + 2, y: hand.y - 18 }
  Kit.shine(g, held.x, held.y, 30, PINK, 0.7)
  wand(g, held.x, held.y, 2, 0.2 + 1.2 * dropped)
  // A heart for each of the others: it flies from the wand and closes round them.
  for (const [i, ally] of Kit.otherAllies(P).entries()) {
    const x = [40, 286, 226][i]!
    const flown = eased(t, 0.35 + 0.15 * i, 0.7 + 0.15 * i)
    Kit.standing(S, ally, x, 0.56, { flip: x > 160, ...(flown === 1 && { pose: 'lift', v: { mood: 'smile' } }) })
    const at = Kit.thrown({ x: hand.x, y: hand.y - 16 }, { x, y: 164 }, flown, 30)
    if (flown > 0) heartShield(g, at.x, at.y, 8 + 30 * flown, 1, 0.35 * flown)
  }
  for (const x of [153, 167]) ell(g, rgba('#ff5a7a', 0.7 * seg(t, 1.1, 1.5)), x, 95, 3, 1.6)
}

export const shozhimUlt = {
  ult: {
    line: 'Любовь... ну... победит. Вроде.',
    side: 'l',
    d: 1.6,
    team: 'shield',
    sfx: [
      [0.05, 'sparkle'],
      [0.4, 'shield'],
      [0.7, 'shield'],
      [1, 'shield'],
      [1.35, 'star4'],
    ],
    act: loveWins,
  },
} satisfies Partial<Kit.HeroFilms>
