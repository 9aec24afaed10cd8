// The real page with a player before it. Every place, film and fight on the way leaves a picture in .look.
import { onTestFinished, vi } from 'vitest'
import { commands } from 'vitest/browser'
import '../src/load.ts'
import { UI } from '../src/shell/ui.ts'
import { type Habits, Player } from './player.ts'

const MOST_TURNS = 2_000_000

/** Nobody plays before this day. */
const FIRST_DAY = Date.UTC(2026, 11, 26, 9)

export interface Sitting extends Partial<Habits> {
  /** One frame of so many is painted. */
  paints?: number
}

export function sitDown(folder: string, { paints = 6, ...habits }: Sitting = {}) {
  // Time passes only when the player lets it.
  vi.stubGlobal('requestAnimationFrame', () => 0)
  // Nobody listens: the music alone would take a fifth of the test.
  vi.stubGlobal('AudioContext', undefined)
  localStorage.clear()
  dispatchEvent(new Event('storage'))
  const root = document.createElement('div')
  document.body.append(root)
  const ui = new UI(root)
  onTestFinished(() => {
    ui.destroy()
    localStorage.clear()
  })
  // Five pictures a second show every fault of them; the game itself needs none.
  const paint = ui.render.bind(ui)
  let frame = 0
  ui.render = () => {
    if (++frame % paints === 0) paint()
  }

  let now = FIRST_DAY
  const wait = (seconds: number): void => {
    now += 1000 * seconds
    vi.setSystemTime(now)
  }
  wait(0)
  const player = new Player(ui, {
    pass(seconds) {
      wait(seconds)
      for (let left = seconds; left > 0.001; left -= 1 / 30) ui.frame(ui.last + 1000 / 30)
    },
    wait,
    look: paint,
    ...habits,
  })

  let pictures = 0
  const photo = async (name: string): Promise<void> => {
    paint()
    const file = `.look/${folder}/${String(++pictures).padStart(3, '0')}-${name}.png`
    await commands.writeFile(file, ui.canvas.toDataURL().split(',')[1], 'base64')
  }

  const shown = new Set<string>()

  /** Plays until the story sets this flag and leaves the player free. */
  async function playTo(end: string, who = player): Promise<void> {
    for (let turns = 0; !ui.game?.state.flags[end] || ui.game.busy(); turns++) {
      if (turns > MOST_TURNS) throw new Error(`Lost the way at "${ui.game?.state.obj}"`)
      who.turn()
      const { game } = ui
      if (!game || ui.bt?.result) continue
      const film = ui.top()?.film ? ui.top()?.name?.replaceAll(' ', '-') : undefined
      const scene = film ?? (ui.mode === 'battle' ? `battle-${game.battleCtx?.encId ?? 'field'}` : game.map.id)
      if (shown.has(scene)) continue
      shown.add(scene)
      who.habits.pass(1)
      await photo(scene)
    }
    await photo(end)
  }

  return { ui, player, photo, playTo }
}
