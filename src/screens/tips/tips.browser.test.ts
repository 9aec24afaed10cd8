/*
 * Plays a fight and a walk on the field in a real UI and checks which tips appear, in what order
 * and how far apart. Both tests start from stationGame, whose flags decide whether anything is
 * taught, then move time on in steps of 0.05 and let readTip name and close the tip on top. A tip
 * is known by its first Russian words, so rewording the start of a lesson changes what is expected
 * here.
 */
import { expect, test } from 'vitest'
import '../../load.ts'
import { takesCommands } from '../../battle/screen/state.ts'
import { untilRead, useUi } from '../../shell/test-ui.ts'
import { placePlayer } from '../../world/field/loading.ts'
import { Game } from '../../world/game.ts'

const page = useUi()

/** The shown tip's first words; the player reads it and goes on. */
function readTip(): string | undefined {
  const { ui } = page
  if (ui.top()?.name !== 'tip') return undefined
  untilRead(ui)
  const words: string[] = []
  const { text } = ui
  // Records each line that is drawn and still draws it. The original is called with ui as its
  // this, which it would lose as a bare function, and is put back right after the one render.
  ui.text = (line, ...more) => {
    words.push(line)
    text.call(ui, line, ...more)
  }
  ui.render()
  ui.text = text
  page.press('Enter')
  // The tip's text is the line drawn after its heading, cut at the first colon, comma or full
  // stop: "Q: атака, даёт…" becomes "Q".
  return words[words.indexOf('Подсказка') + 1]?.split(/[:,.]/)[0]
}

function stationGame(flags: string[]): Game {
  const { ui } = page
  const game = new Game({ fresh: true, seed: 1 })
  // Drops the opening script and waiting events, which could otherwise take the screen before a
  // tip does.
  Object.assign(game, { script: null, pending: null, events: [] })
  for (const flag of flags) game.state.flags[flag] = true
  ui.game = game
  ui.enterField()
  ui.toasts = []
  return game
}

/** What is taught before each of the first commands, and with the third one the hero's energy is full. */
function taughtInFight(flags: string[]): (string | undefined)[] {
  const { ui } = page
  const game = stationGame(flags)
  game.startBattle({ kind: 'scene', enemies: ['reaver', 'reaver'] })
  ui.drainGameEvents()
  const { battle } = game
  // With so much health nobody falls within six commands, so both enemies stay alive and the
  // lesson on choosing a target stays due.
  for (const foe of battle!.enemies) foe.hp = foe.maxHp = 1e6
  for (const ally of battle!.allies) Object.assign(ally, { hp: 1e6, maxHp: 1e6 })
  const taught: (string | undefined)[] = []
  while (taught.length < 6) {
    while (!takesCommands(ui)) ui.update(0.05)
    ui.update(0.05)
    taught.push(readTip())
    // One more step after the tip is closed: a second one must not follow before the same command.
    ui.update(0.05)
    expect(ui.top()).toBeUndefined()
    // Fills the energy after two lessons, so the ultimate, first in the list, overtakes the lesson
    // on weaknesses at the third command.
    if (taught.length === 2) battle!.allies[0].energy = battle!.allies[0].maxEnergy
    page.press('Enter')
  }
  return taught
}

test('a fight teaches one thing before each command, an ultimate as soon as it is ready, and nothing twice', () => {
  expect(taughtInFight(['flyhusi_go'])).toEqual([
    'Q',
    '← и →',
    'Каждое действие копит энергию',
    'Значки над врагом',
    'T',
    undefined,
  ])
  expect(taughtInFight(['flyhusi_go', 'express_intro'])).toEqual(Array(6).fill(undefined))
})

test('the field teaches what stands near, one thing at a time', () => {
  const { ui } = page
  const game = stationGame(['flyhusi_go'])
  game.loadMap('supply')
  const wait = (seconds: number): void => {
    for (let left = seconds; left > 0 && !ui.top(); left -= 0.05) {
      ui.update(0.05)
      ui.toasts = []
    }
  }
  const anchor = game.map.ents.find(({ kind }) => kind === 'anchor')!
  // With the anchor alone on the map, the lessons that need an enemy or a crate nearby can't come
  // due.
  game.map.ents = [anchor]
  placePlayer(game, anchor.x, anchor.y + 1)
  wait(1)
  expect(readTip()).toBe('У якорей отряд отдыхает')
  game.state.flags.vo_tut = true
  // Six seconds fall within the pause of eight, so the menu lesson, though due, has to wait. The
  // three after them bring it to nine.
  wait(6)
  expect(ui.top()).toBeUndefined()
  wait(3)
  expect(readTip()).toBe('M')
  wait(20)
  expect(ui.top()).toBeUndefined()
})
