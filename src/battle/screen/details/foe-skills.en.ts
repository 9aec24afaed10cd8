// The English of foe-skills.ts.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict, addEnPatterns } from '../../../core/english/record.ts'
import { hasCyrillic, tr } from '../../../core/english/translate.ts'

// Gives the English for the texts that foe-skills.ts builds: fixed sentences and words as entries,
// statuses as phrases with slots, and blows through a pattern that translates its two parts by the
// entries. The keys must match the Russian texts letter for letter, so a change there needs the
// same change here. Some entries hold a number, such as the freeze chance of 65%, and another
// number needs an entry of its own.
addEnDict({
  'Выбирает цель для следующего удара.': 'Picks the target of its next blow.',
  'Заряжает удар.': 'Charges a blow.',
  'Все враги получают «Приказ»: сила атаки +20% на 2 хода, остальные ходят на 20% раньше.':
    'All enemies get "Order": ATK +20% for 2 turns, and the others act 20% earlier.',
  'Не больше 3 на поле.': 'No more than 3 on the field.',
  'Удар сильнее на 25% за каждую плодовую ветвь на поле.': 'The blow is 25% stronger for each fruiting branch on the field.',
  'Соседние цели тоже получают урон.': 'Adjacent targets take DMG too.',
  'По выбранной цели урон выше.': 'The chosen target takes more DMG.',
  'После удара погибает сам.': 'Dies after the blow.',
  'Действует на себя.': 'Affects itself.',
  'Особое действие.': 'A special action.',
  Призывает: 'Summons',
  'Следующим ходом': 'Next turn',
  Затем: 'Then',
  БОСС: 'BOSS',
  'ЭЛИТНЫЙ ВРАГ': 'ELITE ENEMY',
  'ОБЫЧНЫЙ ВРАГ': 'COMMON ENEMY',
  'Один герой': 'One hero',
  'Герой и соседи': 'Hero & sides',
  'Весь отряд': 'Whole party',
  Подготовка: 'Charge-up',
  Прицел: 'Lock-on',
  Подмога: 'Backup',
  Особое: 'Special',
  герою: 'to a hero',
  'герою и его соседям': 'to a hero and those beside',
  'всему отряду': 'to the whole party',
  слабый: 'light',
  сильный: 'heavy',
  сокрушительный: 'crushing',
  '1 ход': '1 turn',
  '2 хода': '2 turns',
  '5 ходов': '5 turns',
  ход: 'turn',
  хода: 'turns',
  'Замораживает цель.': 'Freezes the target.',
  'Замораживает цель с шансом 65%.': 'Freezes the target with a chance of 65%.',
  'Отодвигает ход цели на 20%.': "Delays the target's turn by 20%.",
  'Проглатывает героя.': 'Swallows the hero.',
  'Закрывается щитом: 20% своих макс. HP.': 'Takes a Shield of 20% of its Max HP.',
})

// The parts in braces vary with the move: the status, its turns and its chance. The turns are why
// "2 хода" and its like are entries above.
addEnPhrases({
  'Накладывает «{a}» на {b} с шансом {c}.': 'Inflicts "{a}" for {b} with a chance of {c}.',
  'Накладывает «{a}» на {b}.': 'Inflicts "{a}" for {b}.',
})

const ELEMENTS = {
  физическ: 'Physical',
  огненн: 'Fire',
  ледян: 'Ice',
  электрическ: 'Electric',
  ветрян: 'Wind',
  квантов: 'Quantum',
  мним: 'Imaginary',
}
/**
 * Endings that differ from the usual "ый", which the loop below falls back on.
 */
const ENDS: Readonly<Record<string, string>> = { физическ: 'ий', электрическ: 'ий', ледян: 'ой', ветрян: 'ой' }
const FORCE = { слабый: 'light', сильный: 'heavy', сокрушительный: 'crushing' }

// The stem "ледян" gives "ледяной", "ледяного" and "ледяному", all "Ice", and with a force "слабый
// ледяной", which becomes "light Ice".
for (const [stem, en] of Object.entries(ELEMENTS)) {
  const ru = stem + (ENDS[stem] ?? 'ый')
  addEnDict({ [ru]: en, [`${stem}ого`]: en, [`${stem}ому`]: en })
  for (const [force, english] of Object.entries(FORCE)) addEnDict({ [`${force} ${ru}`]: `${english} ${en}` })
}

addEnPatterns([
  [
    /^Наносит (.+) урон (.+)\.$/,
    (text, blow, whom) => {
      // Texts of abilities begin like this, too.
      const english = `Deals ${tr(blow)} DMG ${tr(whom)}.`
      // If either part stays Russian, the whole text is returned untouched rather than half
      // translated. "Наносит слабый ледяной урон герою." passes and becomes "Deals light Ice DMG
      // to a hero."
      return hasCyrillic(english) ? text : english
    },
    'Наносит ',
  ],
])
