// Vaglol flies a kite under the hall's lamps, and directs the visitors like a runway.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.vaglol = {
  brief: 'traffic',
  jury: 'pose',
  beats: scene({
    kite: `${Kit.BAR}: 0.1 whoosh, 0.6 whoosh, 1.1 cheer`,
    traffic: `${Kit.BAR / 2}: 0.05 swing, 0.3 swing, 0.55 confirm`,
    pose: `${Kit.BAR / 2}: 0.05 whoosh, 0.3 buff, 0.5 star4`,
  }),
}

const { ell, eOut, hx, lerp, path, poly, rect, rgba, seg, shine } = Kit
const { cos, PI, sin } = Math
const ORANGE = '#ff8a2a'

function bow(g: Kit.Context, x: number, y: number, col: string): void {
  for (const side of [-1, 1]) poly(g, col, [x, y, x + 5 * side, y - 3, x + 5 * side, y + 3])
  rect(g, '#fff4dc', x - 0.8, y - 1, 1.6, 2)
}

/** An orange kite around the point with four bows on its tail, which the wind may lift. */
const kite = Kit.prop(
  (g, { wind = 0 }: { wind?: number }, t) => {
    const turn = 2 * PI * t
    const tail = [0, 1, 2, 3, 4].flatMap((i) => [
      (i ? 4 * (1 - wind) * sin(turn + i) : 0) + 9 * wind * i,
      16 + (7 - 5 * wind) * i + 3 * wind * sin(turn - i),
    ])
    path(g, '#fff4dc', 1, tail)
    for (const side of [-1, 1]) poly(g, '#b84a10', [5 * side, -9, 15 * side, -10, 9 * side, -3])
    poly(g, ORANGE, [0, -17, 12, 0, 0, 17, -12, 0])
    poly(g, '#ffd060', [0, -17, 12, 0, 0, 0])
    poly(g, '#e05c14', [0, 0, 0, 17, -12, 0])
    path(g, '#7a2c08', 1, [0, -17, 0, 17])
    path(g, '#7a2c08', 1, [-12, 0, 12, 0])
    // An eye on either side of the stick.
    for (const x of [-4, 4]) {
      ell(g, '#fff4dc', x, -4, 2.4, 2.4)
      rect(g, '#3a1408', x - 0.5, -5, 1.5, 2)
    }
    for (let i = 1; i < 5; i++) bow(g, tail[2 * i], tail[2 * i + 1], i % 2 ? '#e8384a' : '#ffd060')
  },
  { loop: 1 },
)

const swaying = (T: number): number => 0.15 * sin(2 * T)

/** Leaning back against the pull of a string. */
const PULLING = Kit.poseOf([-13, 2, [44, 108], [64, 118], [-24, -10], [26, 4]], 'pulls a string')
const POINTING = Kit.poseOf([-3, 2, [-34, -128], [78, 88], [-12, -4], [13, 2]], 'points along a row')

/** A string that sags between two points. */
function cord(g: Kit.Context, from: Kit.Point, to: Kit.Point, sag: number): void {
  const points = Array.from({ length: 11 }, (_, i) => [
    lerp(from.x, to.x, i / 10),
    lerp(from.y, to.y, i / 10) + sag * sin((PI * i) / 10),
  ]).flat()
  path(g, rgba('#fff4dc', 0.9), 1, points)
}

function fly(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0, 1))
  Kit.hallShot(S, () => {
    for (let i = 0; i < 4; i++) {
      const k = (0.5 * T + i / 4) % 1
      const x = lerp(-90, 380, k)
      Kit.lighter(g, () =>
        path(g, rgba('#a8d8f4', 0.8 * (1 - k)), 1.5, [x, 62 + 20 * i, x + 24, 60 + 20 * i, x + 44, 62 + 20 * i]),
      )
    }
    for (const [i, id] of ['shozhim', 'blipefor', 'klidryfax'].entries()) {
      const glad = seg(t, 1.1, 1.2)
      Kit.guest(S, Kit.lookOf(id, S.game, false), 178 + 48 * i, 0.54, {
        hop: 5 * glad * Math.abs(sin(11 * t + i)),
        pose: glad === 1 ? (['cheer', 'lift', 'open'] as const)[i] : 'stand',
        flip: true,
        tint: '#0a0818',
        ta: 0.4 * (1 - glad),
      })
    }
    const at = { x: lerp(122, 214, up) + 8 * sin(1.5 * T), y: lerp(140, 36, up) }
    Kit.guest(S, hero, 76, 0.66, {
      pose: PULLING,
      v: { mood: 'smile', mouth: 'open' },
      hands: [-1, 1],
      holds(...hands) {
        for (const hand of hands) cord(g, hand, { x: at.x - 1, y: at.y + 4 }, 14)
      },
    })
    kite(S, at.x, at.y, { s: 1.3, wind: 1, rot: swaying(T) })
  })
}

/** A light of the ground crew, held at the point. */
const baton = Kit.thing((g) => {
  rect(g, '#2c2638', -2.5, -4, 5, 12)
  rect(g, ORANGE, -3, -30, 6, 26)
  rect(g, '#fff0c0', -1, -29, 2, 24)
  for (const y of [-12, -22]) rect(g, '#b84a10', -3, y, 6, 1)
  shine(g, 0, -18, 24, ORANGE, 0.8)
})

const CROWD = ['shozhim', 'pugrigre', 'blipefor', 'klidryfax']

function traffic(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const ordered = eOut(seg(t, 0.25, 0.6))
  Kit.hallShot(S, () => {
    const people = CROWD.map((id, i) => ({
      id,
      x: lerp([226, 168, 286, 196][i], 148 + 46 * i, ordered),
      y: lerp(220 + 9 * hx(i, 2, 9), 224, ordered),
      i,
    })).sort((a, b) => a.y - b.y || a.i - b.i)
    for (const { id, x, y, i } of people) {
      if (ordered === 1) shine(g, x, 224, 18, '#5aff8a', 0.8)
      const lost = ordered < 0.1 && i % 2 === 0
      Kit.guest(S, Kit.lookOf(id, S.game, true), x, 0.54, { hop: Kit.bounce(t, ordered, 4), flip: lost }, y)
      if (ordered < 0.1) Kit.mark(g, '?', x + 2, 62 + 6 * (i % 2), 22, '#d8dce8')
    }
    const swing = 0.5 * sin(10 * T)
    Kit.guest(S, hero, 62, 0.66, {
      // When all stand in a row, one points along it.
      pose: ordered === 1 ? POINTING : swing > 0 ? 'cheer' : 'open',
      v: { mood: 'cool' },
      hands: [-1, 1],
      holds(left, right) {
        baton(S, left.x, left.y, 1, ordered < 1 ? -0.6 - swing : -0.3)
        baton(S, right.x, right.y, 1, ordered < 1 ? 0.6 + swing : 1.5)
      },
    })
  })
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const spread = eOut(seg(t, 0, 0.4))
  const reel = { x: 262, y: lerp(290, 122, spread) }
  const kites = Array.from({ length: 5 }, (_, i) => {
    const angle = PI * (1.07 + 0.18 * i) + 0.1 * sin(0.8 * T + i)
    return { x: 140 + 126 * spread * cos(angle), y: 126 + 92 * spread * sin(angle), i }
  })
  Kit.poseShot(S, hero, ORANGE, {
    v: { mood: 'cool' },
    behind() {
      for (const at of kites) cord(g, reel, { x: at.x, y: at.y + 6 }, 12)
      for (const { x, y, i } of kites) kite(S, x, y, { s: 1.05, t: T + 0.2 * i, rot: swaying(T + i) })
    },
    before() {
      ell(g, '#5a3420', reel.x, reel.y - 12, 7, 4)
      ell(g, '#fff4dc', reel.x, reel.y - 13, 6, 3)
      Kit.grip(g, reel.x, reel.y, hero)
    },
  })
}

Kit.PAINTERS.vaglol = { kite: fly, traffic, pose }
Kit.CUT_LINES.vaglol = {
  kite: 'Лампы жёлтые? Значит, разгон!',
  traffic: 'Очередь, взлёт разрешаю!',
  pose: 'Права отобрали. Змеев не нашли.',
}
Kit.QUOTES.vaglol = 'За кулисами красная лампа. Не сигнал, это она меня узнала.'
