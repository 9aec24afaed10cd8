// The English of home.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Adds English for the eight lines that the Baitre squad speaks once back at home, two for each of
// its four members. The keys equal the texts in home.ts after the speaker's bar, so both must be
// edited together. The jokes lean on earlier scenes: Grorax's eighty-nine includes two points for
// being missed, and 89 less 2 is the eighty-seven of arrival.en.ts. Fizzle is the name given to
// the tadpole in jobs.en.ts and has to match it here.
addEnDict({
  'Наш диван хуже вашего. Зато на нём всегда кто-нибудь плачет. Привыкаешь, как к дождю.':
    "Our sofa's worse than yours. But there's always somebody crying on it. You get used to it, like rain.",
  'Заслуженный отдых, день первый. Уже дважды спас город. Чисто случайно, я шёл за хлебом.':
    "Well-earned rest, day one. I've saved the town twice already. By pure accident. I was out buying bread.",
  'Я сократила список долгов вдвое! Пишу мельче!': "I've cut the list of debts in half! I write smaller now!",
  'Озеро до сих пор чистое! Туда ходят толпами! Никто не платит, но как они ходят!':
    'The lake is still clean! People come in crowds! Nobody pays, but you should see them come!',
  'Машина проснулась, будить больше некого. Прогноз на завтра: тоска, к полудню новый холм.':
    "The machine's awake, so there's nobody left to wake. Outlook for tomorrow: gloomy, with a new hill by noon.",
  'Пугригре поставил мне восемьдесят девять. Два балла за то, что скучал. Их я повешу на стену.':
    "Pugrigre gave me an eighty-nine. Two of those points are for missing me. I'm hanging them on the wall.",
  'Пшик сегодня проглотил мой сапог. Вместе со мной пока не поднимает, но как старается!':
    "Fizzle swallowed my boot today. He can't lift it with me inside yet, but how he tries!",
  'Вмятина от той машины на месте. По вечерам я ставлю в неё чашку.':
    "That machine's dent is still there. In the evenings I keep my cup in it.",
})
