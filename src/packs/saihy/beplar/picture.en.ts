// The English of Beplar's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'После закрытия': 'After Closing',
  'Красный велосипед': 'Red Bicycle',
  'После закрытия он объезжает весь город. Говорит, что разносит листовки.':
    'After closing he rides all over town. To hand out leaflets, he says.',
  'Листовка со скидкой': 'Bargain Leaflet',
  'Спереди скидки. На обороте, мелко: у кого пропал кот и кому нужны дрова.':
    'Bargains in front. Overleaf, in small print: who lost a cat, who needs wood.',
  'Рупор на крыше': 'Rooftop Loudspeaker',
  'Однажды в метель он всю ночь кричал с крыши про распродажу вёдер.':
    'Once, in a blizzard, he spent all night on the roof crying a bucket sale.',
  'Синий шарик': 'Blue Balloon',
  'Вёдер не было. Был мальчик, который ушёл за шариком и потерял дорогу.':
    'There were no buckets. There was a boy who chased a balloon and got lost.',
  'Детская варежка': 'A Child’s Mitten',
  'Мальчик вышел на голос. Беплар осип на неделю, и город плохо спал.':
    'The boy followed the voice home. Beplar lost it for a week. Nobody slept.',
  'Единственное ведро': 'The Only Bucket',
  'Утром за вёдрами пришли все. Знали, что их нет. Одно принесли с собой.':
    'Next day everyone came for buckets. They knew. They brought one along.',
})
