// The English of milestones.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Six star titles, then five journal titles, in the order of their rows. Each key repeats a row's
// `title` letter for letter, so the two change together.
addEnDict({
  'Черновая отделка': 'Bare Essentials',
  'Тёплый угол': 'A Warm Corner',
  'Половина пути': 'Halfway There',
  'Домашний уют': 'Home Comforts',
  'Последние штрихи': 'Finishing Touches',
  'Образцовый вагон': 'A Model Car',
  'Первые смены': 'First Shifts',
  'Дружная бригада': 'A Close-Knit Crew',
  'Полный порядок': 'All in Order',
  'Мастера уюта': 'Masters of Comfort',
  'Хроника новоселья': 'Housewarming Chronicle',
})
