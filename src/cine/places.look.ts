// Every place and prop of the cut-scenes, as a finished frame shows it.
import { WIDE_SHIFT, WIDE_W } from '../art/numbers.ts'
import type { Looks, Painting } from '../look.ts'
import { type BackdropOptions, BG } from './backdrops.ts'
import { dither } from './kit/pictures.ts'
import * as Kit from './kit.ts'
import type { ShotPainter } from './shots.ts'
import { lookFor, stage } from './stage.ts'

/**
 * Each name picks a painter in BG, and the options go to it as they stand. The label comes from
 * the same entry, so a new variant needs only a line here.
 */
const PLACES: readonly (readonly [name: string, o?: BackdropOptions])[] = [
  ['space', { planet: { x: 250, y: 170, r: 70 }, station: { x: 110, y: 90 } }],
  ['space', { tint: 'queklim', planet: { x: 90, y: 130, r: 50, kind: 'blue' }, station: { x: 230, y: 100, s: 0.8, hit: true } }],
  ['station'],
  ['station', { kind: 'platform' }],
  ['station', { kind: 'vault' }],
  ['station', { kind: 'control', alert: true }],
  ['station', { kind: 'tumrabet', fire: true }],
  ['parlor', { planet: true }],
  ['parlor', { moving: true }],
  ['parlor', { moving: true, warp: true }],
  ['snow', { ruins: true }],
  ['snow', { wall: true }],
  ['snow', { wall: true, storm: true }],
  ['city'],
  ['city', { night: true, fort: true }],
  ['city', { sun: true, monument: true }],
  ['fort', { voice: [160, 100] }],
  ['hotel'],
  ['hotel', { night: true }],
  ['alley'],
  ['under'],
  ['under', { kind: 'clinic' }],
  ['under', { kind: 'hotel' }],
  ['mine'],
  ['rivet'],
  ['rivet', { kind: 'orphan' }],
  ['rivet', { kind: 'factory' }],
  ['workshop'],
  ['front'],
  ['hill'],
  ['hill', { summit: true }],
  ['void', { shards: ['city', 'snow', 'ice', 'fire'] }],
  ['void', { amber: 0.7, eye: 0.9 }],
  ['panel'],
  ['panel', { kind: 'freeze' }],
  ['panel', { kind: 'founding' }],
]

/**
 * Wraps a painter for either width. The shift holds for the painting alone and is undone before
 * the dither. As restore does not bring back _wide, a plain property of the context, each paint
 * sets it, to false as well.
 */
const frame =
  (wide: boolean, paint: (g: CanvasRenderingContext2D, t: number) => void): Painting['paint'] =>
  (g, time) => {
    g._wide = wide
    g.save()
    if (wide) g.translate(WIDE_SHIFT, 0)
    paint(g, time)
    g.restore()
    dither(g)
  }

/**
 * In a label, an option that is true or an object shows its key, and another shows its value: the
 * second entry reads "space queklim planet station", and the void with amber and eye reads "void
 * 0.7 0.9". The backdrop's clock runs 2 seconds ahead of the painting's, so a still at 0 shows the
 * place at second 2.
 */
const places = (wide: boolean) => () =>
  PLACES.map(([name, o = {}]) => ({
    label: [
      name,
      ...Object.entries(o).map(([key, value]) => (value === true ? key : typeof value === 'object' ? key : value)),
    ].join(' '),
    size: [wide ? WIDE_W : Kit.LW, Kit.LH] as const,
    paint: frame(wide, (g, t) => BG[name](g, 2 + t, o)),
  }))

/**
 * Each paint gets a new stage, set to that paint's time. Space goes down first, as a backdrop laid
 * later would cover the prop.
 */
const picture = (label: string, paint: ShotPainter) => ({
  label,
  size: [Kit.LW, Kit.LH] as const,
  paint: frame(false, (g, t) => {
    const S = stage(g, undefined, t)
    S.bg('space', t)
    paint(S)
  }),
})

export default {
  places: places(false),
  'places-wide': places(true),
  props: () => [
    picture('expressSide', (S) => Kit.expressSide(S, 240, 120)),
    picture('engine', (S) => Kit.engine(S, 160, 220, { s: 0.8 })),
    picture('engine, one arm lost', (S) => Kit.engine(S, 160, 220, { s: 0.8, noLeft: true, armR: 1.6 })),
    picture('capsule', ({ g, T }) => {
      Kit.capsule(g, 110, 200, lookFor('grobrax'), T)
      Kit.capsule(g, 210, 200, lookFor('dashas'), T, 1)
    }),
    picture('actors', (S) => {
      S.fig('quainyk', 60, 200)
      S.fig('lablun', 130, 200, { flip: true, tint: '#ff8040', ta: 0.4 })
      S.fig('dashas', 210, 220, { k: 2, rot: 0.1 })
      S.sprite('quainyk', 'down', 0, 280, 200)
      S.sprite('lablun', 'left', 1, 300, 200)
    }),
    picture('drones', (S) => {
      // Each drone's clock is a second ahead of its left neighbour's, so one frame shows five
      // moments of the motion.
      for (let i = 0; i < 5; i++) Kit.drone(S, 60 + 50 * i, 100 + 10 * (i % 2), { t: S.T + i })
    }),
  ],
} satisfies Looks
