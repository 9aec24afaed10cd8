import type { Looks } from '../../../look.ts'
import { openIpg } from '../../../screens/navigation/guide/book.ts'
import { settle } from '../../../screens/relics/domains/test-visits.ts'
import type { UI } from '../../../shell/ui.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { drelmFight } from '../fight.ts'
import { drelmClaimFiction, drelmClaimTier } from '../rewards.ts'
import { drelmBegin } from '../run.ts'
import { drelm } from '../season.ts'
import { drelmClearRows } from '../teams.ts'
import type { DrelmEnd, DrelmStageResult } from '../types.ts'
import { shownOf } from './battle/shown.ts'
import { openDrelmEntry } from './entry.ts'
import { openDrelmMap } from './map.ts'
import { openDrelmRewards } from './rewards.ts'
import { openDrelmRules } from './rules-book.ts'
import { openDrelmSplash } from './splash.ts'
import { openDrelmStage } from './summary.ts'
import { openTales, type TestSeason } from './test-tales.ts'
import { openDrelmTutorial } from './tutorial.ts'

const nothing = (): void => {}

const tale = (open: (ui: UI) => void, play = '', how: TestSeason = { passed: 2 }) =>
  rich((ui) => {
    openTales(ui, how)
    open(ui)
  }, `${play} 0.4`.trim())

const begin =
  (n: number, node = 0) =>
  (ui: UI) => {
    const game = ui.game!
    drelmBegin(game, n)
    Object.assign(drelm(game).run!, { node, scores: node ? [22_600, 0] : [0, 0] })
  }

const fight =
  (n: number, node = 0) =>
  (ui: UI): void => {
    begin(n, node)(ui)
    drelmFight(ui.game!, 7)
    ui.drainGameEvents()
  }

/** The last wave of a node, with its boss. */
const fightBoss = (ui: UI): void => {
  begin(4, 1)(ui)
  const battle = drelmFight(ui.game!, 7)!
  battle.wave = 2
  battle.spawnWave(true)
  ui.drainGameEvents()
  Object.assign(shownOf(ui.bt!), { wave: 2, kills: 4, cyc: 4, score: 20_000 })
}

const ended =
  (end: DrelmEnd, n: number, node = 0) =>
  (ui: UI) => {
    fight(n, node)(ui)
    const { allies, drelm } = ui.game!.battle!
    const byWave = end === 'clear' ? [10_000, 10_000, 20_000] : [10_000, 8150, 0]
    Object.assign(drelm!, { end, byWave, score: byWave.reduce((a, b) => a + b), cyc: 4, kills: [13, 11, 0] })
    allies.forEach((u, i) => {
      ui.bt!.dmgBy.set(u, 481_230 / (i + 1))
    })
    settle(ui, end === 'clear' ? 'win' : 'lose', end === 'clear' ? 2 : 1)
  }

const summary = (result: Partial<DrelmStageResult>) => (ui: UI) =>
  openDrelmStage(ui, {
    n: 2,
    scores: [22_600, 27_900],
    total: 50_500,
    oldBest: 41_000,
    best: 50_500,
    beat: true,
    stars: [true, true, false],
    fresh: [false, true, false],
    clear: true,
    opened: false,
    ...result,
  })

export default {
  'tale-map': tale((ui) => openDrelmMap(ui, nothing), '1', { passed: 2, carried: 1 }),
  'tale-map-chain': tale(
    (ui) => {
      drelm(ui.game!).st[2].stars = [true, true, true]
      openDrelmMap(ui, nothing)
    },
    '2',
    { passed: 3, season: 1 },
  ),
  'tale-team': tale((ui) => ui.openDrelmTeam(2), 'ArrowDown'),
  'tale-team-squads': tale((ui) => ui.openDrelmTeam(1), 'KeyT Tab', { passed: 1, carried: 1, season: 1 }),
  'tale-team-empty': tale((ui) => {
    drelmClearRows(ui.game!, 4)
    ui.openDrelmTeam(4)
  }),
  'tale-clear-rows': tale((ui) => ui.openDrelmTeam(1), 'Delete'),
  'tale-node': tale((ui) => ui.openDrelmTeam(4), 'KeyD'),
  'tale-cacophony': tale((ui) => ui.openDrelmTeam(1), 'KeyC ArrowDown'),
  'tale-cacophony-second': tale((ui) => ui.openDrelmTeam(1), 'KeyC ArrowDown', { season: 1 }),
  'tale-season': tale((ui) => openDrelmEntry(ui, nothing), '1 ArrowRight', { known: false }),
  'tale-season-second': tale((ui) => openDrelmSplash(ui, false), '1', { season: 1 }),
  'tale-tutorial': tale((ui) => openDrelmTutorial(ui), '0.2'),
  'tale-tutorial-turns': tale((ui) => openDrelmTutorial(ui), 'ArrowRight'),
  'tale-tutorial-score': tale((ui) => openDrelmTutorial(ui), 'ArrowRight*2'),
  'tale-tutorial-sum': tale((ui) => openDrelmTutorial(ui), 'ArrowRight*3'),
  'tale-rules': tale((ui) => openDrelmRules(ui), 'ArrowDown'),
  'tale-rules-season': tale((ui) => openDrelmRules(ui), 'ArrowLeft'),
  'tale-rewards': tale((ui) => {
    openDrelmMap(ui, nothing)
    drelmClaimTier(ui.game!, 1)
    openDrelmRewards(ui)
  }),
  'tale-rewards-stages': tale((ui) => {
    openDrelmMap(ui, nothing)
    drelmClaimFiction(ui.game!, 1)
    openDrelmRewards(ui)
  }, 'Tab'),
  'tale-unfinished': tale((ui) => {
    begin(2, 1)(ui)
    openDrelmEntry(ui, nothing)
  }),
  'tale-battle': tale(fight(1), '8 Enter 1.2'),
  'tale-battle-boss': tale(fightBoss, '8', { passed: 3 }),
  'tale-battle-foes': tale(fight(1), '8 KeyZ'),
  'tale-battle-pause': tale(fight(1), '8 Escape'),
  'tale-battle-quit': tale(fight(1, 1), '20 Escape ArrowDown*3 Enter'),
  'tale-node-won': tale(ended('clear', 1, 1)),
  'tale-node-cycles': tale(ended('cycles', 1), 'ArrowRight'),
  'tale-summary': tale(summary({}), '2'),
  'tale-summary-short': tale(
    summary({
      total: 21_000,
      best: 21_000,
      oldBest: 0,
      stars: [false, false, false],
      fresh: [false, false, false],
      clear: false,
    }),
    '2',
  ),
  'tale-guide': tale((ui) => openIpg(ui, 'treasure'), 'ArrowDown'),
} satisfies Looks
