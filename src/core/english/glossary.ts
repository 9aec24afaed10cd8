// One thing, one name. `npm run check` finds the names that stand on the right, in Russian texts and in English ones.

interface Term {
  /**
   * The Russian name to keep to, written as it stands in the middle of a sentence: lower case
   * unless it is a name of its own, as in 'Топливный купон'.
   */
  ru: string
  /**
   * The English name for the same thing. Both languages share the single pattern in not, which is
   * why many of those patterns mix Cyrillic and Latin alternatives.
   */
  en: string
  /** What it is not called. */
  not: RegExp
  /** Old signs and buttons that keep their own word. */
  but?: readonly string[]
}

/**
 * In JavaScript \w knows only Latin letters, digits and the underscore, so Russian word edges are
 * spelled out as lookarounds: 'ульта' is caught, but the same letters inside 'результат' are not,
 * because а-я stands on both sides. In the same way 'XP' is caught and 'EXP' is not. Patterns
 * without the i flag depend on case: 'Lightning DMG' is caught, 'Mistress of Lightning' is not. No
 * pattern has the g flag, so none carries a position over from one text to the next. When a
 * pattern grows wider, look through the old labels it now hits: every phrase under but is one that
 * its own not would match.
 */
export const GLOSSARY: readonly Term[] = [
  // Battles
  {
    ru: 'абсолютная техника',
    en: 'Ultimate',
    not: /сверхспособност|ультимейт|(?<![а-яё])ульт[аыуе](?![а-яё])|super ability/i,
    but: ['Сверхспособность', 'Навык, Ультимейт, Талант', 'Ульта', 'Малая ульта', 'Большая ульта'],
  },
  { ru: 'обычная атака', en: 'Basic Attack', not: /базов\S* атак|normal attack|basic ATK/i, but: ['Базовая атака'] },
  {
    ru: 'очко навыка',
    en: 'Skill Point',
    not: /очк\S* навыков/i,
    but: ['Очки навыков', "'1 очко навыков'", 'Затраты очков навыков'],
  },
  { ru: 'шанс эффекта', en: 'Effect Hit', not: /шанс\S* попадания эффект|effect hit (chance|rate)/i },
  { ru: 'эффективность пробития', en: 'Break Efficiency', not: /пробивани\S* стойкост|weakness break efficiency/i },
  { ru: 'пробивание сопротивлений', en: 'RES PEN', not: /(пробити\S*|пробивани\S*) сопротивления|resistance penetration/i },
  { ru: 'восстановление энергии', en: 'Energy Regen', not: /energy regeneration/i },
  { ru: 'периодический урон', en: 'DoT', not: /урон\S* со временем|(damage|DMG) over time(?!\))/i },
  { ru: 'электрический урон', en: 'Electric DMG', not: /[Ll]ightning (DMG|damage)|(,|and) Lightning/ },
  { ru: 'слияние', en: 'Fusion', not: /комбо-атак|combo attack/i },
  { ru: 'счастливый удар', en: 'lucky hit', not: /lucky strike/i },
  { ru: 'лидер', en: 'leader', not: /техник\S* ведущ|ведущ\S* (геро|отряд)/i },

  // Growth
  {
    ru: 'уровень Rarorezo',
    en: 'Rarorezo Level',
    not: /(уров\S*|ур\.) (освоения|гробракса)|(exploration|grobrax) (level|lv|EXP)/i,
    but: [
      'Ур. освоения',
      'Нужен уровень освоения',
      'Повышайте уровень освоения',
      'Текущий уровень освоения',
      'Награды за уровни освоения',
    ],
  },
  {
    ru: 'энергия освоения',
    en: 'Exploration Power',
    not: /энерги\S* гробракса|grobrax power/i,
    but: [
      'Если энергии гробракса не хватает',
      'восстановление энергии Гробракса',
      'Не хватает энергии гробракса',
      'Не хватает Энергии гробракса',
    ],
  },
  { ru: 'Топливный купон', en: 'Fuel Voucher', not: /(fuel|no) coupon|coupons? (with|for) (them|every)/i },
  { ru: 'быстрое получение', en: 'Quick Farm', not: /quick claim/i },
  { ru: 'цель развития', en: 'Build Target', not: /growth goal/i },
  { ru: 'опыт', en: 'EXP', not: /(?<!\w)XP(?!\w)/ },
  { ru: 'магазин обликов', en: 'Outfit Shop', not: /outfit store/i },
  { ru: 'катсцена', en: 'cutscene', not: /cut-scene/i },
  { ru: 'Путь Шихакс', en: 'Path of Shyhax', not: /(?<!\w)the Paths? (?!of|Resonance)([A-Z]|\$?\{)/ },

  // The world
  { ru: 'вагон', en: 'car', not: /(?<!\w)carriage(?! of)/i },
  { ru: 'Машина ответов', en: 'Answer Engine', not: /answering machine/i },
  { ru: 'Главный пульт', en: 'Main Console', not: /main control/i },
  { ru: 'снежные поля', en: 'snowfields', not: /snow fields/i },
  { ru: 'светень', en: 'glowstone', not: /sveten|glowing ore/i },
  { ru: 'база данных', en: 'databank', not: /\w database/i },

  // What people say again and again
  { ru: 'катаклизьма', en: 'cattaclism', not: /catta-cl|cattycl|cataclys/i },
  { ru: 'Кадр первый', en: 'Frame one', not: /(?<!\w)shot (one|two|three):|кадр один/i },
  { ru: 'Верх. Не кантовать', en: 'This side up. Do not tip', not: /do not tilt|this side up\. do not drop/i },
]
