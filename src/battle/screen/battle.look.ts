/*
 * Exports a table of named battle scenes, each pairing a `show` built by `fight` with a `play`
 * string that mixes numbers and key codes. Where the plain fight isn't enough, a callback goes to
 * `fight` as its last argument and rewrites the running battle through `ui.game!.battle!`. These
 * callbacks assign fields directly and don't go through battle commands, so they can pile up
 * states that a fight would take long to reach. Several scenes share `PARTY`, `FIVE` and `burden`,
 * so a change to one of these alters many pictures at once.
 */
import { CONES } from '../../core/content/cones.ts'
import type { Looks } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import { fight } from './test-scenes.ts'

/**
 * Order matters: 'details-cone' gives cones to the first two keys by index.
 */
const PARTY = ['grobrax', 'dashas', 'peretrain', 'trikeshal']
/**
 * The repeated 'reaver' puts two foes of one kind in the same row. 'details-many' spreads this
 * list after three other foes, which makes a first wave of eight.
 */
const FIVE = ['eliminator', 'reaver', 'trampler', 'derizo', 'reaver']

/** Everything that a unit can carry at once. */
function burden(ui: UI): void {
  // The assertions hold only once a battle has begun; run before that, the callback throws.
  const { allies, enemies } = ui.game!.battle!
  const names = ['Ярость', 'Приказ', 'Хрупкость', 'Замедление', 'Страх высоты', 'Метка охотника', 'Обет молчания', 'Трещина']
  for (const u of [...allies, ...enemies]) {
    // Even indexes become debuffs, so the eight names split into four debuffs and four buffs. The
    // new array replaces whatever the unit carried before.
    u.buffs = names.map((name, i) => ({ s: 'atkP', v: 0.01, turns: 9, name, debuff: i % 2 === 0 }))
    u.dots = (['burn', 'shock', 'bleed'] as const).map((type) => ({ type, dmg: 5, turns: 5, src: null, stacks: 3 }))
    u.energy = u.maxEnergy
    // Rounded to a whole number: 1000 max HP gives a shield of 333.
    u.shield = Math.round(u.maxHp / 3)
    u.shieldT = 9
    u.taunt = 3
  }
  // Merged into the mood, so its other fields stay as they were.
  for (const foe of enemies) Object.assign(foe.mood, { eager: 1, happy: 2, angry: 2, scared: 1 })
}

/** Ice, fire, a tangle, a shock and a wound. */
function pains(ui: UI): void {
  const { allies, enemies } = ui.game!.battle!
  for (const list of [allies, enemies]) {
    list.forEach((u, i) => {
      // The index deals out the afflictions: 0 burns, 1 is entangled, 2 is shocked, 4 bleeds.
      // Index 3 is frozen instead, so its entry here only keeps the places aligned. A party of
      // four has no index 4, so there the bleeding shows on the foes alone.
      const type = (['burn', 'entangle', 'shock', 'bleed', 'bleed'] as const)[i]
      if (i === 3) u.frozen = 2
      else u.dots = [{ type, dmg: 5, turns: 5, src: null, stacks: 1 }]
    })
  }
}

/** The singer on the stage, foes under seals and flames, notes on the staff, damage on the board. */
function music(ui: UI): void {
  const { allies, enemies } = ui.game!.battle!
  // Taken by position, so the party of 'battle-mechanics' has to keep its order: 'fytry' sings,
  // 'scar' is the source of the embers, 'gladryn' takes the stance.
  const [singer, ember, moon] = allies
  Object.assign(singer, { energy: 0 })
  singer.flags.notes = ['str', 'wind', 'cad', 'str', 'wind', 'cad']
  moon.flags.stance = 'jo'
  enemies.forEach((foe, i) => {
    // Current and maximum values are raised together, so the bars stay full and the foes outlast
    // the blows of the scene.
    foe.hp = foe.maxHp = 1e6
    foe.tough = foe.maxTough = 1e3
    // Foes 0, 2 and 4 get the seal with 2, 4 and 6 embers; foes 1 and 3 get none. Only foe 0
    // starts with an empty `broke`, so both cases are on screen.
    foe.elys = i % 2 ? null : { by: ember, need: 3, broke: i ? ['x'] : [], embers: i + 2, rounds: 3 }
    foe.flags.icefire = i % 3
  })
}

/**
 * One KeyE only picks the skill; the same key pressed again would carry it out.
 */
const CHOOSE = '2.5 KeyE 0.3'

/** Lets this ally act first. */
const first =
  (index: number) =>
  (ui: UI): void => {
    // Compares `idx` with the wanted index: `first(1)` gives the second ally a speed of 300 and
    // the others 100. The flags go to all allies, whoever acts first.
    const { allies } = ui.game!.battle!
    for (const u of allies) {
      u.base.spd = u.idx === index ? 300 : 100
      Object.assign(u.flags, { frost: 6, stance: 'ka' })
    }
  }

/**
 * The key codes in `play` reach the same handlers as a player's keys: KeyV switches auto, KeyT and
 * KeyR open menus, Escape goes back. Rebinding a key in commands.ts means changing the scenes that
 * use it.
 */
export default {
  battle: { show: fight(PARTY, { enemies: ['reaver', 'derizo', 'trampler'], bg: 'station' }), play: '2.5' },
  'battle-start': { show: fight(PARTY, { enemies: FIVE, bg: 'city', ambush: 'player' }, 40), play: '0.06' },
  'battle-five': { show: fight(PARTY, { enemies: FIVE, bg: 'city' }, 40), play: '2.5 ArrowRight KeyE 0.3' },
  'battle-laden': { show: fight(PARTY, { enemies: FIVE, bg: 'snow' }, 40, burden), play: '2.5' },
  'battle-pains': { show: fight(PARTY, { enemies: FIVE }, 40, pains), play: '2' },
  'battle-boss': {
    show: fight(PARTY, { enemies: ['reaver', 'doomsday', 'reaver'], boss: true, bg: 'mine' }, 40, burden),
    play: '2.5',
  },
  'battle-skills': { show: fight(['pugrigre', 'skofyblak', 'zyzeth', 'fytry'], { enemies: FIVE }, 20, first(0)), play: CHOOSE },
  'battle-implant': { show: fight(['pugrigre', 'skofyblak', 'zyzeth', 'fytry'], { enemies: FIVE }, 20, first(1)), play: CHOOSE },
  'battle-charge': {
    show: fight(['pugrigre', 'skofyblak', 'zyzeth', 'fytry'], { enemies: FIVE }, 20, first(2)),
    play: '2.5 ArrowUp*2 0.3',
  },
  'battle-ally': { show: fight(['flyhusi', 'dashas', 'gladryn', 'zibek'], { enemies: FIVE }, 20, first(1)), play: CHOOSE },
  'battle-mechanics': {
    show: fight(['fytry', 'scar', 'gladryn', 'zyzeth'], { enemies: FIVE, bg: 'sim' }, 40, music),
    play: '2.5 Digit1 5.6 Enter 3',
  },
  'details-foe': { show: fight(PARTY, { enemies: FIVE, bg: 'snow' }, 40, burden), play: '2.5 KeyC 0.2' },
  /** Long names, many foes, the first of three waves. */
  'details-many': {
    show: fight(
      ['scar', 'bigroth', 'rotodram', 'zhiragan'],
      { waves: [['gadrigru_leader', 'trirasom1', 'lieutenant', ...FIVE], FIVE, FIVE] },
      80,
    ),
    play: '2.5 KeyC ArrowRight*6 0.2',
  },
  'details-moves': { show: fight(PARTY, { enemies: ['doomsday'], boss: true }, 40), play: '2.5 KeyC KeyE 0.2' },
  'details-lore': { show: fight(PARTY, { enemies: FIVE }, 40), play: '2.5 KeyC KeyQ 0.2' },
  'details-ally': { show: fight(PARTY, { enemies: FIVE, bg: 'snow' }, 40, burden), play: '2.5 KeyC Tab 0.2' },
  'details-stats': { show: fight(['fytry', 'scar', 'gladryn', 'zyzeth'], { enemies: FIVE }, 40), play: '2.5 KeyC Tab Enter 0.2' },
  'details-skills': {
    show: fight(['zyzeth', 'pugrigre', 'hook', 'dashas'], { enemies: FIVE }, 40),
    play: '2.5 KeyC Tab KeyE ArrowDown*4 0.2',
  },
  'details-cone': {
    show: fight(PARTY, { enemies: FIVE }, 40, (ui) => {
      const { state } = ui.game!
      // Replaces the whole cone inventory with the first two ids of `CONES`. The uids 900 and 901
      // must match those given to the roster below, since a hero refers to a cone by its uid.
      state.inv.cones = Object.keys(CONES)
        .slice(0, 2)
        .map((id, i) => ({ uid: 900 + i, id, sup: 3, lvl: 20, asc: 1 }))
      state.roster[PARTY[0]].cone = 900
      state.roster[PARTY[1]].cone = 901
    }),
    play: '2.5 KeyC Tab KeyQ 0.2',
  },
  /** The first blow breaks the foe. */
  'battle-break': {
    show: fight(PARTY, { enemies: ['reaver', 'trampler'], bg: 'grx_night' }, 20, (ui) => {
      // With toughness at 1 nearly any blow uses it up, while full HP lets the foe survive to show
      // the break.
      for (const foe of ui.game!.battle!.enemies) Object.assign(foe, { tough: 1, hp: foe.maxHp })
    }),
    play: '2.5 Enter 0.55',
  },
  /** Shields, gifts and blows come at the highest speed. */
  'battle-fast': {
    show: fight(['flyhusi', 'dashas', 'gladryn', 'skofyblak'], { enemies: FIVE, bg: 'city' }, 40, (ui) => {
      ui.options.battleSpeed = 3
      // Enough HP to keep the foes standing while auto play runs at speed 3.
      for (const foe of ui.game!.battle!.enemies) foe.hp = foe.maxHp = 1e5
    }),
    play: '2 KeyV 5',
  },
  'battle-waves': {
    show: fight(PARTY, { waves: [['reaver:1'], ['derizo:1', 'derizo:1', 'derizo:1']], bg: 'sim' }, 40),
    play: '2.5 Enter 0.55',
  },
  'battle-contact': { show: fight(PARTY, { enemies: FIVE, bg: 'under' }), play: '2.5 KeyT 0.2' },
  /** One pair is ready. Of the other, somebody has fallen. */
  'battle-fusion': {
    show: fight(['grobrax', 'dashas', 'veklaith'], { enemies: FIVE, bg: 'ice' }, 10, (ui) => {
      // Has to come first: it fills everybody's energy, and would undo the zero set for the fallen
      // ally.
      burden(ui)
      Object.assign(ui.game!.battle!.allies[2], { hp: 0, energy: 0 })
    }),
    play: '2.5 KeyR 0.2',
  },
  'battle-pause': { show: fight(PARTY, { enemies: FIVE, bg: 'ice' }), play: '2.5 Escape 0.2' },
  'battle-won': { show: fight(PARTY, { enemies: ['reaver:1'] }, 30), play: '1 KeyV 6' },
  'battle-won-much': {
    show: fight(PARTY, { enemies: ['reaver:1'] }, 30, (ui) => {
      // Kept so that the replacement can still run the real ending and only embellish its result.
      const finish = ui.game!.endBattle
      // A `function`, not an arrow, because `this` must be the game on which the method is called.
      ui.game!.endBattle = function () {
        const out = finish.call(this)
        const { party, roster } = this.state
        // Set after the real ending has run, so that the ending still works with the old level.
        roster[party[1]].lvl = 80
        // An ending without a result is passed on as it is; otherwise the listed fields override
        // the real ones and the rest stay.
        return (
          out && {
            ...out,
            jade: 60,
            credits: 123456,
            items: ['Жареный рис с хрустящей коркой ×3', 'Книга опыта', 'Реликвия', 'Кофе', 'Аптечка', 'Билет', 'Седьмое'],
            levelUps: party.slice(0, 3).map((key) => ({ key, lvl: 31 })),
            lines: ['Новое слияние в Архиве: Второй план в фокусе', 'Новое слияние в Архиве: Снято и записано'],
          }
        )
      }
    }),
    play: '1 KeyV 6',
  },
  'battle-lost': { show: fight(['dashas'], { enemies: ['reaver:60'] }, 1), play: '1 KeyV 12' },
  'battle-fled': { show: fight(PARTY, { enemies: FIVE }), play: '2.5 Escape ArrowDown Enter 1' },
} satisfies Looks
