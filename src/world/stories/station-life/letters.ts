// Letters from people whom one met on the station.
import type { MailDef } from '../../../core/content/mail.ts'

export const letters: MailDef[] = [
  {
    id: 'gladryn_joke',
    from: 'Гладрин, Майскайзо',
    title: 'Окончание анекдота',
    need: 'st_rift_done',
    text: [
      '...а вторая каверна отвечает: «Уже».',
      'Смеяться можно с момента получения. Смех хранится три дня.',
      'Письмо идёт сутки, поэтому я отправила его вчера.',
    ],
  },
]
