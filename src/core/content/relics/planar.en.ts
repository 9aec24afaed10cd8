// The English of planar.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Станция ночной смены': 'Night-Shift Station',
  'атака и скорость': 'ATK and SPD',
  'Атака +12%, скорость +5%.': 'ATK +12%, SPD +5%.',
  'Сфера с дежурным огнём': 'Sphere with a Duty Light',
  'Шнур от колокольчика смены': 'Cord of the Shift Bell',
  'Розовый маяк горит, пока кто-нибудь на станции не спит. Он горит всегда.':
    'The pink beacon burns while anybody on the station is awake. It always burns.',
  'Дёрнешь, и придёт сменщик. Дёргать некому: сменщик держит другой конец.':
    'Pull it and your relief comes. Nobody can: the relief is holding the other end.',
  'Живой Зеквекс': 'Living Zequex',
  'HP, а быстрым ход раньше': 'HP; the fast act sooner',
  'Макс. HP +12%. При скорости от 120 первый ход наступает на 40% раньше.':
    'Max HP +12%. With SPD of 120 or more the first turn comes 40% sooner.',
  'Сфера с зелёным берегом': 'Sphere with a Green Shore',
  'Швартов с ракушками': 'Mooring Rope with Shells',
  'Остров дышит. На вдохе прибавляется пляж.': 'The island breathes. With each breath in there is more beach.',
  'Зеквекс привязали, чтобы не уплыл. Он взял верёвку с собой.':
    'Zequex was tied up so as not to float away. It took the rope along.',
  'Вечерний Боклил': 'Evening Boklil',
  'крит, абс. и бонус-атаки': 'CRIT, Ultimates, follow-ups',
  'Шанс крита +8%. При шансе крита от 50% урон абсолютной техники и бонус-атак +15%.':
    'CRIT Rate +8%. With CRIT Rate of 50% or more, Ultimate and follow-up DMG +15%.',
  'Сфера с окнами последнего поезда': "Sphere with the Last Train's Windows",
  'Шнур от занавески купе': 'Curtain Cord of a Compartment',
  'В одном окне всё время кто-то машет. Помашите в ответ, это невежливо иначе.':
    'In one window somebody keeps waving. Wave back, anything else is rude.',
  'Закат закрывают на ночь, чтобы не выцвел.': 'The sunset is drawn shut at night, so that it does not fade.',
})
