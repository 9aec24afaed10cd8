// The inventory of a run: what comes in, what is made of it, who wears it, and what the tools, boxes and contracts do.
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { pick } from '../random.ts'
import { askRun, tellRun } from '../run/moments.ts'
import { costOf } from '../run/units.ts'
import { UNITS } from '../tables/units.ts'
import type { Cost, UnitId, YurmItem, YurmRun, YurmUnit, Zone } from '../types.ts'
import type { YurmChosen, YurmItemRefusal, YurmUsed } from './choice.ts'
import { REC } from './recommended.ts'
import { ADV, BASICS, combineItems, EMBLEM_IDS, ITEMS, itemPar } from './table.ts'

const SLOTS = 3
/** What three trash bags pay when they become one. */
const TRASH_GOLD = 15
const BOX_OPTIONS = 3
const BOX_TRIES = 40
const CHARM_OPTIONS = 4
const GEM_EVERY = 3

type Rolled = Pick<YurmItem, 'id' | 'sp'>
type ItemSource = 'basic' | 'adv' | 'special' | 'emblem' | 'diamond'

const BOXES: Readonly<Record<string, ItemSource>> = { boxBasic: 'basic', boxAdv: 'adv', boxSpecial: 'special', codex: 'emblem' }

const gemsIn = (items: readonly YurmItem[] = []): number => items.filter(({ id }) => id === 'gem').length

/** What a rerolled item is drawn from; nothing for those that stay what they are. */
function kindOf({ id, sp }: YurmItem): ItemSource | undefined {
  const { kind } = ITEMS[id]
  if (kind === 'adv') return sp ? 'special' : 'adv'
  return kind === 'basic' || kind === 'emblem' ? kind : undefined
}

/** Two bags and a third one from wherever it lies. */
function yurmTrash(game: Game, run: YurmRun, a: YurmItem, b: YurmItem): 'trash' | undefined {
  const third = run.inv.find((item) => item.id === 'trash' && item !== a && item !== b)
  if (!third) return 'trash'
  run.inv = run.inv.filter((item) => item !== a && item !== b && item !== third)
  game.yurmInvAdd(run, 'goldTrash')
  run.gold += TRASH_GOLD
  run.earned += TRASH_GOLD
}

/** The item is worn, joins something worn, or is used. */
function yurmPutOn(game: Game, i: number, zone: Zone, slot: number): YurmUsed {
  const run = game.yurmRun()
  if (run?.phase !== 'prep') return 'phase'
  const inv = game.yurmInv(run)
  const item = inv[i]
  const unit = run.board[zone][slot]
  if (!item || !unit) return 'empty'
  const { kind, unique, bond } = ITEMS[item.id]
  if (kind === 'use') return game.yurmUseOnUnit(i, zone, slot)

  const worn = unit.items ?? []
  if (kind === 'basic' || kind === 'diamond' || item.id === 'trash') {
    const at = worn.findIndex((other) => combineItems(item, other))
    if (at >= 0) {
      worn[at] = game.yurmItem(run, combineItems(item, worn[at])!.id)
      inv.splice(i, 1)
      return
    }
    if (kind === 'diamond') return 'nocombine'
  }
  const twice = worn.some(({ id }) => id === item.id)
  if (worn.length >= SLOTS) return 'slots'
  if (unique && twice) return 'unique'
  if (bond && (twice || UNITS[unit.id].bonds.includes(bond))) return 'member'
  unit.items = [...worn, item]
  inv.splice(i, 1)
}

/** Takes everything off a unit, or makes something else of it. */
function yurmStrip(game: Game, run: YurmRun, unit: YurmUnit, reroll = false): void {
  const worn = unit.items ?? []
  if (!reroll) {
    unit.items = []
    game.yurmInv(run).push(...worn)
    return
  }
  unit.items = worn.map((item) => {
    const kind = kindOf(item)
    const { id, sp } = kind ? game.yurmRandItem(run, kind) : item
    return game.yurmItem(run, id, sp)
  })
}

/** Uses the item at `i` on the one at `j`. */
function yurmUseOnItem(game: Game, i: number, j: number): YurmItemRefusal | undefined {
  const run = game.yurmRun()
  if (run?.phase !== 'prep') return 'phase'
  const inv = game.yurmInv(run)
  const [tool, target] = [inv[i], inv[j]]
  if (!tool || !target || tool === target) return 'target'
  if (tool.id === 'privCard') {
    if (ITEMS[target.id].kind === 'adv' && !target.sp) target.sp = true
    else if (target.id === 'trash') target.id = 'goldTrash'
    else return 'target'
  } else {
    const kind = tool.id === 'furnace' && kindOf(target)
    if (!kind) return 'target'
    const { id, sp } = game.yurmRandItem(run, kind)
    inv[j] = game.yurmItem(run, id, sp)
  }
  inv.splice(i, 1)
}

function combine(game: Game, run: YurmRun, i: number, j: number): YurmItemRefusal | undefined {
  const { inv } = run
  const [a, b] = [inv[i], inv[j]]
  if (i === j || !a || !b) return 'phase'
  if (a.id === 'trash' && b.id === 'trash') return yurmTrash(game, run, a, b)
  if (ITEMS[a.id].kind === 'use') return yurmUseOnItem(game, i, j)
  const made = combineItems(a, b)
  if (!made) return 'nocombine'
  inv[j] = game.yurmItem(run, made.id)
  inv.splice(i, 1)
}

function useOnUnit(game: Game, i: number, zone: Zone, slot: number): YurmUsed {
  const run = game.yurmRun()
  if (run?.phase !== 'prep') return 'phase'
  const inv = game.yurmInv(run)
  const tool = inv[i]
  const unit = run.board[zone][slot]
  if (!tool || !unit) return 'empty'
  switch (tool.id) {
    case 'key':
    case 'keyP':
    case 'furnace':
      if (!unit.items?.length) return 'noitems'
      if (tool.id !== 'keyP') inv.splice(i, 1)
      yurmStrip(game, run, unit, tool.id === 'furnace')
      return
    case 'projector':
    case 'pprojector':
      if (tool.id === 'projector' && costOf(unit) > 3) return 'cost'
      if (!((run.pool[unit.id] ?? 0) > 0)) return 'pool'
      if (!game.yurmRoomFor(run, unit.id)) return 'bench'
      inv.splice(i, 1)
      return { merged: game.yurmGive(run, unit.id).merged }
    case 'charm': {
      const ids = [...game.yurmRec(unit.id)]
      while (ids.length < CHARM_OPTIONS) ids.push(pick(run, ADV))
      run.choice = { from: tool.uid, kind: 'item', options: ids.slice(0, CHARM_OPTIONS).map((id) => ({ id, sp: false })) }
      return 'choice'
    }
    default:
      return 'target'
  }
}

function choose(game: Game, run: YurmRun, n: number): YurmItemRefusal | YurmChosen | undefined {
  const { choice } = run
  const option = choice?.options[n]
  if (!choice || !option) return 'empty'
  const own = askRun(game, 'taken', run, option)
  if (own) return own
  const hero = 'hero' in option ? option.hero : undefined
  if (hero && !game.yurmRoomFor(run, hero)) return 'bench'
  run.inv = game.yurmInv(run).filter(({ uid }) => uid !== choice.from)
  run.choice = null
  if (hero) return { merged: game.yurmGive(run, hero).merged }
  if ('id' in option) game.yurmInvAdd(run, option.id, option.sp)
}

function yurmHeroOptions(game: Game, run: YurmRun, cost: Cost): { hero: UnitId }[] {
  const options = new Set<UnitId>()
  for (let i = 0; i < BOX_TRIES && options.size < BOX_OPTIONS; i++) {
    const hero = game.yurmDraw(run, cost)
    if (!hero) break
    options.add(hero)
  }
  return [...options].map((hero) => ({ hero }))
}

const inventory = extend(Game, {
  yurmInv(run: YurmRun): YurmItem[] {
    const gifts = run.items
    if (gifts.length) {
      run.items = []
      for (const gift of gifts) this.yurmGift(run, gift)
    }
    return run.inv
  },

  /** A new item, which is nowhere yet. */
  yurmItem: (run: YurmRun, id: string, sp = false): YurmItem => ({ uid: ++run.iuid, id, sp }),

  /** Adds an item and returns what was added. */
  yurmInvAdd(run: YurmRun, id: string, sp = false): string {
    tellRun(this, 'found', run, id)
    const swapped = askRun(this, 'swapped', run, id)
    this.yurmInv(run).push(this.yurmItem(run, swapped ?? id, sp && !swapped))
    return swapped ?? id
  },

  /** Adds what a reward calls a gift. */
  yurmGift(run: YurmRun, id: string): string {
    if (id === 'armsBox') return this.yurmInvAdd(run, 'boxBasic')
    if (id === 'privDie') return this.yurmInvAdd(run, 'anyDie', true)
    return this.yurmInvAdd(run, id === 'basic' || id === 'emblem' ? this.yurmRandItem(run, id).id : id)
  },

  yurmRandItem(run: YurmRun, kind: ItemSource): Rolled {
    const list = { basic: BASICS, adv: ADV, special: ADV, emblem: EMBLEM_IDS, diamond: ['red', 'blue'] }[kind]
    return { id: pick(run, list), sp: kind === 'special' }
  },

  yurmItemName: ({ id, sp }: Rolled): string => (sp ? `${ITEMS[id].name} (особая)` : ITEMS[id].name),

  /** Gems of wealth, worn or not. */
  yurmGems(run: YurmRun): number {
    return gemsIn(this.yurmInv(run)) + this.yurmUnits(run).reduce((sum, { u }) => sum + gemsIn(u.items), 0)
  },

  /** Drops the item at `i` on the one at `j`. */
  yurmInvCombine(i: number, j: number): YurmItemRefusal | undefined {
    const run = this.yurmRun()
    if (run?.phase !== 'prep') return 'phase'
    const before = [...this.yurmInv(run)]
    const refusal = combine(this, run, i, j)
    if (refusal) return refusal
    const made = run.inv.filter((item) => !before.includes(item))
    tellRun(this, 'combined', run, [before[i], before[j]], made)
  },

  /** Drops the item at `i` on a unit. */
  yurmEquip(i: number, zone: Zone, slot: number): YurmUsed {
    const refusal = yurmPutOn(this, i, zone, slot)
    if (refusal === undefined) tellRun(this, 'worn', this.yurmRun()!)
    return refusal
  },

  yurmUseOnUnit(i: number, zone: Zone, slot: number): YurmUsed {
    const run = this.yurmRun()
    const tool = run?.inv[i]?.id
    const result = useOnUnit(this, i, zone, slot)
    if (run && tool && typeof result !== 'string') tellRun(this, 'toolUsed', run, tool)
    return result
  },

  /** Opens a box, a codex or a contract: the player chooses one thing, or closes it again. */
  yurmOpenBox(i: number): 'choice' | 'target' {
    const run = this.yurmRun()
    const box = run?.phase === 'prep' ? this.yurmInv(run)[i] : undefined
    if (!run || !box || ITEMS[box.id].on !== 'self') return 'target'
    const { cost } = ITEMS[box.id]
    run.choice = cost
      ? { from: box.uid, kind: 'hero', options: yurmHeroOptions(this, run, cost) }
      : { from: box.uid, kind: 'item', options: this.yurmItemOptions(run, BOXES[box.id]) }
    return 'choice'
  },

  yurmItemOptions(run: YurmRun, kind: ItemSource): Rolled[] {
    const options = new Map<string, Rolled>()
    for (let i = 0; i < BOX_TRIES && options.size < BOX_OPTIONS; i++) {
      const option = this.yurmRandItem(run, kind)
      options.set(option.id, option)
    }
    return [...options.values()]
  },

  /** Takes an option of the open choice. */
  yurmChoose(n: number): YurmItemRefusal | YurmChosen | undefined {
    const run = this.yurmRun()
    if (!run) return 'empty'
    const chosen = choose(this, run, n)
    tellRun(this, 'chose', run)
    return chosen
  },

  yurmCancelChoice(): void {
    const run = this.yurmRun()
    if (run) run.choice = null
  },

  /** Advanced items that suit a unit. */
  yurmRec: (id: UnitId): readonly string[] => (REC[id] ? [...new Set([...REC[id].on, ...REC[id].off])] : []),

  /** Whom of the team, and of those who are wanted, each item suits. */
  yurmRecFor(run: YurmRun): Record<string, UnitId[]> {
    const suits: Record<string, UnitId[]> = {}
    const team = this.yurmDeployed(run).map((unit) => unit.id)
    for (const id of new Set([...team, ...(askRun(this, 'wanted', run) ?? [])])) {
      for (const item of this.yurmRec(id)) suits[item] = [...(suits[item] ?? []), id]
    }
    return suits
  },

  /** What worn items bring when a node begins. */
  yurmNodeItems(run: YurmRun): void {
    this.yurmInv(run)
    const units = this.yurmUnits(run).map(({ u }) => u)
    for (const unit of units) {
      for (const die of unit.items?.filter(({ id }) => id === 'anyDie') ?? []) {
        for (let n = itemPar(die, 'p'); n > 0 && unit.items!.length < SLOTS; n--) {
          unit.items!.push(this.yurmItem(run, pick(run, BASICS)))
        }
      }
    }
    const gold = run.step > 0 && run.step % GEM_EVERY === 0 ? units.reduce((sum, { items }) => sum + gemsIn(items), 0) : 0
    if (!gold) return
    run.gold += gold
    run.earned += gold
    run.gemGold = gold
  },
})

type Inventory = typeof inventory
declare module '../../../world/game.ts' {
  interface Game extends Inventory {}
}
