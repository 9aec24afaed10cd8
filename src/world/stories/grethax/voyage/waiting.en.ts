// The English of waiting.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Солдат строгий, но добрый! Поговорите с ним, а я пока спасу вон тот ящик.':
    "The soldier is strict but kind! You talk to him, and I'll rescue that crate over there.",
  'Три терминала, три тональности. Настройте их. Я пока считаю такты.':
    "Three terminals in three different keys. Do tune them. I'll count the bars.",
  'Вопрос задают не мне. Стела рядом, реверанс не обязателен.':
    "I'm not the one to ask. The stele is right here, curtsy optional.",
  'Ответ написан. Осталось вручить его Жираган и сохранить уши.':
    "The answer is written. All that's left is to hand it to Zhiragan and keep my ears.",
  'Смотрите, какой жар. Его хватило бы на целый берег. Спросите у печи, почём она.':
    'Look at that heat. Enough for a whole shore. Ask the furnace what she costs.',
  'Алтарь мокрый. Ступени сухие. Ухо целое. Пока.': 'Altar wet. Steps dry. Ear intact. So far.',
  'Дальше у алтаря. Я постою рядом. Без шапки непривычно: слышно, что о тебе говорят.':
    "The rest is for the altar. I'll stand beside you. It feels odd without a hat: you can hear what people say about you.",
  'Вода в чаше знает все имена. Мечам она их не говорит.': "The water in the basin knows every name. It won't tell the swords.",
  'Я на посту. То есть на обеде. То есть смотрю на копьё.': "I'm on duty. That is, at lunch. That is, I'm looking at the spear.",
  'Море вон там, за печатью. Оно меня узнало. Делает вид, что нет.':
    "The sea is over there, behind the seal. It has recognised me. It's pretending it hasn't.",
  'Мой ход сделан. Ваш у сердца.': 'I have made my move. Yours is at the heart.',
  'Я не знаю, что вы сейчас скажете. Говорите. Или нет. Или... Ах.':
    "I don't know what you are about to say. Say it. Or don't. Or... Oh.",
  'Она ждала дольше всех. Давайте не заставлять её ждать ещё.': "She has waited longer than anyone. Let's not keep her waiting.",
  'Товар дышит. Значит, скоро попросится.': "The goods are breathing. They'll be asking soon.",
})
