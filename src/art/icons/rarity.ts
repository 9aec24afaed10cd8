// The colours of rarities, and the cells that they back.

export const RARITY: Readonly<Record<number, string>> = { 1: '#8a8a9a', 2: '#4fae6a', 3: '#4a86d8', 4: '#a060e6', 5: '#e8b040' }

/** Dark and light end of a cell's gradient. */
export const RARITY_BG: Readonly<Record<number, readonly [dark: string, light: string]>> = {
  1: ['#3a3a44', '#6a6a78'],
  2: ['#1e4a30', '#3e8a58'],
  3: ['#1c3466', '#3a6ab8'],
  4: ['#3a2466', '#7a48c0'],
  5: ['#5a3a14', '#c8902e'],
}

/** Fills a cell with the colours of a rarity. */
export function rarityCell(c: CanvasRenderingContext2D, x: number, y: number, w: number, h: number, rarity: number): void {
  const known = RARITY[rarity] ? rarity : 1
  const gradient = c.createLinearGradient(x, y, x + w, y + h)
  gradient.addColorStop(0, RARITY_BG[known]![0])
  gradient.addColorStop(1, RARITY_BG[known]![1])
  c.fillStyle = gradient
  c.fillRect(x, y, w, h)
  c.fillStyle = 'rgba(255,255,255,0.08)'
  for (let dy = 0; dy < h; dy += 4) c.fillRect(x, y + dy, 1, 1)
  c.fillStyle = RARITY[known]!
  c.fillRect(x, y + h - 3, w, 3)
}
