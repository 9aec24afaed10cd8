// The first hour and what follows, played in the real page from the title to the city on the snow planet. Pictures of it lie in
// .look/first-hour.
import { expect, onTestFinished, test, vi } from 'vitest'
import { commands } from 'vitest/browser'
import '../src/load.ts'
import { UI } from '../src/shell/ui.ts'
import { Player } from './player.ts'

/** Longer than any good player needs, in seconds of the game. */
const MOST_SECONDS = 50 * 60

test('a stranger finds the way from the first line to the train, and on through the gate of the city', {
  timeout: 300_000,
}, async () => {
  const errors = vi.spyOn(console, 'error')
  // Time passes only when the player lets it.
  vi.stubGlobal('requestAnimationFrame', () => 0)
  localStorage.clear()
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
    const file = `.look/first-hour/${String(++pictures).padStart(2, '0')}-${name}.png`
    await commands.writeFile(file, ui.canvas.toDataURL().split(',')[1], 'base64')
  }

  player.press('Enter')
  const game = ui.game!
  let shown = ''
  for (const goal of ['departed', 'mabreska_intro']) {
    while (!game.state.flags[goal] && played < MOST_SECONDS) {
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
    expect(game.state.flags[goal], game.state.obj).toBe(true)
    // Guests have left again.
    expect(game.state.party).toEqual(['grobrax', 'dashas', 'veklaith'])
  }
  expect(errors.mock.calls).toEqual([])
})
