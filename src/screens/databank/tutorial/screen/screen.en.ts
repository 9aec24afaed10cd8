// The screens of the tutorial.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Обучение: справочник механик и тактическая тренировка': 'Tutorial: mechanics explained and tactical training',
  Тренировка: 'Training',
  Статья: 'Article',
  'Поиск...': 'Search...',
  'Ничего не найдено': 'Nothing found',
  'К тренировке': 'To training',
  'Поиск по обучению': 'Search the tutorial',
  'Тренировка выполнена': 'Training complete',
  'Испытание пройдено!': 'Trial complete!',
  'Испытание прервано': 'Trial broken off',
  'Награда за первое прохождение:': 'Reward for the first clear:',
  'Испытание успешно повторено (награда уже получена):': 'Trial cleared again (the reward was claimed before):',
  'Вы можете сразу повторить тренировку или вернуться к списку.': 'You can try again at once or go back to the list.',
  'Повторить [R]': 'Retry [R]',
  'К списку [Enter]': 'To the list [Enter]',
})
