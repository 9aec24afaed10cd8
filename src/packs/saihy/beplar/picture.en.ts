// The English of Beplar's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'После закрытия': 'After Closing',
  'Светлая витрина': 'Lit Shop Window',
  'После закрытия он пишет здесь листовки и до утра возит их по городу.':
    'After closing he writes leaflets here, and takes them round town till dawn.',
  'Окна магазина': 'The Store’s Windows',
  'Спереди скидки. На обороте, мелко: у кого пропал кот и кому нужны дрова.':
    'Bargains in front. Overleaf, in small print: who lost a cat, who needs wood.',
  'Закат над крышей': 'Sunset over the Roof',
  'Однажды в метель он всю ночь кричал с крыши про распродажу вёдер.':
    'Once, in a blizzard, he spent all night on the roof crying a bucket sale.',
  'Красная вывеска': 'Red Sign',
  'Вёдер не было. Был мальчик, который за снегом не разглядел вывески.':
    'There were no buckets. There was a boy who could not see the sign for snow.',
  'Угол магазина': 'Corner of the Store',
  'Мальчик вышел на голос. Беплар осип на неделю, и город плохо спал.':
    'The boy followed the voice home. Beplar lost it for a week. Nobody slept.',
  'Мостовая у входа': 'Paving by the Door',
  'Утром за вёдрами пришли все. Знали, что их нет. Одно принесли с собой.':
    'Next day everyone came for buckets. They knew. They brought one along.',
})
