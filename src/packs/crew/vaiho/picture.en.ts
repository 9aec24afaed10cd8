// The English of Vaiho's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Подземная клиника': 'Underground Clinic',
  Койка: 'Cot',
  'Ты {прилёг|прилегла} на минутку и {уснул|уснула}. Она не дышала от счастья.':
    'You lay down for a minute and dozed off. She hardly breathed for joy.',
  'Шкафчик с лекарствами': 'Medicine Cabinet',
  'Лекарства кончились на третий год. В склянках была подкрашенная вода.':
    'The medicines ran out in the third year. The bottles held coloured water.',
  'Висячая лампа': 'Hanging Lamp',
  'По ночам она варила настоящие, из плесени и мха. Пробовала на себе.':
    'At night she brewed real ones from mould and moss, and tried them on herself.',
  'Вывеска клиники': 'Clinic Sign',
  '«Закрыто на учётик» значило, что доктор лежит за дверью и считает пульс.':
    '"Back in a jiffy" meant that the doctor was on the floor, counting her pulse.',
  Знамя: 'Banner',
  'Двенадцатая проба помогла. Знамя ей отдали укрыться: очень знобило.':
    'The twelfth try worked. They gave her their banner for a blanket.',
  'Скамья для больных': "Patients' Bench",
  'В ту ночь на скамье сидели здоровые. Все, кто от неё бегал.':
    'That night the bench was full of the healthy: all who had ever run from her.',
})
