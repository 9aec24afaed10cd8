import { readdirSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { FACE, PANEL } from './keys.ts'

test('no hint names a key that the screen has nowhere', () => {
  const there = new Set([...FACE, ...PANEL].map(({ cap }) => cap))
  const sources = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) =>
    /(?<!\.en|\.test|\.look)\.ts$/.test(file),
  )
  const named = sources.flatMap((file) =>
    // A hint is a key and what it does.
    [...readFileSync(`src/${file}`, 'utf8').matchAll(/\['([A-Z\d]|PgUp|PgDn|Home|End|Del|Tab|Shift)', (?:t\()?'[А-Яа-я]/g)].map(
      ([, key]) => key,
    ),
  )
  expect(named.length).toBeGreaterThan(100)
  expect(named.filter((key) => !there.has(key))).toEqual([])
})
