// Grobrax with the bat: a falling star struck back into the sky.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, eIn, eOut, glow, hero, lerp, lighter, line, rgba, ring, seg, star5 } = Kit

export const WHITE = '#ffffff'
export const TRAIL = '#ffe7a0'
export const STAR = '#fff2b0'

/** Where the batter stands, and the bat's length. */
const [HOME, GROUND, BAT] = [92, 208, 62]

/** When the star reaches the foes. */
const BURST = 0.98

function strikeTheStar(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const hit = 0.62
  const swing = eOut(seg(t, 0.5, hit + 0.02))
  // The picture holds its breath as they meet.
  const held = Kit.during(t, hit, hit + 0.07)
  const him = { s: 0.86, pose: Kit.between('raise', 'strike', swing), v: { mood: 'serious' } } as const
  const reach = Kit.handOf(S, P.look, HOME, GROUND, { k: 2, s: 0.86, pose: 'strike' })
  const contact = { x: reach.x + BAT, y: reach.y - 6 }
  const hand = Kit.handOf(S, P.look, HOME, GROUND, { k: 2, ...him })
  const [end, way] =
    t < hit ? [{ x: g._wide ? 350 : 296, y: 22 }, 1 - eIn(seg(t, 0.05, hit))] : [{ x: 258, y: 150 }, seg(t, hit + 0.07, BURST)]
  const x = lerp(contact.x, end.x, way)
  const y = lerp(contact.y, end.y, way)

  g.save()
  if (t > hit) S.shake(t, 5 * (1 - seg(t, hit, 0.95)))
  backdrop(S, P, 0.55, '#05040a')
  Kit.speedLines(g, T, contact.x, contact.y, held ? 70 : 24, WHITE, held ? 0.8 : 0.25, 40)
  Kit.victims(S, P, 258, 206, BURST, BURST + 0.16)
  Kit.shadow(g, HOME, GROUND, 70)
  hero(S, P, HOME, GROUND, him)
  Kit.bat(g, hand.x, hand.y, lerp(-2.95, -0.08, swing), 1.5)
  lighter(g, () => {
    if (t > 0.5) {
      const left = 1 - seg(t, hit, 0.95)
      // The way of the bat's tip, once it is past his head.
      const [from, reached] = [-1.2, lerp(-2.5, -0.06, swing)]
      const [across, high] = [contact.x - HOME - 18, 106]
      if (reached > from) {
        arc(g, rgba(TRAIL, left / 2), 14, HOME + 18, contact.y + 6, across, high, from, reached)
        arc(g, rgba(WHITE, left), 4, HOME + 18, contact.y + 6, across, high, from + 0.3, reached)
      }
    }
    for (let i = 0; i < 6 && t >= hit; i++) {
      const back = 0.15 + 0.12 * i
      line(
        g,
        rgba('#ffd860', (0.7 - 0.09 * i) * (1 - seg(t, BURST, BURST + 0.2))),
        5 - 0.7 * i,
        x,
        y,
        lerp(x, contact.x, back),
        lerp(y, contact.y, back),
      )
    }
    glow(g, x, y, held ? 70 : 30, '#ffe070', 0.9)
  })
  if (t < BURST) star5(g, x, y, held ? 17 : 13, 9 * T, STAR)
  else {
    // It comes down among them.
    const k = seg(t, BURST, 1.35)
    Kit.boom(g, x, y, k, '#ffd860')
    for (let i = 0; i < 9; i++) {
      const [way, angle] = [110 * eOut(k), 0.7 * i + 0.3]
      star5(g, x + way * Math.cos(angle), y + 0.8 * way * Math.sin(angle), 7 * (1 - k), 9 * T + i, STAR)
    }
  }
  if (t > hit) {
    const k = seg(t, hit, 0.95)
    lighter(g, () => {
      ring(g, rgba(WHITE, 1 - k), 4, contact.x, contact.y, 10 + 90 * k)
      ring(g, rgba(TRAIL, 1 - k), 2, contact.x, contact.y, 6 + 140 * k)
      glow(g, contact.x, contact.y, 80, WHITE, 1 - k)
    })
  }
  Kit.sparks(g, T, x, y, 12, 1, '#ffe8a0', 34)
  g.restore()
}

export const grobraxUlt = {
  ult: {
    line: 'Загадывайте, отбиваю!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.35,
    sfx: [
      [0.15, 'glint'],
      [0.62, 'crit'],
      [0.68, 'whoosh'],
    ],
    act: strikeTheStar,
  },
} satisfies Partial<Kit.HeroFilms>
