// The English of this folder.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  Вариант: 'Option',
  'Идеи декора для космического дома': 'Decor Ideas for a Cosmic Home',
  'Космический дом': 'Cosmic Home',
  'Миссия приключений и постоянное событие «Идеи декора для космического дома» откроются прямо сейчас, не дожидаясь завершения главы «Квеклим-VI».':
    'The adventure mission and the permanent event "Decor Ideas for a Cosmic Home" will open right now, without waiting for the end of the chapter "Queklim-VI".',
  'Хидрескан пришлёт сообщение в Семейный чат, а винтовая лестница в Вагоне для вечеринок откроет вход в вашу личную комнату на втором этаже.':
    'Hidreskan will write to the Family Chat, and the spiral staircase in the Party Car will lead to your own room on the upper floor.',
  'Вы также сможете сразу открыть «План обустройства» из окна событий.':
    'You will also be able to open the furnishing plan from the events page at once.',
  'Открыть сейчас': 'Open now',
  'Не сейчас': 'Not now',
  'Лестница на второй этаж Вагона для вечеринок открыта!': "The stairs to the Party Car's upper floor are open!",
  'Обустройте 6 зон на втором этаже Вагона для вечеринок и получите 4★ персонажа и наряд Хидрескан.':
    "Furnish 6 zones on the Party Car's upper floor to earn a 4★ character and an outfit for Hidreskan.",
  'Откроется после главы «Квеклим-VI» или по раннему доступу.': 'Opens after the chapter "Queklim-VI" or by early access.',
  'Лестница в Вагоне для вечеринок ведёт в вашу будущую комнату.': 'The stairs in the Party Car lead to your future room.',
  'Откройте событие после главы «Квеклим-VI» или по кнопке «Ранний доступ».':
    'Open the event after the chapter "Queklim-VI", or with the Early Access button.',
  'Герой выбран': 'Hero chosen',
  'Персонаж 4★': '4★ Character',

  'Фонд экспресса': 'Express Fund',
  'Чек-лист обустройства': 'Furnishing Checklist',
  'Начать дежурство': 'Go on Duty',
  'Пополнение Фонда Экспресса': 'Top up the Express Fund',
  'Заказать декор': 'Order Decor',
  'Шесть зон, и в каждой чего-то не хватает! Хидрескан советует дежурство: Фонд Экспресса сам себя не пополнит.':
    'Six zones, and something missing in every one! Hidreskan recommends a shift: the Express Fund will not fill itself.',
  'После каждой смены все садятся пить чай, и в журнале дежурств прибавляется история. Хидрескан записывает всё!':
    'After every shift we all sit down to tea, and the duty journal gains a story. Hidreskan writes everything down!',
  'На 10★ положен подарок к новоселью: любой персонаж 4★ на выбор. Хидрескан уже выписал билет, осталось вписать имя.':
    'At 10★ a housewarming gift is due: any 4★ character you like. Hidreskan has made out the ticket, all but the name.',
  'Все шесть зон сияют, Хидрескан проверил пальцем! А мелочи можно менять когда угодно: «Заказать декор».':
    'All six zones are gleaming, Hidreskan has run a finger over them! The details can be changed any time: see Order Decor.',

  '1. Ваша комната делится на шесть жилых зон: Спальня, Ванная, Прихожая, Гостиная, Игровая и Галерея редкостей.':
    '1. Your room has six living zones: the Bedroom, the Bathroom, the Hallway, the Living Room, the Game Room and the Gallery of Rarities.',
  '2. В каждой зоне пять этапов обустройства, всего 30★. Каждый этап оплачивается из Фонда Экспресса и сразу меняет комнату на втором этаже.':
    '2. Each zone is furnished in five stages, 30★ in all. Every stage is paid from the Express Fund and changes the room upstairs at once.',
  '3. В разделе «Начать дежурство» идут смены по 4 хода с одним из напарников: Дашас, Веклайт, Квайник или Лаблун. Задачи с одним тегом подряд дают Фонду бонус за комбо, а конец смены открывает историю в журнале дежурств.':
    '3. "Go on Duty" starts a shift of 4 turns with a partner: Dashas, Veklaith, Quainyk or Lablun. Tasks of one tag in a row bring the Fund a combo bonus, and the end of a shift opens a story in the duty journal.',
  '4. На странице «Заказать декор» и у стендов галереи можно бесплатно и сколько угодно менять расцветку мебели, сувениры и трофеи из пройденных миров.':
    '4. Under "Order Decor" and at the stands of the gallery you can change the colours of furniture, souvenirs and trophies from the worlds behind you, for free and as often as you like.',
  '5. На 10★ открывается выбор персонажа 4★. На 30★ вас ждут новоселье со всем экипажем, снимок для стены Дашас и поварской наряд Хидрескан.':
    "5. 10★ opens the choice of a 4★ character. 30★ brings a housewarming with the whole crew, a snapshot for Dashas's wall and a chef's outfit for Hidreskan.",

  'Обустройство комнаты': 'Furnishing the Room',
  'Прогресс обустройства': 'Furnishing progress',
  Построить: 'Build',
  'Установлено · Enter: декор': 'Installed · Enter: decor',
  'Установлено в комнате': 'Installed in the room',
  Категория: 'Category',
  Разместить: 'Place',
  Размещено: 'Placed',
  'Не построено': 'Not built',
  'Чек-лист': 'Checklist',
  'К чек-листу': 'To the checklist',

  'Дежурство по Экспрессу': 'Duty on the Express',
  Напарник: 'Partner',
  'Выбор напарника на смену (4 хода)': 'Choose a Partner for the Shift (4 turns)',
  'Выберите напарника из экипажа. Задачи с одним тегом подряд дают бонус за комбо.':
    'Choose a crewmate. Tasks of one tag in a row give a combo bonus.',
  'Выберите первую задачу смены': 'Choose the first task of the shift',
  'Выполнить поручение': 'Do the task',
  'Отложить смену': 'Put the shift off',
  'Вечернее собрание Экспресса': 'Evening Meeting on the Express',
  'Смена дежурства успешно завершена!': 'The shift is done!',
  'Новая смена': 'New shift',
  'К обустройству': 'To furnishing',

  'Журнал дежурств Экспресса': 'Duty Journal of the Express',
  'Запись закрыта': 'Entry locked',
  'История ещё не открыта': 'This story is not open yet',
  'Каждое дежурство открывает одну запись.': 'Each shift opens one entry.',
  'Награды журнала': 'Journal rewards',
  'Забрать награды журнала': 'Claim journal rewards',
  'Забрать!': 'Claim!',
  'Награда уже получена.': 'This reward has already been claimed.',
  ЕСТЬ: 'DONE',
  'Сейчас нет готовых наград журнала.': 'No journal rewards are ready.',
  'Выплата за обустройство': 'Furnishing Payouts',
  'Получить всё (F)': 'Claim all (F)',
  'Сейчас нет готовых наград.': 'No rewards are ready.',

  'Персонаж 4★ в подарок новоселья': 'A 4★ Character as a Housewarming Gift',
  'Пул Станции «Кайскин», Мабрески и Гретакса': 'From Kaiskyn Station, Mabreska and Grethax',
  'Выбран!': 'Chosen!',
  'Уже получен': 'Already received',
  'Нужно 10/30★': 'Needs 10/30★',
  'Подарок новоселья уже получен.': 'The housewarming gift has already been received.',
  'Сначала достигните 10/30★ обустройства комнаты.': 'Furnish the room to 10/30★ first.',
  'Персонаж присоединится к вашему экипажу!': 'This character will join your crew!',
  'У персонажа уже все 6 Эйдолонов: вы получите 20 неугасаемого звёздного света.':
    'This character has all 6 Eidolons: you will receive 20 Undying Starlight.',

  'Галерея редкостей · Выставочные стенды': 'Gallery of Rarities · Display Stands',
  'Коллекция диковинок': 'Collection of Curiosities',
  Стенд: 'Stand',
  Экспонат: 'Exhibit',
  Выставить: 'Display',
  'В запасе': 'In reserve',
  'Неизвестная редкость': 'Unknown curiosity',
  'Экспонат не получен': 'Exhibit not obtained',
  'Стоит на этом стенде': 'Already on this stand',
  'Экспонаты выбирает хозяин комнаты.': 'The owner of the room chooses the exhibits.',
})
