import { expect, test } from 'vitest'
import '../../../rules.ts'
import { FOE_LORE, foeLore } from '../../../core/content/foe-lore.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { RELIC_SETS } from '../../../core/content/relics.ts'
import { Game } from '../../../world/game.ts'
import { richGame } from '../../../world/test-rich-save.ts'
import { BOOK_SERIES } from '../content/books.ts'
import { linksOf } from './articles.ts'
import { DB } from './databank.ts'
import { sectionItems, slotsOf } from './sections.ts'

const reloaded = ({ state }: Game): Game => new Game({ state: JSON.parse(JSON.stringify(state)) })
const article = { id: 'a', title: '', body: '' }

test('an older record is completed, and damaged marks are dropped at the door', () => {
  const game = new Game()
  Object.assign(game.state.bank, { fusions: ['f_photo'], seen: 7, cones: { amber: 1, lethe: 0 } })
  expect(DB.sync(reloaded(game))).toEqual({
    enemies: {},
    fusions: ['f_photo'],
    seen: {},
    cones: { amber: true },
    relics: {},
    booksSeen: {},
  })
})

test('what was owned between two visits stays counted', () => {
  const game = new Game()
  game.addCone('amber')
  game.keepRelic({ set: 'boklil', slot: 'rope', main: 'atkP', mv: 1, subs: [], lvl: 0 })
  game.state.inv = { items: {}, cones: [], relics: [] }
  expect(DB.nodeCounts(reloaded(game))).toMatchObject({ cones: { got: 1, hasNew: true }, relics: { got: 1, hasNew: true } })
})

test('who has everything has full counts, with the planar sets and the second Path', () => {
  const game = richGame()
  for (const hidden of ['loplas', 'rebozhyx']) game.state.roster[hidden] = game.state.roster.dashas
  const { cones, relics, chars } = DB.nodeCounts(game)
  expect([cones.got, relics.got, chars.got]).toEqual([cones.total, relics.total, chars.total])
  expect(DB.nodeCounts(new Game()).chars.got).toBe(1)
  expect(DB.nodeCounts().chars.got).toBe(0)
})

test.each([
  ['express_intro', 'express_intro', 'vo_base', true],
  ['express_intro', 'ending', 'express', false],
  ['queklim_start', '', 'j_plaza', true],
  ['under_in', 'riv_in', 'vo_base', true],
  ['under_in', 'city_in', 'j_plaza', false],
  ['quov_intro', 'quov_beta', 'vo_base', true],
])('an article that waits for %s, with the flag %s on %s: %s', (unlock, flag, map, open) => {
  const game = new Game()
  Object.assign(game.state, { flags: { [flag]: true }, map })
  expect(DB.isUnlocked(game, { ...article, unlock })).toBe(open)
})

test('closed articles stand last and keep their titles to themselves', () => {
  const items = sectionItems(new Game(), 'terms')
  const closed = items.slice(items.findIndex(({ got }) => !got))
  expect(new Set(closed.map(({ label }) => label))).toEqual(new Set(['??? (неизвестно)']))
})

test('a link that leads nowhere takes no place', () => {
  expect(linksOf({ ...article, related: ['nowhere', 'aeons_intro'] }).map(({ sec }) => sec)).toEqual(['aeons'])
})

test('the story brings its documents, also when a flag was passed over', () => {
  const game = new Game()
  game.state.flags.lf_done = true
  DB.sync(game)
  expect(['lf_quintet1', 'lf_undestroyed', 'lf_bigar_note', 'exp_rules'].map((id) => DB.isDocCollected(game, id))).toEqual([
    true,
    true,
    false,
    false,
  ])
})

test('a found book is new until it is opened', () => {
  const game = new Game()
  const [{ world, vols }] = BOOK_SERIES
  game.state.flags[`doc_${vols[0].id}`] = true
  expect(DB.worldBookCounts(game, world)).toMatchObject({ got: 1, hasNew: true })
  game.bookSeen(vols[0].id)
  expect(DB.worldBookCounts(reloaded(game), world)).toMatchObject({ got: 1, hasNew: false })
  expect(DB.worldBookCounts(game, 'nowhere')).toEqual({ got: 0, total: 0, hasNew: false })
})

test('foes are filed with their families, whatever their ids sound like', () => {
  const groups = {
    reaver: 'legion',
    hound: 'queklim',
    beetle: 'queklim',
    lupus: 'grethax',
    weaver: 'panefox',
    taizeth: 'boss',
    nobody: 'other',
  }
  for (const [id, group] of Object.entries(groups)) expect([id, DB.foeGroup(id, ENEMIES[id])]).toEqual([id, group])
  expect(DB.foeGroup('shadow_toad', { boss: false, fam: 'new' })).toBe('interworld')
})

test('a variant has the lore of its base', () => {
  FOE_LORE.taizeth ??= 'lore'
  expect([foeLore('taizeth_e2'), foeLore('nobody')]).toEqual([FOE_LORE.taizeth, null])
})

test('relics made to order fill the count, the planar ones too', () => {
  const game = new Game()
  game.state.flags.vusk_met = true
  game.give({ items: { remains: 9000 } })
  for (const set of Object.keys(RELIC_SETS)) for (const { key } of slotsOf(set)) game.craftRelic(set, key)
  const { got, total } = DB.nodeCounts(game).relics
  expect(got).toBe(total)
})
