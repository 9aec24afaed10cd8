// What the automatic player does between the runs: it comes with any past, buys perks, and claims whatever waits, each thing once.
import type { Random } from '../../core/random.ts'
import { Game } from '../../world/game.ts'
import { AFFIXES } from './affixes/table.ts'
import { yurmApplyGuide, yurmChapterClaim, yurmGoals, yurmGuideClaim, yurmProfitClaim } from './goals/goals.ts'
import { GUIDE, LINEUPS, PROFIT } from './goals/table.ts'
import { yurmClaimAsc, yurmClaimable, yurmClaimRank, yurmClaimWeek } from './meta/claims.ts'
import { META } from './meta/table.ts'
import { yurmBankClaim, yurmLinkClaim, yurmPerkBuy, yurmPerks } from './perks/shop.ts'
import { BANK_STEPS, type BankKind, LINK_BONDS, linkTasks, PERKS } from './perks/table.ts'
import { rankIndex } from './tables/ranks.ts'
import { PHASE_FX } from './tables/rivals.ts'

const LINKS = LINK_BONDS.flatMap((bond) => linkTasks(bond).map(({ i }) => `${bond}:${i}`))
const TASKS = PROFIT.flatMap(({ tasks }) => tasks.map(([id]) => id))

/** Gives the player the past of somebody who has played before, and the perks that it can pay for. Tells what was bought. */
export function livePast(game: Game, rng: Random, { tier = 0, sub = 1 }: { tier?: number; sub?: number }): string[] {
  const record = yurmPerks(game)
  const { cnt, profit } = yurmGoals(game)
  if (rng.chance(0.6)) record.rank.best = rankIndex(tier, sub)
  record.asc.pts = rng.int(META.ascPer * META.ascMax)
  record.lastPlane1 = rng.chance(0.5)
  profit.push(...TASKS.filter(() => rng.chance(0.3)))
  // Some have done it all.
  const veteran = rng.chance(0.1)
  record.links.done.push(...LINKS.filter(() => veteran || rng.chance(0.2)))
  for (const [key, need] of GUIDE.flatMap(({ tasks }) => tasks)) {
    if (veteran) cnt[key] = Math.max(cnt[key] ?? 0, need)
    else if (rng.chance(0.4)) cnt[key] = rng.int(2 * need + 1)
  }
  if (rng.chance(0.5)) yurmApplyGuide(game, rng.pick(LINEUPS).id)

  record.notes = rng.int(2400)
  const { notes } = record
  // Those for good open the others.
  const wanted = [...PERKS].sort((one, other) => one.tab.localeCompare(other.tab))
  const bought = wanted.filter(({ id, tab }) => (tab === 'p' || rng.chance(0.7)) && !yurmPerkBuy(game, id))
  const paid = bought.reduce((sum, { cost }) => sum + cost, 0)
  if (record.notes !== notes - paid) throw new Error('The perks had another price')
  return bought.map(({ id }) => `perk ${id}`)
}

/** Every claim that there is, by its name; a number that no table has comes with each kind. */
function claimsOf(game: Game): Record<string, string[] | undefined> {
  const all: Record<string, string[] | undefined> = {}
  const some = (name: string, count: number, claim: (at: number) => string[] | undefined): void => {
    for (let at = 0; at <= count; at++) all[`${name} ${at}`] = claim(at)
  }
  some('level', META.ascMax + 1, (at) => yurmClaimAsc(game, at))
  some('week', META.week.length, (at) => yurmClaimWeek(game, at))
  some('rank', META.rank.length, (at) => yurmClaimRank(game, at))
  for (const kind of Object.keys(BANK_STEPS) as BankKind[])
    some(kind, BANK_STEPS[kind].length, (at) => yurmBankClaim(game, kind, at))
  for (const key of LINKS) all[`link ${key}`] = yurmLinkClaim(game, key)
  for (const id of TASKS) all[`income ${id}`] = yurmProfitClaim(game, id)
  GUIDE.forEach(({ tasks }, chapter) => {
    some(`guide ${chapter}`, tasks.length, (task) => yurmGuideClaim(game, chapter, task))
    all[`chapter ${chapter}`] = yurmChapterClaim(game, chapter)
  })
  return all
}

/** Everything that some run has to come across, as the player's log names it. */
export const allToMeet = (): string[] => [
  ...Object.keys(AFFIXES).map((id) => `affix ${id}`),
  ...Object.keys(PHASE_FX).map((id) => `phase ${id}`),
  ...PERKS.map(({ id }) => `perk ${id}`),
  ...Object.keys(META.asc).map((level) => `level ${level}`),
  ...META.week.map((_, at) => `week ${at}`),
  ...META.rank.map((_, at) => `rank ${at}`),
  ...LINKS.map((key) => `link ${key}`),
  ...TASKS.map((id) => `income ${id}`),
  ...GUIDE.flatMap(({ tasks }, chapter) => [`chapter ${chapter}`, ...tasks.map((_, task) => `guide ${chapter} ${task}`)]),
]

const given = (game: Game): string[] =>
  Object.entries(claimsOf(game)).flatMap(([name, lines]) => {
    if (lines && !lines.length) throw new Error(`${name} gave nothing`)
    return lines ? name : []
  })

/** Claims everything, then once more, and once more on a new page. Tells what was given. */
export function claimAll(game: Game): string[] {
  const got = given(game)
  // Points that came with a reward can have opened a level.
  got.push(...given(game))
  const again = given(game)
  const next = new Game({ state: JSON.parse(JSON.stringify(game.serialize())) })
  next.now = game.now
  const later = given(next)
  if (again.length || later.length) throw new Error(`Given twice: ${[...again, ...later]}`)
  const waiting = Object.entries(yurmClaimable(game)).filter(([, n]) => n)
  if (waiting.length) throw new Error(`Told to wait, and refused: ${waiting}`)
  return got
}
