// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Удар караула': 'Guard Strike',
  'Само заживёт': 'It Heals by Itself',
  'Тратит 25% макс. HP вместо очка навыка: урон 220% выбранному врагу.':
    'Costs 25% of Max HP in place of a Skill Point: 220% DMG to a single enemy.',
  'Девятая тревога': 'The Ninth Alarm',
  'Чем меньше здоровья у Перетрайн, тем больше его урон: до 72%.': 'The less HP Peretrain has, the more DMG he deals: up to 72%.',
  Стоять: 'Hold',
  'Оглушает случайного врага на 1 ход.': 'Stuns a random enemy for 1 turn.',
  'Позвать Лайдут': 'Call Laiduth',
  'Ни шагу': 'Not One Step',
  'Уже затянулось': 'Healed Already',
  'Сразив врага при своём здоровье не больше 30%, восстанавливает 20% макс. HP.':
    'With at most 30% of his own HP left, he restores 20% of Max HP on defeating an enemy.',
  Привит: 'Vaccinated',
  'С шансом 50% сопротивляется периодическому урону.': 'Resists DoTs with a 50% chance.',
  'Смена не сдана': 'Still on Duty',
  'Бой при здоровье не больше половины начинается со щита в 40% защиты на 2 хода.':
    'With at most half of his HP he starts a battle with a shield of 40% of DEF for 2 turns.',
  'Кость цела': 'Nothing Broken',
  'При здоровье не больше половины урон навыка +10%.': 'Skill DMG +10% with at most half of his HP.',
  Пластырь: 'Plaster',
  'Навык и абсолютная техника снимают с Перетрайн 1 ослабление.': 'The Skill and the Ultimate remove 1 debuff from Peretrain.',
  'Сад для Лайдут': 'A Garden for Laiduth',
  Почти: 'Almost',
  'Почти!': 'Almost!',
  'Один раз за бой остаётся на ногах с 25% здоровья.': 'Stays standing with 25% HP once in a battle.',
  'Стул у врача': "A Chair at the Doctor's",
  'Десятая тревога': 'The Tenth Alarm',
  'При здоровье не больше половины урон абсолютной техники +20%, соседей она бьёт в полную силу.':
    'With at most half of his HP Ultimate DMG +20%, and it strikes adjacent targets in full.',
  Перетрайн: 'Peretrain',
})
