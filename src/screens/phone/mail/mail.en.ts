// The English of the inbox.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Вложения этого письма уже получены.': "This letter's attachments are already claimed.",
  'В этом письме нет вложений.': 'This letter has no attachments.',
  'Все вложения уже получены.': 'All attachments are already claimed.',
  'Прочитанных писем без вложений нет.': 'There are no read letters without attachments.',
  'Писем: 3': 'Letters: 3',
  'Удалить прочитанные': 'Delete read',
  'Получить все': 'Claim all',
  Текст: 'Text',
  Вложения: 'Attachments',
  'Прочитанные письма удалены.': 'Read letters deleted.',
  'Удалить прочитанные письма: 3?': 'Delete read letters: 3?',
  'Письма с неполученными вложениями останутся.': 'Letters with unclaimed attachments will stay.',
  'Удалить письма': 'Delete Letters',
  'Сюда приходят письма от команды игры: новости версий и подарки.':
    "Letters from the game's team arrive here: version news and gifts.",
  'Писем нет': 'No letters',
  ЭКСПРЕСС: 'EXPRESS',
})
