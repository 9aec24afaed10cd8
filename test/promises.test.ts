// Whatever the game counts or asks for can be had, also by somebody who comes late.
import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import '../src/rules.ts'
import { BANNERS, WARP_POOL } from '../src/core/content/banners.ts'
import { CONES } from '../src/core/content/cones.ts'
import { ENCOUNTERS } from '../src/core/content/encounters.ts'
import { questItems } from '../src/core/content/items/quest-items.ts'
import { ITEMS } from '../src/core/content/items.ts'
import { QUESTS } from '../src/core/content/quests.ts'
import { RECORDS } from '../src/core/content/records.ts'
import type { GiveRecord } from '../src/core/content/rewards.ts'
import { RUMORS } from '../src/core/content/rumors.ts'
import { SHOPS } from '../src/core/content/shops.ts'
import { SPEAKERS } from '../src/core/content/speakers.ts'
import { quovStart } from '../src/modes/quov/begin.ts'
import { KAISKYN_SHOP } from '../src/modes/quov/bond/table.ts'
import { SHOP as MEMORY_SHOP } from '../src/modes/vusk/goods.ts'
import { BOOK_SERIES } from '../src/screens/databank/content/books.ts'
import { DB } from '../src/screens/databank/model/databank.ts'
import { ATLAS } from '../src/screens/navigation/atlas/table/atlas.ts'
import { claimAllLevels } from '../src/screens/train/booth/claims.ts'
import { PHOTOS } from '../src/screens/train/memories/photos.ts'
import { readSaveFile } from '../src/shell/saves/slot-records.ts'
import { mapLayout } from '../src/world/field/layout.ts'
import { Game } from '../src/world/game.ts'
import { guideIndexRows } from '../src/world/guide/sources.ts'
import { TL_MAX } from '../src/world/levels.ts'
import { setGrobraxLevel } from '../src/world/rewards/experience.ts'
import type { GameState } from '../src/world/state.ts'
import { MAPS, SCRIPTS } from '../src/world/tables.ts'
import { Latecomer } from './latecomer.ts'
import { Surveyor } from './surveyor.ts'
import { Talker } from './talker.ts'

const DAYS = 10

const steps = Object.values(SCRIPTS)
  .flat()
  .filter((step) => typeof step === 'object')
/** How many of an item the scenes give, or take back. */
const inScenes = (id: string, how: 'give' | 'take'): number =>
  steps.reduce((sum, step) => sum + ((how in step && (step as Record<typeof how, GiveRecord>)[how].items?.[id]) || 0), 0)

/** Somebody who has come to the end by the objective alone. */
function atTheEnd(): GameState {
  const file = new URL('saves/2026-12-27-ship-city.json', import.meta.url)
  return Object.values(readSaveFile(readFileSync(file, 'utf8'))!)[0].state as GameState
}

/** Somebody who has spoken to everybody on the way, before the objective sent them there. */
function withAWordForAll(): GameState {
  const player = new Talker(1, 'keen')
  player.playTo('lf_done')
  return player.game.serialize()
}

test.each([
  ['follows the objective', atTheEnd],
  ['speaks to everybody as soon as they appear', withAWordForAll],
])('whoever %s misses nothing that is counted for good', (_, played) => {
  const player = new Latecomer(played())
  const { game } = player
  const shown = new Set<string>()
  const pictures = [...PHOTOS.map(([need, , caption]) => [need, caption]), ...RECORDS.map(({ need, name }) => [need, name])]
  for (let day = 0; day < DAYS; day++) {
    player.spendDay()
    for (const [need, name = ''] of pictures) if (game.cond(need)) shown.add(name)
  }
  const { recaps, quests, anchors, flags } = game.state

  const beats = [...Object.values(ATLAS.NODES), ...Object.values(ATLAS.MEETS)].flatMap(({ beats }) => beats)
  const maps = Object.keys(MAPS).filter((id) => !MAPS[id].quov)
  const chests = maps.flatMap((id) => mapLayout(id)!.chests.map(({ key }) => key))
  DB.sync(game)
  const docs = BOOK_SERIES.flatMap(({ vols }) => vols.map(({ id }) => id))
  expect({
    chests: chests.filter((key) => !player.chests.has(key)),
    anchors: maps.flatMap((id) => mapLayout(id)!.anchors.flatMap(({ key }) => (anchors.includes(key) ? [] : key))),
    bosses: Object.keys(ENCOUNTERS).filter((id) => ENCOUNTERS[id].boss && !flags[`first_${id}`]),
    scenes: beats.filter((id) => !recaps.includes(id)),
    errands: Object.keys(QUESTS).filter((id) => quests[id] !== 'done'),
    keepsakes: Object.keys(questItems).filter((id) => !player.had.has(id) && !inScenes(id, 'take')),
    documents: docs.filter((id) => !DB.isDocCollected(game, id)),
    pictures: pictures.flatMap(([, name = '']) => (shown.has(name) ? [] : name)),
  }).toEqual({ chests: [], anchors: [], bosses: [], scenes: [], errands: [], keepsakes: [], documents: [], pictures: [] })
})

test.each<[string, (game: Game) => void]>([
  [
    'the toads of an errand',
    (game) => {
      game.setQuest('ks_qa', 'hunt')
      game.loadMap('ax_meadow')
    },
  ],
  [
    'the guards of a blessing run',
    (game) => {
      game.state.quovPaths = ['glaiqua']
      game.state.flags.quov_open = true
      quovStart(game, 1, 'glaiqua')
    },
  ],
  ['the guards of the first test', (game) => quovStart(game, 1, 'glaiqua', undefined, { tut: true })],
])('%s can be seen and reached, whatever the story is about meanwhile', (_, begin) => {
  const game = new Game({ seed: 1, state: atTheEnd() })
  begin(game)
  const { flags } = game.state
  const foes = game.map.ents.filter((ent) => ent.kind === 'enemy' && game.visible(ent))
  expect(foes.length).toBeGreaterThan(1)
  const hiding = steps.flatMap((step) => {
    if (!('flag' in step) || flags[step.flag]) return []
    flags[step.flag] = true
    const hides = foes.some((foe) => !game.visible(foe))
    delete flags[step.flag]
    return hides ? step.flag : []
  })
  expect(hiding).toEqual([])
  expect(foes.filter((foe) => !new Surveyor(game).explore([foe]))).toEqual([])
})

/** The crew comes along everywhere, and these are only heard. */
const UNSEEN = new Set([
  '',
  '@',
  'dashas',
  'veklaith',
  'quainyk',
  'lablun',
  'voice',
  'terminal',
  'flyziron',
  'quyples',
  'kaiskyn_doll',
])
/** The names of those who speak through something, or from somewhere else. */
const ELSEWHERE = /экран|рация|голос|издалека|запись/i

test('whoever speaks in a scene stands there', () => {
  const player = new Latecomer(atTheEnd())
  const { game } = player
  const absent = new Set<string>()
  const face = (who = ''): string => SPEAKERS[who]?.char ?? who
  player.hears = ({ spk, name }) => {
    const seen = game.map.ents.flatMap((ent) => (ent.kind === 'npc' && game.visible(ent) ? face(ent.def.who) : []))
    // A picture over the field shows whoever speaks.
    if (game.cg || UNSEEN.has(spk) || ELSEWHERE.test(name ?? '') || [...seen, ...game.state.party].includes(face(spk))) return
    absent.add(`${spk} in ${game.script?.name} on ${game.map.id}`)
  }
  for (let day = 0; day < DAYS; day++) player.spendDay()
  expect([...absent]).toEqual([])
})

test.each(Object.keys(ITEMS).filter((id) => ITEMS[id].mat === 'shadow'))('%s opens all eidolons of its Path', (id) => {
  const game = new Game()
  game.state.flags.pc_rewards_done = true
  setGrobraxLevel(game, TL_MAX)
  claimAllLevels(game)
  game.state.credits = 1e6
  for (const shop of Object.keys(SHOPS)) {
    const at = game.shopList(shop).findIndex((offer) => offer.id === id)
    while (game.shopList(shop)[at]?.id === id) game.buy(shop, at)
  }
  expect((game.state.inv.items[id] ?? 0) + inScenes(id, 'give')).toBe(6)
})

test('every cone can be drawn or bought', () => {
  const game = new Game()
  for (const { id } of RUMORS) game.state.flags[id] = true
  const stars = Object.values(BANNERS).flatMap(({ stars = {} }) => Object.values(stars))
  const sources = new Set([
    ...Object.values(WARP_POOL).flat(),
    ...stars.flatMap(({ cone, four }) => [`cone:${cone}`, ...four]),
    ...Object.keys(SHOPS).flatMap((shop) => game.shopList(shop).map(({ id }) => `cone:${id}`)),
    ...[...MEMORY_SHOP.cones.rows, ...KAISKYN_SHOP].map(({ cone }) => `cone:${cone}`),
  ])
  expect(Object.keys(CONES).filter((id) => !sources.has(`cone:${id}`))).toEqual([])
})

test('what the story leaves closed says what opens it', () => {
  const game = new Game({ state: atTheEnd() })
  const closed = (['golden', 'crimson', 'cavern', 'shadow', 'echo'] as const)
    .flatMap((kind) => guideIndexRows(game, kind))
    .filter((row) => !row.open)
  expect(closed.length).toBeGreaterThan(1)
  expect(closed.filter(({ why }) => why?.includes('по сюжету')).map(({ name }) => name)).toEqual([])
})
