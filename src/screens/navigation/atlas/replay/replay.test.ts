import { afterAll, beforeAll, describe, expect, test } from 'vitest'
import '../../../../rules.ts'
import type { Game } from '../../../../world/game.ts'
import { resetGameCaches } from '../../../../world/scenes/story-index.ts'
import { SCRIPTS } from '../../../../world/tables.ts'
import { useRows } from '../../../../world/test-rows.ts'
import { atlasBeatNode, atlasBeats } from '../model.ts'
import { nodeBeats } from '../story.ts'
import { ATLAS } from '../table/atlas.ts'
import { ALL_NODES, gameAt } from '../test-atlas.ts'
import { replayFresh, replayIdle, replayNext, replayTotal } from './engine.ts'
import { replayGame, replayQueue } from './rewind.ts'

/** Plays a replay to its end; gives its cards and lines. */
function watch(game: Game, pick: (turn: number) => number = () => 0): string[] {
  const shown: string[] = []
  for (let turn = 0; !game.replay!.done; turn++) {
    if (turn > 2000 || game.battle) throw new Error(`stuck in ${game.replay!.cur}`)
    const step = game.pending
    if (step?.type === 'replayCard') shown.push(step.kind === 'beat' ? step.id : 'battle')
    if (step?.type === 'say') shown.push(step.text)
    if (replayIdle(game)) replayNext(game)
    else game.resume(step?.type === 'choice' ? pick(turn) % step.options.length : undefined)
  }
  return shown
}

test.each(ALL_NODES)('%s plays from each of its beats to its end, whatever is answered, and touches nothing', (node) => {
  const home = gameAt()
  const before = JSON.stringify(home)
  for (const beat of nodeBeats(node)) {
    for (const offset of [0, 1, 2]) {
      const game = replayGame(home, node, beat)!
      const queued = [...game.replay!.queue]
      const shown = watch(game, (turn) => offset + Math.floor(turn / 7))
      expect(shown[0]).toBe(beat)
      expect(queued.map((id) => shown.filter((one) => one === id).length)).toEqual(queued.map(() => 1))
      expect(game.events.filter(({ t }) => t === 'autosave' || t === 'toast')).toEqual([])
    }
  }
  expect(JSON.stringify(home)).toBe(before)
})

test('a mission is wound back with all that follows it, and nothing before it', () => {
  const { flags, quests, missions } = replayGame(gameAt(), 'st_rift')!.state
  expect([flags.doom, flags.st_rift_done, flags.ending]).toEqual([true, undefined, undefined])
  expect([quests.quov_beta, quests.st_rift, quests.un_magic]).toEqual(['done', 'done', undefined])
  expect(['tb_shadows' in missions.done, 'tb_icy' in missions.done]).toEqual([true, false])
})

test('the middle of the opening is still played by the strangers', () => {
  const game = replayGame(gameAt(), 'tb_chaos', 'vo_room')!
  replayNext(game)
  expect([game.map.id, game.state.party]).toEqual(['vo_base', ['flyhusi', 'skofyblak']])
})

test.each([
  ['st_rift', 'st_rift_talk', ['zyzeth', 'gladryn']],
  ['room_home', 'room_party', ['hidreskan', 'lablun']],
  ['tb_storm', 'vo_peretrain', ['peretrain']],
  ['grethax_veklaith3', 'grethax_veklaith3_altar', ['skazhegy', 'veklaith']],
])('%s has its people in %s again', (node, beat, cast) => {
  const game = replayGame(gameAt(), node, beat)!
  replayNext(game)
  const there = game.map.ents.flatMap((ent) => (ent.kind === 'npc' && game.visible(ent) ? ent.def.who : []))
  expect(there).toEqual(expect.arrayContaining(cast))
})

test('a beat that ends in the middle of its step finds the map as it was in that step', () => {
  const game = replayGame(gameAt(), 'ks_qc', 'ks_cage')!
  replayNext(game)
  expect(game.state.quests.ks_qc).toBe('cage')
})

describe('a scene with a fork', () => {
  const homeWith = (...recaps: string[]): Game => {
    const home = gameAt('tb_icy')
    home.state.recaps = recaps
    return home
  }

  useRows(SCRIPTS, {
    t_fork: [
      { recap: 'A', text: 'a' },
      {
        choice: [
          ['Stay', 'stay'],
          ['Go', 'go'],
        ],
      },
      '#go',
      { recap: 'B', text: 'b', id: 't_away' },
      '|gone',
      { script: 'vo_lift' },
      '#stay',
      { tut: 'tip' },
      { ui: 'shop' },
      { carts: 't_solved' },
      { battle: 'none' },
      { lines: 'toast', arg: { then: 't_tail' } },
    ],
    t_tail: ['|tail'],
    t_last: [{ recap: 'C', text: 'c' }],
  })
  useRows(ATLAS.MEETS, { t_meet: { world: 'express', map: 'express', beats: ['t_fork', 't_away', 't_last'] } })
  useRows(ATLAS.BRANCH, { t_away: 't_fork' })
  useRows(ATLAS.PLACE, { t_last: ['no_such_map', 'x'] })
  beforeAll(resetGameCaches)
  afterAll(resetGameCaches)

  test.each([
    [undefined, ['t_fork', 't_last']],
    ['t_last', ['t_last']],
    ['t_away', ['t_fork', 't_last']],
  ])('asked for %s, it queues %s', (beat, queue) => {
    expect(replayQueue(homeWith('t_fork', 't_last'), 't_meet', beat)).toEqual(queue)
  })

  test('nothing seen, nothing to play', () => {
    expect(replayGame(homeWith(), 't_meet')).toBeNull()
  })

  test('tips, screens, puzzles and fights are passed over', () => {
    const game = replayGame(homeWith('t_fork', 't_last'), 't_meet')!
    expect(watch(game)).toEqual(['t_fork', 'battle', 'tail', 't_last'])
    expect([game.state.flags.t_solved, replayFresh(game)]).toEqual([true, []])
  })

  test('the other answer shows a new beat, and stops at the border of another node', () => {
    const home = homeWith('t_fork', 't_last')
    expect(atlasBeats(home, ['t_away'])[0].state).toBe('branch')
    const game = replayGame(home, 't_meet', 't_away')!
    expect(watch(game, () => 1)).toEqual(['t_fork', 't_away', 'gone', 't_last'])
    expect([replayFresh(game), replayTotal(game)]).toEqual([['t_away'], 3])
  })
})

test('who showed the child the way can still lend the torch in a replay', () => {
  const home = gameAt()
  home.state.recaps = home.state.recaps.filter((beat) => beat !== 'vo_lamp_back')
  expect(atlasBeats(home, ['vo_lamp_back'])[0].state).toBe('branch')
  const game = replayGame(home, atlasBeatNode('vo_lamp_back')!, 'vo_lamp_back')!
  watch(game)
  expect(replayFresh(game)).toEqual(['vo_lamp_back'])
})

test('a beat that stays in the same place keeps its map, which is painted once', () => {
  const game = replayGame(gameAt(), 'tb_moment')!
  replayNext(game)
  const { map } = game
  const { ents } = map
  replayNext(game)
  expect([game.replay!.cur, game.map === map, game.map.ents === ents]).toEqual(['vo_moment', true, false])
})
