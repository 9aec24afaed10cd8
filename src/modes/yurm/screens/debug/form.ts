// The tab of the debug menu for a run: whoever tests it changes its purse, hands out units and items, and fills the data bank.
import { CHARS } from '../../../../core/content/heroes.ts'
import { inLang } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import type { DebugAction, DebugForm, DebugNote, DebugRow, DebugState } from '../../../../shell/debug/form.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { ENVS } from '../../envs/table.ts'
import { yurmInvAdd } from '../../items/inventory.ts'
import { ITEMS } from '../../items/table.ts'
import { yurmMeta, yurmRankBest } from '../../meta/record.ts'
import { type SeenKind, yurmSeenAdd } from '../../perks/shop.ts'
import { lvlMax } from '../../run/purse.ts'
import { yurmRun } from '../../run/record.ts'
import { yurmMerge } from '../../run/roster.ts'
import { yurmAddExp, yurmNeed } from '../../run/shop.ts'
import { benchFree, copiesOf, topStar } from '../../run/units.ts'
import { STRATS } from '../../strats/table.ts'
import { BONDS } from '../../tables/bonds.ts'
import { RANKS, rankIndex } from '../../tables/ranks.ts'
import { OPPONENTS } from '../../tables/rivals.ts'
import { TUN } from '../../tables/tuning.ts'
import { POOL, UNITS } from '../../tables/units.ts'
import type { YurmRun } from '../../types.ts'
import { kindName } from '../kit/palette.ts'

/** What is handed out next. */
export interface YurmDebug {
  hero: number
  star: number
  item: number
}

declare module '../../../../shell/debug/form.ts' {
  interface DebugState {
    yurm?: YurmDebug
  }
}

const ITEM_IDS = Object.keys(ITEMS)
const LAST_RANK = rankIndex(RANKS.length - 1, RANKS[RANKS.length - 1].subs)
const BANK: Readonly<Record<SeenKind, readonly string[]>> = {
  strats: Object.keys(STRATS),
  envs: Object.keys(ENVS),
  items: ITEM_IDS,
  kits: POOL,
  bonds: Object.keys(BONDS),
  opps: Object.keys(OPPONENTS),
}

const turn = (at: number, by: number, count: number): number => (((at + by) % count) + count) % count
const heroOf = ({ hero }: YurmDebug) => {
  const { kitOn, cost } = UNITS[POOL[hero]]
  return { name: CHARS[kitOn].name, cost }
}

function rankRow(game: Game): DebugRow {
  const { tier, sub } = yurmRankBest(game)
  return {
    label: 'Ранг',
    value: `${RANKS[tier].code}-${sub}`,
    step(by) {
      const { rank } = yurmMeta(game)
      rank.best = clamp(rank.best + by, 0, LAST_RANK)
    },
  }
}

function purseRows(game: Game, run: YurmRun, shift: () => boolean): DebugRow[] {
  return [
    {
      label: 'Монеты',
      value: String(run.gold),
      step(by) {
        run.gold = Math.max(0, run.gold + by * (shift() ? 50 : 10))
      },
    },
    {
      label: 'Опыт',
      value: run.lvl >= lvlMax(run) ? 'наибольший' : `${run.exp} / ${yurmNeed(run)}`,
      step(by) {
        const exp = shift() ? 20 : 4
        if (by > 0) yurmAddExp(game, run, exp)
        else run.exp = Math.max(0, run.exp - exp)
      },
    },
    {
      label: 'Уровень',
      value: String(run.lvl),
      step(by) {
        run.lvl = clamp(run.lvl + by, 1, TUN.maxLevel)
        run.exp = 0
      },
    },
    {
      label: 'НР команды',
      value: `${run.hp} / ${run.hpMax}`,
      step(by) {
        run.hp = Math.max(1, run.hp + 10 * by)
        run.hpMax = Math.max(run.hpMax, run.hp)
      },
    },
  ]
}

function giftRows(pick: YurmDebug, shift: () => boolean): DebugRow[] {
  const { name, cost } = heroOf(pick)
  return [
    {
      label: 'Герой',
      value: `${inLang(name)} · ${cost}`,
      step(by) {
        pick.hero = turn(pick.hero, by * (shift() ? 5 : 1), POOL.length)
      },
    },
    {
      label: 'Звёзды',
      value: `${pick.star}★`,
      step(by) {
        pick.star = 1 + turn(pick.star - 1, by, topStar({ id: POOL[pick.hero] }))
      },
    },
    {
      label: 'Предмет',
      value: ITEMS[ITEM_IDS[pick.item]].name,
      step(by) {
        pick.item = turn(pick.item, by * (shift() ? 8 : 1), ITEM_IDS.length)
      },
    },
  ]
}

function nodeRow(run: YurmRun): DebugRow {
  const { node, nodes, phase } = run
  return {
    label: 'Узел',
    value: `${node + 1} / ${nodes.length} · ${kindName(nodes[node])}`,
    step(by) {
      if (phase === 'prep') run.node = turn(run.node, by, nodes.length)
    },
  }
}

function giveHero(run: YurmRun, pick: YurmDebug, note: DebugNote): void {
  const id = POOL[pick.hero]
  const free = benchFree(run)
  if (free < 0) return note('зона подготовки заполнена', 'deny')
  run.pool[id] = Math.max(0, run.pool[id] - copiesOf(pick.star))
  run.board.bench[free] = { uid: ++run.uid, id, star: pick.star }
  yurmMerge(run)
  note(`${inLang(heroOf(pick).name)} ${pick.star}★`)
}

export function debugYurmForm(ui: UI, state: DebugState, note: DebugNote, shift: () => boolean): DebugForm {
  const game = ui.game!
  state.yurm ??= { hero: 0, star: 1, item: 0 }
  const pick = state.yurm
  const bank: DebugAction = {
    label: 'Весь банк',
    icon: 'archive',
    fn() {
      for (const [kind, ids] of Object.entries(BANK)) for (const id of ids) yurmSeenAdd(game, kind as SeenKind, id)
      note('вся коллекция банка данных')
    },
  }
  const run = yurmRun(game)
  if (!run) return { rows: [{ ...rankRow(game), open() {} }], acts: [bank] }
  pick.star = Math.min(pick.star, topStar({ id: POOL[pick.hero] }))
  return {
    rows: [...purseRows(game, run, shift), ...giftRows(pick, shift), nodeRow(run), rankRow(game)],
    acts: [
      { label: 'Герой', icon: 'chars', fn: () => giveHero(run, pick, note) },
      {
        label: 'Предмет',
        icon: 'bag',
        fn() {
          const id = ITEM_IDS[pick.item]
          yurmInvAdd(game, run, id)
          note(ITEMS[id].name)
        },
      },
      bank,
    ],
  }
}
