// The English of baitre.ts.
import { addEnDict } from '../../english/record.ts'

// Registers English wording for Russian creature lore when the module is loaded: one object goes
// to addEnDict, and nothing is exported, so an import for its effect is enough. The whole Russian
// passage is the key, so changing even a comma or a dash there makes a different key, and both
// sides must be edited together. The English follows the sense and drops what would not carry
// over. Firs that stand like the letter «С» become firs "bent double", since the picture rests on
// a Cyrillic letter. The line about the feeling that "no longer fits" needs the "very large
// feeling" of the entry before it.
addEnDict({
  'Глотает не со зла. Увидит человека, удивится, откроет рот, а дальше всё происходит само. Через две минуты удивляется ещё раз и возвращает.':
    'It means no harm by swallowing people. It sees one, is surprised, opens its mouth, and the rest happens by itself. Two minutes later it is surprised again and gives them back.',
  'Гильдия выдаёт проглоченным справку и полотенце. Рагепло просила только справку.':
    'The guild gives the swallowed a certificate and a towel. Rageplo only asked for the certificate.',
  'Однажды просидела в роднике до обеда, и ей понравился цвет. С тех пор следит за собой и плюётся только холодным.':
    'It once sat in a spring until lunch and liked the colour. Ever since it has taken care of itself, and spits nothing but ice.',
  'Горожане кладут в неё бутылки. К вечеру забирают, если успевают.':
    'Townsfolk put bottles into it to chill. In the evening they fetch them, if they are quick.',
  'Позолота настоящая. Её пробовали соскоблить трое, и все трое теперь рассказывают об этом шёпотом и издалека.':
    'The gold is real. Three people tried to scrape it off, and all three now speak of it in a whisper and from afar.',
  'Никого не трогает, пока вы не подойдёте к камышам. В камышах у неё личное.':
    'She leaves everybody alone until they come near the reeds. What is in the reeds is personal.',
  'Один гоблин поздоровается. Двое спросят дорогу. Трое уже знают дорогу, и она лежит через ваш кошелёк.':
    'One goblin says good morning. Two ask the way. Three know the way, and it leads through your purse.',
  'Капусту воруют строго по кочану на голову. Головы пересчитывают по дороге домой и возвращаются за недостающим.':
    'They steal exactly one cabbage a head. On the way home they count the heads and go back for what is missing.',
  'Бьёт в бубен, и начинается дождь. Бьёт ещё раз, чтобы перестал, и начинается град. Племя терпит: бубен у него один, а спорить с ним мокро.':
    'He beats his tambourine and it rains. He beats it again to make it stop and it hails. The tribe puts up with him: arguing is wet work.',
  'В гильдии его прогнозы сверяют с прогнозами Гроракс. Совпало однажды. Город потом долго чинили.':
    'The guild compares his forecasts with those of Grorax. They agreed once. It took the town a long time to rebuild.',
  'Туглол пришил ей улыбку в последнюю очередь, когда кукла уже ни на кого не сердилась. Внутри у неё опилки, пружина и очень большое чувство.':
    'Tuglol sewed the smile on last, when the doll was no longer cross with anybody. Inside are sawdust, a spring and one very large feeling.',
  'На третий раз чувство не помещается.': 'By the third time the feeling no longer fits.',
  'Приказ был: никого не впускать в дверь. Дверь сгнила, стена упала, а голем остался и не впускает никого в пейзаж.':
    'The order was to let nobody through the door. The door has rotted and the wall has fallen. The golem is still there, letting nobody into the landscape.',
  'Пароль он помнит. Просто за триста лет никто не спросил, и он немного обижен.':
    'He remembers the password. Nobody has asked him for it in three hundred years, and he is a little hurt.',
  'Вяжет из камня: сначала петля, потом трещина, потом снова петля. Сеть выходит прочная и совершенно не греет.':
    'It knits in stone: a stitch, a crack, another stitch. The web is strong and not at all warm.',
  'К зиме развешивает готовое на елях. Ели стоят буквой «С».':
    'For the winter it hangs the finished pieces on the firs. The firs stand bent double.',
  'Мыться в озере он не собирался, он там живёт. Поэтому слова «очистить озеро» принимает на свой счёт.':
    'He had no plans to bathe in the lake, he lives there. So he takes the words "purify the lake" personally.',
  'К жрицам относится хорошо. Особенно к тем, что поданы в клетке.':
    'He is fond of priestesses. Particularly when they are served in a cage.',
  'Старейшина озера. Помнит его прозрачным: было видно дно, рыбу и, к сожалению, родственников.':
    'The elder of the lake. He remembers it clear: one could see the bottom, the fish and, unfortunately, the relatives.',
  'Муть он развёл сам, одним хвостом, за одно лето. Считает это делом своей жизни.':
    "He stirred up the mud himself, with one tail, in one summer. He considers it his life's work.",
  'Построена, чтобы взять город, который сдался накануне. Её выключили, прикрыли замком и забыли, где лежит ключ.':
    'Built to take a town that surrendered the day before. It was switched off, covered with a castle, and nobody remembered where the key was.',
  'Триста лет ей снится осада. Посетителей замка просят не топать и не петь хором.':
    'For three hundred years it has been dreaming of a siege. Visitors to the castle are asked not to stamp, and not to sing in choirs.',
})
