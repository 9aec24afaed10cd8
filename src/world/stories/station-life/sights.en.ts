// The English of sights.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Стенгазета «Наши пла». Дальше откушено, вместе со стеной.':
    'The wall newspaper, "Our Pla". The rest has been bitten off, together with the wall.',
  'Обрывают на самом интересном.': 'They always stop at the best part.',
  'Стенгазета «Наши пла». Вилка нарисована очень подробно.':
    'The wall newspaper, "Our Pla". The drawing of a fork is very detailed.',
  'Стенгазета «Наши пла». {name} трогает край, и строки дописывают себя сами.':
    'The wall newspaper, "Our Pla". {name} touches the edge, and the lines finish writing themselves.',
  'Брошенный чемодан. Собрана ровно половина: левые носки.':
    'An abandoned suitcase. Exactly half of it is packed: the left socks.',
  'Дуэт без второго голоса.': 'A duet without its second voice.',
  'Чемодан с левыми носками.': 'A suitcase of left socks.',
  'Брошенный чемодан, в нём только левые носки. {name} поправляет крышку. Теперь там и правые. Чужие.':
    "An abandoned suitcase with left socks only. {name} straightens the lid. Now the right ones are there as well. Somebody else's.",
  'Чемодан полон. Где-то на станции кто-то не может найти носки.':
    "The suitcase is full. Somewhere on the station somebody can't find their socks.",
  'В шкафчике вместо скафандра записка: «В чистке. Наружу не выходить. Если вышли, сообщить».':
    'Instead of a space suit there is a note in the locker: "At the cleaner\'s. Do not go outside. If you have, let us know".',
  'Табло: «ЭВАКУАЦИЯ: ОБЪЯВЛЕНА. ОТБОЙ:». Дальше пусто. Курсор мигает.':
    'The board: "EVACUATION: ANNOUNCED. ALL CLEAR:". Then nothing. The cursor blinks.',
  'Табло ждёт, чтобы в него дописали одно слово. Клавиатуру эвакуировали.':
    'The board is waiting for one more word. The keyboard has been evacuated.',
  'Табло: «ОТБОЙ: БЫЛ». Курсор больше не мигает.': 'The board: "ALL CLEAR: GIVEN". The cursor has stopped blinking.',
  'Книга «Как заканчивать начатое». Закладка на второй странице.':
    'A book: "How to Finish What You Start". The bookmark is on page two.',
  'Постамент пуст, лампа над ним светит по привычке.': 'The pedestal is empty. The lamp above it shines out of habit.',
  'В груди у {name} кто-то узнаёт потолок.': "Somebody in {name}'s chest recognises the ceiling.",
  'Табличка: «Бамос. Не оставлять при нём ничего недоде». Дальше криво, другим почерком: «ланного».':
    'The plate: "Bamos. Leave nothing near it unfin". Then, crooked and in another hand: "ished".',
  'Пустая капсула с вмятиной по росту {name}. Табличка: «Носильщик. Выдан».':
    'An empty pod with a dent in the shape of {name}. The plate: "Porter. Issued".',
  'План эвакуации. Им накрыли кружку, чтобы не остыла.':
    'The evacuation plan. Somebody has covered a mug with it, to keep it warm.',
  'Ящик «Забытые вещи». Опись: зонт, один ботинок, бита, носильщик. Последние две строки зачёркнуты.':
    'The crate of lost property. Contents: umbrella, one boot, bat, porter. The last two lines are crossed out.',
  'Погрузчик держит ящик на весу: водитель ушёл обедать. {name} трогает рычаг. Ящик опускается. Погрузчику на колесо.':
    "A loader holds a crate in the air: its driver went to lunch. {name} touches the lever. Down goes the crate. Onto the loader's wheel.",
  'Погрузчик никуда не едет. Теперь у него есть причина.': "The loader isn't going anywhere. Now it has a reason.",
  'Под ящиком лежат фантик и триста кредитов. {name} берёт и то, и другое.':
    'Under the box lie a sweet wrapper and three hundred credits. {name} takes both.',
  'Под ящиком больше ничего нет. {name} проверяет и под соседним.':
    'Nothing else under the box. {name} looks under the next one as well.',
  'Песочные часы. Табличка: «По праздникам идут назад». Песок висит посередине и ждёт, какой сегодня день.':
    'An hourglass. The plate: "Runs backwards on holidays". The sand hangs in the middle and waits to hear what day it is.',
  '{name} касается стекла. Песок досыпается. Где-то на станции звенит будильник, который никто не заводил.':
    '{name} touches the glass. The sand runs out. Somewhere on the station an alarm clock rings that nobody had set.',
  'Песок весь внизу. Переворачивать часы никто не решается: вдруг праздник.':
    'All the sand is at the bottom. Nobody dares to turn the glass over. It might be a holiday.',
  'Росток в банке. Этикетка: «Не разговаривать. Вырастет болтливым».':
    'A sprout in a jar. The label: "Do not talk to it. It will grow up chatty".',
  'Росток ждал большего.': 'The sprout had hoped for more.',
  'Росток подвинул к стеклу лист. Кажется, это ухо.': 'The sprout has moved a leaf up to the glass. It seems to be an ear.',
  'Пирожное с ушами. На ошейнике: «Опыт Ротодрам. Не есть, обижается».':
    'A cake with ears. The collar says: "Rotodram\'s experiment. Do not eat, it takes it personally".',
  'Пирожное мурчит. Пахнет сливой.': 'The cake purrs. It smells of plums.',
  'Пирожное переворачивается начинкой вверх. Это доверие.': 'The cake rolls over, filling up. That is trust.',
  'Пирожное прыгает. Крошки тоже прыгают.': 'The cake hops. So do the crumbs.',
  'Стойка. Табличка: «Вернусь через минуту». Табличка пожелтела.':
    'The front desk. A sign: "Back in a minute". The sign has turned yellow.',
  'На обороте таблички: «Честно».': 'On the back of the sign: "Honestly".',
  'Новая табличка: «Вернулся. Обед».': 'A new sign: "Back. Lunch".',
  'Глобус звёзд. Отмечены все остановки линии. Последняя мигает, хотя лампочки в ней нет.':
    'A globe of stars. Every stop of the line is marked. The last one blinks, though there is no bulb in it.',
  '{name} поднимает руку. Последняя остановка мигает чаще.': '{name} raises a hand. The last stop blinks faster.',
  'Мы знакомы?': 'Do we know each other?',
  'Последняя остановка горит ровно. Ждёт.': 'The last stop shines steadily. Waiting.',
  'Грядка Фогор. Под каждым ростком табличка с извинением за тесноту.':
    "Fogor's flower bed. Under every sprout there is a label that apologises for the lack of room.",
  'Манипулятор завис с гайкой в двух пальцах от болта. {name} подталкивает его. Гайка садится на место. Рука тоже садится.':
    'A robot arm has stopped with its nut an inch from the bolt. {name} gives it a push. The nut sits down in its place. So does the arm.',
  'Манипулятор хотел бы похлопать. У него одна рука.': 'The robot arm would like to applaud. There is only one of it.',
  'Второй манипулятор держит болт и не сводит глаз с первого.':
    "The other robot arm holds a bolt and can't take its eyes off the first.",
  'Второй манипулятор держит болт. Говорит, он не обидчивый.': "The other robot arm holds its bolt. It isn't offended, it says.",
  'Второй манипулятор протягивает болт. Мол, теперь ко мне. {name} подталкивает и его. Обе руки садятся рядом.':
    'The other robot arm holds out its bolt. My turn, it seems to say. {name} gives it a push, too. Both arms sit down side by side.',
  'Руки сидят рядом и молчат. Смена окончена.': 'The arms sit side by side and say nothing. The shift is over.',
  'Четыре куклы за стеклом. Пятая на совещании, так написано на её подставке.':
    'Four dolls behind glass. The fifth is in a meeting: it says so on her stand.',
  'Куклы стоят как стояли. Только смотрят уже сюда.': 'The dolls stand as they stood. Only now they look this way.',
  'Кукла поменьше. На подставке написано: «Я в отпуске. По всем вопросам к большой».':
    'A smaller doll. Its stand says: "I am on holiday. Please refer all questions to the large one."',
  'Полка «Мои открытия». Под ней полка «Мои открытия, скучные». Та длиннее.':
    'A shelf: "My Discoveries". Below it another: "My Discoveries, Dull". That one is longer.',
})
