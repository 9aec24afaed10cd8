// The English of documents.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Each printed line is an entry of its own, keyed by the exact Russian text, so splitting or
// joining lines in documents.ts needs the same change here. The lullaby is translated in rhyming
// couplets (by and eye, snores and doors, blue and too, light and night), so its lines should be
// changed in pairs. The remark beneath it differs on purpose from a literal version: the Russian
// says the last line is longer, which is true of the Russian verse, while the English last line is
// of ordinary length and is said to be sung in haste.
addEnDict({
  'Правила проезда': 'Rules of Travel',
  'Утверждены дорожной конторой. Дополнены карандашом': 'Approved by the road office. Amended in pencil',
  'Первое. Пассажир обязан иметь билет, направление или хотя бы вид человека, которому куда-то надо.':
    'First. A passenger must have a ticket, a destination, or at least the air of somebody who needs to be somewhere.',
  'Второе. Высовываться из окна запрещено. Там космос, он пачкается.':
    'Second. Leaning out of the window is forbidden. It is space out there, and it stains.',
  'Третье. Стоп-кран предназначен для остановки поезда, а не спора.':
    'Third. The emergency brake is for stopping the train, not an argument.',
  'Четвёртое. Забытые вещи хранятся полгода, после чего считаются членами команды.':
    'Fourth. Lost property is kept for six months, after which it is deemed a member of the crew.',
  'Пятое. Опоздавших поезд не ждёт.': 'Fifth. The train does not wait for latecomers.',
  'Карандашом: «Но едет очень медленно».': 'In pencil: "But it goes very slowly".',
  'Колыбельная для проводника': 'Lullaby for a Conductor',
  'Записано на слух. Веклайт': 'Taken down by ear. Veklaith',
  'Баю-бай, огни в окне,': 'Hush-a-bye, the lamps go by,',
  'Спи, ушастый, в тишине.': 'Fold your ears and close an eye.',
  'Спит котёл, и спит вагон,': 'Boiler sleeps and sleeper snores,',
  'Спит за окнами перрон.': 'Platforms sleep outside the doors.',
  'А сойду я, не грусти:': 'When I leave, do not be blue:',
  'Будут новые в пути.': 'Others will be riding too.',
  'Всех укрой, свети им в ночь.': 'Tuck them in and leave a light.',
  'Сам поспать будь тоже не прочь.': 'Then you too must say good night.',
  'Последняя строка длиннее. Торопилась. Станция.': 'Last line sung in haste. Her station.',
  'Образец почерка № 1': 'Handwriting Sample No. 1',
  'Изделие: носильщик. Узел: рука правая': 'Product: porter. Unit: right hand',
  'Рука собрана и подключена к столу. Остального пока нет.':
    'The hand is assembled and connected to the desk. The rest does not exist yet.',
  'Задание: написать что-нибудь, что пригодится в дороге. Подсказок не давали.':
    'Task: to write something that will be of use on the road. No hints were given.',
  'Рука думала два часа. Результат прилагается.': 'The hand thought for two hours. The result is enclosed.',
  'Отправить на какой-нибудь поезд, проверить, разборчиво ли. Если не ответят, значит, разборчиво.':
    'Send it to some train to see whether it is legible. If there is no reply, it is.',
  'Кайскин. Кляксу оставить, с ней живее.': 'Kaiskyn. Keep the blot, it adds life.',
  'Акт осмотра кают': 'Cabin Inspection Report',
  'За одиннадцать лет сразу': 'For eleven years at once',
  'Каюта машиниста. Карты на старинной бумаге, в полном порядке. Кровать как новая. Предписано: хотя бы раз в неё лечь.':
    "The driver's cabin. Charts on antique paper, in perfect order. Bed as good as new. Required: to lie down in it at least once.",
  'Каюта художника. Лист чистый, что соответствует санитарным нормам. Стул имеется. Лампу Хидрескан уже принёс.':
    "The artist's cabin. The sheet is clean, which meets the sanitary standard. A chair is present. Hidreskan has already brought a lamp.",
  'Нарушений не обнаружено. В обеих каютах на стене висит Хидрескан. Он не знал.':
    'No violations found. In both cabins there is a picture of Hidreskan on the wall. He had no idea.',
  'Подпись размыта.': 'The signature has run.',
})
