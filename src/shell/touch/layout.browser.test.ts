// The keys on the screen, laid out by the page's own styles.
import { expect, onTestFinished, test, vi } from 'vitest'
import { commands, page } from 'vitest/browser'
import '../../load.ts'
import { Gfx } from '../../art/gfx.ts'
import { takesCommands } from '../../battle/screen/state.ts'
import { newRosterEntry } from '../../world/state.ts'
import { HGT } from '../constants.ts'
import { useUi } from '../test-ui.ts'
import { startTouchOverlay } from './overlay.ts'

const it = useUi()

const SCREENS = [
  [844, 390],
  [800, 360],
  [667, 375],
  [1024, 768],
  [390, 844],
  [690, 725],
  [360, 520],
]

/** Where a zone is tried: its corners, the middles of its edges, its centre. */
const SPOTS = [0, 0.5, 1].flatMap((across) => [0, 0.5, 1].map((down) => [across, down]))

/** Puts the game on the page with the page's own styles. */
async function layOut(): Promise<void> {
  const { ui } = it
  const style = document.createElement('style')
  const [, pageStyle] = (await commands.readFile('index.html')).split(/<\/?style>/)
  style.textContent = (await commands.readFile('public/touch.css')) + pageStyle
  ui.root.id = 'game'
  document.body.append(style, ui.root)
  vi.stubGlobal('zlkui', ui)
  onTestFinished(() => document.body.replaceChildren())
}

test('a wide menu is free of the pad', async () => {
  const { ui } = it
  await layOut()
  ui.options.aspect = '16:9'
  ui.push({ full: true, draw() {} })
  startTouchOverlay()
  dispatchEvent(new TouchEvent('touchend'))
  for (const [width, height] of SCREENS.filter(([width, height]) => width > height)) {
    await page.viewport(width, height)
    ui.applyRes()
    ui.render()
    const pad = document.querySelector('.touch-pad')!.getBoundingClientRect()
    expect(pad.width).toBeGreaterThan(70)
    expect(pad.right).toBeLessThanOrEqual(ui.canvas.getBoundingClientRect().left)
  }
})

test.each(['4:3', '16:9'] as const)(
  'in %s the bar leaves the picture free, and no key covers a command of a battle',
  async (aspect) => {
    const { ui } = it
    await layOut()
    ui.options.aspect = aspect
    ui.newGame()
    const game = Object.assign(ui.game!, { script: null, pending: null })
    game.state.party = ['grobrax', 'dashas', 'veklaith', 'trikeshal']
    for (const hero of game.state.party) game.state.roster[hero] = { ...newRosterEntry(), lvl: 20 }
    game.startBattle({ kind: 'field', enemies: ['reaver', 'reaver', 'derizo', 'reaver', 'reaver'], seed: 1 })
    for (let i = 0; i < 3000 && !takesCommands(ui); i++) ui.update(0.05)
    expect(takesCommands(ui)).toBe(true)
    startTouchOverlay()
    dispatchEvent(new TouchEvent('touchend'))

    const covering = new Set<string>()
    for (const [width, height] of SCREENS) {
      await page.viewport(width, height)
      ui.applyRes()
      ui.render()
      const picture = ui.canvas.getBoundingClientRect()
      const bar = document.querySelector('.touch-bar')!.getBoundingClientRect()
      expect(bar.width).toBeGreaterThan(0)
      expect(bar.right <= picture.left || bar.bottom <= picture.top).toBe(true)
      const scale = picture.height / HGT
      for (const { x, y, w, h } of ui.hits.filter((zone) => zone.h < HGT)) {
        for (const [across, down] of SPOTS) {
          const left = picture.left + scale * (x + across * w - ui.left)
          const key = document.elementFromPoint(left, picture.top + scale * (y + down * h))?.closest('.touch button, .touch-pad')
          if (key) covering.add(`${width}×${height}: ${key.textContent || key.className}`)
        }
      }
    }
    expect([...covering]).toEqual([])
  },
)

test('on a phone held across the damage board leaves a boss their face', async () => {
  const { ui } = it
  await layOut()
  await page.viewport(844, 390)
  ui.options.aspect = '16:9'
  ui.newGame()
  const battle = ui.game!.startBattle({ kind: 'field', enemies: ['flyhusi_b'] })
  ui.drainGameEvents()
  ui.bt!.dmgBy.set(battle.allies[0], 1)
  startTouchOverlay()
  dispatchEvent(new TouchEvent('touchend'))
  const rect = vi.spyOn(ui.ctx, 'fillRect')
  const face = vi.spyOn(Gfx, 'foeIcon')
  ui.drawDamageBoard(ui.ctx, battle)
  ui.bossHud(ui.ctx, battle.enemies[0])
  const [x, , w] = rect.mock.calls[0]
  expect(x + w).toBeLessThanOrEqual(face.mock.calls[0][2])
})

test('hints call the keys by their names on the screen, and a tap does what the key does', async () => {
  const { ui } = it
  ui.root.id = 'game'
  document.body.append(ui.root)
  onTestFinished(() => document.body.replaceChildren())
  startTouchOverlay()
  dispatchEvent(new TouchEvent('touchend'))
  const keys: string[] = []
  const hints = [
    ['↑↓', 'Выбор'],
    ['B', 'Книги'],
    ['Enter', 'Открыть'],
    ['Esc', 'Закрыть'],
    ['Esc', 'Назад'],
  ] as const
  const text = vi.spyOn(ui, 'text')
  ui.push({ full: true, draw: () => void ui.hints(hints, 20, 440), key: (_key, code) => void keys.push(code) })
  ui.render()
  expect(text.mock.calls.map(([said]) => said)).toEqual([
    '↑↓',
    'Выбор',
    'B',
    'Книги',
    'OK',
    'Открыть',
    'Назад',
    'Закрыть',
    'Назад',
    '',
  ])
  for (const { fn, x, y } of [...ui.hits]) fn(0, { x, y })
  expect(keys).toEqual(['KeyB', 'Enter', 'Escape', 'Escape'])
})

test('an English text keeps the word "Enter" where it names no key', async () => {
  const { ui } = it
  await layOut()
  ui.setLang('en')
  startTouchOverlay()
  dispatchEvent(new TouchEvent('touchend'))
  const texts = ['Войти в хранилище', 'Enter на звезде открывает его.']
  expect(texts.flatMap((text) => ui.wrap(text, 600))).toEqual(['Enter the vault', 'OK on the star unlocks it.'])
})
