// Curves written as text: M, L, Q, C and Z with absolute coordinates.

/** The points of a curve, `per` of them on every bent piece: x0, y0, x1, y1, … */
export function sample(d: string, per = 12): number[] {
  const tokens = d.match(/[MLQCZ]|-?\d*\.?\d+/g) ?? []
  const points: number[] = []
  let [x, y] = [0, 0]
  let command = 'M'
  for (let i = 0; i < tokens.length; ) {
    if (/[MLQCZ]/.test(tokens[i]!)) command = tokens[i++]!
    if (command === 'Z') continue
    const count = { M: 2, L: 2, Q: 4, C: 6 }[command]!
    const bend = [x, y, ...tokens.slice(i, i + count).map(Number)]
    i += count
    if (count === 2) points.push(bend[2]!, bend[3]!)
    else for (let j = 1; j <= per; j++) points.push(at(bend, 0, j / per), at(bend, 1, j / per))
    ;[x, y] = bend.slice(-2) as [number, number]
  }
  return points
}

/** One coordinate (0 or 1) of a Bézier curve through `bend` at `u`. */
function at(bend: readonly number[], axis: number, u: number): number {
  let row = bend.filter((_, i) => i % 2 === axis)
  while (row.length > 1) row = row.slice(1).map((v, i) => row[i]! + (v - row[i]!) * u)
  return row[0]!
}
