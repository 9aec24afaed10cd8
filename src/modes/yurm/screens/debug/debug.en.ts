// The English of the run's debug tab.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  наибольший: 'highest',
  'Весь банк': 'Whole bank',
  'зона подготовки заполнена': 'the bench is full',
  'вся коллекция банка данных': 'the whole collection of the databank',
  'Партия Сискайм': 'Siskaim run',
  'Вкладка видна только в режиме Сискайм.': 'This tab is only seen in the mode Siskaim.',
  'Строки партии появятся после её начала.': 'The rows of the run appear once it has begun.',
  'Измерение / узел': 'Plane / node',
  Фаза: 'Phase',
  'Монеты, уровень': 'Coins, level',
  Стратегий: 'Strategies',
})
