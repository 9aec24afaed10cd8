// Under Gabesku's banner the hero rises before the amber wall and hurls the burning spear.
import { shock, slash, veil } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eOut, FLOOR, lerp, poly, rect, seg, shine } = Kit
const FIRE = '#ff8a30'
const THROW = 1.15

const lance = Kit.prop((g) => {
  rect(g, '#7a3c20', -92, -2, 160, 5)
  for (let x = -84; x < 60; x += 16) rect(g, '#e0a848', x, -3, 3, 7)
  poly(g, '#d88028', [60, 0, 66, -10, 74, -5, 96, 0, 74, 6, 66, 11])
  poly(g, '#fff0c0', [64, -1, 67, -7, 74, -4, 94, 0])
  rect(g, '#d8b050', 58, -7, 5, 14)
})

/** With its middle at the point. */
function burningSpear(S: Kit.CineStage, x: number, y: number, rot: number, s: number): void {
  const { g, T } = S
  Kit.placed(g, x, y, rot, s, () => slash(g, [-58, 0, 102, 0], FIRE, 9 + Math.sin(30 * T), 1, 0.7))
  lance(S, x, y, { rot, s })
  Kit.placed(g, x, y, rot, s, () => shine(g, 80, 0, 32 + 6 * Math.sin(30 * T), FIRE, 0.8))
}

function spearUnderTheBanner(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [grobrax, gabesku] = P.m
  const rise = eOut(t / 0.6)
  const hurled = seg(t, THROW, 1.38) ** 1.5

  S.bg('void', T, { amber: Math.max(0.01, rise) })
  veil(g, '#140600', 0.6)
  shine(g, 230, 150, 120, FIRE, 0.5 * rise)
  Kit.banner(g, 92, 36, T, rise)
  const commands = t < 0.8
  const x = commands ? 150 : 84
  const target = 230
  const o: Kit.FigureOptions = {
    pose: t < 0.5 ? 'kneel' : t < THROW ? 'lift' : 'strike',
    v: { ...Kit.without(grobrax, 'glaive'), mouth: t > 1 ? 'open' : undefined },
  }
  const size = commands ? 0.8 : 1.3
  const leader = { v: { mouth: t > 0.1 && t < 0.7 ? 'open' : undefined } } as const
  if (!commands) Kit.far(S, gabesku, 34, { k: 1.5, ...leader, pose: t < THROW ? 'lift' : 'strike' })
  Kit.beaten(S, P, target, 206, 1.38)
  const thrown = t >= THROW
  const flying = (): void => {
    if (!thrown || t >= 1.62) return
    // From the hand that held it up. Its head, so far before its middle, ends in the foe.
    const [course, reach] = [lerp(0.26, 0.62, hurled), 84 * lerp(1.3, 0.66, hurled)]
    const from = Kit.handOf(S, grobrax.look, ...Kit.closeUp(84, { ...o, pose: 'lift' }))
    const x = lerp(from.x, target - reach * Math.cos(course), hurled)
    const y = lerp(from.y, 168 - reach * Math.sin(course), hurled)
    slash(g, [from.x, from.y, x, y], FIRE, 22, 1, seg(t, 1.2, 1.28) * (1 - seg(t, 1.4, 1.7)))
    burningSpear(S, x, y, course, reach / 84)
  }
  const hand = commands ? Kit.far(S, grobrax, x, { k: 1.6, ...o }) : Kit.near(S, grobrax, x, o)
  flying()
  if (!thrown) burningSpear(S, hand.x, hand.y, t < 0.5 ? -1.1 : 0.26, size)
  if (!commands && !thrown) Kit.grip(S, grobrax.look, ...Kit.closeUp(x, o))
  if (commands) Kit.near(S, gabesku, 56, { ...leader, pose: t < 0.2 ? 'stand' : 'reach' })
  Kit.embers(g, T, 60, 7, 0, 320, FLOOR)
  shock(g, target, 196, 170, seg(t, 1.36, 1.8), FIRE, '#ffd8a0')
  Kit.flare(S, '#ffa040', 0.6, 1.38, 1.8)
}

Kit.addFusionFilm('f_voshyr', {
  lines: [
    [1, 'Окажите любезность... Огонь!'],
    [0, 'Есть огонь. С доставкой!'],
  ],
  swap: 0.8,
  d: 1.8,
  team: 'shield',
  sfx: [
    [0.1, 'shield'],
    [0.45, 'rumble'],
    [1.15, 'whoosh'],
    [1.35, 'crit'],
  ],
  act: spearUnderTheBanner,
})
