/*
 * Runs the same golden games in a browser, in both languages, against the stored stamps.
 */
import { test } from 'vitest'
import '../../../../load.ts'
import { setLang } from '../../../../core/english/switch.ts'
import { expectStamps } from './test-check.ts'

test.each(['ru', 'en'] as const)('the browser computes the arena as the stamps say (%s)', (lang) => {
  setLang(lang)
  expectStamps()
})
