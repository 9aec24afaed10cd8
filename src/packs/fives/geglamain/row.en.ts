// The English of row.ts, and of this hero's rules and overlay.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Никто не ударил': 'Nobody Struck',
  'Следов не осталось': 'No Tracks Were Left',
  'Урон 200% и 1 Бельтуга.': '200% DMG and 1 Beltuga.',
  'Луны тоже не было': 'Nor Was There a Moon',
  'Сначала меч берёт у союзников здоровье, и атака растёт. Урон 220%, соседям 110%. Тратит 1 Бельтуга вместо очка навыка.':
    'First the sword takes health from the allies, and ATK rises. 220% DMG, 110% to the neighbours. Spends 1 Beltuga instead of a Skill Point.',
  Вычеркнуто: 'Struck Off',
  'Если Гегламайн уже меч, сначала берёт у союзников здоровье, и атака растёт. Урон 280%, соседям 140%, и 1 Бельтуга.':
    'If Geglamain is the sword already, she first takes health from the allies, and ATK rises. 280% DMG, 140% to the neighbours, and 1 Beltuga.',
  'С 2 Бельтуга становится мечом Ольвенар и сразу ходит: шанс крита +50%, обычной атаки нет. Удары меча берут у союзников 4% макс. HP и повышают её атаку, до +180%.':
    "At 2 Beltuga she becomes the sword Olvenar and acts at once: CRIT Rate +50%, no Basic Attack. The sword's cuts take 4% of the allies' Max HP and raise her ATK, by up to 180%.",
  'Иней без причины': 'Frost for No Reason',
  'Замораживает врагов с базовым шансом 100%, даёт 15 энергии и 1 Бельтуга.':
    'Freezes enemies with a 100% base chance, gives 15 Energy and 1 Beltuga.',
  'Не быть здесь': 'Not Be Here',
  'Тронуть рукоять': 'Touch the Hilt',
  'Не числится': 'Not on Record',
  'В Ольвенар сопротивление эффектам +35%.': 'Effect RES +35% as Olvenar.',
  'Ушла раньше': 'She Left Early',
  'После обычного навыка ходит на 10% раньше.': 'Acts 10% sooner after her plain Skill.',
  Росчерк: 'The Flourish',
  'В Ольвенар урон абсолютной техники +20%.': 'Ultimate DMG +20% as Olvenar.',
  'Первый меч города': 'First Sword of the City',
  'В Ольвенар крит. урон +25%.': 'CRIT DMG +25% as Olvenar.',
  'Долг ученику': 'Owed to a Pupil',
  'Когда Ольвенар кончается, остальные союзники лечатся на 10% своих макс. HP.':
    'When Olvenar ends, the other allies are healed by 10% of their Max HP.',
  'Пустая строка': 'A Blank Line',
  'Взято без расписки': 'Taken Without a Receipt',
  'Удар, взявший здоровье союзников, повышает атаку ещё на 30%.': "A cut that took allies' HP raises ATK by a further 30%.",
  'Два меча в снегу': 'Two Swords in the Snow',
  'Забыта как следует': 'Properly Forgotten',
  'Становясь мечом, получает ещё 1 Бельтуга. Предел 4.': 'Gains 1 more Beltuga on becoming the sword. The limit is 4.',
  'Чужая кровь': 'Borrowed Blood',
  'Ольв.': 'Olv.',
  Бельтуга: 'Beltuga',
  'С двумя Гегламайн становится мечом. Меч тратит по одной на навык.':
    'At two, Geglamain becomes the sword. The sword spends one on each Skill.',
  'Обычной атаки нет, а удары берут здоровье союзников и от этого сильнее.':
    "No Basic Attack, and her cuts take the allies' HP and are the stronger for it.",
  'Ольвенар окончена': 'Olvenar is over',
  ОЛЬВЕНАР: 'OLVENAR',
  '−1 Бельтуга': '−1 Beltuga',
  Ольвенар: 'Olvenar',
  'В Спектральной трансмиграции доступен только навык.': 'Only the skill works in Spectral Transmigration.',
})

addEnPhrases({
  'Ольвенар: Бельтуга {n}': 'Olvenar: Beltuga {n}',
  '{a} становится мечом': '{a} becomes the sword',

  'Бельтуга {n}': 'Beltuga {n}',
})
