/*
 * Checks that choosing English rewrites the content tables and that choosing Russian brings back
 * each value as it was. At load it adds small trial tables and dictionary entries beside the
 * game's own, so both go through the same switch. A snapshot of values by path, taken before and
 * after, shows whatever was not restored. The language and the table registry are module state
 * shared by the tests, so each test ends in Russian and the trial tables are taken out at the end.
 * The last test runs a real game with a stand-alone interface object through both directions.
 */
import { afterAll, afterEach, expect, test } from 'vitest'
import '../../rules.ts'
import { Game } from '../../world/game.ts'
import { BRAND } from '../brand.ts'
import { getLang, objAlt } from '../language.ts'
import { traceName } from './forms.ts'
import { addEnDict } from './record.ts'
import { SKIPPED } from './rewriter.ts'
import { inRussian, setLang, syncUiLang } from './switch.ts'
import { addEnTables, afterLangSwitch, EN_DATA_TABLES } from './tables.ts'

/** Tables of this test, and what is translated where it is shown: moves of foes, the makers. */
const TRIAL = /^\.(TRIAL|TRACES\.trial|ENEMIES\.\w+\.skills|BRAND)\./

/** Every value under every table, by its path: hidden entries too. */
function texts(skipped?: ReadonlySet<string>): Map<string, unknown> {
  // Objects, lists and null are stored as the word 'object', other values as they are. For lists
  // the property names include length, so a list that grew or shrank shows up in the comparison as
  // well.
  const found = new Map<string, unknown>()
  const seen = new Set<unknown>()
  const visit = (value: unknown, path: string): void => {
    found.set(path, typeof value === 'object' ? typeof value : value)
    // Ends loops and repeated visits. A record reached by two paths is opened at the first one
    // only: .TRIAL.shared lists its members, while .TRIAL.again is just 'object'. The path is
    // stored before this check, so the second path still appears in the snapshot.
    if (typeof value !== 'object' || value === null || seen.has(value)) return
    seen.add(value)
    for (const key of Object.getOwnPropertyNames(value)) {
      // Leaves out the member together with everything below it, as the walk of the Rewriter does
      // with the same set.
      if (skipped?.has(key)) continue
      // The descriptor is read instead of the member, so getters are not run; an accessor shows up
      // as undefined.
      visit(Object.getOwnPropertyDescriptor(value, key)?.value, `${path}.${key}`)
    }
  }
  // The spread copies only the outer level. The tables inside are the live ones, so each call sees
  // their current texts. BRAND is added by hand because its English is checked here too.
  visit({ ...EN_DATA_TABLES, BRAND }, '')
  return found
}

/**
 * Has to be taken before addEnTables below. Taken later, it would hold the trial tables too, and
 * the cleanup would keep them.
 */
const tables = { ...EN_DATA_TABLES }
afterAll(() => {
  // Names that were not there before are deleted; the assignment after it puts back a table that
  // the trial replaced under the same name, as addEnTables overwrites a whole entry such as
  // TRACES.
  for (const name of Object.keys(EN_DATA_TABLES)) if (!tables[name]) delete EN_DATA_TABLES[name]
  Object.assign(EN_DATA_TABLES, tables)
})

const hidden = { name: 'Скрытая проба' }
/**
 * One record for three rules: name is translated, fx is in SKIPPED and stays Russian, and 'b' has
 * no Cyrillic and is left alone. It is registered under two members, so it also passes through the
 * seen check of the walk.
 */
const shared = { name: 'Проба А', fx: 'Проба А', list: ['Проба А', 'b'] }
/**
 * Script lines need a form of their own. A plain walk would translate the id as well, since that
 * member is not in SKIPPED, and the second half of a choice, which the first test expects to stay
 * Russian.
 */
const SCRIPTS = {
  trial: [
    '#Проба А',
    'ab=Проба А|Проба А',
    { recap: 'Проба А', text: 'Проба А', id: 'Проба А' },
    { obj: 'Проба А' },
    { choice: [['Проба А', 'Проба А']] },
    { one: ['ab|Проба А'] },
  ],
}
// defineProperty with nothing but a value makes the member non-enumerable: Object.keys misses it,
// getOwnPropertyNames finds it. The record behind it can still be written, so its name can change
// and be restored.
addEnTables({
  TRIAL: Object.defineProperty({ shared, again: shared, SCRIPTS }, 'hidden', { value: hidden }),
  TRACES: { trial: { bonus: [['Проба А', 'Проба А — Проба А']], eid: [['Длинное имя', 'Проба А']] } },
})
addEnDict({
  'Проба А': 'Trial A',
  'Скрытая проба': 'Hidden trial',
  'Длинное имя': 'A name that goes on — until nobody reads',
})

// Also needed when a test fails halfway, as English tables would otherwise leak into the next
// snapshot. If Russian is already on, setLang returns early and nothing is rebuilt.
afterEach(() => {
  setLang('ru')
})

test('Russian comes back exactly, whatever English has changed', () => {
  const before = texts()
  let rebuilt = 0
  // There is no way to unregister, so the counter goes on counting in later tests; it is read only
  // at the end of this one.
  afterLangSwitch(() => rebuilt++)
  // The second round shows that the restored tables can be translated again, with a fresh Rewriter
  // and a fresh map of originals.
  for (let round = 0; round < 2; round++) {
    expect(setLang('en')).toBe('en')
    // The repeated call finds the language already applied and leaves the tables alone. This is
    // what keeps the rebuild count at 4, two rounds with two real switches each; without the early
    // return it would be 6.
    expect(setLang('en')).toBe('en')
    expect([shared.name, shared.fx, ...shared.list, hidden.name]).toEqual(['Trial A', 'Проба А', 'Trial A', 'b', 'Hidden trial'])
    expect(SCRIPTS.trial).toEqual([
      '#Проба А',
      'ab=Trial A|Trial A',
      { recap: 'Trial A', text: 'Trial A', id: 'Проба А' },
      { obj: 'Trial A' },
      { choice: [['Trial A', 'Проба А']] },
      { one: ['ab|Trial A'] },
    ])
    expect(BRAND.team).toBe('Zelkor Team')
    // A text the switch produced is looked up by what stands in the table now; one it did not
    // produce comes back as given. map also passes an index and the list, which inRussian ignores.
    expect([shared.name, 'Trial B'].map(inRussian)).toEqual(['Проба А', 'Trial B'])
    expect(setLang('ru')).toBe('ru')
    expect(texts()).toEqual(before)
  }
  expect(rebuilt).toBe(4)
  // A member without an earlier descriptor has to be deleted by restore, not set to undefined. The
  // in operator tells these two apart.
  expect('edition' in BRAND).toBe(false)
})

test('in English no table of the game keeps a Russian text', () => {
  setLang('en')
  // Paths are kept next to the texts, so a failure names the table and member that still lack
  // English. The range is the Cyrillic block of Unicode.
  const russian = [...texts(SKIPPED)].filter(([path, text]) => /[\u0400-\u04ff]/.test(String(text)) && !TRIAL.test(path))
  expect(russian).toEqual([])
})

test('names of eidolons fit their plate and end at a word', () => {
  // The dash turns into a colon and the tail is dropped after a whole word. The language is
  // Russian at this point, so traceName gives English without the tables being switched.
  expect(traceName('Длинное имя')).toBe('A name that goes on: until')
})

test('a running game follows the language', () => {
  const game = new Game({ state: { ...Game.newState(), name: 'Дифин', map: 'vo_base' } })
  const anchors = () => game.map.ents.flatMap((ent) => (ent.kind === 'anchor' ? ent.name : []))
  // Read while the game is still Russian, as the expected values for the way back. anchors is a
  // function because the entity names have to be read anew after each switch.
  const [place, names, task] = [game.map.def.name, anchors(), game.state.obj]
  const ui = { options: { lang: 'en' }, game, banner: { text: place }, dlg: {} }
  // No game is passed apart from the interface, so setLang finds it through ui.game. It then
  // copies the map's name into the banner and clears the dialogue line, which is why dlg is
  // expected to be undefined.
  syncUiLang(ui)
  expect([getLang(), game.state.name, game.state.obj, ui.dlg]).toEqual(['en', 'Dyfyn', 'Wake up', undefined])
  expect([game.map.def.name, ui.banner.text, ...anchors()].join()).not.toMatch(/[\u0400-\u04ff]/)
  expect(objAlt('Wake up')).toBe(task)
  setLang('ru', { game, ui })
  expect([game.map.def.name, ui.banner.text, anchors(), game.state.name, game.state.obj]).toEqual([
    place,
    place,
    names,
    'Дифин',
    task,
  ])
  // Default names are compared whole, not by their beginning, so a name the player has extended is
  // nobody's default and stays as typed.
  game.state.name = 'Дифин II'
  setLang('en', { game, ui })
  expect(game.state.name).toBe('Дифин II')
})
