// The English of the spare gifts and of the title that is won.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Шов: 'Seam',
  'Закалка оболочки': 'Hardened Shell',
  'Броня +3, получаемый урон −6%.': 'Armour +3, DMG taken −6%.',
  'Вторая закалка': 'Second Tempering',
  'Урон атаки +10%, скорость атаки +10%.': 'ATK +10%, attack speed +10%.',
  'Урон героя +8%.': "The hero's DMG +8%.",

  'плашка «Держит рубеж»': 'the title plate “Holds the Line”',
})
