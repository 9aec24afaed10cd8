// The real page with a player before it. Every place, film and fight on the way leaves a picture in .look.
import { onTestFinished, vi } from 'vitest'
import { commands } from 'vitest/browser'
import '../src/load.ts'
import { UI } from '../src/shell/ui.ts'
import { Player } from './player.ts'

export function sitDown(folder: string) {
  // Time passes only when the player lets it.
  vi.stubGlobal('requestAnimationFrame', () => 0)
  localStorage.clear()
  dispatchEvent(new Event('storage'))
  const root = document.createElement('div')
  document.body.append(root)
  const ui = new UI(root)
  onTestFinished(() => {
    ui.destroy()
    root.remove()
    localStorage.clear()
  })
  // Five pictures a second show every fault of them; the game itself needs none.
  const paint = ui.render.bind(ui)
  let frame = 0
  ui.render = () => {
    if (++frame % 6 === 0) paint()
  }

  let played = 0
  const player = new Player(ui, {
    pass(seconds) {
      played += seconds
      for (let left = seconds; left > 0.001; left -= 1 / 30) ui.frame(ui.last + 1000 / 30)
    },
  })

  let pictures = 0
  const photo = async (name: string): Promise<void> => {
    paint()
    const file = `.look/${folder}/${String(++pictures).padStart(2, '0')}-${name}.png`
    await commands.writeFile(file, ui.canvas.toDataURL().split(',')[1], 'base64')
  }

  /** Plays until the flag is set, or until so many seconds of the game have passed since the start. */
  async function playTo(goal: string, mostSeconds: number): Promise<void> {
    const game = ui.game!
    let shown = ''
    while (!game.state.flags[goal] && played < mostSeconds) {
      player.turn()
      if (ui.bt?.result) continue
      const film = ui.top()?.film ? ui.top()?.name?.replace(' ', '-') : undefined
      const scene = film ?? (ui.mode === 'battle' ? `battle-${game.battleCtx?.encId ?? 'field'}` : game.map.id)
      if (scene === shown) continue
      shown = scene
      player.habits.pass(1)
      await photo(scene)
    }
    await photo(goal)
  }

  return { ui, player, photo, playTo }
}
