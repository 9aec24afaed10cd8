import { expect, test } from 'vitest'
import '../../../load.ts'
import { context2d, mkCanvas } from '../../../art/canvas.ts'
import { nextShare } from '../../../art/first-sight.ts'
import { Gfx } from '../../../art/gfx.ts'
import { TRACKS } from '../../../audio/tracks.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { richGame } from '../../../world/test-rich-save.ts'
import { rangeKeys, rangeOf } from '../record.ts'
import { rangeCopy, rangeFoes, rangeLevel, rangeRows } from '../rows.ts'
import { rangeSets } from '../sets.ts'
import { BG, MUSIC } from '../tables.ts'
import { openRangeBatch } from './batch.ts'
import { openRangeCatalog, type RangeCatalog } from './catalog.ts'
import { foeFace } from './parts.ts'
import type { RangeTable } from './table.ts'
import { openRangeTeam } from './team.ts'

const page = useUi()

function openRange() {
  const { ui } = page
  const game = richGame()
  ui.game = game
  ui.enterField()
  rangeOf(game).cond.cine = 'off'
  // The terminal's hostess says a word first.
  game.runScript('exp_lab_range')
  for (let i = 0; i < 4 && !ui.screens.length; i++) {
    page.press('Enter')
    ui.update(0.1)
  }
  return { ui, game, table: ui.top() as unknown as RangeTable }
}

const names = () => page.ui.screens.map(({ name }) => name)

/** Lets the game run until something has happened. */
function until(happened: () => unknown): void {
  for (let i = 0; i < 4000 && !happened(); i++) page.ui.update(0.05)
  expect(happened()).toBeTruthy()
}

test('a line-up is built by keys, fought, edited in battle and reported', () => {
  const { ui, game } = openRange()
  // Another foe in the only row, at level 12; a second one behind it; the fight goes on by itself.
  page.press('Enter ArrowRight Enter ArrowRight Digit9 Digit9 Digit1 Digit2')
  expect([names(), rangeRows(game)]).toEqual([['range table'], [{ id: rangeFoes('normal')[1], lvl: 12 }]])
  page.press('ArrowLeft ArrowDown Enter ArrowUp Space Escape')
  expect(rangeRows(game).map(({ lvl }) => lvl)).toEqual([12, 12])
  rangeOf(game).cond.auto = true
  page.press('Space')
  expect([names(), game.pending, ui.mode, ui.bt?.auto]).toEqual([[], null, 'battle', true])

  // The menu comes when the battle is at rest, and auto-battle goes on after it.
  until(() => ui.bt!.intro <= 0 && ui.bt!.cur)
  page.press('Escape')
  until(() => ui.bt!.sub?.type === 'pause')
  page.press('Enter')
  ui.update(0.05)
  expect([ui.bt!.sub, ui.bt!.auto]).toEqual([null, true])

  page.press('Tab')
  until(() => ui.bt!.sub?.type === 'range')
  page.press('ArrowUp ArrowUp Enter')
  until(() => ui.bt!.result)
  expect(ui.bt!.result?.range).toMatchObject({ kind: 'win', edited: true, delta: null })
  page.press('KeyF')
  expect(rangeOf(game).cond.seed).toBe(ui.bt!.result?.range?.seed)
  ui.render()
  page.press('Escape')
  expect([names(), ui.mode, rangeOf(game).log.length, rangeOf(game).cond.auto]).toEqual([['range table'], 'field', 1, true])
  expect(ui.bt!.autoSticky).toBe(false)
})

test('a fight without films has none, whoever acts', () => {
  const { ui, game } = openRange()
  Object.assign(rangeOf(game), { own: ['pugrigre', 'dashas'], team: { own: true, squad: 0 } })
  Object.assign(rangeOf(game).cond, { auto: true, cycles: 30 })
  Object.assign(rangeRows(game)[0], { immortal: true })
  game.state.flags.seen_glaiklor = true
  ui.options.battleSpeed = 3
  page.press('Space')
  let films = 0
  until(() => {
    if (ui.bt!.ult) films++
    return ui.bt!.glaiklor?.card
  })
  expect(films).toBe(0)
})

test('the mouse chooses foes, turns numbers by arrows and wheel, and never opens what it only meant to choose', () => {
  const { ui, game, table } = openRange()
  rangeCopy(game, 0)
  ui.changed()
  page.click(320, 130)
  expect([names(), table.focus]).toEqual([['range table'], expect.stringMatching(/^c\d_name$/)])
  page.click(270, 196)
  // The left arrow over the multiplier of the first row.
  page.click(277 - 15, 175)
  expect(rangeRows(game)[0].hp).toBe(0.75)
  const wheel = ui.wheels.findLast(({ x, y, w, h }) => x <= 270 && y <= 218 && 270 < x + w && 218 < y + h)!
  ui.handle(() => wheel.fn(-1))
  expect([table.focus, rangeRows(game)[1].hp]).toEqual(['c1_hp', 1.5])
})

test('a batch runs between the frames; the next one takes the next seeds, and a dropped one leaves no trace', () => {
  const { ui, game } = openRange()
  rangeLevel(game, 0, 5)
  rangeOf(game).cond.seed = 1000
  openRangeBatch(ui, 20)
  const batch = ui.top() as unknown as { result?: { seed0: number; n: number; delta: unknown } }
  ui.render()
  until(() => batch.result)
  expect(batch.result).toMatchObject({ seed0: 1000, n: 20, delta: null })
  page.press('Enter')
  until(() => batch.result)
  expect(batch.result).toMatchObject({ seed0: 1020, delta: { winPct: 0 } })
  ui.render()
  page.press('Enter Escape')
  expect(names()).toEqual(['range table'])
  // Without a foe there is nothing to run.
  page.press('Delete KeyR Space')
  expect([names(), page.sounds.slice(-2)]).toEqual([['range table'], ['deny', 'deny']])
})

test('what was fought or kept comes back, and can be undone', () => {
  const { game } = openRange()
  const before = structuredClone(rangeRows(game))
  page.press('KeyL Enter Tab ArrowDown ArrowDown Enter Escape')
  expect([page.sounds.includes('deny'), page.toasts(), rangeOf(game).marks[2]?.label]).toEqual([
    true,
    ['Настройка сохранена в закладку 3.'],
    expect.stringContaining('ур.'),
  ])
  page.press('KeyC KeyL Tab ArrowDown ArrowDown Enter')
  expect([names(), rangeRows(game)]).toEqual([['range table'], before])
  page.press('KeyZ')
  expect(rangeRows(game)).toHaveLength(2)
  page.press('KeyL Tab ArrowDown ArrowDown KeyX Enter')
  expect([names(), !!rangeOf(game).marks[2]]).toEqual([['range table', 'range log'], true])
  page.press('Delete ArrowLeft Enter')
  expect([names(), rangeOf(game).marks[2]]).toEqual([['range table', 'range log'], null])
})

test('the own team fights once it is taken; squads and heroes stay as they are', () => {
  const { ui, game } = openRange()
  openRangeTeam(ui)
  page.press('ArrowDown ArrowDown ArrowDown ArrowDown ArrowDown ArrowDown Enter')
  expect([page.sounds.at(-1), rangeOf(game).team.own]).toEqual(['deny', undefined])
  page.press('ArrowRight Enter ArrowRight Enter Escape ArrowLeft Enter')
  expect([names(), rangeKeys(game)]).toEqual([['range table'], [ui.rosterKeys()[1]]])
})

test('the catalog goes round in lines and columns, and keeps its place while the sets are looked at', () => {
  const { ui, game, table } = openRange()
  openRangeCatalog(ui, rangeRows(game).length, table)
  const catalog = ui.top() as unknown as RangeCatalog
  const { cells } = catalog.sheet
  const place = () => cells[catalog.sel]
  const bottom = Math.max(...cells.map(({ y }) => y))
  page.press('ArrowLeft')
  expect([place().x, place().y]).toEqual([570, cells[0].y])
  page.press('ArrowRight ArrowUp')
  expect([place().x, place().y]).toEqual([0, bottom])
  page.press('KeyQ KeyE')
  expect(place().y).toBe(bottom)
  catalog.setTab(0)
  expect(catalog.sel).toBe(0)
  page.press('ArrowRight KeyE KeyQ')
  expect(catalog.sel).toBe(0)
  ui.render()
  // A ready-made line-up takes the place of everything, and can be taken back.
  page.press('KeyQ Enter')
  expect([names(), rangeRows(game)[0].id]).toEqual([['range table'], rangeSets('boss')[0].waves[0][0].split(':')[0]])
  page.press('KeyZ')
  expect(rangeRows(game)).toMatchObject([{ id: 'reaver' }])
})

test('every backdrop and track that can be chosen is there', () => {
  const picture = (id: string) => Gfx.bgCanvas(id, 64, 48).toDataURL()
  const unknown = picture('nowhere')
  expect(BG.filter(({ value }) => picture(value) === unknown)).toEqual([])
  expect(MUSIC.filter(({ value }) => !Object.hasOwn(TRACKS, value))).toEqual([])
})

test('however many foes stand in a line-up, all their faces come', () => {
  const c = context2d(mkCanvas(30, 30))
  const foes = rangeFoes('elite').slice(0, 9)
  // Each frame brings one face at least, however slow the machine.
  const waits = Array.from({ length: foes.length + 1 }, () => {
    nextShare()
    for (const id of foes) foeFace(c, id, 0, 0, 30)
    return nextShare()
  })
  expect([waits[0], waits.at(-1)]).toEqual([true, false])
})
