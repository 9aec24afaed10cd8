// The English of invitation.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Комната с адресом': 'A Room with an Address',
  'Багажу положена полка, пассажиру комната. Общее собрание проголосовало за комнату. Пока в ней живут коробки.':
    'Luggage gets a shelf, a passenger gets a room. The general meeting voted for the room. For now, boxes live in it.',
  'Подняться к Хидрескан из Вагона для вечеринок': 'Climb the stairs in the Party Car to Hidreskan',
  'Разобрать коробки вместе с Хидрескан': 'Go through the boxes with Hidreskan',
  'Установить первый предмет по плану обустройства': 'Install a first piece from the furnishing plan',
  'Отработать смену дежурства': 'Work a duty shift',
  'Обустроить комнату до 15★': 'Furnish the room to 15★',
  'Показать комнату Хидрескан': 'Show the room to Hidreskan',
  'Завершить обустройство: 30★': 'Finish the furnishing: 30★',
  'Отпраздновать новоселье': 'Hold the housewarming',
  'Всем пассажирам! Общее собрание постановило: {name} получает собственную комнату. Второй этаж, над Вагоном для вечеринок.':
    'To all passengers! The general meeting has resolved that {name} gets a private room. Upstairs, above the Party Car.',
  'Ура! {name} больше не будет спать на диване в общем вагоне! У меня уже двести кадров, и на всех ноги.':
    'Hooray! No more {name} asleep on the sofa in the common car! I have two hundred shots, and there are feet in every one.',
  'Бывший склад запчастей. Коробок сто четырнадцать. Пола не видно. Записано.':
    'A former spare-parts store. Boxes: one hundred and fourteen. Floor: not visible. Noted.',
  'Своя комната? С дверью?': 'A room of my own? With a door?',
  'С дверью. Хидрескан будет в неё стучать. А потом всё равно входить.':
    'With a door. Hidreskan will knock on it. And then come in anyway.',
  'Иду к коробкам. Бита со мной.': 'On my way to the boxes. With the bat.',
  'Коробки открываются руками! Хидрескан покажет как.': 'Boxes are opened by hand! Hidreskan will show you how.',
  'Справка по маршруту: первый этап ремонта оплачивает Фонд Экспресса. Дальше своим ходом.':
    'Route information: the first stage of the work is paid from the Express Fund. After that, under your own steam.',
  '{name}, поднимайтесь по винтовой лестнице в Вагоне для вечеринок. Хидрескан ждёт наверху с планом обустройства.':
    '{name}, take the spiral stairs in the Party Car. Hidreskan is waiting at the top with the furnishing plan.',
})
