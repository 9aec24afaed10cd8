import { expect, test } from 'vitest'
import '../../rules.ts'
import { setLang } from '../../core/english/switch.ts'
import type { Lang } from '../../core/language.ts'
import { npcWalk } from '../field/bystanders.ts'
import { placePlayer } from '../field/loading.ts'
import { useExit } from '../field/obstacles.ts'
import { Game } from '../game.ts'
import type { ScriptStep } from '../script.ts'
import { newState } from '../state.ts'
import { useTestWorld, yardGame } from '../test-world.ts'
import { cond } from './conditions.ts'
import { skipScene } from './interpreter.ts'
import { recruit, setGuest } from './party.ts'
import { objAt, scriptEntries } from './story-index.ts'

/** Sets its flags while it runs: which ones tells which way it went. */
const scripts: Record<string, ScriptStep[]> = {
  t_kinds: [
    { flag: 't_passed', jump: 'on' },
    { flag: 't_skipped' },
    '#on',
    { if: 't_never', flag: 't_set' } as ScriptStep,
    { jump: 't_no_such_label' },
    { choice: [['Нельзя', 'on', 't_never']] },
    { give: { credits: 7 } },
    { one: ['townsman|Так.'] },
  ],
  t_lead: [{ party: 'grobrax', jump: 'a', solo: true }, { end: true }, '#a', { flag: 't_alone' }],
  t_puzzle: [{ magflow: 't_flow', fail: 'no' }, { flag: 't_solved' }, { end: true }, '#no', { flag: 't_gave_up' }],
  t_puzzle_end: [{ carts: 't_carts' }, { flag: 't_solved' }],
  t_lines: [{ lines: 't_written', arg: 'a' }, '#end', { flag: 't_end' }],
  t_spin: ['#a', { jump: 'a' }],
  t_words: ['|Раз.', '|Огонь', '|Ветер'],
  t_day: [{ day: 't_gift', jump: 'new' }, { day: 't_gift' }, { end: true }, '#new', { flag: 't_new_day' }],
  t_film: [
    { recap: 'Кино', text: '' },
    '|Раз.',
    { cine: 'c_any' },
    { walk: 'n' },
    { choice: [['Да', 'on']] },
    '#on',
    '|Два.',
    { tut: 'Совет' },
    { recap: 'Дальше', text: '' },
    '|Три.',
  ],
}
useTestWorld({ scripts })

/** Plays on and answers everything: lines with nothing, choices with the given answers in turn. */
function play(game: Game, ...answers: unknown[]): string[] {
  const seen: string[] = []
  for (let i = 0; game.pending && i < 100; i++) {
    const { pending } = game
    seen.push(pending.type === 'say' ? pending.text : pending.type === 'choice' ? pending.options.join('; ') : pending.type)
    game.resume(pending.type === 'say' ? undefined : answers.shift())
  }
  return seen
}

const run = (name: string, change?: (game: Game) => void): Game => {
  const game = yardGame()
  change?.(game)
  game.runScript(name)
  return game
}

test.each<[string, boolean]>([
  ['', true],
  ['a', true],
  ['b', false],
  ['b | a & !c', true],
  ['a&c', false],
  ['!!a', true],
  ['a & ', true],
  ['?q1', true],
  ['?q2', false],
  ['?q2=done', true],
  ['!?q1=two&?q1=one', true],
  ['$tea', true],
  ['$none|$milk', false],
  ['constructor|?toString', false],
])('the condition "%s" is %s', (condition, holds) => {
  const state = { ...newState(), flags: { a: true } as const, quests: { q1: 'one', q2: 'done' } }
  state.inv.items = { tea: 2, milk: 0 }
  expect(cond(condition, state)).toBe(holds)
})

test('a scene is told, asks, and changes the story', () => {
  const game = run('t_story')
  expect(game.skipInfo()).toEqual({ title: 'Рассказ', text: 'Дитрон слушает.' })
  expect(game.pending).toEqual({ type: 'say', spk: 'townsman', name: 'Рассказчик', text: 'Ты готов?' })
  expect(play(game, 0)).toEqual(['Ты готов?', 'Да,yes; Нет,no'])
  const { party, flags, obj, recaps } = game.state
  expect([party, flags.t_told, obj, recaps]).toEqual([['grobrax', 't_ann'], true, 'Вернуться во двор', ['t_story']])
  expect(game.events.map(({ t }) => t)).toEqual(['sfx', 'join', 'toast', 'obj'])
  expect([objAt(obj), game.objTarget()]).toEqual(['t_yard:v', { map: 't_yard', mark: 'v', x: 1, y: 1 }])
  game.runScript('t_story')
  expect(play(game)).toEqual(['Я всё рассказал.'])
})

test('the first kind of a record decides, and a way that leads nowhere goes on', () => {
  const game = run('t_kinds')
  expect(game.state.flags).toEqual({ t_set: true })
  expect([game.state.credits, play(game)]).toEqual([507, ['Так.']])
})

test('a menu hides what was chosen', () => {
  const game = run('t_menu', ({ state }) => {
    state.flags.t_two = true
  })
  expect(play(game, 1, 0, 0)).toEqual(['Раз,one; Два,two; Хватит,bye', 'Два.', 'Раз,one; Хватит,bye', 'Один.', 'Хватит,bye'])
})

test('scripts wait for each other in the order in which they were asked for', () => {
  const game = run('t_shift')
  game.runScript('t_lever')
  game.runScript('t_story')
  game.runScript('t_no_such_script')
  expect(game.state.flags).toEqual({})
  game.resume()
  expect([game.state.flags, game.script?.name]).toEqual([{ t_power: true }, 't_story'])
})

test.each<[string, unknown, string[]]>([
  ['t_puzzle', true, ['t_flow', 't_solved']],
  ['t_puzzle', false, ['t_gave_up']],
  ['t_puzzle_end', false, []],
])('%s answered with %s sets %j', (name, answer, flags) => {
  const game = run(name)
  game.resume(answer)
  expect([Object.keys(game.state.flags), game.busy()]).toEqual([flags, false])
})

test('inserted steps come next and leave the labels where they are', () => {
  const game = yardGame()
  Object.assign(game, { t_written: (arg: string) => [`|${arg}`, { jump: 'end' }] })
  game.runScript('t_lines')
  expect([play(game), game.state.flags]).toEqual([['a'], { t_end: true }])
})

test('a scene goes on in the language that was chosen meanwhile', () => {
  const game = run('t_words')
  const next = (lang: Lang) => {
    setLang(lang)
    game.resume()
    return game.pending
  }
  expect([next('en'), next('ru')]).toMatchObject([{ text: 'Fire' }, { text: 'Ветер' }])
})

test('a script that never waits does not hold up the frame', () => {
  const game = run('t_spin')
  game.update(1 / 60)
  expect([game.busy(), game.pending]).toEqual([true, null])
})

test('some ways open only on another day, or for a hero who is alone', () => {
  let now = Date.UTC(2031, 4, 5, 12)
  const game = yardGame({ clock: () => now })
  game.runScript('t_day')
  game.runScript('t_day')
  expect(game.state.flags).toEqual({})
  now += 24 * 3600 * 1000
  game.runScript('t_day')
  game.runScript('t_lead')
  expect(game.state.flags).toEqual({ t_new_day: true, t_alone: true })
  delete game.state.flags.t_alone
  recruit(game, 't_ann')
  game.runScript('t_lead')
  expect(game.state.flags).toEqual({ t_new_day: true })
})

test('skipping passes over what is only seen, and stops at decisions and at the next scene', () => {
  const game = run('t_film')
  skipScene(game)
  expect([game.pending?.type, game.skipInfo()]).toEqual(['choice', null])
  game.resume(0)
  expect(game.pending?.type).toBe('tut')
  game.resume()
  expect(game.pending).toMatchObject({ text: 'Три.' })
  expect([game.state.recaps, game.player.dir]).toEqual([['t_film', 't_film:2'], 'right'])
})

test('an NPC walks up to the hero and back home', () => {
  const game = yardGame()
  placePlayer(game, 9, 3)
  const npc = game.map.ents.find((one) => one.kind === 'npc')!
  const walkTo = (to?: 'home') => {
    expect(npcWalk(game, { walk: 'n', to })).toBe(true)
    for (let frame = 0; frame < 200 && game.pending; frame++) game.update(1 / 60)
    return [npc.x, npc.y, npc.dir, game.player.dir]
  }
  expect(walkTo()).toEqual([8, 3, 'right', 'left'])
  expect(walkTo('home')).toEqual([5, 1, 'down', 'left'])
})

test('the lift offers its other stops', () => {
  const game = yardGame()
  const lift = [
    ['t_yard', 'v'],
    ['t_cellar', 'y'],
    ['t_far', 'a', 't_never', 'Не сейчас.'],
  ] as const
  const exit = { kind: 'exit', x: 15, y: 4, ch: 'x', dir: 'down', def: { type: 'exit', lift } } as const
  useExit(game, exit)
  expect(play(game, 1)).toEqual(['Погреб,l0; t_far (закрыто),l1; Остаться здесь,stay', 'Не сейчас.'])
  useExit(game, exit)
  play(game, 0)
  expect([game.map.id, game.player.x]).toEqual(['t_cellar', 1])
})

test('speakers are called by their names, the hero by the one that was chosen', () => {
  const game = yardGame()
  game.state.name = 'Ян'
  const names = ['@', 'grobrax', 'grobrax_p', 'narrator', 't_ann', 'voice', 'nobody'].map((id) => game.nameOfSpeaker(id))
  expect(names).toEqual(['Ян', 'Ян', 'Ян', '', 'Анна', 'Голос', 'nobody'])
})

test('guests come for a part of the story', () => {
  const game = yardGame()
  const { state } = game
  recruit(game, 't_ann')
  setGuest(game, ['t_bob'], { lvl: 5 })
  expect([state.party, state.roster.t_bob.lvl]).toEqual([['grobrax', 't_ann', 't_bob'], 5])
  setGuest(game, ['t_ann'], { solo: true })
  expect(state.party).toEqual(['t_ann'])
  setGuest(game, [])
  expect([state.party, Object.keys(state.roster), state.guest]).toEqual([['grobrax', 't_ann'], ['grobrax', 't_ann'], undefined])

  setGuest(game, ['t_bob'], { add: true })
  recruit(game, 't_bob')
  setGuest(game, [])
  expect([state.party, state.roster.t_bob]).toEqual([['grobrax', 't_ann', 't_bob'], expect.not.objectContaining({ guest: true })])
})

test('nobody returns to where only guests have rested', () => {
  const game = yardGame()
  const { state } = game
  state.lastAnchor = { map: 't_cellar', x: 1, y: 1 }
  setGuest(game, ['t_bob'], { add: true })
  setGuest(game, [])
  expect(state.lastAnchor).not.toBeNull()
  setGuest(game, ['t_bob'], { solo: true })
  setGuest(game, [])
  expect(state.lastAnchor).toBeNull()
})

test('a script tells where it can be entered', () => {
  expect(
    scriptEntries(['#x', { if: 'a', jump: 'x' }, { flag: 'b' }, { if: 'c', jump: 'none' }, '|Раз.', { if: 'd', jump: 'x' }]),
  ).toEqual([0, -1])
})

test('whoever is drawn while they travel along as a guest stays, at the level of a new hero', () => {
  const game = yardGame()
  const { state } = game
  setGuest(game, ['t_bob'], { lvl: 30, add: true })
  state.roster.t_bob.hp = 1
  expect([game.addChar('t_bob', 4), game.addChar('t_bob', 4)]).toEqual(['new', 'eid'])
  expect(state.party).toEqual(['grobrax', 't_bob'])
  setGuest(game, [])
  expect([state.party, state.roster.t_bob]).toMatchObject([['grobrax'], { lvl: 4, eid: 1, hp: null }])
})

test('a story gives back the guests that travelled along before it', () => {
  const game = yardGame()
  setGuest(game, ['t_bob'], { lvl: 5, add: true })
  // As in an older save.
  delete game.state.guest?.story
  for (const keys of [['t_ann'], ['t_ann', 'grobrax']]) setGuest(game, keys, { solo: true, story: 't_other' })
  const again = new Game({ state: JSON.parse(JSON.stringify(game.serialize())) })
  setGuest(again, [], { story: 't_other' })
  expect([again.state.party, Object.keys(again.state.roster)]).toEqual([
    ['grobrax', 't_bob'],
    ['grobrax', 't_bob'],
  ])
  setGuest(again, [])
  expect([again.state.party, again.state.guest]).toEqual([['grobrax'], undefined])
})
