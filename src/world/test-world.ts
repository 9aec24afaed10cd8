// A small world for tests: a yard with everything that can stand on a map, and a cellar below it.
import { afterAll, beforeAll } from 'vitest'
import { ENCOUNTERS, type EncounterDef } from '../core/content/encounters.ts'
import { CHARS } from '../core/content/heroes.ts'
import type { EntKind, EntOf } from './field.ts'
import { Game, type GameOptions } from './game.ts'
import type { MapDef } from './map-def.ts'
import { resetGameCaches } from './scenes/story-index.ts'
import type { ScriptStep } from './script.ts'
import { newState } from './state.ts'
import { MAPS, SCRIPTS } from './tables.ts'
import { heroRow, useRows } from './test-rows.ts'

/** The hero starts at "v"; nothing stands in the two rows below. */
const yard: MapDef = {
  name: 'Проба: Двор',
  rows: [
    '#################', //
    '#v...n..c..a...t#',
    '#...............#',
    '#...............#',
    '#.l.g...d...p..x#',
    '#~~~~~~~~~~~~~~~#',
    '#.MM=I..........#',
    '#...............#',
    '#..........1....#',
    '#...............#',
    '#################',
  ],
  marks: {
    v: { type: 'spawn' },
    n: { type: 'npc', who: 'townsman', text: 'Привет, {name}.', bark: ['|Раз.', 'v|Два, {друг|подруга}.'] },
    t: { type: 'trigger', script: 't_trigger', once: 't_seen' },
    l: { type: 'lever', flag: 't_power', script: 't_lever' },
    g: { type: 'gate', flag: 't_power' },
    p: { type: 'prop', script: 't_menu', shift: 't_shift' },
    x: { type: 'exit', to: 't_cellar', at: 'y', need: '!t_closed', lockText: 'Заперто.' },
    M: { type: 'marvel', group: 'b' },
    I: { type: 'span', group: 'b' },
  },
  enemies: { 1: { g: ['t_foe'], lvl: 3, unique: 't_one' } },
  anchors: ['Двор'],
  chests: [{ credits: 100 }],
  music: 'station',
}

const cellar: MapDef = {
  name: 'Проба: Погреб',
  rows: [
    '#######', //
    '#y.q..#',
    '#.....#',
    '#######',
  ],
  marks: {
    y: { type: 'exit', to: 't_yard', at: 'x' },
    q: { type: 'npc', who: 'townsman', script: 't_story', dir: 'left' },
  },
  onEnter: [{ if: 't_seen', unless: 't_entered', script: 't_enter' }],
  music: 'under',
}

const scripts: Record<string, ScriptStep[]> = {
  opening: [{ recap: 'Начало', text: 'Всё начинается.' }, '@|Где я?', { flag: 't_opened' }],
  t_trigger: ['|Что-то щёлкает.', { flag: 't_seen' }, '|Тишина.', { flag: 't_quiet' }],
  t_lever: [{ flag: 't_power' }],
  t_menu: [
    '#ask',
    {
      menu: [
        ['Раз', 'one'],
        ['Два', 'two', 't_two'],
      ],
      exit: ['Хватит', 'bye'],
    },
    '#one',
    '|Один.',
    { jump: 'ask' },
    '#two',
    '|Два.',
    { jump: 'ask' },
    '#bye',
  ],
  t_shift: ['|Тихо.'],
  t_enter: [{ flag: 't_entered' }, '|Темно.', { give: { credits: 50 } }],
  t_story: [
    { if: 't_told', jump: 'again' },
    { recap: 'Рассказ', text: '{name} слушает.' },
    'townsman=Рассказчик|Ты {готов|готова}?',
    { sfx: 'rumble' },
    {
      choice: [
        ['Да', 'yes'],
        ['Нет', 'no'],
        ['Потом', 'no', 't_never'],
      ],
    },
    '#yes',
    { join: 't_ann' },
    { flag: 't_told' },
    { obj: 'Вернуться во двор', at: 't_yard:v' },
    { end: true },
    '#no',
    'townsman|Жаль.',
    { end: true },
    '#again',
    'townsman|Я всё рассказал.',
  ],
}

const encounters: Record<string, EncounterDef> = { t_fight: { enemies: ['t_foe:2'] } }

/** Puts the small world into the tables while a test file runs. */
export function useTestWorld(more: { scripts?: Record<string, ScriptStep[]>; maps?: Record<string, MapDef> } = {}): void {
  useRows(CHARS, { grobrax: heroRow({ name: 'Гробракс' }), t_ann: heroRow({ name: 'Анна' }), t_bob: heroRow({ name: 'Боб' }) })
  useRows(ENCOUNTERS, encounters)
  useRows(MAPS, { t_yard: yard, t_cellar: cellar, ...more.maps })
  useRows(SCRIPTS, { ...scripts, ...more.scripts })
  beforeAll(resetGameCaches)
  afterAll(resetGameCaches)
}

/** A game in the yard. */
export const yardGame = (options: GameOptions = {}): Game =>
  new Game({ seed: 1, clock: () => 0, state: { ...newState(), map: 't_yard' }, ...options })

export function ent<K extends EntKind>(game: Game, kind: K): EntOf<K> {
  const found = game.map.ents.find((ent) => ent.kind === kind)
  if (!found) throw new Error(`No ${kind} here`)
  return found as EntOf<K>
}
