// The English of kemrith.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Щиток рынка. Записка: «Уходя, гасите свет». Ниже: «Погасили. Кто вернётся, зажгите».':
    'The market\'s switchboard. A note: "Last one out, lights off". Below it: "Done. First one back, lights on".',
  'В глубине прилавков что-то щёлкает. Касса выбивает чек, начатый два года назад, и отдаёт сдачу.':
    'Something clicks among the stalls. A till finishes a receipt that it began two years ago, and pays out the change.',
  'Щиток гудит. Рынок открыт, осталось дождаться покупателей.':
    'The switchboard hums. The market is open. All it needs now is customers.',
  'Щиток улицы. Провод от него тянется к приюту и весь обмотан детскими шарфами.':
    "The street's switchboard. Its cable runs to the orphanage, wrapped all the way in children's scarves.",
  'Провод теплеет. В приюте кричат: «Батарея! Потрогай батарею!» Из форточки вылетает свёрток.':
    'The cable grows warm. In the orphanage somebody shouts, "The radiator! Feel the radiator!" A parcel sails out of a window.',
  'Щиток гудит. Шарфы на проводе оставили: он к ним привык.':
    "The switchboard hums. The scarves have been left on the cable. It's used to them.",
  'На прилавке ценник: «Сегодня дёшево». Дату ниже съел снег.':
    'A price tag on the counter: "Cheap today". The snow has eaten the date below it.',
  'Ценник оттаял. Кто-то проверил дату и решил, что он снова годится.':
    'The price tag has thawed out. Somebody checked the date and decided that it was good again.',
  'Труба холодная. В ней кто-то свил гнездо и повесил табличку «Временно».':
    'The chimney is cold. Somebody has built a nest in it and put up a sign: "For now".',
  'В гнезде три яйца. Табличка пошла на подстилку.': 'There are three eggs in the nest. The sign has gone into the lining.',
  'Гирлянду меняет кто-то большой. Мы делаем вид, что спим.': 'Somebody big changes the garland. We pretend to be asleep.',
  'Он ходит на цыпочках. От этого посуда падает только на первом этаже.':
    'He walks on tiptoe. That way the plates only fall off the shelves downstairs.',
  'Тресодрун признался, что гирлянду менял он. Мы удивились изо всех сил.':
    'Tresodrun has owned up that it was him changing the garland. We were as surprised as we could manage.',
  'А почему из дырки в потолке больше не снег, а жёлтое? Мы подставили ведро, оно не набирается.':
    "Why is it yellow coming through the hole in the roof now, and not snow? We put a bucket under it, but it won't fill up.",
  'Мы не потерялись. Мы ждём на месте.': "We aren't lost. We are waiting where we are.",
  'Так учили: потерялся, стой где стоишь. Я немножко хожу, но недалеко.':
    "That's what they taught us: if you get lost, stay where you are. I do walk about a bit, but not far.",
  'Дверь открыли? Значит, теперь меня и наверху могут искать. Умоюсь на всякий случай.':
    "They've opened the door? Then somebody might be looking for me up top as well. I'll wash my face, just in case.",
  'За двоими пришли из клиники: договорили и сразу сюда. За мной пока нет. Ничего, я на месте.':
    "Two of us got fetched by people from the clinic. They finished their sentences and came straight here. Not me yet. That's all right, I'm where I should be.",
  'Тётя в зелёном платке зовёт в гости. Я схожу. Тут оставлю записку, где я.':
    "A lady in a green headscarf has asked me to tea. I think I'll go. I'll leave a note here to say where I am.",
})
