// Vaglol, ace of the skiffs: while her string is drawn the whole party flies through every red light.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * Describes the heroine as data and registers her: looks, base stats, abilities, bonuses and
 * eidolons. What is special about her happens in rules.ts, which answers to the effect names used
 * here and reads the same buff names and string count. The overlay shares those constants too, so
 * that screen and rules agree.
 */
export const BOW = 'Тетива'
/**
 * Doubles as the beginning of the crit damage buff's name. The overlay finds both buffs by this
 * prefix, so a new name must keep it in front.
 */
export const KESTREL = 'Пустельга'
export const BOW_COLOUR = '#ffd850'
/** The Bowstrings that she draws at once. */
export const STRINGS = 2

/**
 * The arrow is not chosen separately: rules.ts puts it in place of the basic attack while
 * `arrowCd` is 0. Its own multiplier is 1, as for the basic, and `arrow: true` makes the rules add
 * 0.8 times the talent's ratio, so a ratio of 1 gives 1.8. In the ultimate `kestrel` stands before
 * `dmg` so that her own hit already has the crit buffs.
 */
const kit = {
  name: 'Ваглол',
  rarity: 4,
  elem: 'imag',
  path: 'bive',
  energy: 130,
  faction: 'grethax',
  base: { hp: 127, atk: 66, def: 55, spd: 105 },
  look: {
    sex: 'f',
    body: 'tallf',
    mood: 'cool',
    skin: '#f0cca8',
    hair: '#d8b878',
    hairHi: '#f8e8b4',
    eye: '#8894a4',
    bangs: 'sweep',
    sides: 'feather',
    back: 'wolf',
    crown: 'wind',
    coat: 'avia',
    top: '#f07c28',
    trim: '#f8f6f0',
    inner: '#f8f6f0',
    inset: '#f8f6f0',
    plate: '#f8f6f0',
    plateSh: '#d0ccc8',
    low: 'pants',
    lower: '#ece8e0',
    tuck: true,
    shoes: '#6a4630',
    gloves: '#6a4630',
    acc: ['goggles:#6ac0e8', 'scarf:#a8d8f4', 'longbow', 'boots'],
  },
  basic: { name: 'Уступите дорогу', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  arrow: {
    name: 'Золотая стрела',
    target: 'single',
    text: 'Урон 100% выбранному врагу и прибавка таланта. Снимает вдвое больше стойкости.',
    fx: [{ k: 'dmg', m: 1, tough: 20, arrow: true }],
  },
  skill: {
    name: 'Держитесь за мной',
    target: 'self',
    text: 'Натягивает 2 Тетивы: пока есть хоть одна, атака всех союзников +80%. В конце каждого следующего хода союзника одна слабеет, если Ваглол на ногах.',
    fx: [{ k: 'bowstrings' }],
  },
  ult: {
    name: 'Седьмой раз на красный',
    target: 'single',
    text: 'Если есть Тетива, все союзники до её конца получают Пустельгу: шанс крита +28%, крит. урон +65%. Затем урон 380% выбранному врагу.',
    fx: [{ k: 'kestrel' }, { k: 'dmg', m: 3.8 }],
  },
  talent:
    'Обычная атака становится Золотой стрелой: она сильнее на 80% атаки и снимает вдвое больше стойкости. Стрела возвращается через 2 хода.',
  tech: { name: 'Фальстарт', text: 'Ваглол начинает бой с 2 Тетивами.', fx: 'vaglolTech' },
  contact: [
    { name: 'Позвать наперегонки', tag: 'joke' },
    { name: 'Подарить змея', tag: 'kind' },
  ],
} satisfies CharDef

/**
 * The order of the rows carries meaning. The three bonuses are the ones that rules.ts asks for as
 * 'a2', 'a4' and 'a6', and the eidolons are asked for by position, counting from 1: the second
 * gives the arrow's energy, the sixth draws a string before the ultimate. Swapping two rows would
 * put a text beside another row's effect.
 */
const traces: TraceDef = {
  growth: { foes: 'artifex', shadow: 'asc_mirage', stats: ['own', 'hpP', 'atkP'], relics: 'amp' },
  numbers: { skill: { '80%': 'blows' }, ult: { '28%': 'help', '65%': 'blows' } },
  eidFx: true,
  bonus: [
    ['Знаки не для меня', 'Сопротивление эффектам +20%.'],
    ['Золотой след', 'Мнимый урон всех союзников +12%.'],
    ['Восходящий поток', 'Пока есть Тетива, каждое действие союзника, кроме слияний, даёт Ваглол 2 энергии.'],
  ],
  eid: [
    ['Зелёная волна', 'В начале боя скорость всех союзников +10% на 2 хода.'],
    ['Стрела с возвратом', 'Золотая стрела восстанавливает ещё 10 энергии.'],
    ['Права изъяты', SKILL_UP],
    ['Ведущая звена', 'Пока есть Тетива, урон Ваглол +30%.'],
    ['Змей без нитки', ULT_UP],
    ['За последним фонарём', 'Абсолютная техника сначала натягивает 1 Тетиву.'],
  ],
}

// The id has to be the one that rules.ts, the overlay and the films use, since they all attach to
// her by it.
addHero('fours', 'vaglol', kit, traces)
