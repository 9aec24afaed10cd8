// Vaglol flies a kite under the hall's lamps, and directs the visitors like a runway.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

// Stages her turn in the spotlight as three cuts: flying a kite, directing the crowd and a closing
// pose. The table here sets the length and sounds of each, and the tables at the end tie the same
// three keys to painters and spoken lines. Within a painter `t` drives what happens once, such as
// the climb or the queue forming, and `T` what keeps swinging. The kite prop is shared by the
// first and last cuts.
Kit.CUTS.vaglol = {
  brief: 'traffic',
  jury: 'pose',
  beats: scene({
    kite: `${Kit.BAR}: 0.1 whoosh, 0.6 whoosh, 1.1 cheer`,
    traffic: `${Kit.BAR / 2}: 0.05 swing, 0.3 swing, 0.55 confirm`,
    pose: `${Kit.BAR / 2}: 0.05 whoosh, 0.3 buff, 0.5 star4`,
  }),
}

const { eOut, hx, lerp, poly, rect, rgba, seg, addGlow } = Kit
const { cos, PI, sin } = Math
const ORANGE = '#ff8a2a'

/** An orange kite around the point, with bows on its tail. */
const kite = Kit.prop(
  (g, _, t) => {
    poly(g, ORANGE, [0, -17, 12, 0, 0, 17, -12, 0])
    poly(g, '#ffd060', [0, -17, 12, 0, 0, 0])
    for (const side of [-1, 1]) poly(g, '#b84a10', [5 * side, -10, 13 * side, -13, 9 * side, -4])
    for (let i = 0; i < 4; i++) {
      // The tail swings as 4 * t, so it repeats after PI / 2, the prop's `loop`. With another
      // speed here the loop must change too, or the tail would jump at the seam.
      const x = 4 * sin(4 * t + i)
      for (const side of [-1, 1])
        poly(g, i % 2 ? '#ffd060' : '#e8384a', [x, 22 + 7 * i, x + 4 * side, 19 + 7 * i, x + 4 * side, 25 + 7 * i])
    }
  },
  { loop: PI / 2 },
)

const swaying = (T: number): number => 0.15 * sin(2 * T)

function fly(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0, 1))
  // One point for both kite and string, so the string follows wherever the kite drifts.
  const at = { x: lerp(110, 230, up) + 12 * sin(1.5 * T), y: lerp(150, 50, up) }
  Kit.hallShot(S, () => {
    Kit.lighter(g, () => {
      for (let i = 0; i < 4; i++) {
        // The four streaks are a quarter of a cycle apart. Each has faded to nothing by x = 320,
        // so its jump back to -40 isn't seen.
        const k = (0.5 * T + i / 4) % 1
        rect(g, rgba('#a8d8f4', 1 - k), 360 * k - 40, 60 + 20 * i, 40, 1)
      }
    })
    for (const [i, id] of ['shozhim', 'blipefor', 'klidryfax'].entries())
      Kit.guest(S, Kit.lookOf(id, S.game, false), 170 + 50 * i, 0.54, { tint: '#0a0818', ta: 0.4 })
    Kit.guest(S, hero, 96, 0.62, {
      holds(hand) {
        g.beginPath()
        g.moveTo(hand.x, hand.y)
        // The string ends 16 below the kite's centre, inside its body, whose lower tip is at 17 *
        // 1.5 = 25.5. The kite is drawn afterwards and covers the end.
        g.quadraticCurveTo((hand.x + at.x) / 2, at.y + 60, at.x, at.y + 16)
        g.strokeStyle = '#fff4dc'
        g.lineWidth = 1
        g.stroke()
      },
    })
    kite(S, at.x, at.y, { s: 1.5, rot: swaying(T) })
  })
}

/** A light of the ground crew, held at the point. */
const baton = Kit.thing((g) => {
  rect(g, '#2c2638', -2, -4, 4, 10)
  rect(g, ORANGE, -2, -24, 4, 20)
})

const CROWD = ['shozhim', 'pugrigre', 'blipefor', 'klidryfax']

function traffic(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const ordered = eOut(seg(t, 0.25, 0.6))
  Kit.hallShot(S, () => {
    for (const [i, id] of CROWD.entries()) {
      // The scattered places depend on the index and not on time, so nobody jitters before the
      // order comes. From 0.25 to 0.6 they slide into a row at 140, 186, 232 and 278.
      const x = lerp(150 + 140 * hx(i, 1, 9), 140 + 46 * i, ordered)
      Kit.guest(S, Kit.lookOf(id, S.game, true), x, 0.54, {}, lerp(219 + 10 * hx(i, 2, 9), 224, ordered))
      // The exact comparison keeps the green lights off until the row is complete, so the easing
      // has to end at precisely 1.
      if (ordered === 1) addGlow(g, x, 236, 8, '#5aff8a', 1)
    }
    const swing = 0.5 * sin(10 * T)
    Kit.guest(S, hero, 70, 0.62, {
      hands: [-1, 1],
      holds(...hands) {
        for (const [i, { x, y }] of hands.entries()) {
          // The batons mirror each other. At a swing of 0.5 they stand almost upright at -0.1 and
          // 0.1, and at -0.5 they are spread to -1.1 and 1.1.
          baton(S, x, y, 1, (i ? 0.6 : -0.6) + (i ? -swing : swing))
          addGlow(g, x, y - 12, 10, ORANGE, 0.8)
        }
      },
    })
  })
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { t, T } = S
  const spread = eOut(seg(t, 0, 0.4))
  Kit.poseShot(S, hero, ORANGE, {
    behind() {
      for (let i = 0; i < 5; i++) {
        // Five kites, 36 degrees apart, start on the upper half of an ellipse, since y grows
        // downwards, and then circle slowly with T. The first begins at the far left.
        const angle = PI * (1 + i / 5) + 0.4 * T
        const [x, y] = [130 + 130 * spread * cos(angle), 130 + 70 * spread * sin(angle)]
        // Each kite gets a slightly later time and another sway, so the tails don't wave in
        // unison.
        kite(S, x, y, { s: 0.9, t: T + 0.2 * i, rot: swaying(T + i) })
      }
    },
  })
}

// The keys must match the beats above. The first painter is called `fly` because `kite` is already
// the prop.
Kit.PAINTERS.vaglol = { kite: fly, traffic, pose }
Kit.CUT_LINES.vaglol = {
  kite: 'Лампы жёлтые? Значит, разгон!',
  traffic: 'Очередь, взлёт разрешаю!',
  pose: 'Права отобрали. Змеев не нашли.',
}
Kit.QUOTES.vaglol = 'За кулисами красная лампа. Не сигнал, это она меня узнала.'
