// The inventory of a run: what comes in, what is made of it, who wears it, and what the tools, boxes and contracts do.
import type { Game } from '../../../world/game.ts'
import { pick } from '../random.ts'
import { askRun, tellRun } from '../run/moments.ts'
import { yurmRun } from '../run/record.ts'
import { yurmDeployed, yurmGive, yurmRoomFor, yurmUnits } from '../run/roster.ts'
import { yurmDraw } from '../run/shop.ts'
import { costOf } from '../run/units.ts'
import { UNITS } from '../tables/units.ts'
import type { Cost, UnitId, YurmItem, YurmRun, YurmUnit, Zone } from '../types.ts'
import type { YurmChosen, YurmItemRefusal, YurmUsed } from './choice.ts'
import { REC } from './recommended.ts'
import { ADV, BASICS, combineItems, EMBLEM_IDS, ITEMS, itemPar } from './table.ts'

/**
 * The most items a unit can put on. Joining a worn item replaces it and needs no free slot.
 */
const SLOTS = 3
/** What three trash bags pay when they become one. */
const TRASH_GOLD = 15
const BOX_OPTIONS = 3
/**
 * Draws can repeat, so this caps the attempts at finding different options. Without it, a source
 * with fewer than three different things would loop forever; with it, the player gets a shorter
 * list.
 */
const BOX_TRIES = 40
const CHARM_OPTIONS = 4
/**
 * Worn gems pay at steps 3, 6, 9 and so on, but not at step 0.
 */
const GEM_EVERY = 3

/**
 * An item before it has a `uid`; `yurmItem` gives it one when it enters the run.
 */
type Rolled = Pick<YurmItem, 'id' | 'sp'>
type ItemSource = 'basic' | 'adv' | 'special' | 'emblem' | 'diamond'

/**
 * Contracts are not listed, because `yurmOpenBox` recognises them by their cost and offers heroes
 * instead.
 */
const BOXES: Readonly<Record<string, ItemSource>> = { boxBasic: 'basic', boxAdv: 'adv', boxSpecial: 'special', codex: 'emblem' }

const gemsIn = (items: readonly YurmItem[] = []): number => items.filter(({ id }) => id === 'gem').length

/** What a rerolled item is drawn from; nothing for those that stay what they are. */
function kindOf({ id, sp }: YurmItem): ItemSource | undefined {
  // A special advanced item has its own source, so a reroll gives a special one again. Gems,
  // diamonds, tools and bags yield `undefined`.
  const { kind } = ITEMS[id]
  if (kind === 'adv') return sp ? 'special' : 'adv'
  return kind === 'basic' || kind === 'emblem' ? kind : undefined
}

/** Two bags and a third one from wherever it lies. */
function yurmTrash(game: Game, run: YurmRun, a: YurmItem, b: YurmItem): 'trash' | undefined {
  // The bags share an id, so they are told apart by object identity. Without a third one, nothing
  // has changed yet when the refusal is returned.
  const third = run.inv.find((item) => item.id === 'trash' && item !== a && item !== b)
  if (!third) return 'trash'
  // This replaces the inventory array, so a reference taken earlier no longer points at the live
  // one.
  run.inv = run.inv.filter((item) => item !== a && item !== b && item !== third)
  yurmInvAdd(game, run, 'goldTrash')
  run.gold += TRASH_GOLD
  run.earned += TRASH_GOLD
}

/** An emblem is of no use to whoever is in its bond already. */
function isMember({ id }: YurmUnit, worn: readonly YurmItem[], item: string): boolean {
  const { bond } = ITEMS[item]
  // An item without a bond never bars anyone. For an emblem, either the hero's own bond or the
  // same emblem already worn is enough.
  return !!bond && (UNITS[id].bonds.includes(bond) || worn.some((other) => other.id === item))
}

/** The item is worn, joins something worn, or is used. */
function yurmPutOn(game: Game, i: number, zone: Zone, slot: number): YurmUsed {
  const run = yurmRun(game)
  if (run?.phase !== 'prep') return 'phase'
  // Waiting gifts are handed out first and go to the end, so the index the player chose still
  // means the same item.
  const inv = yurmInv(game, run)
  const item = inv[i]
  const unit = run.board[zone][slot]
  if (!item || !unit) return 'empty'
  const { kind, unique } = ITEMS[item.id]
  if (kind === 'use') return yurmUseOnUnit(game, i, zone, slot)

  const worn = unit.items ?? []
  // Joining is tried before the slot check, so a unit with three items can still improve one of
  // them.
  if (kind === 'basic' || kind === 'diamond' || item.id === 'trash') {
    // The list stays aligned with `worn`, with `undefined` where nothing can be made, so a
    // position in it is also the slot to replace.
    const made = worn.map((other) => combineItems(item, other)?.id)
    const at = made.findIndex((id) => id && !isMember(unit, worn, id))
    if (at >= 0) {
      // The new item takes the place of the worn one. The unique rule is not asked here: `cell` on
      // `sail` and `pistol` leaves two sails.
      worn[at] = yurmItem(run, made[at]!)
      inv.splice(i, 1)
      return
    }
    // Something could be made, but each result was an emblem this unit has no use for.
    if (made.some(Boolean)) return 'member'
    // A diamond is only an ingredient and never takes a slot by itself, while a basic item or a
    // bag goes on to be worn as it is.
    if (kind === 'diamond') return 'nocombine'
  }
  if (worn.length >= SLOTS) return 'slots'
  if (unique && worn.some(({ id }) => id === item.id)) return 'unique'
  if (isMember(unit, worn, item.id)) return 'member'
  unit.items = [...worn, item]
  inv.splice(i, 1)
}

/** Takes everything off a unit, or makes something else of it. */
function yurmStrip(game: Game, run: YurmRun, unit: YurmUnit, reroll = false): void {
  const worn = unit.items ?? []
  if (!reroll) {
    unit.items = []
    // This pushes onto the live inventory, so the caller removes a used-up key first, while its
    // index still holds.
    yurmInv(game, run).push(...worn)
    return
  }
  // Items without a source keep their id and form but still become new objects with a new `uid`.
  unit.items = worn.map((item) => {
    const kind = kindOf(item)
    const { id, sp } = kind ? yurmRandItem(run, kind) : item
    return yurmItem(run, id, sp)
  })
}

/** Uses the item at `i` on the one at `j`. */
function yurmUseOnItem(game: Game, i: number, j: number): YurmItemRefusal | undefined {
  const run = yurmRun(game)
  if (run?.phase !== 'prep') return 'phase'
  const inv = yurmInv(game, run)
  const [tool, target] = [inv[i], inv[j]]
  if (!tool || !target || tool === target) return 'target'
  if (tool.id === 'privCard') {
    // The card changes the target in place, so it keeps its `uid` and position. An advanced item
    // that is already special is refused.
    if (ITEMS[target.id].kind === 'adv' && !target.sp) target.sp = true
    else if (target.id === 'trash') target.id = 'goldTrash'
    else return 'target'
  } else {
    const kind = tool.id === 'furnace' && kindOf(target)
    if (!kind) return 'target'
    const { id, sp } = yurmRandItem(run, kind)
    // The target is replaced before the tool is removed, because removing index `i` shifts
    // everything behind it, possibly `j` as well.
    inv[j] = yurmItem(run, id, sp)
  }
  inv.splice(i, 1)
}

function combine(game: Game, run: YurmRun, i: number, j: number): YurmItemRefusal | undefined {
  const { inv } = run
  const [a, b] = [inv[i], inv[j]]
  if (i === j || !a || !b) return 'phase'
  // Two bags are handled before the general recipes, since they also need a third bag that was not
  // part of the drop.
  if (a.id === 'trash' && b.id === 'trash') return yurmTrash(game, run, a, b)
  if (ITEMS[a.id].kind === 'use') return yurmUseOnItem(game, i, j)
  const made = combineItems(a, b)
  if (!made) return 'nocombine'
  // The result goes to `j` before `i` is removed. With `knife` at 0 and `star` at 1, `chainsaw` is
  // written to 1 and then moves to 0.
  inv[j] = yurmItem(run, made.id)
  inv.splice(i, 1)
}

function useOnUnit(game: Game, i: number, zone: Zone, slot: number): YurmUsed {
  const run = yurmRun(game)
  if (run?.phase !== 'prep') return 'phase'
  const inv = yurmInv(game, run)
  const tool = inv[i]
  const unit = run.board[zone][slot]
  if (!tool || !unit) return 'empty'
  switch (tool.id) {
    case 'key':
    case 'keyP':
    case 'furnace':
      if (!unit.items?.length) return 'noitems'
      if (tool.id === 'furnace' && !unit.items.some(kindOf)) return 'target'
      // The precise key is the one tool here that stays. The others go before `yurmStrip` adds
      // anything to the inventory.
      if (tool.id !== 'keyP') inv.splice(i, 1)
      yurmStrip(game, run, unit, tool.id === 'furnace')
      return
    case 'projector':
    case 'pprojector':
      // The plain projector works on heroes that cost up to 3; the other one has no such limit.
      // All refusals come before the tool is removed, so a failed use costs nothing.
      if (tool.id === 'projector' && costOf(unit) > 3) return 'cost'
      // A hero without an entry in the pool counts as having no copies left.
      if (!((run.pool[unit.id] ?? 0) > 0)) return 'pool'
      if (!yurmRoomFor(run, unit.id)) return 'bench'
      inv.splice(i, 1)
      return { merged: yurmGive(game, run, unit.id).merged }
    case 'charm': {
      const ids = [...yurmRec(unit.id)]
      // Fillers come after the recommendations and may repeat one of them. With three
      // recommendations, one filler is drawn; with more than four, the slice below cuts the rest.
      while (ids.length < CHARM_OPTIONS) ids.push(pick(run, ADV))
      // The charm stays in the inventory for now; `choose` removes it by this `uid` once an option
      // is taken.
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
  // Another layer may handle the option itself. Its answer is returned at once, and the steps
  // below, which use up the item and close the choice, do not run.
  const own = askRun(game, 'taken', run, option)
  if (own) return own
  const hero = 'hero' in option ? option.hero : undefined
  // Room is checked before anything is used up, so the choice stays open and can be tried again
  // once the bench has space.
  if (hero && !yurmRoomFor(run, hero)) return 'bench'
  // The item is found by `uid` and not by index, since the inventory may have changed while the
  // choice was open.
  run.inv = yurmInv(game, run).filter(({ uid }) => uid !== choice.from)
  run.choice = null
  if (hero) return { merged: yurmGive(game, run, hero).merged }
  if ('id' in option) yurmInvAdd(game, run, option.id, option.sp)
}

function yurmHeroOptions(run: YurmRun, cost: Cost): { hero: UnitId }[] {
  const options = new Set<UnitId>()
  for (let i = 0; i < BOX_TRIES && options.size < BOX_OPTIONS; i++) {
    const hero = yurmDraw(run, cost)
    // An empty draw ends the search early, so the list may hold fewer than three heroes, or none.
    if (!hero) break
    options.add(hero)
  }
  return [...options].map((hero) => ({ hero }))
}

export function yurmInv(game: Game, run: YurmRun): YurmItem[] {
  const gifts = run.items
  if (gifts.length) {
    // The waiting list must be emptied before the gifts are added: `yurmInvAdd` calls this
    // function again, and a list that was still full would be handed out without end.
    run.items = []
    for (const gift of gifts) yurmGift(game, run, gift)
  }
  return run.inv
}

/** A new item, which is nowhere yet. */
export const yurmItem = (run: YurmRun, id: string, sp = false): YurmItem => ({ uid: ++run.iuid, id, sp })

/** Adds an item and returns what was added. */
export function yurmInvAdd(game: Game, run: YurmRun, id: string, sp = false): string {
  // Listeners hear the id that was found, before another layer may exchange it for something else.
  tellRun(game, 'found', run, id)
  const swapped = askRun(game, 'swapped', run, id)
  // An exchanged item loses the special form, which belonged to the one it replaces.
  yurmInv(game, run).push(yurmItem(run, swapped ?? id, sp && !swapped))
  return swapped ?? id
}

/** Adds what a reward calls a gift. */
export function yurmGift(game: Game, run: YurmRun, id: string): string {
  if (id === 'armsBox') return yurmInvAdd(game, run, 'boxBasic')
  if (id === 'privDie') return yurmInvAdd(game, run, 'anyDie', true)
  // `basic` and `emblem` name a source to draw from; any other gift is taken as the id of an item.
  return yurmInvAdd(game, run, id === 'basic' || id === 'emblem' ? yurmRandItem(run, id).id : id)
}

export function yurmRandItem(run: YurmRun, kind: ItemSource): Rolled {
  // Special items come from the same list as advanced ones and differ only in `sp`.
  const list = { basic: BASICS, adv: ADV, special: ADV, emblem: EMBLEM_IDS, diamond: ['red', 'blue'] }[kind]
  return { id: pick(run, list), sp: kind === 'special' }
}

export const yurmItemName = ({ id, sp }: Rolled): string => (sp ? `${ITEMS[id].name} (особая)` : ITEMS[id].name)

/** Drops the item at `i` on the one at `j`. */
export function yurmInvCombine(game: Game, i: number, j: number): YurmItemRefusal | undefined {
  const run = yurmRun(game)
  if (run?.phase !== 'prep') return 'phase'
  // A copy is needed because `combine` changes the inventory. The dropped items are read from it
  // afterwards, and comparing with it shows which ones are new.
  const before = [...yurmInv(game, run)]
  const refusal = combine(game, run, i, j)
  if (refusal) return refusal
  const made = run.inv.filter((item) => !before.includes(item))
  tellRun(game, 'combined', run, [before[i], before[j]], made)
}

/** Drops the item at `i` on a unit. */
export function yurmEquip(game: Game, i: number, zone: Zone, slot: number): YurmUsed {
  const refusal = yurmPutOn(game, i, zone, slot)
  // Only `undefined` counts as worn here, which includes a key or furnace that worked. An opened
  // choice or a copied hero does not.
  if (refusal === undefined) tellRun(game, 'worn', yurmRun(game)!)
  return refusal
}

export function yurmUseOnUnit(game: Game, i: number, zone: Zone, slot: number): YurmUsed {
  const run = yurmRun(game)
  // The id is read before use, because a tool that is used up is no longer at this index
  // afterwards.
  const tool = run?.inv[i]?.id
  const result = useOnUnit(game, i, zone, slot)
  if (run && tool && typeof result !== 'string') tellRun(game, 'toolUsed', run, tool)
  return result
}

/** Opens a box, a codex or a contract: the player chooses one thing, or closes it again. */
export function yurmOpenBox(game: Game, i: number): 'choice' | 'target' {
  const run = yurmRun(game)
  const box = run?.phase === 'prep' ? yurmInv(game, run)[i] : undefined
  // Only items that are used by themselves can be opened; a wrong phase or an empty index ends
  // here too.
  if (!run || !box || ITEMS[box.id].on !== 'self') return 'target'
  const { cost } = ITEMS[box.id]
  run.choice = cost
    ? { from: box.uid, kind: 'hero', options: yurmHeroOptions(run, cost) }
    : { from: box.uid, kind: 'item', options: yurmItemOptions(run, BOXES[box.id]) }
  return 'choice'
}

export function yurmItemOptions(run: YurmRun, kind: ItemSource): Rolled[] {
  const options = new Map<string, Rolled>()
  for (let i = 0; i < BOX_TRIES && options.size < BOX_OPTIONS; i++) {
    const option = yurmRandItem(run, kind)
    // Keying by id drops repeated draws, so the options differ from each other.
    options.set(option.id, option)
  }
  return [...options.values()]
}

/** Takes an option of the open choice. */
export function yurmChoose(game: Game, n: number): YurmItemRefusal | YurmChosen | undefined {
  const run = yurmRun(game)
  if (!run) return 'empty'
  const chosen = choose(game, run, n)
  tellRun(game, 'chose', run)
  return chosen
}

export function yurmCancelChoice(game: Game): void {
  const run = yurmRun(game)
  if (run) run.choice = null
}

/** Advanced items that suit a unit. */
export const yurmRec = (id: UnitId): readonly string[] => (REC[id] ? [...new Set([...REC[id].on, ...REC[id].off])] : [])

/** Whom of the team, and of those who are wanted, each item suits. */
export function yurmRecFor(game: Game, run: YurmRun): Record<string, UnitId[]> {
  const suits: Record<string, UnitId[]> = {}
  const team = yurmDeployed(run).map((unit) => unit.id)
  // The set keeps a hero who is both deployed and wanted, or deployed twice, from being listed
  // twice for an item.
  for (const id of new Set([...team, ...(askRun(game, 'wanted', run) ?? [])])) {
    for (const item of yurmRec(id)) suits[item] = [...(suits[item] ?? []), id]
  }
  return suits
}

/** What worn items bring when a node begins. */
export function yurmNodeItems(game: Game, run: YurmRun): void {
  yurmInv(game, run)
  const units = yurmUnits(run).map(({ u }) => u)
  for (const unit of units) {
    for (const die of unit.items?.filter(({ id }) => id === 'anyDie') ?? []) {
      // The room is measured again for every item, so several dice share it: two dice on one unit
      // leave a single slot, and the second finds none.
      for (let n = itemPar(die, 'p'); n > 0 && unit.items!.length < SLOTS; n--) {
        unit.items!.push(yurmItem(run, pick(run, BASICS)))
      }
    }
  }
  // Only worn gems pay, one gold each, on the board or on the bench. Carried ones do not.
  const gold = run.step > 0 && run.step % GEM_EVERY === 0 ? units.reduce((sum, { items }) => sum + gemsIn(items), 0) : 0
  if (!gold) return
  run.gold += gold
  run.earned += gold
  run.gemGold = gold
}

/** Gems of wealth, worn or not. */
export function yurmGems(game: Game, run: YurmRun): number {
  // Waiting gifts are handed out first, so a gem among them is counted as well.
  return gemsIn(yurmInv(game, run)) + yurmUnits(run).reduce((sum, { u }) => sum + gemsIn(u.items), 0)
}
