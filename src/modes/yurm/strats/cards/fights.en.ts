// The English of the cards about fights, and of what they are called in battle.
import { addEnDict } from '../../../../core/english/record.ts'

// Registers, on import, the English for the fight cards and for two labels that belong to no card
// in fights.ts. A card's name and its text are separate entries, each keyed by the exact Russian
// string, so rewording a card means changing its key here as well. Percentages, caps and coins are
// written out by hand in both languages and have to be kept level with the rules: the 4% and 48%
// of Name on the Door, for instance, are also numbers in its after hook. The {0} in the label of
// the hail is a slot for a number and must stay in both the key and the translation.
addEnDict({
  'Надежда первого ряда': 'Front-Row Hope',
  'У героя на первом месте поля на 15% больше HP, и бьёт он на 15% сильнее. Он подозревает, что это из-за стула.':
    'The hero in the first place of the field has 15% more HP and hits 15% harder. They suspect the chair.',
  Раскачка: 'Slow Starters',
  'Когда пройдёт 100 отсчёта, отряд до конца боя наносит на 40% больше урона. До этого он разминал шею.':
    'Once 100 of the countdown has passed, the team deals 40% more DMG until the end of the battle. Until then it was stretching.',
  'Спрей «Удача»': 'Luck Spray',
  'Урон счастливых ударов отряда выше на 25%. Распылять на себя, держать подальше от врагов.':
    'Lucky hits of the team deal 25% more DMG. Spray on yourself, keep out of reach of enemies.',
  'Полуночный прогноз': 'Midnight Forecast',
  'Сразу 10 монет, и видно, что и кто ждёт в трёх следующих узлах измерения. Осадков не обещают.':
    '10 coins at once, and you can see what and who awaits at the next three nodes of the plane. No rain expected.',
  'Немного чересчур': 'A Bit Much',
  'Бой, в который хоть один герой выходит с силой от 500%, приносит 5 монет. Зрители просили не сдерживаться.':
    'A battle that any hero enters with a power of 500% or more brings 5 coins. The audience asked you not to hold back.',
  'Билеты на бис': 'Encore Tickets',
  'Сразу случайный герой Тромито. Каждый бис в бою приносит 3 монеты, даже если зал кричал «хватит».':
    'A random hero of Tromito at once. Every encore in battle brings 3 coins, even if the hall was shouting "enough".',
  'Бой посуды': 'Plate Smashing',
  'Каждые 2 пробития за бой приносят монету, всего до 4. Осколки на счастье, счастье в кассу.':
    'Every 2 breaks in a battle bring a coin, up to 4 in all. Shards bring luck, and luck brings change.',
  'Град стрел': 'Hail of Arrows',
  'Бой открывает град: 8 стрел и ещё по одной за каждую звезду отряда. Зонты раздали только своим.':
    'A hail opens the battle: 8 arrows and one more for every star of the team. Only our side got umbrellas.',
  'Ролевая модель': 'Role Model',
  'Кто нанёс больше всех урона в прошлом бою, у того в следующем сила +70%. Остальные подражают: каждое их действие добавляет удар в 1% его урона за бой.':
    'Whoever dealt the most DMG in the last battle has +70% power in the next. The others imitate: each of their actions adds a blow of 1% of the DMG that the model has dealt so far.',
  'Режиссёр за кулисами': 'Director in the Wings',
  'Бой, в котором герои вне поля нанесли больше половины урона, приносит 5 монет. Аплодисменты достались актёрам.':
    'A battle in which heroes off the field dealt more than half of the DMG brings 5 coins. The actors got the applause.',
  'Сольный номер': 'Solo Act',
  'Победа над соперником, в которой на поле стоял один герой, приносит 12 монет. Остальные были заняты: держали занавес.':
    'A victory over a rival with a single hero on the field brings 12 coins. The others were busy holding the curtain.',
  'Именная звезда': 'Name on the Door',
  'После каждой победы над соперником герой, который нанёс больше всех урона, навсегда становится сильнее на 4%, пока не наберёт 48%.':
    'After every victory over a rival the hero who dealt the most DMG gains 4% power for good, up to 48%.',
  'Точечный подрыв': 'Pinpoint Blast',
  'Самый здоровый враг каждой волны взрывается, едва войдя, а босс теряет половину HP. Точка была жирная.':
    'The healthiest enemy of every wave blows up on arrival, and a boss loses half of its HP. It was a big point.',

  'Град стрел × {0}': 'Hail of arrows × {0}',
  'Сила связи': 'Power of Bonds',
})
