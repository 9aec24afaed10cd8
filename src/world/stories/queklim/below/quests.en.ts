// The English of quests.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Loading this module hands the English for quest names, descriptions and step texts to the shared
// dictionary. The keys repeat the strings of quests.ts in full, so a text edited there has to be
// edited here in the same change. Quest ids and step keys such as day1 do not appear, because they
// are not text to be shown. Some wording is tied to the scene dictionaries: "Human on Thursdays"
// and "The Programme Without a Name" also open the scene titles in soup.en.ts and supper.en.ts.
// The soup numbers must agree too: 122 are finished, so the one to taste is 123.
addEnDict({
  'Ящик на два дня': 'The Two-Day Box',
  'Бывший боксёр Клефару показывает фокусы. Вещи у него исчезают превосходно. На этом фокус кончается.':
    'Klefaru, a retired boxer, does conjuring tricks. He is superb at making things vanish. That is where the trick ends.',
  'Посмотреть фокус Клефару': "Watch Klefaru's trick",
  'Справиться с тем, что лезет из ящика': 'Deal with what is climbing out of the box',
  'В дне ящика трещина Панефокс. Клефару сидит на крышке, но долго не просидит.':
    "There is a crack of Panefox in the bottom of the box. Klefaru is sitting on the lid, but he can't sit there for ever.",
  'Осмотреть ящик вместе с Клефару': 'Examine the box with Klefaru',
  'Ящик притих. Половника по-прежнему нет, а Тофекс подошёл подозрительно близко.':
    'The box has gone quiet. There is still no ladle, and Tofex has come suspiciously close.',
  'Стрелки на сортировке стоят неверно с той ночи, когда не вернулась смена. Сибе хочет, чтобы путь был готов.':
    'The points in the yard have stood wrong since the night a shift failed to come back. Sibe wants the track ready.',
  'Перевести с Сибе первые три стрелки': 'Set the first three points with Sibe',
  'На другой день разобрать с Сибе разъезды': 'Another day, clear the passing loops with Sibe',
  'Больше одного билета в день не сдают: так завёл мастер. Сибе ждёт на сортировке на следующий день.':
    "One paper a day and no more: that was the master's rule. Sibe will be in the yard the next day.",
  'На третий день подать состав вниз': 'On the third day, send the train down',
  'Остался последний билет и последние три стрелки. Сдавать его тоже положено в отдельный день.':
    'One paper is left, and the last three points. It too must have a day of its own.',
  'Передача без названия': 'The Programme Without a Name',
  'Человек в пальто объявляет по телевизору ужин, и ужин появляется. Приют хочет сказать спасибо, но не знает кому.':
    "A man in a coat announces supper on television, and supper appears. The orphanage wants to say thank you and doesn't know to whom.",
  'Посмотреть передачу в приюте': 'Watch the programme at the orphanage',
  'Осмотреть ужин у дверей приюта': 'Examine the supper at the orphanage door',
  'Отнести письмо Квеблик в Мабреску': 'Take the letter to Queblik in Mabreska',
  'Все улики ведут к одному лотку. Квеблик встанет за него, когда откроется дорога наверх.':
    'Every clue leads to the same stall. Queblik will be behind it once the way up is open.',
  'Человек по четвергам': 'Human on Thursdays',
  'Повар из Пазурена сварил сто двадцать два безупречных супа и мечтает об одном плохом.':
    'The cook of Pazuren has made a hundred and twenty-two flawless soups and dreams of one bad one.',
  'Узнать, что за беда у повара': 'Find out what is troubling the cook',
  'Дать плите полный ток': 'Give the stove full power',
  'Соль не помогла. Суп должен пригореть, а для этого нужны оба щитка станции.':
    "Salt didn't help. The soup has to burn, and that takes both of the station's switchboards.",
  'Попробовать суп номер 123': 'Taste soup number 123',
})
