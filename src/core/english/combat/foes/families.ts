// How the foe families answer talk.
import { addEnDict } from '../../record.ts'

// Thirteen blocks of five replies, one block per family. Each keeps the same order: the foe gives
// something, leaves in peace, grows angry, flees, or is not moved. The piggies, for instance, drop
// a coin, skip away, lower their heads, run off jingling, or do sums. Keep a translation true to
// its outcome, since the reply tells the player what the talk achieved. The order only helps the
// reader, as each line is keyed by its full Russian text. Spoken replies have guillemets inside
// the key and straight double quotes inside the value, so an apostrophe there is escaped.
addEnDict({
  'Замирает на середине шутки и ждёт конца. Оставляет вещь под залог.':
    'Freezes in the middle of the joke and waits for the ending. Leaves something as a deposit.',
  'Дослушивает до последнего слова. Есть больше нечего.': 'Hears you out to the last word. There is nothing left to eat.',
  'Откусывает конец фразы и требует следующую.': 'Bites off the end of the sentence and demands the next one.',
  'Пятится: в тишине ничего не начато, значит, и не съесть.': 'Backs away: silence has no beginning, so there is nothing to eat.',
  'Жуёт и смотрит мимо.': 'Chews and looks past you.',

  'Кружит у самых рук и роняет что-то тёплое.': 'Circles close to your hands and drops something warm.',
  'Рассеивается, как облако в хороший день.': 'Drifts apart like a cloud on a good day.',
  'Темнеет. Пахнет грозой.': 'Darkens. It smells of thunder.',
  'Сжимается до размера снежинки и улетает.': 'Shrinks to the size of a snowflake and flies off.',
  'Погода без изменений.': 'No change in the weather.',

  'Стоит рядом и молчит вместе с вами. Потом разжимает ладонь.':
    'Stands beside you and shares the silence. Then it opens its hand.',
  'Делает наконец тот шаг, на котором застыла зима.': 'Takes at last the step in which the winter caught it.',
  'Иней на лице трескается. Под ним не улыбка.': 'The rime on its face cracks. There is no smile beneath.',
  'Отступает в снег по собственным старым следам.': 'Withdraws into the snow along its own old footprints.',
  'Смотрит туда, где четырнадцать лет назад стояли часы.': 'Looks at the place where a clock stood fourteen years ago.',

  'Печатает чек о приятной беседе и выдаёт деталь.': 'Prints a receipt for a pleasant talk and hands out a part.',
  'Гудок. Смена окончена.': 'A whistle. The shift is over.',
  'Красная лампа. Очень красная лампа.': 'A red lamp. A very red lamp.',
  'Задний ход, с предупредительным сигналом.': 'Reverses, with a warning signal.',
  'Лампа мигает: вопрос не по плану.': 'The lamp blinks: this question is not in the plan.',

  '«Это же наша, караульная! Держите, вам нужнее».': '"That\'s our own guardroom song! Here, you need it more."',
  '«Проходите. Я вас не видел, вы меня тоже».': '"Pass. I haven\'t seen you, nor you me."',
  '«Так. Шапку застегну и отвечу».': '"Right. I\'ll button my hat and answer that."',
  '«Пойду спрошу у капитана».': '"I\'ll go and ask the captain."',
  '«Разговоры в строю запрещены».': '"No talking in the ranks."',

  '«Вот это разговор. Сдача».': '"Now you\'re talking. Your change."',
  '«Ладно, копайте тут. Я себе другую яму найду».': '"All right, dig here. I\'ll find another hole."',
  '«Молчишь? Значит, нашёл что-то!»': '"Keeping quiet? So you\'ve found something!"',
  '«Лопата казённая, я побежал».': '"It\'s not even my shovel. I\'m off."',
  '«Угу. А еда есть?»': '"Uh-huh. Got any food?"',

  '«Рад сотрудничеству. Образец продукции бесплатно».': '"A pleasure to work with you. The sample is free."',
  '«Закрываю смену досрочно. Расходы сократились».': '"Closing the shift early. Costs are down."',
  '«Это пойдёт в отчёт. С процентами».': '"This goes in the report. With interest."',
  '«Такого риска нет в моём договоре».': '"This risk is not in my contract."',
  '«Обратитесь в отдел обращений».': '"Please contact the contact department."',

  'Складывает усики домиком и слушает. Приносит что-то в лапках.':
    'Folds its feelers into a little roof and listens. Brings something in its feet.',
  'Жужжит в тон и улетает, не теряя мелодии.': 'Hums along and flies away without losing the tune.',
  'Крылья звенят на тон выше.': 'The wings ring a tone higher.',
  'Прячет жало и сам прячется за ним.': 'Hides its sting, and itself behind it.',
  'Шевелит усиком. Другим не шевелит.': 'Moves one feeler. Does not move the other.',

  'Протягивает руку сквозь вашу и оставляет в ней подарок.': 'Puts its hand through yours and leaves a present there.',
  'Тускнеет и уходит в щель, прикрыв её за собой.': 'Fades and leaves by the crack, closing it behind.',
  'Трещины разгораются. В комнате пахнет спичками.': 'The cracks flare up. The room smells of matches.',
  'Втягивается в собственную тень.': 'Draws back into its own shadow.',
  'Отражает вас, но с опозданием.': 'Mirrors you, but late.',

  'Звенит от радости. Одна монета выпадает сама.': 'Jingles with joy. One coin falls out by itself.',
  'Виляет хвостиком и уходит вприпрыжку, позвякивая.': 'Wags its tail and skips away, clinking.',
  'Наклоняет голову. Щель для монет сужается.': 'Lowers its head. The coin slot narrows.',
  'Топот копытец и удаляющийся звон.': 'Pattering hooves and a fading jingle.',
  'Считает что-то в уме.': 'Is doing sums in its head.',

  'Шестерёнки щёлкают быстрее. Крышка на боку открывается.': 'The gears click faster. A lid opens in its side.',
  'Отходит в сторону, будто билет всё-таки тот.': 'Steps aside as if it were the right ticket after all.',
  'Пружина сжимается до отказа.': 'The spring winds up as far as it goes.',
  'Завод кончается от волнения. Катится прочь по инерции.': 'Runs down from excitement. Rolls away on what is left.',
  'Показывает на табличку с правилами прохода.': 'Points at the board with the rules of entry.',

  '«Устав ценит тишину. Вот, от патруля».': '"The charter values silence. Here, from the patrol."',
  '«Параграф о гостеприимстве я помню. Ступайте».': '"I remember the paragraph on hospitality. Go ahead."',
  '«Параграф о неподчинении я тоже помню».': '"I also remember the paragraph on disobedience."',
  '«Капитан бы не засмеялся... Где капитан?»': '"The captain would not laugh... Where is the captain?"',
  '«Приказано не слышать».': '"Orders are not to hear."',

  'Раскрывает листья навстречу и роняет золотой.': 'Opens its leaves to you and lets a golden one fall.',
  'Укореняется поодаль, лицом к свету.': 'Takes root a little way off, facing the light.',
  'Листья шуршат, хотя ветра нет.': 'The leaves rustle, though there is no wind.',
  'Вытягивает корни из земли и уходит на них.': 'Pulls its roots out of the ground and walks off on them.',
  'Растёт.': 'It grows.',
})
