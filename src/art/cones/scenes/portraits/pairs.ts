// Portraits of two.
import type { ConeScene } from '../../brush.ts'
import { polar, scatter } from '../../pens.ts'
import { look } from '../../people.ts'

/** Two at a bright window. */
export const shared: ConeScene = (b) => {
  b.sky(['#1c2e38', '#345462', '#5c8894'])
  b.glow(50, 56, 44, 'rgba(255,236,200,0.45)')
  b.rect('#e8eef2', 14, 24, 72, 76)
  b.line('#8aa8b4', [50, 24, 50, 100], 1.2)
  b.line('#8aa8b4', [14, 62, 86, 62], 1.2)
  b.front()
  b.bust(look('vaiho'), 36, 96, 56)
  b.bust(look('bigroth'), 68, 102, 48)
  b.ell('#ff8898', 52, 52, 5, 4.5)
}

/** Snow, and the badge of their town. */
export const tizhe: ConeScene = (b) => {
  b.sky(['#1a2844', '#344e78', '#688cb8'])
  scatter(18, 58, [6, 8, 88, 100], (x, y) => b.ell('#eef6ff', x, y, 1.3, 1.3))
  b.poly('#dce8f8', [0, 108, 100, 102, 100, 140, 0, 140])
  b.front()
  b.bust(look('trikeshal'), 36, 88, 58)
  b.bust(look('baifam'), 68, 98, 50)
  b.shape('#68a8e8', '#ffffff', [50, 42, 60, 52, 50, 66, 40, 52], 1)
}

/** Two under a red banner. */
export const subscribe: ConeScene = (b) => {
  b.sky(['#28182e', '#522c58', '#8c4c78'])
  b.glow(50, 58, 44, 'rgba(255,204,112,0.45)')
  b.rect('#ffd868', 12, 18, 76, 22)
  b.rect('#c83848', 15, 21, 70, 16)
  b.front()
  b.bust(look('plagyl'), 34, 94, 56)
  b.bust(look('quadyk'), 68, 94, 56)
  b.twinkle(50, 29, 5.5, '#fff4b8')
}

/** A children's play under one lamp. */
export const skydubras: ConeScene = (b) => {
  b.sky(['#201434', '#442868', '#784898'])
  b.glow(50, 56, 46, 'rgba(255,220,128,0.5)')
  b.ell('#fff0b8', 50, 24, 14, 14)
  for (let i = -2; i <= 2; i++) b.line('#d8b8ff', [50, 24, 50 + 20 * i, 128], 0.9)
  b.front()
  b.bust(look('hook'), 32, 98, 52)
  b.bust(look('bigroth'), 68, 96, 54)
  scatter(10, 66, [14, 34, 72, 44], (x, y, i) => b.twinkle(x, y, 3, i % 2 ? '#ffe878' : '#78f0ff'))
}

/** Two who meet under one star. */
export const greetings: ConeScene = (b) => {
  b.sky(['#12102c', '#262054', '#463884'])
  b.stars(24, 74, 4, 78, '#e8dcff')
  b.glow(50, 56, 44, 'rgba(216,184,255,0.45)')
  b.front()
  b.bust(look('loplas'), 34, 92, 58)
  b.bust(look('rotodram'), 68, 94, 56)
  b.twinkle(50, 44, 6.5, '#ffe898')
  b.ring('#78e8ff', 50, 44, 14, 14, 1)
}

/** Two at the gaming table, which stands before them. */
export const laiskak: ConeScene = (b) => {
  b.sky(['#180c24', '#361848', '#622868'])
  b.glow(50, 64, 44, 'rgba(255,212,112,0.48)')
  b.bust(look('ratio'), 34, 88, 54)
  b.bust(look('greplek'), 68, 90, 52)
  b.front()
  b.ell('#3c3848', 50, 114, 18, 12)
  for (let i = 0; i < 6; i++) b.ell('#e8edf8', ...polar(50, 114, (i * Math.PI) / 3, 8, 5), 2.4, 1.8)
  b.ell('#ffd868', 26, 44, 7, 7)
  b.ell('#58e8c8', 74, 40, 7, 7)
}
