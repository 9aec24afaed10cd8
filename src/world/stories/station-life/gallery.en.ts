// The English of gallery.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Глазок в завтра': 'Spyhole into Tomorrow',
  'Показывает завтрашний день. Завтра в нём висит табличка: «Руками не трогать».':
    'Shows the day to come. Tomorrow there is a sign in it: "Do not touch".',
  'Предварительная версия. Могут быть ошибки.': 'Preview version. May contain bugs.',
  'Колокол «Поздно»': 'The Too-Late Bell',
  'Звонит, когда уже ничего нельзя изменить. Молчит с понедельника.':
    'Rings when nothing can be done any more. Silent since Monday.',
  'Умеет держать паузу. Уважаю.': 'It knows how to hold a rest. Respect.',
  'Корона на одного': 'Crown for One',
  'Впору всякому, кто сейчас один. Коронация была пышная. Никто не пришёл.':
    'Fits whoever is alone just now. The coronation was splendid. Nobody came.',
  'Одиночный режим. Рекорд мой.': "Single-player. The record's mine.",
  'Вежливая маска': 'Polite Mask',
  'Улыбается вместо владельца. Владелец третий год не отвечает на письма.':
    "Smiles in its owner's place. The owner hasn't answered a letter for three years.",
  'Вторая скрипка, которая переиграла первую.': 'A second violin that has outplayed the first.',
  'Билет в один конец': 'One-Way Ticket',
  'Пробит дважды. Куда ездили во второй раз, неизвестно.': 'Punched twice. Nobody knows where the second journey went.',
  'Значит, кто-то сошёл раньше финала.': 'So somebody got off before the finale.',
  'Яйцо, которое было раньше': 'The Egg That Came First',
  'Подлинность доказана. Бумаги на курицу утеряны.': 'Proved genuine. The papers of the hen have been lost.',
  'Известная проблема. Закрыта как неважная.': 'Known issue. Closed: minor.',
  'Посетитель, который прочитал все таблички': 'A Visitor Who Has Read Every Plate',
  'Экспонат временно отсутствует.': 'The exhibit is temporarily absent.',
  'Экспонат прибыл.': 'The exhibit has arrived.',
  'Даю четыре слова. Наконец-то. Стой. Не шевелись.': 'Four words. At last. Stand still.',
  'Долго?': 'For long?',
  'Это запись. Она не отвечает. Возьми из-под подставки и иди.':
    "This is a recording. It doesn't answer. Take what's under the stand and go.",
  'Экспонат на прогулке. Возвращается сам.': 'The exhibit is out for a walk. It comes back by itself.',
})
