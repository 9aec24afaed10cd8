// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Профиль Гробракс': 'Grobrax Profile',
  'Просмотр профиля': 'View profile',
  'Боевые заслуги': 'Battle merits',
  Коллекции: 'Collections',
  'Звёздные попутчики': 'Companions of the stars',
  Аватар: 'Avatar',
  'Разместить в комнате': 'Place in the room',
  'не указан': 'not given',
  скрыт: 'hidden',
  'День рождения': 'Birthday',
  Подпись: 'Signature',
  'Успехи Rarorezo': 'Rarorezo feats',
  'Испытание открыто': 'The trial is open',
  'Режим закрыт': 'The mode is closed',
  'Свободное место. Enter выбирает героя.': 'A free place. Enter chooses a hero.',
  'К персонажу (V)': 'To the hero (V)',
  'Этот режим ещё не открыт.': 'This mode is not open yet.',
  'Из Зебрер сюда не попасть.': "This can't be reached from Zebrer.",
  Позвать: 'Invite',
  'Загружаем карточку...': 'Loading the card...',
  'Освободить место': 'Leave it empty',
  'Имя Гробракс': 'Name of Grobrax',
  'Имя меняет только подпись: пол и реплики останутся прежними.':
    'The name changes only the label: gender and lines stay as they are.',
  'До 40 знаков. Пустая подпись тоже подойдёт.': 'Up to 40 characters. An empty signature is fine, too.',
  День: 'Day',
  Месяц: 'Month',
  Значение: 'Value',
  'Не указывать': "Don't give it",
})
