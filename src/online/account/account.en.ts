// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Связь выключена': 'The link is off',
  'Подключаемся…': 'Connecting…',
  'Нет связи. Пробуем снова': 'No connection. Trying again',
  'Модем отключён': 'The modem is off',
  'Обновите игру: версия связи устарела': 'Update the game: its link is out of date',
  'Аккаунт подключился в другом месте': 'The account has connected elsewhere',
  'Сервер не принял этот аккаунт': 'The server refused this account',
  'Аккаунт закрыт автором игры': 'The account was closed by the author of the game',
  'На связи': 'Online',
})
