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
  Подключиться: 'Connect',
  'Не сейчас': 'Not now',
  'Новый аккаунт': 'A new account',
  'Завести заново': 'Begin anew',
  'Друзья видят ваше имя, уровень, аватар, подпись, витрину героев, заслуги, коллекции, последние успехи и то, чем вы заняты в игре. Они могут зайти в копию вашего Rudazara: там ваша команда, её наряды, ваша комната и пластинка. Кто знает ваш UID, видит имя, уровень и аватар. Вашу запись в чужой гостевой книге видят хозяин и его гости.':
    "Friends see your name, level, avatar, signature, showcase, merits, collections, latest feats and what you are doing in the game. They can enter a copy of your Rudazara, with your crew, its outfits, your room and your record. Whoever knows your UID sees your name, level and avatar. What you write in a guest book is seen by its host and the host's guests.",
  'Сохранения и почта не отправляются, а день рождения увидят только друзья и только если вы это включите. IP-адрес сервер держит в памяти и не записывает. Все свои данные можно удалить в настройках связи.':
    'Saves and mail are not sent, and your birthday is shown to friends only if you switch that on. The server keeps your IP address in memory and does not record it. You can delete all your data in the settings of the link.',
  'Подключаться при запуске': 'Connect at the start',
  Отключиться: 'Disconnect',
  'Показать код аккаунта': 'Show the account code',
  'Ввести код аккаунта': 'Enter an account code',
  'Удалить аккаунт': 'Delete the account',
  'Связь включается при запуске игры. Без связи игра работает как обычно.':
    'The link is switched on when the game starts. Without it the game works as usual.',
  'Включить или выключить связь сейчас.': 'Switch the link on or off now.',
  'Код переносит аккаунт на другое устройство и возвращает его после переустановки.':
    'The code moves the account to another device and brings it back after a new installation.',
  'Наберите код с другого устройства, чтобы играть под тем же UID.':
    'Type the code from another device to play under the same UID.',
  'Сервер сотрёт ваши данные, а UID сменится. Сохранения игры останутся.':
    'The server erases your data, and your UID changes. Your saves stay.',
  'Код аккаунта': 'Account code',
  Скопировать: 'Copy',
  'Кто знает этот код, тот входит под вашим UID. Не показывайте его другим. Буквы и цифры набираются без пробелов и дефисов.':
    'Whoever knows this code can log in under your UID. Show it to nobody. Letters and digits are typed without blanks and hyphens.',
  'Код скопирован': 'Code copied',
  'Не вышло. Перепишите код вручную': "That didn't work. Write the code down by hand",
  Подтвердить: 'Confirm',
  'Латиница и цифры, без пробелов и дефисов.': 'Latin letters and digits, without blanks and hyphens.',
  'В буфере обмена нет кода аккаунта.': 'There is no account code in the clipboard.',
  'Удаляем…': 'Deleting…',
  'Аккаунт удалён. Сохранения игры на месте': 'The account is deleted. Your saves are still here',
})
