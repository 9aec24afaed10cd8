// Words that many screens share.
import { addEnDict } from '../record.ts'

addEnDict({
  Да: 'Yes',
  Нет: 'No',
  Назад: 'Back',
  Далее: 'Next',
  Закрыть: 'Close',
  Отмена: 'Cancel',
  Подтвердить: 'Confirm',
  Выбрать: 'Select',
  Получено: 'Received',
  Готово: 'Done',
  'Ур. 1': 'Lv. 1',
})
