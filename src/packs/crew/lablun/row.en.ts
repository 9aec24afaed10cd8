// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The keys are the Russian names and texts of row.ts, plus the hit label of rules.ts. The numbers
// in these sentences are plain text and do not follow the rules: the 60% of the talent is the
// factor 0.6 in the after hook, the 12% for 2 turns is the gift made after the ultimate, and the
// 50% and 80% are the factors of the repeated strike. A change of balance therefore has to be made
// in the code, in the Russian and here. The two lines about raised levels come from levels.ts and
// have no entry in this list.
addEnDict({
  'Черновой набросок': 'Rough Sketch',
  Раскадровка: 'Storyboard',
  'Конец серии': 'End of the Episode',
  'Замедленные враги получают от каждой атаки Лаблун ещё один мнимый удар в 60% атаки.':
    "Each of Lablun's attacks hits slowed enemies once more for Imaginary DMG of 60% of ATK.",
  'Стоп-кадр': 'Freeze-Frame',
  'Действие всех врагов задерживается на 20%, их скорость снижается на 10% на 2 хода.':
    "All enemies' actions are delayed by 20%, and their SPD falls by 10% for 2 turns.",
  'Коллега, присядьте': 'Do Sit Down, Colleague',
  'Показать мультик': 'Show a Cartoon',
  Замедление: 'Slow',
  Искривление: 'Distortion',
  'Зал затаил дыхание': 'The House Holds Its Breath',
  'Абсолютная техника с базовым шансом 100% повышает урон по врагам на 12% на 2 хода.':
    'The Ultimate raises DMG taken by enemies by 12% for 2 turns with a 100% base chance.',
  'Гонорар за серию': 'Paid per Episode',
  'Абсолютная техника восстанавливает ещё 10 энергии.': 'The Ultimate restores 10 more Energy.',
  'Крупный план, коллега': 'Your Close-Up, Colleague',
  'Урон замедленным врагам +20%.': 'DMG to slowed enemies +20%.',
  'Повторный показ': 'Rerun',
  'После абсолютной техники 2 действия бьют ещё раз: обычная атака на 50%, навык на 80%.':
    'After the Ultimate 2 actions strike once more: the Basic Attack for 50%, the Skill for 80%.',
  'Скрип трости': 'Creak of the Cane',
  'Каждый удар таланта восстанавливает 3 энергии.': 'Each hit of the Talent restores 3 Energy.',
  'Чернила на манжете': 'Ink on the Cuff',
  'Кадр за кадром': 'Frame by Frame',
  'Базовый шанс замедления от навыка +35%.': 'Base chance of the Skill to slow +35%.',
  'Чёрная дыра в кармане': 'A Black Hole in the Pocket',
  'Последняя серия': 'The Last Episode',
  'Навык бьёт случайного врага ещё раз и с базовым шансом 35% замедляет его на 10%.':
    'The Skill strikes a random enemy once more and slows it by 10% with a 35% base chance.',
  Лаблун: 'Lablun',
})
