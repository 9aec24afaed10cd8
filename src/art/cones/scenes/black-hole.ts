// A black hole winds the sky into itself, above eclipsed planets.
import { hash } from '../../../core/math.ts'
import type { ConeBrush, ConeScene } from '../brush.ts'
import { each, trace } from '../curves.ts'
import { polar } from '../pens.ts'

const BLUES = ['#121a3e', '#18244e', '#1e2e62', '#263a78', '#30488e', '#3e58a2', '#22346c', '#5a70b0']

export const blackHole: ConeScene = (b) => {
  b.sky(['#080c20', '#0c1430', '#0a1028'])
  b.specks(120, 61, 0.6, (i) => (i % 5 ? '#2a3a6a' : '#c8d4f0'))
  whirl(b)
  hole(b)

  b.front()
  farPlanets(b)
  ringedGiant(b)
  eclipses(b)
}

function whirl(b: ConeBrush): void {
  const strand = (start: number, spin: number, from: number): number[] =>
    trace(40, (t) => {
      const radius = from * (1 - t) + 17 * t
      return polar(50, 30, 2 * Math.PI * start + t * spin, 0.92 * radius, 1.28 * radius)
    })
  for (let i = 0; i < 40; i++) {
    b.line(BLUES[i % 8]!, strand(hash(i, 63, 1), 2.4 + 1.4 * hash(i, 63, 3), 60 + 50 * hash(i, 63, 4)), 2 + 4 * hash(i, 63, 2))
  }
  for (let i = 0; i < 7; i++) {
    b.line(i % 2 ? '#c8ccd8' : '#7a88b4', strand(hash(i, 65, 1), 2.2 + hash(i, 65, 2), 40 + 30 * hash(i, 65, 3)), 0.6)
  }
}

function hole(b: ConeBrush): void {
  b.ell('#e8e4d8', 50, 30, 18.4, 20.24)
  b.ell('#4a5488', 50.8, 29.4, 17.4, 19.14)
  b.ell('#020308', 51.4, 29.6, 16.2, 17.82)

  // A dim world that is falling in.
  b.ell('#221c28', 46, 40, 7, 6)
  b.ell('#5a4a58', 45, 39, 5, 4)
  b.ell('#8a7482', 44, 38, 2.4, 1.8)
  for (let i = 0; i < 11; i++) b.rect('#fffaf0', ...polar(49.5, 29.5, Math.PI * (0.3 + 0.08 * i), 17.6, 19.36), 1.4, 0.8)
}

function planet(b: ConeBrush, x: number, y: number, r: number, body: string, cap: string, rim: string): void {
  b.ell(rim, x, y, r + 0.6, 0.96 * r + 0.6)
  b.ell(body, x, y, r, 0.96 * r)
  b.ell(cap, x - 0.3 * r, y - 0.3 * r, 0.55 * r, 0.5 * r)
}

function farPlanets(b: ConeBrush): void {
  planet(b, 14, 10, 9, '#26345e', '#3c5088', '#4a64b0')
  b.ell('#6a8ae0', 86, 38, 7, 7)
  planet(b, 86, 38, 5.6, '#b8d4f8', '#f0f8ff', '#8aa8e8')
  b.ell('#c8e0ff', 10, 52, 2, 2)
  b.ell('#ffffff', 10, 52, 1, 1)
  b.ell('#e8f0ff', 56, 8, 1.6, 1.2)
}

function ringedGiant(b: ConeBrush): void {
  b.ell('#e0a840', 6, 96, 21, 20)
  b.ell('#f4d070', 9, 95, 18, 17)
  planet(b, 2, 98, 20, '#6a4222', '#9a6a34', '#3a2412')
  for (let i = 0; i < 5; i++) {
    const band = [20 + 2 * i, 84 + 3 * i, 28 + 2 * i, 86 + 2.6 * i, 34 + 1.6 * i, 92 + 2 * i]
    b.line(i % 2 ? '#f4d070' : '#d89a38', band, 0.8)
  }
  planet(b, 38, 104, 6, '#1e2440', '#323c60', '#6a74a8')
  for (const [x, y] of each([30, 116, 26, 124, 22, 130], 2)) b.ell('#8a94b8', x, y, 1.6, 2.6)
}

function eclipses(b: ConeBrush): void {
  b.ell('#e0a840', 98, 94, 11, 10.6)
  planet(b, 100, 96, 10, '#0e1020', '#1a1e34', '#3a2a14')
  b.ell('#c8902c', 78, 129, 30, 29)
  b.ell('#f0c860', 76, 127, 28, 27)
  planet(b, 80, 132, 28, '#0c0e1c', '#161a30', '#3a2a14')
  for (let i = 0; i < 6; i++) {
    const angle = Math.PI * (1.1 + 0.07 * i)
    b.line(i % 2 ? '#fce08a' : '#e0a840', [...polar(80, 132, angle, 29, 28), ...polar(78, 128, angle, 33, 31)], 1)
  }
  b.ell('#c8d8ff', 70, 122, 2.2, 3.6)
  b.ell('#ffffff', 70, 121, 1, 1.8)
  b.poly('#e8ecf8', [2, 138, 10, 128, 6, 138])
}
