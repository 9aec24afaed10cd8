// Tregegli's ultimate: she bows to the guests, the welcome catches fire, and that makes her giggle.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Saihy from '../scenes/kit.ts'

/**
 * Paints the ultimate's film from the clocks t and T alone. She bows, the double rises, the fire
 * wall grows from 0.85, and after 1.2 she giggles, which changes her pose and face and sets her
 * trembling. The order of calls is the order of layers, from the inn up to the flare.
 */
const { eased, flare, FLOOR, hero, hump, seg } = Kit

function warmWelcome(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const lit = eased(t, 0.85, 1.15)
  const right = Kit.stageEdges(g)[1]
  const giggling = t > 1.2
  Saihy.inn(g)
  Kit.flash(g, '#200810', 0.6 * seg(t, 0.3, 0.85))
  Saihy.fireWall(g, T + 1, 166, right, FLOOR, 130 * lit, 0.8 * lit)
  Saihy.double(S, 'refamai', 172, 150, eased(t, 0.35, 0.75), { t: 3 * T })
  hero(S, P, 84, Saihy.WHOLE.y + (giggling ? 1.5 * Math.sin(44 * T) : 0), {
    s: Saihy.WHOLE.s,
    pose: giggling ? 'guard' : t > 0.7 ? 'open' : 'stand',
    rot: 0.2 * hump(seg(t, 0.05, 0.7)),
    v: giggling ? { closed: true, mouth: 'open' } : { closed: t < 0.7 },
  })
  // Her feathers fly at them, and where one lands it burns.
  const { feet, tall } = Saihy.rowOf(P, 254, 206)
  // With no targets the loop does not run, which also keeps i % feet.length from dividing by zero.
  for (let i = 0; i < 12 && feet.length; i++) {
    // Feathers leave 0.04 apart: the first flies from 0.74 to 0.94, the last from 1.18 to 1.38.
    const k = seg(t, 0.74 + 0.04 * i, 0.94 + 0.04 * i)
    const [from, home] = [{ x: 176 + 12 * (i % 5), y: 74 + 9 * ((3 * i) % 7) }, feet[i % feet.length]]
    const { x, y } = Kit.thrown(from, { x: home.x, y: home.y - 0.4 * tall }, k, 26)
    if (Kit.during(k, 0, 1)) Kit.fireTail(g, x, y, Math.atan2(home.y - from.y, home.x - from.x), 42, 6, '#ff7a30')
  }
  Saihy.petals(g, 1.5 * T, 40, 85, '#ff8ab0', seg(t, 0.3, 0.6))
  flare(S, '#ffd8a0', 0.6, 0.85, 0.95)
}

Kit.addFilms('tregegli', {
  ult: {
    line: 'Располагайтесь. У нас натоплено.',
    side: 'l',
    d: 1.7,
    team: 'heal',
    sfx: [
      [0.1, 'sparkle'],
      [0.4, 'whoosh'],
      [0.85, 'ult'],
      [1.05, 'crit'],
      [1.3, 'heal'],
    ],
    act: warmWelcome,
  },
})
