// The pets, and the numbers by which one follows the party.
import { addEnTables } from '../../../core/english/tables.ts'
import type { Walker } from '../../../world/field/steps.ts'
import type { Dir, Tile } from '../../../world/map-def.ts'

export const PET_TUNE = {
  /** Tiles a second, and the share of that which is added for each tile it lags behind. */
  speed: 5.2,
  rush: 0.45,
  /** With so many tiles still to go it takes wing. */
  flyFrom: 3,
  /** Farther from the hero than this, it turns up beside the hero. */
  lost: 9,
  /** Seconds of standing still that put it to sleep; fewer with a leader who makes it lazy. */
  sleepAfter: 24,
  lazySleep: 9,
  /** Seconds between two idle acts: the least, and the most that chance adds. */
  actMin: 3.5,
  actRand: 4.5,
  sayFor: 1.8,
}

export type PetAct = 'sleep' | 'wake' | 'pet' | 'love' | 'hiss' | 'groom' | 'look' | 'yawn' | 'sneeze'

/** Seconds. Sleep lasts until something ends it. */
export const ACT_TIME: { readonly [Act in PetAct]?: number } = {
  groom: 2.4,
  look: 1.6,
  yawn: 1.3,
  sneeze: 1.1,
  hiss: 1.3,
  love: 1.6,
  pet: 1.8,
  wake: 1.2,
}

export type PetLook = Readonly<
  Record<'fur' | 'shade' | 'dark' | 'light' | 'eye' | 'nose' | 'mark' | 'wing' | 'wingHi' | 'ear', string>
>

export interface PetDef {
  name: string
  kind: string
  /** In jade. */
  price: number
  /** The map on which it stays at home. */
  home: string
  /** The room of its stage in the supply hub. */
  scene: 'mansion'
  fly: boolean
  /** It sneezes, and with fire. */
  fire: boolean
  look: PetLook
  text: string
  habits: readonly string[]
  /** Leaders that it loves, that it fears, and with whom it falls asleep sooner. */
  likes: readonly string[]
  fears: readonly string[]
  lazy: readonly string[]
  acts: readonly (readonly [act: PetAct | 'wander', weight: number])[]
  purr: readonly string[]
  hiss: readonly string[]
  sleepy: readonly string[]
  /** What a leader says on petting it. */
  leader: Readonly<Record<string, readonly string[]>>
}

export interface PetLogEntry {
  steps: number
  pets: number
}

/** The pet on the field. It is never saved. */
export interface PetFollower extends Walker {
  id: string
  map: string
  dir: Dir
  /** The hero's tile as last seen. */
  px: number
  py: number
  /** Tiles that the hero has left and the pet has still to walk, oldest first. */
  trail: Tile[]
  /** Seconds that the party has stood still. */
  still: number
  act: PetAct | null
  /** Seconds left of the act, and until the next one is chosen. */
  actT: number
  next: number
  /** The current step is flown. */
  fly: boolean
  say: string | null
  sayT: number
  /** The current step follows the hero, and counts when it ends. */
  walked: boolean
}

export const PETS: Record<string, PetDef> = {
  tolim: {
    name: 'Толим',
    kind: 'Питомец',
    price: 1200,
    home: 'ax_mansion',
    scene: 'mansion',
    fly: true,
    fire: true,
    look: {
      fur: '#654a55',
      shade: '#523c47',
      dark: '#3c2a34',
      light: '#7c606b',
      eye: '#f5eb9d',
      nose: '#e8a0a8',
      mark: '#c43a62',
      wing: '#44344a',
      wingHi: '#5e4a62',
      ear: '#7a5662',
    },
    text: 'Чёрная кошка с крыльями летучей мыши и красным крестиком на лбу. Числится фамильяром Гроракс из Байтре, хотя сама считает, что наоборот. Однажды отменила взрыв, просто не уйдя с карниза. Людей судит сразу и навсегда. Теперь ходит за тем, кто ведёт отряд: присматривает.',
    habits: [
      'Ходит за лидером отряда, а отстав, догоняет на крыльях.',
      'Если отряд долго стоит, сворачивается клубком и спит.',
      'Иногда чихает огнём и делает вид, что ничего не было.',
      'Шипит на Зибек и держится от неё в двух шагах.',
      'Ластится к Гроракс, а при Пугригре засыпает вмиг.',
    ],
    likes: ['grorax', 'pugrigre'],
    fears: ['zibek'],
    lazy: ['pugrigre'],
    acts: [
      ['groom', 3],
      ['look', 3],
      ['wander', 2],
      ['yawn', 2],
      ['sneeze', 1],
    ],
    purr: ['Мрр.', 'Мур-р-р...', 'Мяу!', 'Мя?', 'Мрр-мяу.'],
    hiss: ['Ш-ш-ш!', 'Фш-ш!'],
    sleepy: ['Мя-а...'],
    leader: {
      grorax: [
        'Гроракс: «Ожидается мурлыканье, местами до самого вечера!»',
        'Гроракс: «Сто баллов из ста. Взрывам о таком только мечтать».',
      ],
      pugrigre: [
        'Пугригре: «Рука сама легла на кошку. Чисто случайно».',
        'Пугригре: «Спишь весь день, и тебя ещё хвалят. Возьми в ученики».',
      ],
      zibek: ['Зибек: «Это она так молится! Просто с присвистом».', 'Зибек: «Да верну я твою рыбу! Богини всегда возвращают!»'],
      rageplo: ['Рагепло: «Какие когти! Будьте добры, поточите их о наплечник».'],
    },
  },
}

addEnTables({ PETS })
