// The squad after a battle, before the place where it was fought: it cheers, has fallen, or runs.
import { type Context, oval } from '../../art/canvas.ts'
import { paintSoon } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { POSES, type Pose, poseOf } from '../../art/people/figure/pose.ts'
import { posedFigure } from '../../art/people/figure/posed.ts'
import type { Look } from '../../art/people/look.ts'
import { hash } from '../../core/math.ts'
import { HGT } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import { roomOf } from './placement.ts'
import { type Stain, stained } from './stained.ts'
import { type Chore, workOff } from './warm-up.ts'

export type Ending = 'won' | 'lost' | 'fled'

export interface Frame {
  x: number
  y: number
  w: number
  h: number
}

const { cheer, lift, proud, open, sink, kneel, faint, leap, run, runOn } = POSES
const MOMENT: Readonly<Record<Ending, readonly Pose[]>> = {
  won: [cheer, proud, lift, open],
  lost: [sink, faint, kneel, sink],
  fled: [],
}

/** The height of a frame in which people have their full size. */
const FULL = 142

/** Who flees runs in two steps, each in a way of their own: with the arms in the air, with an eye on who comes after them, in leaps. */
const GAITS: readonly (readonly [Pose, Pose])[] = [
  [leap, runOn],
  [
    poseOf([18, -10, [-146, -170], [118, 168], [-22, -82], [58, -8]], 'panics'),
    poseOf([18, -4, [-118, -160], [148, 176], [56, -10], [-24, -84]], 'panics on'),
  ],
  [run, runOn],
  [
    { ...poseOf([24, -18, [-88, -104], [34, 120], [56, -10], [-24, -84]], 'looks back'), gaze: -1 },
    { ...poseOf([20, -16, [-80, -92], [50, 132], [-22, -82], [58, -8]], 'looks back on'), gaze: -1 },
  ],
]
/** How near each of them is to us: pixels from the lower edge, and how much larger. */
const DEPTHS = [
  [16, 1.3],
  [5, 1.45],
  [20, 1.2],
  [9, 1.4],
] as const

/** How large people are in it. */
const SCALE: Readonly<Record<Ending, number>> = { won: 1.25, lost: 1.3, fled: 1 }

const poseIn = (ending: Ending, i: number): Pose => MOMENT[ending][i % MOMENT[ending].length]!

/** Whether everybody is painted. The first frames do that, so that the picture opens without a stutter. */
function painted(ui: UI, looks: readonly Look[], ending: Ending, past: boolean): boolean {
  const chores = (): Chore[] =>
    looks.flatMap((look, i) => {
      const poses = ending === 'fled' ? GAITS[i % GAITS.length]! : [poseIn(ending, i), ...(ending === 'won' ? [sink] : [])]
      return poses.map((pose) => () => posedFigure(look, 1, pose))
    })
  if (past) return chores().every((chore) => paintSoon(chore))
  const bt = ui.bt!
  bt.squad ??= chores()
  return workOff(bt.squad, 5)
}

/** The place, as far as the frame shows it, in the light of the moment. */
function drawPlace(ui: UI, c: Context, { x, y, w, h }: Frame, ending: Ending, past?: string): void {
  const backdrop = (): HTMLCanvasElement => Gfx.bgCanvas(past ?? ui.bt!.bg, ui.vw, HGT, ui.wide())
  const place = past ? paintSoon(backdrop) : backdrop()
  if (!place) return
  c.drawImage(place, (place.width - w) / 2, 304 - h, w, h, x, y, w, h)
  const light = c.createLinearGradient(0, y, 0, y + h)
  const [above, below] = {
    won: ['rgba(255, 214, 120, 0.34)', 'rgba(40, 20, 60, 0.1)'],
    lost: ['rgba(20, 4, 24, 0.72)', 'rgba(70, 8, 20, 0.5)'],
    fled: ['rgba(8, 12, 40, 0.5)', 'rgba(8, 12, 40, 0.3)'],
  }[ending]
  light.addColorStop(0, above)
  light.addColorStop(1, below)
  c.fillStyle = light
  c.fillRect(x, y, w, h)
}

/** Paper in the air after a victory, dust behind those who run. */
function drawAir(ui: UI, c: Context, { x, y, w, h }: Frame, ending: Ending): void {
  if (ending === 'won') {
    const colours = ['#ffd860', '#ff8ab0', '#8ad0ff', '#a0f0a0']
    for (let i = 0; i < 44; i++) {
      const fall = (hash(i, 3) * h + ui.t * (14 + 16 * hash(i, 5))) % h
      const at = x + hash(i, 7) * w + 5 * Math.sin(2 * ui.t + i)
      c.fillStyle = colours[i % colours.length]!
      c.fillRect(Math.round(at), Math.round(y + fall), 3, Math.sin(5 * ui.t + i) > 0 ? 3 : 1)
    }
  } else if (ending === 'fled') {
    c.fillStyle = 'rgba(255, 255, 255, 0.28)'
    for (let i = 0; i < 16; i++) {
      const at = (hash(i, 2) * w + ui.t * (150 + 120 * hash(i, 4))) % w
      c.fillRect(Math.round(x + at), Math.round(y + 8 + hash(i, 6) * (h - 16)), 18 + Math.round(20 * hash(i, 8)), 1)
    }
  }
}

function standOn(c: Context, x: number, feet: number, rx: number, ry: number): void {
  c.fillStyle = 'rgba(0, 0, 0, 0.42)'
  oval(c, x, feet + 2, rx, ry)
  c.fill()
}

/** Each has a pace of their own, leaves the ground between two steps and raises dust. */
function drawRunner(ui: UI, c: Context, look: Look, x: number, floor: number, i: number, share: number): void {
  const [back, near] = DEPTHS[i % DEPTHS.length]!
  const scale = near * share
  const beat = (4.2 + 0.5 * i) * ui.t + 0.37 * i
  const [at, feet] = [x + Math.round(5 * Math.sin(1.7 * ui.t + 2 * i)), floor - Math.round(back * share)]
  const hop = Math.round(7 * Math.sin(Math.PI * (beat % 1)))
  standOn(c, at, feet, (24 - hop) * scale, 5 * scale)
  for (let puff = 0; puff < 3; puff++) {
    const life = (beat + puff / 3) % 1
    c.fillStyle = `rgba(226, 220, 214, ${(0.5 * (1 - life)).toFixed(2)})`
    oval(c, at + 22 + 26 * life + 7 * puff, feet - 2 - 8 * life, 3 + 6 * life, 2 + 4 * life)
    c.fill()
  }
  Gfx.drawFigure(c, look, at, feet - hop, scale, { pose: GAITS[i % GAITS.length]![Math.floor(beat) % 2]!, flip: true })
}

const NIGHT: Stain = { colour: '#0c1030', share: 0.5 }

/** Whom they flee from: it comes in behind them. */
function drawPursuer(ui: UI, c: Context, { x, y, w, h }: Frame): void {
  const foe = ui.lastBattle?.enemies.find(({ dead }) => !dead)
  if (!foe) return
  const lunge = 6 * Math.sin(3 * ui.t)
  const lit = (canvas: HTMLCanvasElement): HTMLCanvasElement => stained(canvas, NIGHT)
  Gfx.drawEnemy(c, foe.data, x + w - 20 - lunge, y + h + 4, roomOf(foe.data).size, { t: ui.t, aura: false, lit })
}

/** Draws the squad in its frame. `fallen` tells who of the winners is down, and `past` where they fought once the battle is left. */
export function drawSquad(
  ui: UI,
  c: Context,
  looks: readonly Look[],
  frame: Frame,
  ending: Ending,
  fallen: (i: number) => boolean = () => false,
  past?: string,
): void {
  const { x, y, w, h } = frame
  c.save()
  c.beginPath()
  c.rect(x, y, w, h)
  c.clip()
  drawPlace(ui, c, frame, ending, past)
  const share = Math.min(1, h / FULL)
  const scale = SCALE[ending] * share
  // Behind those who flee is room for whoever comes after them.
  const wide = ending === 'fled' ? w - 76 : w
  const step = ending === 'won' ? w / looks.length : Math.min(104, wide / looks.length)
  const first = x + (ending === 'fled' ? 12 : 0) + wide / 2 - (step * (looks.length - 1)) / 2
  if (ending === 'fled' && !past) drawPursuer(ui, c, frame)
  const here = painted(ui, looks, ending, !!past) ? looks : []
  here.forEach((look, i) => {
    const down = ending === 'won' && fallen(i)
    const at = Math.round(first + step * i)
    if (ending === 'fled') {
      drawRunner(ui, c, look, at, y + h, i, share)
      return
    }
    const pose = down ? sink : poseIn(ending, i)
    const feet = y + h - (i % 2 ? 8 : 14)
    standOn(c, at, feet, (pose === faint ? 44 : 24) * scale, 6 * scale)
    Gfx.drawFigure(c, look, at, feet, scale, { pose })
  })
  drawAir(ui, c, frame, ending)
  c.restore()
  ui.frameLine(x, y, w, h, ending === 'lost' ? '#7a3040' : '#8a7440')
}

declare module './state.ts' {
  interface BattleScreenState {
    /** What is still to be painted of the squad in its result. */
    squad?: Chore[]
  }
}
