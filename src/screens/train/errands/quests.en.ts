// The English of quests.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'У Хидрескан есть что-то для пассажира, и оно больше не помещается.':
    'Hidreskan has something for the passenger, and it no longer fits.',
  'Зайти к Хидрескан в вагон-салон': 'See Hidreskan in the parlour car',
  'Пластинка наоборот': 'The Backward Record',
  'На полке забытых вещей нашлась пластинка, которая играет только с конца. Хидрескан уверен, что никогда её не слышал, и почему-то зевает.':
    'A record from the lost-property shelf will only play from the end. Hidreskan is sure he has never heard it, and for some reason he is yawning.',
  'Поставить найденную пластинку': 'Put on the record that Hidreskan found',
  'Показать пластинку Брокефас': 'Show the record to Brokefas',
  'Послушать пластинку с начала': 'Hear the record from the beginning',
  'Чужой почерк': 'Another Hand',
  'В гостевой книге есть строчка твоим почерком. Чернила старше тебя.':
    'There is a line in your handwriting in the guest book. The ink is older than you are.',
  'Заглянуть в гостевую книгу': 'Look into the guest book',
  'Спросить Веклайт в архиве': 'Ask Veklaith in the archive',
  'Решить, что делать со строчкой': 'Decide what to do about the line',
  'Два ключа': 'Two Keys',
  'Проводник обязан осматривать каюты раз в год. В две из них его не пускают так давно, что он стесняется напомнить.':
    'A conductor must inspect the cabins once a year. He has been kept out of two of them for so long that he is too shy to bring it up.',
  'Узнать, о чём вздыхает Хидрескан': 'Find out why Hidreskan is sighing',
  'Получить ключи у Квайник и Лаблун': 'Get the keys from Quainyk and Lablun',
  'Отнести ключи Хидрескан': 'Take the keys to Hidreskan',
  'Подарки съехали с полки, и за ними нашлась пластинка. Без конверта, без хозяина, в пыли.':
    'The presents have moved off the shelf, and behind them there was a record. No sleeve, no owner, plenty of dust.',
  'Что на ней?': 'What is on it?',
  'Пыль. Хидрескан же написал. А что под пылью, он один слушать боится.':
    'Dust. Hidreskan has just said. As for what is under the dust, he is afraid to listen alone.',
  'Это не моя.': 'It is not mine.',
  'Хидрескан знает. Она лежит дольше, чем пассажир бывает.':
    'Hidreskan knows. It has been lying there for longer than the passenger has existed.',
  'Хидрескан положил её у фонографа и отошёл на безопасное расстояние.':
    'Hidreskan has put it by the phonograph and withdrawn to a safe distance.',
  'Хидрескан благодарит пассажира за отзыв в гостевой книге.':
    'Hidreskan thanks the passenger for the comment in the guest book.',
  'Я туда не писал{|а}.': 'I never wrote in it.',
  'Вот и Хидрескан удивился.': 'Hidreskan was surprised too.',
  'Пожалуйста. За какой?': 'You are welcome. Which comment?',
  'За короткий. Почерк Хидрескан узнал сразу.': 'The short one. Hidreskan knew the handwriting at once.',
  'Дело в том, что отзыв оставлен девять лет назад.': 'The thing is, the comment was left nine years ago.',
  'Эх.': 'Oh dear.',
  'Это Хидрескан не пассажиру. Это он вздохнул рядом с телефоном.':
    'That was not meant for the passenger. Hidreskan merely sighed near the phone.',
  'Кто обидел Хидрескан?': 'Who has upset Hidreskan?',
  'Никто. Две двери. Хидрескан расскажет лично, они могут прочитать.':
    'Nobody. Two doors. Hidreskan will tell you in person, they might read this.',
  'Вздох принят.': 'Sigh received.',
  'Есть ещё второй, побольше. Его Хидрескан отдаст лично.':
    'There is a second, larger one. Hidreskan will hand that over in person.',
})
