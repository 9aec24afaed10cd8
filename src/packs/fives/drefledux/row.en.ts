// The English of row.ts, and of this hero's rules and overlay.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Два удара, вместе 100% атаки.': 'Two hits, 100% of ATK in all.',
  'Удар 2': 'Hit 2',
  'Полная строка': 'A Full Line',
  'За 1 очко: три удара, вместе 240% атаки.': 'For 1 point: three hits, 240% of ATK in all.',
  'Страница до полей': 'A Page to the Margins',
  'За 2 очка: пять ударов, вместе 350% атаки, соседям 100%.':
    'For 2 points: five hits, 350% of ATK in all, 100% to the neighbours.',
  'Вся глава вслух': 'The Whole Chapter Aloud',
  'За 3 очка: семь ударов, вместе 460% атаки, соседям 160%.':
    'For 3 points: seven hits, 460% of ATK in all, 160% to the neighbours.',
  Вракмор: 'Vrakmor',
  'Усиливает обычную атаку, до 3 раз, и не завершает ход. Каждая ступень стоит Чешую или очко навыка. С 4-го удара копится Рык: крит. урон +12%, до 4 раз.':
    'Enhances the Basic ATK up to 3 times and does not end the turn. Each step costs a Scale or a Skill Point. From the 4th hit on Roar builds: CRIT DMG +12%, up to 4 times.',
  'Воды, расступитесь': 'Waters, Stand Aside',
  'Три удара, вместе 300% атаки, соседям 140%. Даёт 2 Чешуи.':
    'Three hits, 300% of ATK in all, 140% to the neighbours. Gives 2 Scales.',
  'Каждый удар разгоняет Сердце: урон +10% до конца хода, до 6 раз. Чешуя, не больше 3, платит за усиленную атаку раньше очков навыка.':
    'Each hit quickens his Heart: DMG +10% until the turn ends, up to 6 times. Scales, 3 at most, pay for an enhanced attack before Skill Points do.',
  'Прилив не по графику': 'An Unscheduled Tide',
  'Мнимый урон в 120% атаки по всем врагам и 1 Чешуя.': 'Imaginary DMG of 120% of ATK to all enemies, and 1 Scale.',
  'Зачитать летопись': 'Read from the Annals',
  'Не прятать рога': 'Let the Horns Show',
  'Открыто на закладке': 'Open at the Bookmark',
  'Проточная вода': 'Running Water',
  'Шанс заморозить Дрефледукс ниже на 35%.': 'The chance to freeze Drefledux is 35% lower.',
  'Знакомый почерк': 'A Familiar Hand',
  'Крит. урон по врагам, уязвимым к мнимому урону, +24%.': 'CRIT DMG to enemies weak to Imaginary +24%.',
  'Без сокращений': 'Unabridged',
  'Каждый удар разгоняет Сердце дважды, предел 8.': 'Each hit quickens his Heart twice, up to 8.',
  'Наследство по описи': 'The Inheritance, Itemised',
  'Абсолютная техника даёт ещё 1 Чешую.': 'The Ultimate gives 1 more Scale.',
  'Чужие чернила': "Somebody Else's Ink",
  'Эхо под сводом': 'An Echo Under the Vault',
  'Рык держится до конца следующего хода.': 'Roar lasts until the end of his next turn.',
  'Имя на обложке': 'The Name on the Cover',
  'В соавторстве': 'With Co-Authors',
  'Абсолютная техника другого союзника даёт следующей атаке за 3 очка 15% пробития сопротивления, до 3 раз.':
    "Another ally's Ultimate gives his next 3-point attack 15% RES PEN, up to 3 times.",
  Чешуя: 'Scales',
  'Платит за усиленную атаку раньше очков навыка.': 'They pay for an enhanced attack before Skill Points do.',
  'Обычная атака усилена и стоит столько же очков.': 'The Basic ATK is enhanced, and costs as many points.',
  Сердце: 'Heart',
  Рык: 'Roar',
  'Следующая атака за 3 очка пробивает сопротивление.': 'The next 3-point attack pierces resistance.',
  '−2 очка навыка': '−2 skill points',
  '−3 очка навыка': '−3 skill points',
  'Очки тратит усиленная атака': 'The enhanced attack spends the points',
})

addEnPhrases({
  'Усил. {n}': 'Enh. {n}',
  'Чешуя {n}': 'Scale {n}',
  'Чешуя −{n}': 'Scale −{n}',
  'Сердце {n}': 'Heart {n}',
})
