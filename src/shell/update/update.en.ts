// The English of this folder.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

// Registers the English for the texts of the update screen, the title entry and the session when
// the module is loaded. Fixed texts go into the dictionary under their Russian wording, and texts
// with a changing part go in as phrases with placeholders. The keys repeat the wording used in the
// code, so a text changed there has to be changed here too, down to the punctuation. Pieces that
// the code joins with a dot, such as the version and its state on the title, have separate
// entries.
addEnDict({
  Обновления: 'Updates',
  '{0} МБ': '{0} MB',
  'нет связи': 'offline',
  последняя: 'latest',
  'проверить обновления': 'check for updates',
  'Сервер ответил непонятно': 'The server gave an unclear answer',
  'Связываемся со станцией...': 'Contacting the station...',
  'Станция связи молчит': 'The station is silent',
  'Нет связи с сервером обновлений. Играть можно и без неё.': "The update server can't be reached. You can play without it.",
  'Не получилось': 'That did not work',
  'Неизвестная ошибка.': 'Unknown error.',
  'Файл пришёл повреждённым': 'The file arrived damaged',
  'Скачайте его заново.': 'Download it again.',
  'Не хватает места': 'Not enough space',
  'Нужно разрешение': 'Permission needed',
  'Разрешите Zelkor устанавливать приложения. Откроются настройки Android: включите переключатель и вернитесь в игру.':
    'Allow Zelkor to install apps. The Android settings will open: turn the switch on and come back to the game.',
  'Ждём Android': 'Waiting for Android',
  'Нажмите «Обновить» в окне Android. После установки игра закроется, откройте её снова.':
    'Press "Update" in the Android window. The game closes after the installation: open it again.',
  'Если Android предупредит о неизвестном приложении, нажмите «Всё равно установить».':
    'If Android warns of an unknown app, press "Install anyway".',
  'Установка отменена': 'Installation cancelled',
  'Файл уже скачан, ставить можно без новой загрузки.': 'The file is here already and can be installed without a new download.',
  'Что нового': "What's New",
  'Сохранения останутся. Android попросит подтвердить установку.': 'Your saves stay. Android will ask you to confirm.',
  'Проверить снова': 'Check again',
  'Скачать и установить': 'Download and install',
  'Открыть настройки': 'Open settings',
  Установить: 'Install',
  'Скачать заново': 'Download again',
  Повторить: 'Try again',
  'Исправлено ошибок из отчётов игроков: 1': 'Bugs fixed from player reports: 1',
  'Android не установил обновление (код 1)': 'Android did not install the update (code 1)',
  версии: 'versions',
  версий: 'versions',
})

// The letters in braces stand for what the code puts in, and both sides have to use the same ones.
// In 'И ещё 2 версии: 1.8, 1.7' {a} is 2, {b} is the word chosen by plural(), which has its own
// entry in the dictionary above, and {c} is the list.
addEnPhrases({
  'Новая версия {a}': 'New version {a}',
  'Доступна версия {a}': 'Version {a} is available',
  'У вас последняя версия {a}': 'You have the latest version, {a}',
  'Версия {a}': 'Version {a}',
  'Обновлено до {a}': 'Updated to {a}',
  'Нужно ещё {a} свободного места.': 'Another {a} of free space is needed.',
  'И ещё {a} {b}: {c}': 'And {a} more {b}: {c}',
  'Канал обновлений: {a}': 'Update channel: {a}',
})
