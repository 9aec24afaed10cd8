// The English of mabreska.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  Часовщик: 'Clockmaker',
  'Форт принимает гостей с завтрашнего дня.': 'The fort receives guests from tomorrow on.',
  'Хозяйка накрывает к завтраку. Завтрак завтра.': 'The landlady is laying the table for breakfast. Breakfast is tomorrow.',
  'Цветы спят. Так написано на двери.': 'The flowers are asleep. So it says on the door.',
  'Музей первого дня откроется в первый день.': 'The Museum of Day One will open on day one.',
  'За дверью пилят, сверлят и поют.': 'Behind the door somebody is sawing, drilling and singing.',
  'Станция канатной дороги закрыта на праздник. Праздник завтра.':
    'The cable car station is closed for the feast. The feast is tomorrow.',
  'Квартал Вордулин закрыт. Там никто не живёт, и всем туда нельзя.':
    'The Vordulin quarter is closed. Nobody lives there, and nobody may go there.',
  'За стену выпускают только гарнизон. Гарнизон не выпускают.':
    'Only the garrison may leave through the wall. The garrison may not leave.',
  'Дорогу на Поле Истопника замело. Расчистят после праздника.':
    "The road to the Stoker's Field is snowed up. It will be cleared after the feast.",
  Календарь: 'Calendar',
  Монумент: 'Monument',
  Розыск: 'Wanted',
  '«РАЗЫСКИВАЮТСЯ ГОСТИ. Особые приметы: пришли раньше завтра».': '"WANTED: GUESTS. Distinguishing marks: came before tomorrow."',
  'Ледяная глыба': 'Block of ice',
  'Лёд застал кого-то на полушаге. Внутри горит красный огонёк и не гаснет.':
    "The ice caught somebody in mid-step. A small red light burns inside and won't go out.",
  'Следы тёплые. Воры близко!': 'The tracks are warm. The thieves are near!',
  'У меня тоже тёплые.': 'Mine are warm too.',
  'Ты в валенках. Не считается.': "You're in felt boots. That doesn't count.",
  'До праздника один день.': 'One day to the feast.',
  'Вчера тоже был один.': 'It was one yesterday too.',
  'Левее бы.': 'A bit more to the left.',
  'Вы и вчера так говорили.': 'You said so yesterday.',
  'Вчера было правее.': 'Yesterday it was further right.',
  'Я старше праздника.': "I'm older than the feast.",
  'Мне девять.': "I'm nine.",
  'Праздничный проезд': 'Feast Lane',
  'Площадь календаря': 'Calendar Square',
  Парк: 'Park',
  'Закрытый квартал': 'Closed Quarter',
  'Южные ворота': 'South Gate',
  'Печка из Бригевро': 'Stove from Brigevro',
  'Печка из чьей-то кухни. На боку отметки детского роста, сверху так и приехал чайник.':
    "A stove out of somebody's kitchen. A child's height is marked on its side, and the kettle has come along on top.",
  'Мать Вайхо': "Vaiho's Mother",
})
