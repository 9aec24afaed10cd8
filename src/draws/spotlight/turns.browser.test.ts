import { expect, test } from 'vitest'
import { CUT_LINES, CUTS, PAINTERS, QUOTES } from './cuts.ts'
import '../../load.ts'

test('a guest whose turn is painted has every beat of it, and speaks in no other', () => {
  for (const [id, painters] of Object.entries(PAINTERS)) {
    const beats = CUTS[id].beats.map(([name]) => name)
    expect([id, Object.keys(painters)]).toEqual([id, beats])
    expect([id, Object.keys(CUT_LINES[id] ?? {}).filter((name) => !beats.includes(name))]).toEqual([id, []])
    expect([id, QUOTES[id]]).toEqual([id, expect.any(String)])
  }
})
