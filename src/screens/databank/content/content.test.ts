// A later world has to bring its part of the databank. That its flags, links and documents exist is watched by test/content.test.ts.
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { DOCS } from '../../../core/content/documents.ts'
import { FOE_LORE, foeLore } from '../../../core/content/foe-lore.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { ARTICLES } from '../model/articles.ts'
import { BOOK_SERIES } from './books.ts'

// Checks the databank's content tables against one another, with no screen drawn. Most checks
// gather the offending entries and expect an empty list, so a failure shows what is at fault
// instead of a bare false. `rules.ts` is imported for its side effects alone, so it runs before
// any of the tables are read here.
test('every foe has its lore, and all lore its foe', () => {
  // Looks from lore to foes: an id left here has a text but no entry in ENEMIES, as happens when a
  // foe is renamed in one table only.
  expect(Object.keys(FOE_LORE).filter((id) => !ENEMIES[id])).toEqual([])
  // Looks the other way, and asks through `foeLore` instead of reading FOE_LORE directly, so what
  // counts is whether the lookup gives an answer for the foe's id.
  expect(Object.keys(ENEMIES).filter((id) => !foeLore(id))).toEqual([])
})

// Ties the shelf to DOCS in both directions, then limits the size of each series.
test('every document stands on the shelf, once, in a series that its pane can show whole', () => {
  // Sorting both sides makes the order of series and volumes irrelevant while keeping repeats. A
  // missing paper, an unknown id and a paper bound twice therefore all break the equality;
  // comparing sets would let the last one through. `flatMap` and `Object.keys` return new arrays,
  // so the in-place sort leaves BOOK_SERIES as it was.
  expect(BOOK_SERIES.flatMap(({ vols }) => vols.map(({ id }) => id)).sort()).toEqual(Object.keys(DOCS).sort())
  // Catches both ends of the range: a series with no volumes fails, one to seven pass, and eight
  // fail. Raise the limit only if the pane can show more.
  expect(BOOK_SERIES.filter(({ vols }) => !vols.length || vols.length > 7)).toEqual([])
})

// Ids must be unique across all the article tables together, not just within each one.
test('no two articles share an id', () => {
  // Flattening the tables into one list first is what lets a clash between two different sections
  // show up.
  const ids = Object.values(ARTICLES).flatMap((table) => table.map(({ id }) => id))
  // `indexOf` gives the first position of an id, so only later copies are kept. For a, b, a the
  // last item has index 2 but is first found at 0, so the list is ['a']; a third copy would be
  // listed as well.
  expect(ids.filter((id, i) => ids.indexOf(id) < i)).toEqual([])
})

// Guards against a locked article that gives the reader no idea how to open it.
test('an article that can be closed says what opens it', () => {
  // An article without `unlock` needs no hint, so an entry shaped like `aeons_intro` passes. With
  // `unlock` set, an empty hint fails just as a missing one does.
  const silent = Object.values(ARTICLES).flatMap((table) => table.filter(({ unlock, unlockHint }) => unlock && !unlockHint))
  // Reduces the entries to their ids, so that a failure lists names to search for and not whole
  // articles.
  expect(silent.map(({ id }) => id)).toEqual([])
})
