// Grobrax with the bat: a falling star struck back into the sky, and a batter's swing at the foes.
import * as Kit from '../../kit.ts'

/**
 * Draws two films frame by frame. Each act works out the whole picture from the stage's t and T
 * and keeps nothing between frames, so any moment can be drawn by itself. The exported table ties
 * each act to its spoken line and sound cues. Cue times are typed by hand beside the times inside
 * the acts, so the two have to be moved together. Within an act, later calls paint over earlier
 * ones.
 */
const { arc, backdrop, eIn, eOut, FLOOR, glow, hero, hx, lerp, lighter, line, rgba, ring, seg, star5 } = Kit
const WHITE = '#ffffff'
const TRAIL = '#ffe7a0'
const STAR = '#fff2b0'

/** Where the batter stands, and the bat's length. */
const [HOME, GROUND, BAT] = [92, 208, 62]
/** When the star reaches the foes. */
const BURST = 0.98

function strikeTheStar(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  // The meeting of bat and star. The crit cue at 0.62 repeats this number, and the swing ends 0.02
  // later so that the bat is still moving as they touch.
  const hit = 0.62
  const swing = eOut(seg(t, 0.5, hit + 0.02))
  // The picture holds its breath as they meet.
  const held = Kit.during(t, hit, hit + 0.07)
  const him = { s: 0.86, pose: Kit.between('raise', 'strike', swing), v: { mood: 'serious' } } as const
  const reach = Kit.handOf(S, P.look, HOME, GROUND, { k: 2, s: 0.86, pose: 'strike' })
  // Taken from the hand in the finished strike pose, not the present one, so the meeting point
  // stays put while the arm is still swinging.
  const contact = { x: reach.x + BAT, y: reach.y - 6 }
  const hand = Kit.handOf(S, P.look, HOME, GROUND, { k: 2, ...him })
  // Both flights are measured from the contact point. Before the hit, way falls from 1 to 0 and
  // brings the star down from the sky; afterwards it rises from 0 to 1 towards the foes. The
  // second flight starts at 0.69, so from 0.62 to 0.69 way is 0 and the star hangs on the bat.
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
  Kit.placed(g, hand.x, hand.y, 0, 1.5, () => Kit.bat(g, 0, 0, lerp(-2.95, -0.08, swing)))
  lighter(g, () => {
    if (t > 0.5) {
      const left = 1 - seg(t, hit, 0.95)
      // The way of the bat's tip, once it is past his head.
      const [from, reached] = [-1.2, lerp(-2.5, -0.06, swing)]
      const [across, high] = [contact.x - HOME - 18, 106]
      // Halfway through the swing reached is -1.28, still short of -1.2, so no trail is drawn yet.
      if (reached > from) {
        arc(g, rgba(TRAIL, left / 2), 14, HOME + 18, contact.y + 6, across, high, from, reached)
        arc(g, rgba(WHITE, left), 4, HOME + 18, contact.y + 6, across, high, from + 0.3, reached)
      }
    }
    for (let i = 0; i < 6 && t >= hit; i++) {
      // Six strokes start at the star and reach 15% to 75% of the way back to the bat. They
      // overlap, which makes the tail thickest and brightest near the star.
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
      // Nine splinters stand 0.7 radians apart, from 0.3 to 5.9, nearly a full circle. They shrink
      // to nothing at 1.35, where the film's d also ends.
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

function battersSwing(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = Kit.mainFoe(P)
  // He steps up to 80 short of the main foe but never beyond 96: a foe at 150 stops him at 70, one
  // at 200 at 96.
  const x = lerp(66, Math.min(96, main.x - 80), eOut(seg(t, 0.3, 0.42)))
  const swing = eOut(seg(t, 0.38, 0.5))
  const after = seg(t, 0.75, 1)
  const cocked = -2.3
  const swung = lerp(cocked, 0.4, swing)

  backdrop(S, P, 0.55, '#08060e')
  Kit.felling(S, P, 0.48)
  if (t > 0.3 && t < 0.5) Kit.speedLines(g, T, main.x, main.y - 30, 26, WHITE, 0.35, 50)
  const pose = t < 0.42 ? 'raise' : t < 0.8 ? 'strike' : 'proud'
  const hand = Kit.standing(S, P, x, 0.78, { pose, v: t > 0.38 && t < 0.8 ? { mouth: 'open' } : undefined })
  // The bat's angle is looked up by pose and so jumps with it; the smooth sweep comes from the arc
  // drawn below.
  Kit.placed(g, hand.x, hand.y, 0, 1.2, () => Kit.bat(g, 0, 0, { raise: -2.5, strike: -0.3, proud: -1.2 }[pose]))
  Kit.hitAll(g, P, t, 0.48, 0.04, 'phys')
  lighter(g, () => {
    if (swing > 0) arc(g, rgba(TRAIL, 0.6 * (1 - seg(t, 0.45, 0.7))), 6, x + 6, 122, 50, 50, cocked, swung)
    const k = seg(t, 0.48, 0.8)
    if (k > 0) ring(g, rgba(WHITE, 1 - k), 2, main.x, main.y - 0.4 * main.s, lerp(10, 100, k))
  })
  if (after > 0) {
    star5(g, x + 30, 94 - 6 * after, 3 + 2 * Math.sin(Math.PI * after), 4 * T, rgba(STAR, 1 - 0.6 * after))
    for (let mote = 0; mote < 10; mote++) {
      const risen = after * (10 + 30 * hx(mote, 2, 8))
      Kit.rect(
        g,
        rgba('#c8c0b0', 0.7 * (1 - after)),
        Math.round(x - 30 + 160 * hx(mote, 1, 8)),
        Math.round(FLOOR - 4 - risen),
        2,
        2,
      )
    }
  }
  Kit.vignette(g, 0.35)
}

export const grobrax: Kit.HeroFilms = {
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
  skill: {
    line: 'Моя подача!',
    d: 1,
    sfx: [
      [0.02, 'step'],
      [0.4, 'swing'],
      [0.5, 'crit'],
    ],
    act: battersSwing,
  },
}
