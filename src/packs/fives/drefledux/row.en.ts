// The English of row.ts, and of this hero's rules and overlay.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Наносит выбранному врагу 2 удара мнимым уроном, вместе 100% атаки.':
    'Strikes a single enemy 2 times for Imaginary DMG, 100% of ATK in all.',
  'Удар 2': 'Hit 2',
  'Полная строка': 'A Full Line',
  'Наносит выбранному врагу 3 удара мнимым уроном, вместе 240% атаки.':
    'Strikes a single enemy 3 times for Imaginary DMG, 240% of ATK in all.',
  'Страница до полей': 'A Page to the Margins',
  'Наносит цели 5 ударов мнимым уроном, вместе 350% атаки, а её соседям с 4-го удара 100%. С него же копится Рык.':
    'Strikes the target 5 times for Imaginary DMG, 350% of ATK in all, and from the 4th hit on its neighbours for 100%. Roar builds from that hit on.',
  'Вся глава вслух': 'The Whole Chapter Aloud',
  'Наносит цели 7 ударов мнимым уроном, вместе 460% атаки, а её соседям с 4-го удара 160%. С него же копится Рык.':
    'Strikes the target 7 times for Imaginary DMG, 460% of ATK in all, and from the 4th hit on its neighbours for 160%. Roar builds from that hit on.',
  Вракмор: 'Vrakmor',
  'Усиливает обычную атаку, до 3 раз, и не завершает ход. Каждая ступень стоит Чешую или очко навыка. С 4-го удара копится Рык: крит. урон +12%, до 4 раз.':
    'Enhances the Basic Attack up to 3 times and does not end the turn. Each step costs a Scale or a Skill Point. From the 4th hit on Roar builds: CRIT DMG +12%, up to 4 times.',
  'Воды, расступитесь': 'Waters, Stand Aside',
  'Три удара, вместе 300% атаки, соседям 140%. Даёт 2 Чешуи.':
    'Three hits, 300% of ATK in all, 140% to the neighbours. Gives 2 Scales.',
  'Каждый удар разгоняет Сердце: урон +10% до конца хода, до 6 раз. Чешуя, не больше 3, платит за усиленную атаку раньше очков навыка.':
    'Each hit quickens his Heart: DMG +10% until the turn ends, up to 6 times. Scales, 3 at most, pay for an enhanced attack before Skill Points do.',
  'Прилив не по графику': 'An Unscheduled Tide',
  'Все враги получают мнимый урон в 120% атаки Дрефледукс, а он 1 Чешую.':
    "All enemies take Imaginary DMG of 120% of Drefledux's ATK, and he gains 1 Scale.",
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
  'Абсолютная техника другого союзника даёт следующей усиленной атаке за 3 очка 15% пробивания сопротивлений, до 3 раз.':
    "Another ally's Ultimate gives his next enhanced 3-point attack 15% RES PEN, up to 3 times.",
  Чешуя: 'Scales',
  'Платит за усиленную атаку раньше очков навыка.': 'They pay for an enhanced attack before Skill Points do.',
  'Обычная атака усилена и стоит столько же очков.': 'The Basic Attack is enhanced, and costs as many points.',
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
