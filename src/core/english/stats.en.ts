// Stats, relic slots and targets.
import { STAT_NAMES } from '../content/stats.ts'
import { addEnPhrases } from './phrases.ts'
import { addEnDict, addEnFallbacks, addEnOverlay } from './record.ts'
import { hasCyrillic, tr } from './translate.ts'

// Keys are matched by case, so Скорость and скорость each have an entry though both give SPD. A
// number in an entry works as a place for addTemplate: 'Атака 100' becomes the template 'Атака
// {0}' with 'ATK {0}', so fromTemplate reads 'Атака 250' as 'ATK 250', while bare 'Атака' stays
// the word 'Attack'. 'Энергия 1' works the same way. 'Атака%' holds no digit and yields no
// template, and neither do the Roman levels, which is why each level is written out.
addEnDict({
  Атака: 'Attack',
  'Атака 100': 'ATK 100',
  Защита: 'Defence',
  'Защита 100': 'DEF 100',
  'Атака%': 'ATK%',
  'Защита%': 'DEF%',
  Скорость: 'SPD',
  'Скорость%': 'SPD%',
  скорость: 'SPD',
  'Шанс крита': 'CRIT Rate',
  'шанс крита': 'CRIT Rate',
  'Крит. урон': 'CRIT DMG',
  Лечение: 'Healing',
  'Шанс эффекта': 'Effect Hit',
  'Сопр. эффектам': 'Effect RES',
  'Эффект пробития': 'Break Effect',
  'Восст. энергии': 'Energy Regen',
  Урон: 'DMG',
  урон: 'DMG',
  'Урон абс.': 'Ultimate DMG',
  'Урон навыка': 'Skill DMG',
  'Урон бонус-атак': 'Follow-up DMG',
  Веселье: 'Merriment',
  'Физ. урон': 'Physical DMG',
  'Огн. урон': 'Fire DMG',
  'Лёд. урон': 'Ice DMG',
  'Элк. урон': 'Electric DMG',
  'Втр. урон': 'Wind DMG',
  'Квн. урон': 'Quantum DMG',
  'Мнм. урон': 'Imaginary DMG',
  'физический урон': 'Physical DMG',
  'огненный урон': 'Fire DMG',
  'ледяной урон': 'Ice DMG',
  'электрический урон': 'Electric DMG',
  'ветряной урон': 'Wind DMG',
  'квантовый урон': 'Quantum DMG',
  'мнимый урон': 'Imaginary DMG',
  'Период. урон': 'DoT DMG',
  'Снижение урона': 'DMG Reduction',
  'Сопр. урону': 'DMG RES',
  'Урон пробития': 'Break DMG',
  'Прочность накладываемых щитов': 'Strength of own Shields',
  'Сила атаки': 'ATK',
  'сила атаки': 'ATK',
  'Макс. HP': 'Max HP',
  Стойкость: 'Toughness',
  Энергия: 'Energy',
  'Энергия 1': 'Energy 1',
  Голова: 'Head',
  Руки: 'Hands',
  Тело: 'Body',
  Ноги: 'Feet',
  Сфера: 'Sphere',
  'Планарная сфера': 'Planar Sphere',
  Вязь: 'Rope',
  'Соединительная вязь': 'Link Rope',
  Эффект: 'Effect',
  'пассивка не действует': 'passive inactive',
  'Одна цель': 'One target',
  'Цель и соседи': 'Target & sides',
  'Все враги': 'All enemies',
  Отскоки: 'Bounces',
  Союзник: 'Ally',
  'Вся команда': 'Whole party',
  'На себя': 'Self',
  'Уровень I': 'Level I',
  'Уровень II': 'Level II',
  'Уровень III': 'Level III',
  'Уровень IV': 'Level IV',
})

// The placeholder carries the same letter in both halves, which ties the part after the fixed word
// to its place in the English. Rename it on one side and the two halves no longer agree.
addEnPhrases({
  'Путь {a}': 'Path {a}',
})

// A command is called "Attack", the stat has the short name of its family.
addEnOverlay((_, set) => {
  // Overlays run at the end of toEnglish, after the forms and the walk, so these short names win
  // over whatever an earlier pass left in the two members. They go through set instead of a plain
  // assignment because set records the previous descriptor. A member changed twice still returns
  // to Russian, since restore undoes the last change first.
  set(STAT_NAMES, 'atkF', 'ATK')
  set(STAT_NAMES, 'defF', 'DEF')
})

// Splits a text into a name and one closing number: 'Шанс крита +12%' gives 'Шанс крита' and
// '+12%', and the result is 'CRIT Rate +12%'. The name has to end in something other than a digit
// or a space, so a text that closes with two bare numbers, such as 'Сфера 12 34', does not match.
// The value may carry a plus, a hyphen or a true minus sign, and it ends in a digit or a percent
// sign.
addEnFallbacks([
  [
    /^(.*[^\d\s]) ([+−-]?\d(?:[\d.,]*\d)?%?)$/,
    (text, name, value) => {
      // Only the name is translated, and the value is passed on as written. When the name still
      // has Cyrillic afterwards, the whole text goes back unchanged, so a half-translated mixture
      // such as a Russian name in a rebuilt string is not produced here.
      const stat = tr(name)
      return hasCyrillic(stat) ? text : `${stat} ${value}`
    },
  ],
])
