// Paints behind the closed curtain what the battle will show, a little in each frame, so that it opens without a stutter.
import { foeId } from '../../art/foes/table.ts'
import { Gfx } from '../../art/gfx.ts'
import { elemCanvas, pathCanvas } from '../../art/icons/emblems/emblems.ts'
import { statCanvas } from '../../art/icons/stats.ts'
import { bustCanvas } from '../../art/people/bust/bust-canvas.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { inSteps, type Steps } from '../../art/pixel-art.ts'
import { workTime } from '../../art/work-time.ts'
import { ENEMIES, type EnemyDef } from '../../core/content/foes.ts'
import { ELEMENT_KEYS } from '../../core/elements.ts'
import { HGT } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import type { Battle } from '../battle.ts'
import { ownOf } from './on-screen.ts'
import { roomOf } from './placement.ts'

export type Chore = () => unknown
/** What has to be painted before the curtain opens, and what can wait: later waves and whom the foes may call. */
export interface Chores {
  now: Chore[]
  later: Chore[]
}

const begun = new WeakMap<Chore, Steps<unknown>>()

/** Milliseconds of a frame in which the player sees nothing yet. */
const PAINT_MS = 8

/** Paints for so many milliseconds; true when nothing is left. A chore may put others before itself. */
export function workOff(chores: Chore[], ms = PAINT_MS): boolean {
  const start = workTime()
  while (chores.length && workTime() - start < ms) {
    const [chore] = chores
    const steps = begun.get(chore) ?? inSteps(chore)
    begun.set(chore, steps)
    let over: boolean | undefined = true
    try {
      over = steps.next().done
    } catch {
      // What can't be painted is reported when its turn comes.
    }
    if (over) chores.splice(chores.indexOf(chore), 1)
  }
  return !chores.length
}

function foeChores(foe: EnemyDef): Chore[] {
  const id = foeId(foe)
  const n = Math.round(roomOf(foe).size / 2)
  const frames = Gfx.foeMoves(id) ? [0, 1] : [0]
  return [...frames.map((frame) => () => Gfx.foeCanvas(id, n, frame)), () => Gfx.foeCanvas(id, 100, 0)]
}

export function battleChores(ui: UI, battle: Battle, bg: string): Chores {
  const later: Chore[] = []
  const now: Chore[] = [() => Gfx.bgCanvas(bg, ui.vw, HGT, ui.wide())]
  const here = new Set(battle.enemies.map(({ data }) => data))
  for (const foe of here) now.push(...foeChores(foe))
  const wide = ui.wide()
  for (const u of battle.allies) {
    const look = lookOf(u.charId, ui.game)
    for (const size of wide ? [52, 42] : [58, 48, 34]) now.push(() => bustCanvas(look, size))
    if (wide) now.push(() => Gfx.figureCanvas(look))
    now.push(
      () => elemCanvas(u.elem, wide ? 5 : 9),
      () => pathCanvas(u.kit.path, 20, '#ffffff'),
    )
  }
  for (const u of battle.allies) now.push(...(ownOf(u).chores?.(ui, u) ?? []))
  for (const e of ELEMENT_KEYS) now.push(() => elemCanvas(e, 5))
  now.push(() => statCanvas('atk', 16, '#ffffff'))
  const called = [...here].flatMap(({ skills }) => skills.flatMap(({ summon = [] }) => summon))
  const others = new Set([...battle.waves.flat().map((entry) => entry.split(':')[0]), ...called].map((id) => ENEMIES[id]))
  for (const foe of others) if (foe && !here.has(foe)) later.push(...foeChores(foe))
  return { now, later }
}
