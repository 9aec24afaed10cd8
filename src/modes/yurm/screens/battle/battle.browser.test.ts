/*
 * Drives real fights through the page: a test sets up a run with `fight`, lets frames pass or
 * forces an ending with `endShown`, then presses keys and looks at the open screens, the run and
 * the battle. All of them share the one `page`, whose game `begin` replaces, so a test starts from
 * a new rich save. Where closing the page matters, `reopen` sends the game through storage, and
 * what it returns must be used from then on.
 */
import { expect, test, vi } from 'vitest'
import '../../../../load.ts'
import { detailsConeRows } from '../../../../battle/screen/details/cone-tab.ts'
import { loadGame } from '../../../../shell/saves/slots.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { richGame } from '../../../../world/test-rich-save.ts'
import { yurm, yurmRun } from '../../run/record.ts'
import { yurmUnits } from '../../run/roster.ts'
import { stand } from '../../test-run.ts'
import type { YurmOutcome, YurmRun } from '../../types.ts'
import { openYurmBoard } from '../board/doors.ts'
import { yurmOffStrip, yurmSummonIcon } from './beside.ts'
import { openYurmReport } from './report.ts'
import { offerSpeed } from './start.ts'
import { endShown, toFight } from './test-fights.ts'

const page = useUi()
const names = () => page.ui.screens.map(({ name }) => name)

/**
 * Cinematics are off and the speed is 3, so that a fight takes fewer frames. The game has to be in
 * place before the field is entered.
 */
function begin(): void {
  const { ui } = page
  ui.game = richGame()
  ui.enterField()
  Object.assign(ui.options, { battleSpeed: 3, ultCine: 'off', skinCine: 'off', fusionCine: 'off' })
}

/**
 * Takes the arguments of `toFight` without the first, which is filled in here with the page's own
 * UI.
 */
function fight(...how: Parameters<typeof toFight> extends [unknown, ...infer Rest] ? Rest : never): YurmRun {
  begin()
  return toFight(page.ui, ...how)
}

/**
 * The condition is tested before a frame is spent, so one that already holds costs nothing. The
 * limit of 40,000 frames at 0.05 is about 2,000 seconds of game time, after which it throws
 * instead of hanging.
 */
function until(done: () => unknown): void {
  for (let frames = 0; !done(); frames++) {
    if (frames > 40_000) throw new Error('It never happens')
    page.ui.update(0.05)
  }
}

/** The page is closed and opened again. */
function reopen(): YurmRun {
  // The game is saved first and then dropped together with the screens, so whatever comes back was
  // read from the save. A run held from before is a different object and no longer follows the
  // game.
  const { ui } = page
  ui.keepGame()
  ui.screens = []
  ui.game = undefined
  ui.mode = 'title'
  expect(loadGame(ui, 'auto')).toBe(true)
  return yurmRun(ui.game!)!
}

test('a fight plays itself, is shown to its end, and leaves its receipt on the board', () => {
  const errors = vi.spyOn(console, 'error')
  const { ui } = page
  // Three stars for everybody at the lowest tier, because the test needs this fight to be won.
  const run = fight('middling', 'fight', { tier: 0 }, (run) => {
    for (const { u } of yurmUnits(run)) u.star = 3
  })
  // Taken before the fight, since the result moves `run.node` on by one.
  const { node } = run
  expect([names(), ui.mode, ui.bt?.auto]).toEqual([[], 'battle', true])
  until(() => {
    // Drawing about one frame in fifty covers many moments of the fight without paying for each.
    // Errors that get logged on the way are caught by the spy.
    if (Math.random() < 0.02) ui.render()
    return ui.bt?.result
  })
  const out = ui.bt!.result!.yurm as YurmOutcome
  expect([out.win, run.node]).toEqual([true, node + 1])
  ui.render()
  page.press('Enter')
  ui.update(0.05)
  expect([names()[0], ui.mode, Object.keys(run.dmg).length > 0]).toEqual(['auto-chess board', 'field', true])
  expect(errors.mock.calls).toEqual([])
})

test('the bars are full when the fight comes into sight, whatever stars the foes have', () => {
  const { ui } = page
  fight('empty', 'fight', { tier: 8, plane: 2 }, (run) => stand(run, 'on', 'hook'))
  const { enemies } = ui.game!.battle!
  // Checks the premise: with foes of one star alone, the comparison below would prove nothing
  // about stars.
  expect(enemies.some(({ yurmStar }) => yurmStar > 1)).toBe(true)
  expect(enemies.map(({ dHp }) => dHp)).toEqual(enemies.map(({ hp }) => hp))
})

test('the details show whose cone acts', () => {
  const { ui } = page
  fight('middling', 'fight', {}, () => {
    // The third ally fights as the player's own hero, so taking that hero's cone away leaves the
    // unit without one, while the other two keep theirs.
    ui.game!.state.roster.fogor.cone = null
  })
  const { allies } = ui.game!.battle!
  expect(allies.map(({ cone }) => !!cone)).toEqual([true, true, false])
  expect(allies.map((u) => detailsConeRows(ui, u).length > 1)).toEqual([true, true, false])
})

test('a lost fight is fought again as it was, also after the page was closed', () => {
  const { ui } = page
  const run = fight('middling')
  // Kept from before the defeat, to be compared with what the second fight is given after a trip
  // through the save.
  const { waves, seed } = run.fight!
  endShown(ui, false, { left: 0 }, 0.3)
  // Escape decides nothing, and both arrows reach the other way.
  page.press('Escape ArrowDown ArrowUp')
  // Down and up cancel each other out, so the selection is back at 0, and Enter then chooses the
  // replay.
  expect([ui.bt?.result?.lost, ui.bt?.loseSel]).toEqual([true, 0])
  page.press('Enter')
  expect([names(), run.phase, ui.mode]).toEqual([['auto-chess board'], 'replay', 'field'])

  const again = reopen()
  expect([again.phase, again.fight?.replay]).toEqual(['replay', true])
  openYurmBoard(ui)
  ui.update(0.05)
  page.press('Space')
  expect([ui.mode, again.fight?.waves, again.fight?.seed]).toEqual(['battle', waves, seed])
  // Closed during the fight: it waits on the board, and what was done there is kept.
  again.gold = 77
  // `reopen` saves in the middle of the battle. The gold changed there survives, while the phase
  // is again the one that waits on the board.
  const last = reopen()
  expect([last.phase, last.gold]).toEqual(['replay', 77])
})

test('a defeat is accepted after the page was closed, and costs health', () => {
  const { ui } = page
  fight('middling')
  endShown(ui, false, { left: 0 }, 0.5)
  const run = reopen()
  // Read from the reopened run, because that is the one the defeat will change.
  const { hp, node } = run
  expect(run.phase).toBe('lost')
  openYurmBoard(ui)
  ui.update(0.05)
  expect(names()).toEqual(['auto-chess board', 'auto-chess defeat'])
  // One step down leaves the replay, which is selected at first, and reaches the choice that
  // accepts the defeat.
  page.press('ArrowDown Enter')
  ui.update(0.05)
  expect([run.hp < hp, run.node, names()[0]]).toEqual([true, node + 1, 'auto-chess board'])
})

test('with the last health the run ends in its report, and the report leads to the hub', () => {
  const { ui } = page
  // With 1 health left, this defeat is enough to end the run.
  const run = fight('middling', 'boss', { hp: 1 })
  endShown(ui, false, { left: 0 }, 0.1)
  page.click(320, 267)
  // The game has let go of the run, but the object held here can still be asked for its final
  // health.
  expect([names(), yurmRun(ui.game!), run.hp]).toEqual([['run report'], null, 0])
  ui.render()
  page.press('KeyZ Enter')
  expect(names()).toEqual(['auto-chess hub'])
  ui.screens = []
  // A run of the past leads back to where it was opened.
  openYurmReport(ui, { ...yurm(ui.game!).hist[0], past: true })
  page.press('Escape')
  expect(names()).toEqual([])
})

test('the higher speed is offered once, is kept, and ordinary battles keep their own auto-battle', () => {
  const { ui } = page
  const run = fight('middling')
  endShown(ui, true)
  // The two settings have to differ for this to show anything: winning here must leave `yurmAuto`
  // on without switching `autoSticky` back on.
  ui.bt!.autoSticky = false
  page.press('Enter')
  expect([ui.yurmAuto, ui.bt?.autoSticky]).toEqual([true, false])

  run.stratPick = null
  const board = ui.screens[0] as unknown as { receipt?: object }
  board.receipt = undefined
  // Puts the run at an ordinary fight, with the receipt and the pick cleared, so that Space goes
  // straight towards a battle and meets the speed offer on the way.
  run.node = run.nodes.indexOf('fight')
  ui.options.battleSpeed = 1
  yurm(ui.game!).speedAsked = false
  page.press('Space')
  expect([names(), ui.mode]).toEqual([['auto-chess board', 'speed offer'], 'field'])
  page.press('ArrowRight ArrowLeft Enter')
  expect([names(), ui.mode, ui.options.battleSpeed]).toEqual([[], 'battle', 3])
  expect(localStorage.getItem('zelkor.options')).toContain('"battleSpeed":3')
  expect(reopen()).toBeTruthy()
  // Slow again, so the speed can't be why no second offer comes. What holds it back is the answer
  // kept in the save, and the callback runs at once.
  ui.options.battleSpeed = 1
  const then = vi.fn()
  offerSpeed(ui, then)
  expect([names(), then.mock.calls.length]).toEqual([[], 1])
})

test('a lucky hit is marked, and everybody beside the field has a place and a face', () => {
  const { ui } = page
  fight('full', 'fight', {}, (run) => {
    // Empties the row first, so that the nine named below are all who stand there.
    run.board.off.fill(null)
    stand(run, 'off', 'taiplo', 'kusaith', 'brokefas', 'queblik', 'dashas', 'fogor', 'plagyl', 'drahubrem', 'baifam')
  })
  const battle = ui.game!.battle!
  const bt = ui.bt!
  const u = battle.enemies[0]
  const src = battle.allies[0]
  const dmg = { t: 'dmg', u, src, v: 120, hp: 1, shield: 0, crit: true, lucky: true } as const
  ui.applyEvent(dmg as never)
  expect(bt.floats.at(-1)?.text).toBe('◆!120')
  expect(battle.yurmInfo!.off.length).toBe(9)
  const spots = battle.summons.filter((one) => one.yurmOff).map((one) => ui.unitPos(one).x)
  // A set drops equal values, so two units drawn at the same x would leave fewer than nine.
  expect(new Set(spots).size).toBe(9)
  const faceless = battle.summons.filter((one) => one.yurmBond !== 'lord' && !yurmSummonIcon(ui, ui.ctx, one, 0, 0, 34))
  expect(faceless.map(({ name }) => name)).toEqual([])
  // The `lord` is excused from having an icon above, so this makes sure that one is really there.
  expect(battle.summons.some(({ yurmBond }) => yurmBond === 'lord')).toBe(true)
})

test('the damage board lists the party alone', () => {
  const { ui } = page
  fight('full')
  const { allies, enemies, summons, yurmInfo } = ui.game!.battle!
  // Forgets what the fight has dealt so far, so that the three hits below are all there is to
  // count.
  ui.bt!.dmgBy.clear()
  for (const src of [allies[1], yurmInfo!.off[0], summons.find(({ yurmBond }) => yurmBond)!]) {
    ui.applyEvent({ t: 'dmg', u: enemies[0], src, v: 100, crit: false, e: 'fire', hp: 1, shield: 0 })
  }
  const text = vi.spyOn(ui, 'text')
  ui.drawDamageBoard(ui.ctx, ui.game!.battle!)
  const texts = text.mock.calls.map(([said]) => said)
  // An ally, a unit beside the field and a bond's summon each deal 100. Two texts come on top of
  // two for each ally, so four allies make 10, and a row for either of the others would make it
  // longer.
  expect([texts.slice(0, 3), texts.length]).toEqual([['Урон', '100', '100'], 2 + 2 * allies.length])
})

test('beside the field a bar shows how near an ultimate is', () => {
  const { ui } = page
  fight('full', 'fight', {}, (run) => void stand(run, 'off', 'vaglol'))
  // Units without an energy maximum are passed over, as the shares below are taken of `enMax`.
  const [h] = ui.game!.battle!.yurmInfo!.off.filter(({ enMax }) => enMax)
  const fill = vi.spyOn(ui.ctx, 'fillRect')
  const bars = [0, 0.5, 1].map((share) => {
    h.en = share * h.enMax
    fill.mockClear()
    yurmOffStrip(ui, ui.ctx, { off: [h] })
    // The last rectangle drawn is the filled part. Cutting off x and y leaves width and height, so
    // half the energy gives 10 by 2.
    return fill.mock.lastCall!.slice(2)
  })
  expect(bars).toEqual([0, 10, 20].map((w) => [w, 2]))
})
