/*
 * Follows the move indexes of each completed foe in `ENEMIES`, from `pat` and from `next`, and
 * looks for moves that are absent, unprepared or out of reach. Faults gather in one list that is
 * compared with an empty one at the end, so a failing run names them all at once.
 */
import { expect, it } from 'vitest'
import { ENEMIES } from './foes.ts'

it('gives every foe a move for every turn', () => {
  const faults: string[] = []
  for (const [id, { skills, pat }] of Object.entries(ENEMIES)) {
    const fault = (what: string) => faults.push(`${id}: ${what}`)
    // False for an index without a move as well as for a move that does not strike by itself. An
    // absent `next` arrives here as -1, and `skills[-1]` is undefined, so it fails too.
    const ready = (i: number) => skills[i] && !['charge', 'lock', 'summon'].includes(skills[i].t)
    if (skills.some(({ t }) => t === 'summon') && !ready(0))
      fault('the first move takes the place of a call that nobody can follow')
    // A pattern replaces the weighted choice, so weights matter here only without one. A weight of
    // 0 counts as none.
    if (!pat && !skills.some(({ w }) => w)) fault('no move has a weight')
    for (const i of pat ?? []) if (!skills[i]) fault(`the pattern has no move ${i}`)
    for (const { n, t, next } of skills) {
      if ((t === 'charge' || t === 'lock') && !ready(next ?? -1)) fault(`"${n}" prepares nothing`)
    }
    // Indexes that something can reach; -1 stands for "none" and matches no move. For `mimic` no
    // move has a weight, `pat` gives 0, 3 and 1, and the `lock` at 1 gives 2, so all four are
    // covered.
    const used = new Set([
      ...(pat ?? []),
      ...skills.flatMap(({ w, t, core, next }, i) => [w || core || t === 'havoc' ? i : -1, next ?? -1]),
    ])
    skills.forEach(({ n }, i) => {
      if (!used.has(i)) fault(`"${n}" is never used`)
    })
  }
  expect(faults).toEqual([])
})
