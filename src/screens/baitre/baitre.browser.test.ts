/*
 * Drives the event's screens through a real UI with keys and clicks. A tiny map and four scripts
 * stand in for the world: each script asks for one screen and then sets a flag, so the flag tells
 * whether the scene went on once the screen had closed. The tests then compare the quests, the
 * card, the score, the toasts and the sounds that the input left behind.
 */
import { expect, test } from 'vitest'
import '../../load.ts'
import { useUi } from '../../shell/test-ui.ts'
import { chatRecord } from '../../world/chats/chats.ts'
import { Game } from '../../world/game.ts'
import { exchangeCard, exchangeLearn } from '../../world/other-worlds/baitre/card.ts'
import { exchangeOpen, outworld } from '../../world/other-worlds/baitre/event.ts'
import { newState } from '../../world/state.ts'
import { useTestWorld } from '../../world/test-world.ts'
import { openEvents } from '../phone/events/screen.ts'
import { openEarlyExchange } from './early.ts'

useTestWorld({
  maps: { t_guild: { name: 'Проба: Гильдия', rows: ['####', '#..#', '####'] } },
  scripts: {
    t_board: [{ ui: 'ksboard' }, { flag: 't_after' }],
    t_rate: [{ ui: 'ksrate' }, { flag: 't_after' }],
    t_learn: [{ ui: 'kslearn', skill: 'steal' }, { flag: 't_after' }],
    t_card: [{ ui: 'kscard' }, { flag: 't_after' }],
  },
})

const it = useUi()
const { press, click } = it

/**
 * Time passes in steps of 0.05, as in running frames, so that a scene gets the updates it needs to
 * open its screen.
 */
const wait = (seconds: number): void => {
  for (let t = 0; t < seconds; t += 0.05) it.ui.update(0.05)
}

/** The field in the middle of the exchange, with a scene that asks for a screen. */
function start(script: string, flags: readonly string[] = []): Game {
  const game = new Game({ seed: 1, clock: () => 0, state: { ...newState(), map: 't_guild', x: 1, y: 1 } })
  for (const flag of ['events_note', 'ks_note', 'ks_early', 'ks_swap', ...flags]) game.state.flags[flag] = true
  it.ui.game = game
  it.ui.enterField()
  game.runScript(script)
  wait(0.1)
  return game
}

/**
 * Reads as [open screens, scene went on]: [1, false] while a screen still waits, [0, true] once it
 * has closed and the script has reached its flag.
 */
const after = (game: Game) => [it.ui.screens.length, game.state.flags.t_after ?? false]

test('a job is taken from the board with keys or the mouse, and only one at a time', () => {
  let game = start('t_board')
  // Going left from the first note wraps round to the third, which is ks_qc.
  press('ArrowLeft Enter')
  expect([game.state.quests.ks_qc, ...after(game)]).toEqual(['go', 0, true])

  game = start('t_board')
  // The second note: one click selects it, the next one takes it.
  click(320, 200)
  expect(game.state.quests.ks_qb).toBeUndefined()
  click(320, 200)
  expect([game.state.quests.ks_qb, ...after(game)]).toEqual(['hill', 0, true])

  game.runScript('t_board')
  wait(0.1)
  // Old toasts are cleared so that the three refusals can be compared as a full list: another job
  // is open, this one is taken, this one is done.
  it.ui.toasts = []
  press('Enter ArrowRight Enter')
  game.state.quests.ks_qb = 'done'
  press('Enter')
  expect(it.toasts()).toEqual(['Сначала закончите взятое задание.', 'Это задание уже взято.', 'Это задание уже выполнено.'])
  press('Escape')
  expect(it.ui.screens).toEqual([])
})

test('needles stopped in the middle are worth a hundred, at an end nothing', () => {
  /** Stops each needle once its swing has gone on for so many radians. */
  const rate = (phases: readonly number[], stop: () => void): Game => {
    const game = start('t_rate')
    const speeds = [2.1, 2.9, 3.7]
    phases.forEach((phase, i) => {
      // Undoes the needle's own speed and starting offset. For the second needle and a phase of PI
      // the clock moves on by (3.14 - 1.3) / 2.9, about 0.64 seconds.
      it.ui.t += (phase - 1.3 * i) / speeds[i]
      stop()
    })
    expect(after(game)).toEqual([1, false])
    // The third stop leaves the mark on show, and it takes a fourth press to close the screen and
    // let the scene go on.
    stop()
    expect(after(game)).toEqual([0, true])
    return game
  }
  const { PI } = Math
  const best = rate([PI, PI, PI], () => press('Enter'))
  expect([outworld(best).score, best.state.flags.ks_rate_hi]).toEqual([100, true])
  const worst = rate([PI / 2, PI / 2, 1.5 * PI], () => click(320, 240))
  expect([outworld(worst).score, worst.state.flags.ks_rate_low]).toEqual([0, true])
})

test('a lesson is announced only when there is a point for it', () => {
  expect([exchangeCard(start('t_learn')).skills, it.toasts()]).toEqual([[], []])
  expect([exchangeCard(start('t_learn', ['ks_toads'])).skills, it.toasts()]).toEqual([['steal'], ['Навык на карточке: Кража']])
})

test('the card takes two skills into battle and refuses a third', () => {
  const game = start('t_card', ['ks_cards', 'ks_toads', 'ks_blast'])
  exchangeLearn(game, 'steal')
  press('ArrowUp Enter')
  expect(it.toasts()).toEqual(['Этому навыку учит Ормеда.'])
  exchangeLearn(game, 'bind')
  exchangeLearn(game, 'drain')
  // Learning has already put steal and bind into battle. The first Enter is refused on drain, the
  // second takes steal out, and the third puts drain in its place.
  press('Enter ArrowDown Enter ArrowUp Enter')
  expect([exchangeCard(game).equip, it.toasts().at(-1)]).toEqual([['bind', 'drain'], 'В бою можно держать два навыка.'])
  press('Escape')
  expect(after(game)).toEqual([0, true])
})

test('early access announces no message that waits for an earlier one', () => {
  const game = start('t_learn')
  delete game.state.flags.ks_early
  game.state.flags.doom = true
  // The open record of an earlier conversation is what holds the new message back, so the event
  // opens without a toast.
  chatRecord(game).th = { hidreskan_ticket: { at: 0, k: 1, n: 0, picks: [] } }
  openEarlyExchange(it.ui)
  press('Enter')
  expect([exchangeOpen(game), it.toasts()]).toEqual([true, []])
})

test('early access opens the event from its page', () => {
  const game = start('t_learn')
  // start() sets ks_early, so it has to go before early access can be tried.
  delete game.state.flags.ks_early
  game.state.flags.doom = true
  openEvents(it.ui, 'mivvel')
  press('ArrowUp Enter')
  expect(it.ui.top()?.name).toBe('exchange early')
  press('Enter')
  expect([exchangeOpen(game), it.toasts()]).toEqual([true, ['Хидрескан прислал сообщение.']])
  // Nothing is left to open, and the first milestone is ready.
  press('Enter')
  expect(it.sounds.at(-1)).toBe('deny')
  press('ArrowDown Enter')
  expect(outworld(game).got).toEqual(['swap'])
})
