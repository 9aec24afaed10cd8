// The places of the cut-scenes: a still picture that is painted once, under light and weather that move.
import type { Context } from '../art/canvas.ts'
import { hx, LH, LW, rgba } from '../art/numbers.ts'
import { glow, lighter, poly, rect, ring, vgrad } from '../art/shapes.ts'
import { bamos, embers, glitch, hStreaks, snowfall, speedLines, stars } from './kit/effects.ts'
import { bgLayer, SPARE } from './kit/pictures.ts'
import { daylight } from './kit/prop.ts'
import { planet } from './props/planet.ts'
import { kaiskynStation } from './props/vehicles.ts'
import { amberWall, memoryShard, storyPanel, taihaithEye } from './props/visions.ts'
import { cityStreet } from './sets/city.ts'
import type { PlaceLight } from './sets/finish.ts'
import { fortHall, hotelLobby, parlorRoom, workshopRoom } from './sets/interiors.ts'
import { kemrith } from './sets/kemrith.ts'
import { alleyWay, frontLine, hillSlope, snowField } from './sets/outdoors.ts'
import { stationRoom } from './sets/station.ts'
import { mineCave, underworld } from './sets/underground.ts'

/** What a backdrop can be told; each reads what concerns it. */
export interface BackdropOptions {
  /** Which room or view of the place. */
  readonly kind?: string
  /** Pixels by which the picture is moved to the left. */
  readonly pan?: number
  /**
   * Read by `city` and `hotel`. In `city` it is asked before `sun` when the picture and the light
   * are chosen.
   */
  readonly night?: boolean
  readonly sun?: boolean
  readonly storm?: boolean

  /** `space`: another palette, the stars' speed, and what floats there. */
  readonly tint?: string
  /**
   * Multiplied by the time to give the stars' shift, so it is a speed, and 0 keeps them in place.
   */
  readonly drift?: number
  /** `parlor` shows the planet in its windows when this is set. */
  readonly planet?: boolean | { readonly x: number; readonly y: number; readonly r: number; readonly kind?: string }
  readonly station?: { readonly x: number; readonly y: number; readonly s?: number; readonly hit?: boolean }

  /** `station`: the strength of the vault's orb, an alarm, a fire. */
  readonly orb?: number
  readonly alert?: boolean
  /**
   * With both `alert` and `fire` set, both are painted, but people stand in the light of the fire.
   */
  readonly fire?: boolean

  /** `parlor`: the train runs, or jumps. */
  readonly moving?: boolean
  /**
   * Independent of `moving`: the jump is painted over whatever the windows show already.
   */
  readonly warp?: boolean

  /** `snow`: the city wall, rubble. `city`: the fortress, the monument. */
  readonly wall?: boolean
  readonly ruins?: boolean
  readonly fort?: boolean
  readonly monument?: boolean

  /** `fort`: where a voice comes from. */
  readonly voice?: readonly [x: number, y: number]
  /**
   * Read by `hill`, not by `fort`: it chooses another picture, adds the orb and thins the snow.
   */
  readonly summit?: boolean

  /** `void`: the strength of the amber and of the eye, and the memories that float in it. */
  readonly amber?: number
  /**
   * At 0 neither amber nor eye is painted. When both are above 0, the eye decides the light.
   */
  readonly eye?: number
  /**
   * The place in the list goes to the painter along with the name, so reordering the names changes
   * what each shard is given.
   */
  readonly shards?: readonly string[]

  /** `meadow`: the castle on the hill and the town are there unless false; where its pond lies. */
  readonly castle?: boolean
  readonly walls?: boolean
  readonly pond?: readonly [x: number, y: number]
}

/** Fills the whole stage for a time in seconds, and tells what light people stand in there. */
export type Backdrop = (g: Context, t: number, o: BackdropOptions) => PlaceLight | undefined

/** A veil over the whole place, and over the little more of it that shows while the stage shakes. */
const veil = (g: Context, hex: string, a: number): void => rect(g, rgba(hex, a), -SPARE, -SPARE, LW + 2 * SPARE, LH + 2 * SPARE)

/** A glow at each of several points. */
function glows(
  g: Context,
  points: readonly (readonly [number, number])[],
  r: number,
  col: string,
  a: (i: number) => number,
): void {
  for (const [i, [x, y]] of points.entries()) glow(g, x, y, r, col, a(i))
}

/** The one light of each place. */
const LIGHTS = {
  station: { at: [160, 70], colour: '#8ac0ff', reach: 130, shadow: '#3a4078', depth: 0.6 },
  vault: { at: [160, 96], colour: '#b08aff', reach: 130, shadow: '#3a3078', depth: 0.5 },
  parlor: { at: [160, 60], colour: '#ffc070', reach: 150, shadow: '#4a1a30', depth: 0.6 },
  snow: { at: [70, 60], colour: '#fff0d0', reach: 130, shadow: '#7a8cc0', depth: 0.6 },
  wall: { at: [232, 128], colour: '#ffd8a0', reach: 140, shadow: '#6a7ab4', depth: 0.7 },
  day: { at: [160, 100], colour: '#fff0d8', reach: 150, shadow: '#5a6498', depth: 0.66 },
  sun: { at: [250, 40], colour: '#e0a060', reach: 110, shadow: '#b0708a', depth: 0.55 },
  night: { at: [160, 150], colour: '#ffcf90', reach: 130, shadow: '#38406e', depth: 0.6 },
  fort: { at: [160, 60], colour: '#ffe0a0', reach: 120, shadow: '#3c3a70', depth: 0.7 },
  lobby: { at: [160, 40], colour: '#ffc880', reach: 130, shadow: '#6a3a50', depth: 0.72 },
  lobbyNight: { at: [160, 40], colour: '#ffb870', reach: 110, shadow: '#3a2444', depth: 0.6 },
  alley: { at: [160, 110], colour: '#f0a0ff', reach: 150, shadow: '#3a2a78', depth: 0.5 },
  under: { at: [160, 120], colour: '#ffb060', reach: 140, shadow: '#3c2030', depth: 0.7 },
  inside: { at: [150, 44], colour: '#ffc070', reach: 120, shadow: '#4c2a38', depth: 0.74 },
  mine: { at: [165, 110], colour: '#70ccff', reach: 140, shadow: '#3a3058', depth: 0.5 },
  kemrith: { at: [168, 60], colour: '#ffb870', reach: 150, shadow: '#2c3058', depth: 0.55 },
  factory: { at: [254, 148], colour: '#ff9a50', reach: 150, shadow: '#3c3464', depth: 0.62 },
  workshop: { at: [110, 44], colour: '#ffc880', reach: 130, shadow: '#4a3044', depth: 0.7 },
  front: { at: [160, 120], colour: '#ffb0c8', reach: 150, shadow: '#4a4078', depth: 0.6 },
  hill: { at: [160, 40], colour: '#b0dcff', reach: 150, shadow: '#3a4684', depth: 0.6 },
  /** What people stand in where no room is lit: beside a planet, among stars, before an alarm, a fire, amber or the eye in it. */
  space: { at: [250, 60], colour: '#b8d8ff', reach: 130, shadow: '#141a40', depth: 0.7 },
  nebula: { at: [70, 60], colour: '#a898ff', reach: 130, shadow: '#141a40', depth: 0.7 },
  alarm: { at: [300, 20], colour: '#ff5a60', reach: 130, shadow: '#3a1440', depth: 0.6 },
  fire: { at: [30, 150], colour: '#ff9a50', reach: 130, shadow: '#3a2048', depth: 0.65 },
  void: { at: [250, 40], colour: '#8a9aff', reach: 130, shadow: '#0c1030', depth: 0.7 },
  amber: { at: [160, 60], colour: '#ffc860', reach: 150, shadow: '#4a2408', depth: 0.6 },
  eye: { at: [160, 100], colour: '#ffd890', reach: 130, shadow: '#2a1408', depth: 0.65 },
  panel: { at: [160, 40], colour: '#ffd8a0', reach: 130, shadow: '#3a2a48', depth: 0.5 },
} satisfies Record<string, PlaceLight>

/**
 * The sky is kept as a picture, while stars, planet and station are painted anew for each frame,
 * in that order, so the station lies in front of the planet.
 */
function space(g: Context, t: number, { tint = '', drift = 0, planet: globe, station: base }: BackdropOptions): PlaceLight {
  // The key has to name whatever the painter reads from the options, here the tint alone;
  // otherwise one palette's picture would serve for another.
  bgLayer(g, `space|${tint}`, (own) => {
    const snowy = tint === 'queklim'
    vgrad(own, 0, LH, [
      [0, '#02030c'],
      [0.55, snowy ? '#0c1830' : '#0a0f2c'],
      [1, snowy ? '#1a2a48' : '#1c1238'],
    ])
    glow(own, 70, 60, 130, '#4a2a8a', 0.32)
    glow(own, 250, 170, 150, '#1a4a8a', 0.28)
    glow(own, 190, 90, 90, '#6a3aa0', 0.18)
  })
  stars(g, t, 170, 7, 1, LH, drift * t)
  // A plain `true` has no position and paints nothing here; that form is meant for `parlor`.
  if (typeof globe === 'object') planet(g, globe.x, globe.y, globe.r, globe.kind ?? 'queklim', t)
  if (base) kaiskynStation(daylight(g, t), base.x, base.y, { s: base.s, hit: base.hit, grows: true })
  // The light comes from the planet's side: with the globe right of the middle it stands at x 250.
  // A globe on the left, or none at all, gives the light at x 70.
  return typeof globe === 'object' && globe.x > LW / 2 ? LIGHTS.space : LIGHTS.nebula
}

/**
 * Lamps, orb and screens subtract `pan`, to stay on the painted room as it moves. The alarm and
 * the fire don't, so they keep their place on the stage.
 */
function station(g: Context, t: number, { kind = 'hall', pan = 0, orb = 1, alert, fire }: BackdropOptions): PlaceLight {
  // `pan` is handed over beside the key and not in it, so one picture serves for all positions of
  // a moving view.
  bgLayer(g, `station|${kind}`, (own) => stationRoom(own, kind), pan)
  if (kind === 'hall' || kind === 'platform') {
    lighter(g, () => {
      for (let i = 0; i < 5; i++) glow(g, 32 + 64 * i - pan, 24, 22, '#b8d8ff', 0.18)
    })
  }
  if (kind === 'vault') {
    if (orb > 0) bamos(g, 160 - pan, 96, 10, t, orb)
    for (let i = 0; i < 4; i++) {
      // Four screens stand 60 apart, at x 70, 130, 190 and 250 before panning, with y going 52,
      // 70, 52, 70.
      const [x, y] = [70 + 60 * i - pan, 52 + 18 * (i % 2)]
      rect(g, rgba('#ff5ac8', 0.18 + 0.08 * Math.sin(3 * t + i)), x, y, 34, 22)
      // Adding `i` to the time and to the last number keeps the four screens from flickering
      // alike.
      glitch(g, t + i, x, y, 34, 22, 0.25, i + 2)
    }
  }
  if (kind === 'control') {
    for (let i = 0; i < 6; i++) rect(g, rgba('#5af0ff', 0.25 + 0.2 * Math.sin(4 * t + 1.7 * i)), 48 + 40 * i - pan, 186, 26, 3)
  }
  if (alert) {
    // The strength swings between 0.02 and 0.26, so a trace of red stays between the pulses.
    veil(g, '#ff2030', 0.14 + 0.12 * Math.sin(5 * t))
    lighter(g, () => {
      // One swing serves both lamps with opposite signs: at its height of 12 they stand at x 32
      // and 288, at its lowest at 8 and 312.
      const swing = 12 * Math.sin(4 * t)
      glow(g, 20 + swing, 20, 60, '#ff3040', 0.45)
      glow(g, 300 - swing, 20, 60, '#ff3040', 0.45)
    })
  }
  if (fire) {
    embers(g, t, 40, 5, 0, LW, LH, '#ff8a3a')
    lighter(g, () => {
      glow(g, 30, 220, 70, '#ff6020', 0.4 + 0.1 * Math.sin(9 * t))
      glow(g, 290, 225, 60, '#ff7030', 0.35)
    })
  }
  // The order is the rule: fire outranks the alarm, and the alarm outranks the vault's own light.
  return fire ? LIGHTS.fire : alert ? LIGHTS.alarm : kind === 'vault' ? LIGHTS.vault : LIGHTS.station
}

/**
 * The room is painted first and the sky is then laid into its windows through a clip. `planet`
 * counts only as yes or no here; a position given in it isn't used.
 */
function parlor(g: Context, t: number, { moving, warp, planet: snowy }: BackdropOptions): PlaceLight {
  bgLayer(g, 'parlor', parlorRoom)
  // One sky lies behind the three windows.
  g.save()
  // All three openings go into one path before the clip, so a star or streak that passes from one
  // window to the next is hidden by the wall between them.
  g.beginPath()
  for (const left of [18, 118, 218]) g.rect(left + 4, 30, 76, 92)
  g.clip()
  rect(g, '#050818', 22, 30, 272, 92)
  if (snowy) for (const left of [18, 118, 218]) planet(g, left + 40, 80, 26, 'queklim', t)
  // The stars creep at 2 even when the train stands, and run at 60 when it moves.
  stars(g, t, 50, 11, 1, LH, (moving ? 60 : 2) * t)
  if (moving) hStreaks(g, t, 14, 3, 220, '#b8d0ff', 0.5, 30, 122)
  // The clip has to end here, or the lamps on the wall between the windows would be cut away.
  g.restore()
  if (warp) {
    for (const left of [18, 118, 218]) {
      // Each window needs its own save and restore, because clips intersect: without the restore,
      // the second window's clip would leave nothing to paint on. Separate clips also keep one
      // window's rays, which start near its own middle, out of the others.
      g.save()
      g.beginPath()
      g.rect(left + 4, 30, 76, 92)
      g.clip()
      speedLines(g, t, left + 40, 76, 30, '#d8f0ff', 0.9, 4)
      lighter(g, () => glow(g, left + 40, 76, 40, '#9ad8ff', 0.5))
      g.restore()
    }
  }
  lighter(g, () => {
    glow(g, 104, 58, 14, '#ffd890', 0.55)
    glow(g, 204, 58, 14, '#ffd890', 0.55)
  })
  return LIGHTS.parlor
}

function snow(g: Context, t: number, o: BackdropOptions): PlaceLight {
  // The letters keep a fixed order, so a wall in a storm is `snow|ws`. `snowField` gets all the
  // options; any further one that it comes to read must join the key too.
  bgLayer(g, `snow|${o.wall ? 'w' : ''}${o.ruins ? 'r' : ''}${o.storm ? 's' : ''}`, (own) => snowField(own, o))
  if (o.wall) lighter(g, () => glow(g, 232, 132, 16, '#ffc860', 0.4 + 0.1 * Math.sin(2 * t)))
  if (o.storm) {
    snowfall(g, t, 260, 4, { speed: 60, wind: 90, streak: true })
    // The veil comes after the flakes, so it pales them along with the field. Its strength moves
    // between 0.12 and 0.24.
    veil(g, '#dfe8f4', 0.18 + 0.06 * Math.sin(1.7 * t))
  } else snowfall(g, t, 120, 4, { speed: 24, wind: 10 })
  return o.wall ? LIGHTS.wall : LIGHTS.snow
}

function city(g: Context, t: number, o: BackdropOptions): PlaceLight {
  const pan = o.pan ?? 0
  // Night is asked first, then sun, and day is what remains. The letter goes both into the key and
  // to the painter.
  const light = o.night ? 'n' : o.sun ? 's' : 'd'
  const key = `city|${light}${o.monument ? 'm' : ''}${o.fort ? 'f' : ''}`
  bgLayer(g, key, (own) => cityStreet(own, light, o), pan)
  lighter(g, () => {
    if (o.night) {
      // The lamp's x is added to the phase, so the four don't waver together.
      for (const x of [40, 132, 228, 300]) glow(g, x - pan, 150, 26, '#ffcf70', 0.5 + 0.06 * Math.sin(3 * t + x))
    }
    if (o.monument) glow(g, 160 - pan, 150, 40, '#7ad8ff', 0.25 + 0.05 * Math.sin(2 * t))
    // This leaves only the painting inside `lighter`; the snowfall and the choice of light below
    // still happen.
    if (!o.sun) return
    glow(g, 250, 40, 130, '#fff0c0', 0.5)
    for (let i = 0; i < 6; i++) {
      // Each beam starts from an unturned stage. Without the restore, the shifts and turns of the
      // six would add up.
      g.save()
      g.translate(250, 40)
      // The beams fan out from the sun at 0.9 to 2 radians, on both sides of straight down (about
      // 1.57), and sway by 0.02.
      g.rotate(0.9 + 0.22 * i + 0.02 * Math.sin(0.5 * t))
      rect(g, rgba('#fff4d0', 0.08), 0, -3, 320, 6)
      g.restore()
    }
  })
  if (!o.sun) snowfall(g, t, 70, 8, { speed: 18, wind: 6 })
  return o.night ? LIGHTS.night : o.sun ? LIGHTS.sun : LIGHTS.day
}

function fort(g: Context, t: number, { voice }: BackdropOptions): PlaceLight {
  bgLayer(g, 'fort', fortHall)
  lighter(g, () => {
    glow(g, 160, 40, 70, '#ffe8b0', 0.3)
    for (let i = 0; i < 8; i++) {
      // A mote takes ten seconds to sink from y 30 to 140, fading from 0.5 to nothing, so its jump
      // back to the top isn't seen. The offset from `hx` depends on `i` alone and spreads the
      // motes over the way.
      const phase = (0.1 * t + hx(i, 2, 8)) % 1
      rect(g, rgba('#fff0c8', 0.5 * (1 - phase)), Math.floor(120 + 80 * hx(i, 3, 8)), Math.floor(30 + 110 * phase), 1, 1)
    }
    if (!voice) return
    for (let i = 0; i < 3; i++) {
      // The rings follow each other a third of a cycle apart, and each grows for 2.5 seconds. At t
      // = 1 the phases are 0.4, 0.73 and 0.07, which gives radii of 34, 54 and 14.
      const phase = (0.4 * t + i / 3) % 1
      ring(g, rgba('#7ad8ff', 0.4 * (1 - phase)), 1, voice[0], voice[1], 10 + 60 * phase)
    }
  })
  return LIGHTS.fort
}

function hotel(g: Context, _t: number, { night }: BackdropOptions): PlaceLight {
  // `!!` turns an option left out into false, so that it gives the day lobby, in agreement with
  // the key's `d`.
  bgLayer(g, `hotel|${night ? 'n' : 'd'}`, (own) => hotelLobby(own, !!night))
  lighter(g, () => glow(g, 160, 26, 60, '#ffd890', night ? 0.25 : 0.45))
  return night ? LIGHTS.lobbyNight : LIGHTS.lobby
}

function alley(g: Context, t: number): PlaceLight {
  bgLayer(g, 'alley', alleyWay)
  lighter(g, () => {
    glow(g, 160, 110, 70 + 6 * Math.sin(2 * t), '#b03aff', 0.35)
    for (let i = 0; i < 12; i++) {
      const [x, y] = [60 + 200 * hx(i, 1, 4), 40 + 120 * hx(i, 2, 4) + 4 * Math.sin(t + i)]
      const turn = t * (0.3 + hx(i, 3, 4)) + i
      // `more` is the corner's angle beyond the shard's turn, and `way` its distance from the
      // middle. Corners at 0, 2 and 4 radians with distances 4, 3 and 5 make an uneven splinter
      // whose spin can be seen.
      const corner = (more: number, way: number): readonly [number, number] => [
        x + way * Math.cos(turn + more),
        y + way * Math.sin(turn + more),
      ]
      poly(g, rgba(i % 2 ? '#ff4ad8' : '#8a4aff', 0.5), [...corner(0, 4), ...corner(2, 3), ...corner(4, 5)])
    }
  })
  glitch(g, t, 110, 70, 100, 90, 0.2, 7)
  return LIGHTS.alley
}

function under(g: Context, t: number, { kind = 'town' }: BackdropOptions): PlaceLight {
  bgLayer(g, `under|${kind}`, (own) => underworld(own, kind))
  lighter(g, () => {
    // Any kind other than `town` counts as a room: one flickering lamp, no embers, and the inside
    // light.
    if (kind !== 'town') {
      glow(g, 150, 40, 70, '#ffc070', 0.45 + 0.05 * Math.sin(7 * t))
      return
    }
    // Nine lamps run from x 20 to 308, and `i % 3` puts them in turn at heights 70, 92 and 114.
    for (let i = 0; i < 9; i++) glow(g, 20 + 36 * i, 70 + 22 * (i % 3), 12, '#ffb050', 0.45 + 0.08 * Math.sin(2 * t + i))
  })
  if (kind === 'town') embers(g, t, 18, 12, 0, LW, 200, '#ffb060')
  return kind === 'town' ? LIGHTS.under : LIGHTS.inside
}

function mine(g: Context, t: number): PlaceLight {
  bgLayer(g, 'mine', mineCave)
  lighter(g, () => {
    glow(g, 165, 110, 70 + 5 * Math.sin(1.5 * t), '#40c8ff', 0.4)
    glow(g, 40, 70, 20, '#ffb050', 0.4)
    glow(g, 280, 64, 20, '#ffb050', 0.4)
  })
  for (let i = 0; i < 20; i++) {
    // The same cycle as a falling mote, but upwards: from y 150 to 60 in five seconds, at its
    // faintest where it starts anew.
    const phase = (0.2 * t + hx(i, 1, 13)) % 1
    rect(g, rgba('#c8f0ff', 0.4 * (1 - phase)), Math.floor(120 + 90 * hx(i, 2, 13)), Math.floor(150 - 90 * phase), 1, 1)
  }
  return LIGHTS.mine
}

const ROOM_LIGHTS = [
  [40, 66],
  [86, 70],
  [134, 72],
  [182, 72],
  [230, 70],
  [278, 66],
] as const
/**
 * Used for `ruins` and for any kind that isn't `factory` or `orphan`, with smaller glows than the
 * other list.
 */
const HALL_LIGHTS = [
  [118, 70],
  [138, 72],
  [158, 73],
  [178, 73],
  [198, 72],
  [218, 70],
] as const

function rivet(g: Context, t: number, { kind = 'ruins' }: BackdropOptions): PlaceLight {
  bgLayer(g, `rivet|${kind}`, (own) => kemrith(own, kind))
  // Strength from 0.3 to 0.7, so no window goes dark; neighbours are one radian apart in the
  // cycle.
  const twinkle = (i: number): number => 0.5 + 0.2 * Math.sin(2 * t + i)
  lighter(g, () => {
    if (kind === 'factory') {
      glow(g, 250, 150, 80, '#ff7a30', 0.45 + 0.08 * Math.sin(5 * t))
      // The inner half and half keeps the sine between 0 and 1, so these lamps go fully out and
      // come back to 0.6 without a negative strength.
      for (let i = 0; i < 5; i++) glow(g, 30 + 22 * i, 90 + 8 * (i % 2), 4, '#ff3a2a', 0.6 * (0.5 + 0.5 * Math.sin(3 * t + i)))
    } else if (kind === 'orphan') {
      glows(g, ROOM_LIGHTS, 10, '#ffc070', twinkle)
      glow(g, 160, 150, 60, '#ffd8a0', 0.14)
    } else {
      glows(g, HALL_LIGHTS, 6, '#ffc070', twinkle)
      glow(g, 168, 52, 46, '#ffb45a', 0.22)
      glow(g, 172, 214, 30, '#ff8a3a', 0.3)
    }
  })
  if (kind !== 'factory') snowfall(g, t, 50, 21, { speed: 12, wind: 4, a: 0.6 })
  return kind === 'factory' ? LIGHTS.factory : LIGHTS.kemrith
}

function workshop(g: Context, t: number): PlaceLight {
  bgLayer(g, 'workshop', workshopRoom)
  lighter(g, () => {
    glow(g, 110, 34, 70, '#ffd08a', 0.45 + 0.04 * Math.sin(6 * t))
    // A slow pulse between 0.1 and 0.7, against the nearly steady lamp above it.
    glow(g, 262, 120, 16, '#ff5a3a', 0.4 + 0.3 * Math.sin(2 * t))
  })
  return LIGHTS.workshop
}

function front(g: Context, t: number): PlaceLight {
  bgLayer(g, 'front', frontLine)
  lighter(g, () => glow(g, 160, 60, 140, '#c03a8a', 0.18 + 0.05 * Math.sin(t)))
  snowfall(g, t, 140, 31, { speed: 40, wind: 40, streak: true })
  return LIGHTS.front
}

function hill(g: Context, t: number, { summit }: BackdropOptions): PlaceLight {
  bgLayer(g, `hill|${summit ? 's' : 'p'}`, (own) => hillSlope(own, !!summit))
  if (summit) bamos(g, 160, 44, 12, t)
  snowfall(g, t, summit ? 180 : 240, 41, { speed: 50, wind: 110, streak: true, a: 0.8 })
  // Laid on last, so it also pales the orb and the flakes.
  veil(g, '#d8e4f4', 0.1)
  return LIGHTS.hill
}

/**
 * No picture is kept here: the gradient is painted for each frame, and its lower colour turns
 * brown as soon as there is amber.
 */
function emptiness(g: Context, t: number, { amber = 0, eye = 0, shards = [] }: BackdropOptions): PlaceLight {
  vgrad(g, 0, LH, [
    [0, '#010208'],
    [1, amber > 0 ? '#1a0e04' : '#060816'],
  ])
  stars(g, t, 140, 17, 0.9)
  lighter(g, () => {
    // The turned axes serve the two bands only; the eye, the amber and the shards below are placed
    // on the stage as usual, which relies on `lighter` to put the transform back.
    g.translate(160, 120)
    g.rotate(-0.4)
    rect(g, rgba(amber > 0 ? '#ffb040' : '#5a6aff', 0.06), -300, -18, 600, 36)
    // The narrow band lies along the middle of the wide one, so their light adds up to a brighter
    // core.
    rect(g, rgba(amber > 0 ? '#ffd080' : '#8a9aff', 0.05), -300, -6, 600, 12)
  })
  if (eye > 0) taihaithEye(g, 160, 100, eye, t)
  // After the eye, so the amber lies over it; the shards come last and lie over both.
  if (amber > 0) amberWall(g, t, amber)
  for (const [i, kind] of shards.entries()) memoryShard(g, t, i, kind)
  return eye > 0 ? LIGHTS.eye : amber > 0 ? LIGHTS.amber : LIGHTS.void
}

/** The backdrops by name. Other files add their own. */
export const BG: Record<string, Backdrop> = {
  black(g) {
    rect(g, '#000000', 0, 0, LW, LH)
    // There is no light to stand in, so whoever calls a backdrop must be ready for undefined.
    return undefined
  },
  space,
  station,
  parlor,
  snow,
  city,
  fort,
  hotel,
  alley,
  under,
  mine,
  rivet,
  workshop,
  front,
  hill,
  void: emptiness,
  panel(g, t, { kind = 'fire' }) {
    storyPanel(g, t, kind)
    return LIGHTS.panel
  },
}
