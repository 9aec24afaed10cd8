// What a new player is taught on the first station: one thing at a time, when it is first in sight or first of use.
import { listens } from '../../battle/foes/contact.ts'
import { keepsAuto } from '../../battle/screen/auto.ts'
import { onEveryScreen } from '../../battle/screen/on-screen.ts'
import { type BattleScreenState, takesCommands } from '../../battle/screen/state.ts'
import { availableFusions, ultReady } from '../../battle/turns/commands.ts'
import { wrap } from '../../core/extend.ts'
import { showTip, type Tip } from '../../shell/dialogue/tip.ts'
import { UI } from '../../shell/ui.ts'
import { distance } from '../../world/field/steps.ts'
import type { EntKind } from '../../world/field.ts'
import type { Game } from '../../world/game.ts'

/**
 * A tip with its condition. The id becomes the flag tip_<id> in the game's state, so a renamed
 * lesson would be shown again to a player who has seen it. Only the truth of due's result counts,
 * which lets a condition return undefined when there is no battle.
 */
interface Lesson extends Tip {
  id: string
  due(game: Game): unknown
}

/** Seconds played between two tips on the field. */
const PAUSE = 8

/** Whether something of this kind is so near. */
const near = (game: Game, steps: number, ...kinds: EntKind[]): boolean =>
  game.map.ents.some((ent) => kinds.includes(ent.kind) && distance(ent, game.player) <= steps && game.visible(ent))

/**
 * The order is the priority, as teach() takes the first lesson that is due and unseen. The
 * ultimate and the fusion lead because their moment can pass. Those below them fill the commands
 * at which neither is ready.
 */
const inBattle: readonly Lesson[] = [
  {
    id: 'ult',
    due: ({ battle }) => battle?.allies.some((u) => ultReady(battle, u)),
    text: 'Каждое действие копит энергию. Когда портрет засветился, нажмите его цифру, от 1 до 4: абсолютная техника сработает сразу, даже вне очереди.',
    touch:
      'Каждое действие копит энергию. Когда портрет засветился, коснитесь его: абсолютная техника сработает сразу, даже вне очереди.',
  },
  {
    id: 'fusion',
    due: ({ battle }) => battle && availableFusions(battle).some(({ ready }) => ready),
    text: 'R: слияние. У двоих, которые умеют бить вместе, полная энергия. Слияние забирает её, но не ход и не очки навыка.',
    touch:
      'Кнопка «Слияние» засветилась: у двоих, которые умеют бить вместе, полная энергия. Слияние забирает её, но не ход и не очки навыка.',
  },
  {
    id: 'act',
    // Due at once, so it opens a player's first fight unless an ultimate or a fusion is already
    // ready.
    due: () => true,
    text: 'Q: атака, даёт отряду очко навыка. E: навык, тратит очко. Пробел: применить. Очки общие, это ромбы справа внизу.',
    touch: 'Атака даёт отряду очко навыка, навык его тратит. Выберите и коснитесь врага. Очки общие, это ромбы справа внизу.',
  },
  {
    id: 'aim',
    // With a single enemy there is no target to choose. The lesson then stays unseen, and the next
    // one goes ahead of it.
    due: ({ battle }) => battle && battle.living.length > 1,
    text: '← и →: выбрать цель. Над ней видно, сколько урона и стойкости снимет удар.',
    touch:
      'Коснитесь врага, чтобы выбрать цель: над ней видно, сколько урона и стойкости снимет удар. Коснитесь ещё раз, чтобы ударить.',
  },
  {
    id: 'break',
    due: () => true,
    text: 'Значки над врагом: его уязвимости. Удары этими стихиями стирают полосу стойкости. Пустая полоса значит пробитие: враг получает урон и отлетает назад в очереди ходов.',
  },
  {
    id: 'contact',
    due: ({ battle }) => battle?.living.some((foe) => listens(battle, foe)),
    text: 'T: контакт. Герой заговорит с врагом вместо удара. Три удачных разговора, и враг уходит с миром.',
    touch: 'Контакт: герой заговорит с врагом вместо удара. Три удачных разговора, и враг уходит с миром.',
  },
]

/**
 * Again in order of priority: beside an enemy, striking is taught before the technique, which has
 * to wait for a later tip.
 */
const onField: readonly Lesson[] = [
  {
    id: 'strike',
    due: (game) => near(game, 5, 'enemy', 'destr'),
    text: 'F: ударить. Если попасть по врагу, бой начнётся с преимуществом. Ящики от удара раскалываются.',
  },
  {
    id: 'anchor',
    due: (game) => near(game, 3, 'anchor'),
    text: 'У якорей отряд отдыхает. Там же можно сохранить игру и прыгнуть к другому якорю.',
  },
  {
    id: 'technique',
    // Needs a technique point in hand, since the technique costs one.
    due: (game) => game.state.tp > 0 && near(game, 6, 'enemy'),
    text: 'E: техника лидера. Она поможет в следующем бою и тратит очко техники.',
  },
  {
    id: 'menu',
    due: ({ state }) => state.flags.vo_tut,
    text: 'M: карта. Tab: телефон, в нём отряд, вещи и задания.',
    touch: 'M: карта. Назад: телефон, в нём отряд, вещи и задания.',
  },
]

/** Shows the first of these that is due and was not shown yet. */
function teach(ui: UI, game: Game, lessons: readonly Lesson[]): boolean {
  const { flags } = game.state
  // Whoever has left the station knows all this.
  if (!flags.flyhusi_go || flags.express_intro) return false
  // The flag is looked at before the condition, so the conditions of lessons already shown are no
  // longer worked out.
  const next = lessons.find((lesson) => !flags[`tip_${lesson.id}`] && lesson.due(game))
  if (!next) return false
  // Marked as shown on opening, not on closing, so the same lesson can't be picked a second time
  // while its tip is up.
  flags[`tip_${next.id}`] = true
  showTip(ui, next)
  return true
}

/** Battles in which a command is due that was not asked for yet. */
const expecting = new WeakSet<BattleScreenState>()

onEveryScreen({
  // Several turns that pass before the player may act leave one entry, and so at most one tip.
  turn: (_ui, _event, bt) => void expecting.add(bt),
  // The tip lies over the commands that it tells of.
  update(bt, _dt, ui) {
    const { game } = ui
    // The order of these tests matters. The entry is removed only once commands are taken, so it
    // outlasts the animations before them. Removing it also stops a second tip at the same
    // command, even when nothing was due. Auto is asked last: a turn played by it uses up the
    // entry, and the lesson comes at a later turn.
    if (!game || !takesCommands(ui) || !expecting.delete(bt) || keepsAuto(ui)) return
    const kind = game.battleCtx?.kind
    if (kind === 'field' || kind === 'scene') teach(ui, game, inBattle)
  },
})

/**
 * Holds the game time from which the next field tip may appear, not the time of the last one. A
 * tip at 100 stores 108. It is kept per game and outside its state, so a newly made Game starts
 * without a pause.
 */
const taughtAt = new WeakMap<Game, number>()

wrap(
  UI,
  'fieldTick',
  (previous) =>
    function (dt) {
      // The field's own tick runs first, so the tests below see the positions and time it leaves
      // behind.
      previous.call(this, dt)
      const { game } = this
      if (!game || !this.fieldIdle(game) || game.state.time < (taughtAt.get(game) ?? 0)) return
      // The pause starts only when a tip was shown. Otherwise the conditions are tried again at
      // the next idle tick, and a lesson appears as soon as its object is near. Tips in battle
      // don't start this pause.
      if (teach(this, game, onField)) taughtAt.set(game, game.state.time + PAUSE)
    },
)
