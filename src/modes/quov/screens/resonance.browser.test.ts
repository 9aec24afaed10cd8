import { expect, test, vi } from 'vitest'
import '../../../load.ts'
import { takesCommands } from '../../../battle/screen/state.ts'
import { HGT } from '../../../shell/constants.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { runBattle } from './test-run-battle.ts'

const page = useUi()

/** Lets the opening play until a command is awaited. */
function untilAsked(): void {
  const { ui } = page
  for (let i = 0; i < 900 && !takesCommands(ui); i++) ui.frame(ui.last + 1000 / 30)
  expect(takesCommands(ui)).toBe(true)
}

test.each([
  [2, 100, 'Резонанс Пути откроют 3 благословения вашего Пути.'],
  [3, 40, /^Резонанс копит энергию: \d\d%\.$/],
])('with %i blessings and %i energy the key says what the resonance lacks', (blessings, energy, said) => {
  const { ui, press } = page
  runBattle(ui, 'sasil', energy, blessings)
  untilAsked()
  press('KeyF')
  expect(ui.bt?.msg).toMatch(said)
  expect(ui.game?.battle?.quov?.res.energy).toBeGreaterThanOrEqual(energy)
})

test('a click on the orb or its key fires a ready resonance, and a finger beside them does not', () => {
  const { ui, click } = page
  runBattle(ui, 'sasil', 100)
  untilAsked()
  vi.spyOn(ui.canvas, 'getBoundingClientRect').mockReturnValue(new DOMRect(ui.left, 0, ui.vw, HGT))
  ui.touchTap = true
  ui.click(new MouseEvent('mousedown', { clientX: ui.right - 56, clientY: 350 }))
  ui.touchTap = false
  expect(ui.game?.battle?.quov?.res.energy).toBe(100)
  click(ui.right - 48, 332)
  expect(ui.game?.battle?.quov?.res.energy).toBe(0)
  expect(ui.bt?.queue.some((event) => event.t === 'act' && event.kind === 'res')).toBe(true)
  untilAsked()
})
