import { lumox } from '../../link/client.ts'
import type { LumoxClient } from '../../link/lumox.ts'
import type { FriendRow } from '../../link/messages.ts'
import { friend, hero, linked } from '../../link/test-link.ts'
import type { Looks, Scene } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import { openFriendBlocks } from './blocks.ts'
import { openFriendFind } from './find.ts'
import { openFriends } from './friends.ts'
import { openFriendRequests } from './requests.ts'

const LINE = { id: 'hd', open: true, value: 'Волна 17' }
const MIRROR = { id: 'vusk', open: true, value: '24 / 36 ★' }

const FRIENDS: FriendRow[] = [
  friend('712345678', 'Аня', { fav: true, show: ['dashas', 'lablun', 'quainyk'].map((k) => hero(k)), merits: [MIRROR, LINE] }),
  friend('723456789', 'Мира', { on: false, ago: 7_200_000, avatar: hero('veklaith'), sign: '', show: [hero('veklaith')] }),
  friend('734567890', 'Константин', {
    gender: 'm',
    tl: 70,
    avatar: hero('quainyk'),
    status: { c: 'battle' },
    sign: 'Кофе уже можно, а разговаривать ещё рано.',
    merits: [MIRROR, LINE, { id: 'yurm', open: true, value: 'Бронза 3' }],
    show: ['quainyk', 'lablun', 'dashas'].map((k) => hero(k)),
  }),
  friend('745678901', 'ШШШШШШШШШШШШШШШШШШШШ', {
    gender: 'm',
    tl: 1000,
    avatar: hero('__proto__'),
    sign: 'Ш'.repeat(60),
    status: { c: 'map', m: 'constructor' },
    merits: [
      { id: 'toString', open: true, value: '{x|y}' },
      { ...LINE, value: 'Ш'.repeat(80) },
    ],
    show: [null, hero('hasOwnProperty')],
  }),
  ...['Ира', 'Лев', 'Яна'].map((name, i) => friend(`75678901${i}`, name, { on: false, ago: 9e7 * i, expr: i > 0 })),
]

/** The screens with everything on them, and more of it than fits. */
function crowd(more: Partial<LumoxClient> = {}): void {
  const players = (from: number, n: number) =>
    Array.from({ length: n }, (_, i) => friend(`7${from + i}`, ['Глеб', 'Олеся', 'ШШШШШШШШШШШШ'][i % 3], { tl: 12 + i }))
  linked()
  Object.assign(lumox.client!.friends!, {
    list: FRIENDS,
    in: players(10_000_000, 11),
    out: players(20_000_000, 2),
    recent: players(30_000_000, 9),
    blocks: players(40_000_000, 10),
  })
  Object.assign(lumox.client!, more)
}

const online =
  (open: (ui: UI) => unknown, more: Partial<LumoxClient> = {}): Scene['show'] =>
  (ui) => {
    ui.newGame()
    crowd(more)
    open(ui)
  }

const found = (rel: string) => ({
  op: 'found' as const,
  ok: true,
  uid: '798765432',
  rel,
  open: true,
  stub: { name: 'Веслав', gender: 'm' as const, tl: 33, avatar: hero('lablun') },
})
const CALL = { from: '712345678', name: 'Аня', gender: 'f' as const, avatar: hero('dashas'), kind: 'visit', at: 0 }

export default {
  friends: { show: online((ui) => openFriends(ui)), play: 'ArrowDown 0.6' },
  'friends-end': {
    show: online((ui) => openFriends(ui), { activeInvites: () => [CALL] }),
    play: 'KeyO*2 ArrowDown*7 0.6',
  },
  'friends-offline': { show: online((ui) => openFriends(ui), { state: 'offline', friends: undefined }), play: '0.3' },
  'friends-add': { show: online((ui) => openFriends(ui, 1), { found: found('none') }), play: 'ArrowDown*3 0.6' },
  'friend-menu': { show: online((ui) => openFriends(ui)), play: 'ArrowDown Enter ArrowDown*4 Enter 0.6' },
  'friend-requests': { show: online(openFriendRequests), play: 'ArrowDown*8 0.6' },
  'friend-blocks': {
    show: online((ui) => {
      openFriends(ui)
      openFriendBlocks(ui)
    }),
    play: 'ArrowUp 0.4',
  },
  'friend-find': {
    show: online((ui) => {
      openFriends(ui, 1)
      openFriendFind(ui)
    }),
    play: 'type:6123 Enter 0.3',
  },
} satisfies Looks
