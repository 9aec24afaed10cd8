// The squad after a battle, before the place where it was fought: it cheers, has fallen, or runs.
import { type Context, oval } from '../../art/canvas.ts'
import { paintGradually, paintSoon } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { POSES, type Pose } from '../../art/people/figure/pose.ts'
import { posedFigure } from '../../art/people/figure/posed.ts'
import type { Look } from '../../art/people/look.ts'
import { hash } from '../../core/math.ts'
import { HGT } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import { type Chore, workOff } from './warm-up.ts'

export type Ending = 'won' | 'lost' | 'fled'

export interface Frame {
  x: number
  y: number
  w: number
  h: number
}

const { cheer, lift, proud, open, sink, kneel, faint, run, runOn } = POSES
const MOMENT: Readonly<Record<Ending, readonly Pose[]>> = {
  won: [cheer, proud, lift, open],
  lost: [sink, faint, kneel, sink],
  fled: [run, runOn, run, runOn],
}

/** The height of a frame in which people have their full size. */
const FULL = 142
/** How large people are in it. */
const SCALE: Readonly<Record<Ending, number>> = { won: 1.25, lost: 1.3, fled: 1.3 }

const poseIn = (ending: Ending, i: number): Pose => MOMENT[ending][i % MOMENT[ending].length]!

/** Whether everybody is painted. The first frames do that, so that the picture opens without a stutter. */
function painted(ui: UI, looks: readonly Look[], ending: Ending, past: boolean): boolean {
  const chores = (): Chore[] =>
    looks.flatMap((look, i) => {
      const poses = ending === 'fled' ? [run, runOn] : [poseIn(ending, i), ...(ending === 'won' ? [sink] : [])]
      return poses.map((pose) => () => posedFigure(look, 1, pose))
    })
  if (past) return chores().every((chore) => paintGradually(chore))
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
  const scale = SCALE[ending] * Math.min(1, h / FULL)
  const step = ending === 'won' ? w / looks.length : Math.min(104, w / looks.length)
  const first = x + w / 2 - (step * (looks.length - 1)) / 2
  const here = painted(ui, looks, ending, !!past) ? looks : []
  here.forEach((look, i) => {
    const down = ending === 'won' && fallen(i)
    const pace = ending === 'fled' && Math.floor(5 * ui.t + i) % 2 ? 1 : 0
    const pose = down ? sink : poseIn(ending, i + pace)
    const at = Math.round(first + step * i)
    const feet = y + h - (i % 2 ? 8 : 14)
    c.fillStyle = 'rgba(0, 0, 0, 0.42)'
    oval(c, at, feet + 2, (pose === faint ? 44 : 24) * scale, 6 * scale)
    c.fill()
    Gfx.drawFigure(c, look, at, feet, scale, { pose, flip: ending === 'fled' })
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
