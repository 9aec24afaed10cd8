// The English of the promo codes' letters and of the answers to a code.
import { addEnDict } from '../../../core/english/record.ts'

// The keys are of two kinds: the titles and paragraphs of the letters in codes.ts, and the answers
// that redeemPromo returns. The Russian text itself is what gets looked up, so a key must repeat
// it to the last sign, quotation marks and full stops included. A letter's greeting and its body
// are separate entries of its text, and each has its own key here. A new code of the same shape
// therefore needs three more lines: title, greeting and body. The greetings end with a comma in
// English where the Russian has an exclamation mark.
addEnDict({
  'Подарок Экспресса': 'A Gift from the Express',
  'Дорогой пассажир!': 'Dear passenger,',
  'Этот код весь экипаж придумывал за ужином, каждый по две буквы. Что он значит, выяснить не удалось, поэтому решили: пусть значит «хорошо, что вы с нами». Подарок собирали так же, вскладчину.':
    'The whole crew made this code up over dinner, two letters each. Nobody could find out what it means, so we decided that it means "good to have you with us". The gift came about the same way: everybody chipped in.',
  'Билет от Хидрескан': 'A Ticket from Hidreskan',
  'Уважаемый пассажир!': 'Esteemed passenger,',
  'Хидрескан нашёл за подкладкой фуражки билет номер сорок один. Билет счастливый: Хидрескан проверил и чуть не съел. Теперь он ваш. Топливо к билету прилагается, пить его нельзя.':
    'Hidreskan found ticket number forty-one in the lining of his cap. It is a lucky ticket: Hidreskan has not lost it once. Now it is yours. Fuel comes with the ticket and is not for drinking.',
  'Записка с тележки': 'A Note from the Trolley',
  'Пассажиру, который читает мелкий шрифт!': 'To the passenger who reads the small print,',
  'Хидрескан написал этот код на нижней полке чайной тележки и двадцать семь дней ждал, кто нагнётся. Вот награда. Раз уж пассажир всё равно внизу: там где-то ложечка.':
    'Hidreskan wrote this code on the bottom shelf of the tea trolley and waited twenty-seven days for somebody to bend down. Here is the reward. While the passenger is down there: there is a teaspoon somewhere.',
  'Введите код.': 'Enter a code.',
  'Такого кода нет.': 'There is no such code.',
  'Этот код уже использован.': 'This code has already been used.',
  'Срок действия кода истёк.': 'This code has expired.',
  'Код принят. Подарок в Почте.': 'Code accepted. Your gift is in the Mail.',
})
