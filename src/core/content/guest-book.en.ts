// The English of guest-book.ts.
import { addEnDict } from '../english/record.ts'

addEnDict({
  'Без подписи': 'Unsigned',
  'Ехал хорошо.': 'Good journey.',
  'Пассажир из третьего вагона': 'A passenger from car three',
  'Ехал хорошо, вышел не там. Спасибо. Там оказалось лучше.':
    'Good journey, wrong stop. Thank you. It turned out to be the better one.',
  'Ревизор дорожной конторы': 'Inspector of the road office',
  'Проверил всё. Недостача: один вагон-ресторан. Излишек: один проводник. Излишек оставить.':
    'Checked everything. Missing: one dining car. Surplus: one conductor. The surplus is to be kept.',
  'Ваш поезд видно в мой телескоп! Машите иногда. Плёнку для Дашас положила под диван.':
    'I can see your train through my telescope! Do wave sometimes. The film for Dashas is under the sofa.',
  'Носильщик выдан в исправном состоянии. Претензии не принимаются. Кормить, кажется, надо.':
    'Porter issued in working order. No complaints accepted. I believe it needs feeding.',
  'Прекрасный поезд, друзья мои! Продолжение отзыва за сорок кредитов.':
    'A splendid train, my friends! The rest of this review is forty credits.',
  'Ехал хорошо. Подтверждаю.': 'Good journey. Confirmed.',
  'Еду.': 'Still going.',
  'Здесь был Великий Мрак. Поезд захвачен. Можете пока ездить.':
    'The Great Gloom was here. This train is captured. You may go on using it for now.',
  'Осмотрела команду. Все здоровы, очень жаль. Кофе прописываю только наружно.':
    'Examined the crew. All healthy, what a pity. The coffee I prescribe for external use only.',
  'Многоуважаемый поезд! От имени города и от себя лично: спасибо, что пришли не завтра.':
    'Most esteemed train! On behalf of the city and of myself: thank you for not coming tomorrow.',
  'В тамбуре дует. Оставил шесть шапок. Одна с прорезями для ушей.':
    'There is a draught by the doors. I have left six hats. One has slits for ears.',
  'ОТЛИЧНАЯ АКУСТИКА! Гудок на четверть тона ниже, я подтянула! Окна вставлю!':
    'GREAT ACOUSTICS! The whistle was a quarter tone flat, I tuned it! I will replace the windows!',
  'Тихо. Хорошо.': 'Quiet. Good.',
  'Тресодрун говорит, что ему понравилось. Мне тоже. Это я сама написала.':
    'Tresodrun says he liked it. So did I. I wrote this myself.',
  'Готов купить этот поезд. Проводник назвал цену: «Нет». Думаю над встречным предложением.':
    'Prepared to buy this train. The conductor named his price: "No". I am working on a counter-offer.',
  'Меня здесь не было. У книги тоже слабый пароль.': 'I was never here. The book has a weak password too.',
  'Первый отпуск за три года! Спас поезд всего два раза. Отдохнул замечательно.':
    'My first holiday in three years! Only saved the train twice. A wonderful rest.',
  'Проезд бесплатный, суп бесплатный. Не понимаю, на чём вы держитесь. Хочу в долю.':
    'The ride is free, the soup is free. I cannot see what keeps you going. I want a share.',
  'Собирался оставить запись через месяц. Но у вас тут принято заканчивать. Благодарю.':
    'I meant to write something in a month or so. But it is the custom here to finish things. My thanks.',
  'Проводнику сюда писать нельзя. Но его впервые дослушали, и он очень доволен поездкой.':
    'The conductor may not write here. But for the first time somebody has heard him out, and he is very pleased with the journey.',
})
