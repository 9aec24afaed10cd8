// The English of row.ts, and of this hero's rules and overlay.
import { addEnDict } from '../../../core/english/record.ts'

// Registers English wording for Nefeth's ability names, trace and eidolon texts, and the short
// labels of his energy bar, when the module is imported. The Russian text is the lookup key, so an
// edit in row.ts needs the same edit to the key here. The figures are typed by hand in both
// languages and repeat values that the rules work with: costs of 90 and 180, 6 hits of 95%, 3
// Energy for a foe, a limit of 10 or 12. A balance change therefore touches these sentences as
// well. The unquoted keys Шип and Апофеоз are ordinary string keys, and the first is the label
// that rules.ts puts on the random hits.
addEnDict({
  'С вашего позволения': 'By Your Leave',
  'Каждому по лепестку': 'A Petal for Each',
  'Скромный букет': 'A Modest Bouquet',
  'За 90 энергии: урон 160% по всем врагам. Со 180 энергии вместо букета расцветает весь сад.':
    'For 90 Energy: 160% DMG to all enemies. At 180 Energy the whole garden blooms instead.',
  'Весь сад к вашим ногам': 'The Garden at Your Feet',
  'За 180 энергии: урон 280% по всем врагам и ещё 6 ударов по 95% по случайным.':
    'For 180 Energy: 280% DMG to all enemies, and 6 more hits of 95% on random ones.',
  'Каждый задетый враг даёт 3 энергии и 1 Апофеоз: шанс крита +2,5%, до 10 раз.':
    'Each enemy hit gives 3 Energy and 1 Apotheosis: CRIT Rate +2.5%, up to 10 times.',
  'Поклон с размаху': 'A Sweeping Bow',
  'Все враги получают физический урон в 80% атаки Нефет, а он 15 энергии.':
    "All enemies take Physical DMG of 80% of Nefeth's ATK, and he gains 15 Energy.",
  'Вручить розу': 'Present a Rose',
  'Спеть серенаду': 'Sing a Serenade',
  'Утренний полив': 'Morning Watering',
  'В начале своего хода получает 1 Апофеоз.': 'Gains 1 Apotheosis at the start of his turn.',
  'Сколько гостей': 'So Many Guests',
  'В начале боя и каждой волны получает 2 энергии за врага.': 'Gains 2 Energy for each enemy as the battle and each wave begin.',
  'Обрезка увядшего': 'Deadheading',
  'Сорт «Рыцарь»': 'The Variety Called Knight',
  'Каждый Апофеоз повышает и крит. урон на 3%.': 'Each Apotheosis also raises CRIT DMG by 3%.',
  'Простите за шипы': 'Pardon the Thorns',
  'Случайные удары большой абсолютной техники сильнее на 30%.': 'The random hits of the great Ultimate are 30% stronger.',
  'Латы поверх фартука': 'Plate over an Apron',
  'Полная дюжина': 'A Full Dozen',
  'Бой начинается с 2 Апофеозами, их предел 12.': 'The battle begins with 2 Apotheosis, and the limit is 12.',
  'Письмо о продаже сада': 'The Letter About the Sale',
  'Достойно поклона': 'Worthy of a Bow',
  'Абсолютная техника не замечает 25% защиты.': 'The Ultimate ignores 25% of DEF.',
  Шип: 'Thorn',
  'Ульта 90': 'Ult 90',
  'Малая ульта: 90 энергии': 'Small Ult: 90 Energy',
  'Остаток энергии сохранится. Со 180 готова большая.': 'The rest of his Energy is kept. At 180 the great one is ready.',
  'Ульта 180': 'Ult 180',
  'Большая ульта готова': 'Great Ult ready',
  'Удар по всем врагам и ещё 6 по случайным.': 'A blow to all enemies, and 6 more to random ones.',
  'Растёт с каждым задетым врагом.': 'It grows with every enemy hit.',
  Апофеоз: 'Apotheosis',
})
