// The colours of the snow planet's rooms. Their ceilings are dark, so that the eye stays in the room.
import type { Tones } from '../../../art/tile-pen.ts'
import type { LandPalette } from '../../lands/kit.ts'

/**
 * The order of the three tones matters, since painters take them by position: base, lit, dark. The
 * hotel uses the same dark tone as its edge.
 */
const CEILING: Tones = ['#2a1e1a', '#3a2a24', '#1a1210']

/**
 * Every other room is spread from this palette, so a change here shows in each room that does not
 * set the field itself. None of them sets rock, road, rail, drop or night, so those are shared
 * throughout. The inside flag comes from here too, and it sends floors, roofs and fronts to the
 * indoor painters instead of the street ones.
 */
const hotel: LandPalette = {
  roof: CEILING,
  cap: null,
  face: ['#dccaa8', '#ecdcbc', '#b49c78'],
  trim: ['#f4e6c8', '#7a5434'],
  base: '#5a3a24',
  glass: ['#2a3a5a', '#7aa0c8'],
  lit: '#ffd690',
  frame: '#3a2618',
  door: ['#6a4228', '#8a5a36', '#3e2414'],
  rock: ['#3a2a24', '#4a3a30', '#2a1e1a'],
  rockCap: CEILING,
  ground: ['#d8d0c4', '#ece6dc', '#aaa094'],
  ground2: ['#9a6a40', '#b8844e', '#6a4628'],
  ground3: ['#2a7a7a', '#3a9a94', '#1a5252'],
  ground4: ['#e6e0d4', '#1e1e24', '#b8b0a2'],
  ground5: ['#8a2a2a', '#c89a4a', '#5a1a1a'],
  road: ['#d8d0c4', '#ece6dc', '#aaa094'],
  rail: ['#8a8070', '#c8b89a', '#3a3028'],
  drop: ['#1a1210', '#2a1e1a', '#0a0806'],
  lamp: '#ffc070',
  night: 0,
  edge: '#1a1210',
  tint: 'rgba(255,190,110,0.05)',
  storeys: 2,
  rockHouse: true,
  inside: true,
}

/** A room like the hotel's in other colours. */
const room = (ceiling: Tones, colours: Partial<LandPalette>): LandPalette => ({
  ...hotel,
  roof: ceiling,
  rockCap: ceiling,
  edge: ceiling[2],
  ...colours,
})

/**
 * The first argument does three jobs: it becomes the roof and the rockCap, and its third tone,
 * '#161211', becomes the edge. The lit and lamp colours are not named, so they stay the hotel's.
 */
const workshop = room(['#241f1e', '#38302c', '#161211'], {
  face: ['#8a6a50', '#a08064', '#64483a'],
  trim: ['#c8a070', '#4a3226'],
  base: '#3e2c24',
  glass: ['#2a3a52', '#6a8cb0'],
  frame: '#2c201a',
  door: ['#5a5e68', '#7c828e', '#383c46'],
  ground: ['#7c7470', '#908884', '#5e5754'],
  ground2: ['#84603e', '#9c764e', '#5c4029'],
  ground3: ['#4c5a72', '#62728c', '#36425a'],
  ground4: ['#a09890', '#3a3634', '#7c746e'],
  ground5: ['#5a3a78', '#b48ad0', '#3a2452'],
  tint: 'rgba(255,170,90,0.06)',
})

/**
 * The one room that sets its own storeys: three, where the others inherit the hotel's two.
 */
const fort = room(['#1c2436', '#2c3852', '#101624'], {
  face: ['#c4d0e0', '#d8e2ee', '#94a4bc'],
  trim: ['#f0e0b0', '#4a5c80'],
  base: '#2c3c5e',
  glass: ['#4a6a94', '#b4d4f0'],
  lit: '#ffffff',
  frame: '#2a3650',
  door: ['#2a4a84', '#4a6eac', '#182c54'],
  ground: ['#ccd4e0', '#e4eaf2', '#a0acc0'],
  ground2: ['#8a6a54', '#a48068', '#64483a'],
  ground3: ['#2a4a88', '#4a70b0', '#1a3060'],
  ground4: ['#e4eaf2', '#3a5078', '#b4c0d2'],
  ground5: ['#7a2430', '#d8b060', '#4c141e'],
  lamp: '#fff0c8',
  tint: 'rgba(200,220,255,0.05)',
  storeys: 3,
})

/**
 * The null tint has to be written out. Left away, the spread would bring back the hotel's warm
 * film and yellow the pale greens.
 */
const florist = room(['#26302c', '#384640', '#161e1a'], {
  face: ['#d4dcc8', '#e6ecdc', '#a4b094'],
  trim: ['#fbf6ea', '#5a7254'],
  base: '#4a6450',
  glass: ['#6a94b4', '#c8e4f4'],
  lit: '#ffffff',
  frame: '#3c5040',
  door: ['#5a8064', '#7aa284', '#3a5644'],
  ground: ['#c8ccc0', '#dee2d6', '#9ca294'],
  ground2: ['#b08c64', '#c8a47a', '#846444'],
  ground3: ['#8ab09a', '#a8c8b4', '#648a76'],
  ground4: ['#eef0e6', '#7aa08a', '#bcc4b4'],
  ground5: ['#c07a8c', '#f0c0c8', '#8c5060'],
  lamp: '#fff0c8',
  tint: null,
})

/**
 * The tint has the hotel's hue, only a little denser: 0.06 against 0.05. The lit colour is
 * inherited, and the lamp is set to that same '#ffd690', so both must be changed together to stay
 * alike.
 */
const clinic = room(['#241c1c', '#382c2a', '#141010'], {
  face: ['#b8c4b4', '#ccd6c6', '#8a9888'],
  trim: ['#ece8d8', '#5c6c60'],
  base: '#4c6058',
  glass: ['#3a2c28', '#8a6a50'],
  frame: '#3a443e',
  door: ['#8a9a90', '#aabab0', '#5c6c62'],
  ground: ['#c4c4b8', '#dadace', '#9a9a8e'],
  ground2: ['#94744e', '#ac8a60', '#6a5034'],
  ground3: ['#5a8a7c', '#78a898', '#3e665a'],
  ground4: ['#e4e4d8', '#86a498', '#b4b4a6'],
  ground5: ['#8a4a40', '#d09a7a', '#5c2c26'],
  lamp: '#ffd690',
  tint: 'rgba(255,190,110,0.06)',
})

/**
 * Lamp and lit panes share '#ffb050', and the tint of 0.08 is among the densest of the rooms.
 */
const club = room(['#1c1214', '#30201f', '#0e080a'], {
  face: ['#6e4034', '#865242', '#482822'],
  trim: ['#b88a54', '#3a2018'],
  base: '#2c1a18',
  glass: ['#1e1418', '#5a3a3c'],
  lit: '#ffb050',
  frame: '#241614',
  door: ['#5a3626', '#7c4e36', '#341e16'],
  ground: ['#6a5a54', '#7e6c64', '#4e403c'],
  ground2: ['#7c5434', '#966a44', '#543620'],
  ground3: ['#8a7658', '#a48e6c', '#665440'],
  ground4: ['#a8987c', '#4a2e28', '#7c6c56'],
  ground5: ['#74201e', '#d0883c', '#481210'],
  lamp: '#ffb050',
  tint: 'rgba(255,140,60,0.08)',
})

/**
 * Doors are the hotel's own, as no door is given. Neither is a lamp: the inherited '#ffc070'
 * equals the lit colour set here, so the two match only as long as the hotel's lamp stays as it
 * is.
 */
const grandhotel = room(['#20141c', '#34222c', '#120a10'], {
  face: ['#8a4a4c', '#a25e5c', '#603034'],
  trim: ['#e0b870', '#5a3224'],
  base: '#3c2226',
  glass: ['#241c30', '#6a5678'],
  lit: '#ffc070',
  frame: '#2e1a1a',
  ground: ['#a89484', '#c0ac9a', '#806e62'],
  ground2: ['#7a4c30', '#946240', '#52301e'],
  ground3: ['#3c3460', '#5a5084', '#282244'],
  ground4: ['#d8c4a4', '#4a2c34', '#a8947a'],
  ground5: ['#7a1e2e', '#d8a850', '#4c101c'],
  tint: 'rgba(255,170,90,0.08)',
})

/**
 * Glass, lit, door and ground2 come from the hotel. This is the only room that sets bare.
 */
const museum = room(['#211e28', '#35303e', '#131018'], {
  face: ['#a89a86', '#bcae98', '#7e705e'],
  trim: ['#e8d4a0', '#5a4a38'],
  base: '#463a30',
  frame: '#342a22',
  ground: ['#b4aca0', '#cac2b6', '#8c847a'],
  ground3: ['#7a4430', '#a4664a', '#52291c'],
  ground4: ['#dcd4c4', '#5a5048', '#aca496'],
  ground5: ['#3a4a6a', '#c8a86a', '#263248'],
  lamp: '#ffe0a0',
  tint: 'rgba(255,220,160,0.04)',
  bare: true,
})

/**
 * The tint is cool, yet lit panes keep the hotel's warm '#ffd690', because only the lamp is
 * replaced.
 */
const cable = room(['#1e2430', '#30394a', '#12161e'], {
  face: ['#7a8698', '#929eb0', '#566274'],
  trim: ['#c8d2de', '#3e4a5c'],
  base: '#36424f',
  glass: ['#5a82a8', '#c0dcf0'],
  frame: '#2c3642',
  door: ['#b8622e', '#dc8648', '#7c3c18'],
  ground: ['#98a2b0', '#aeb8c4', '#76808e'],
  ground2: ['#7a6650', '#927c62', '#564636'],
  ground3: ['#5c7088', '#7488a0', '#42546a'],
  ground4: ['#c0c8d2', '#48546a', '#949eac'],
  ground5: ['#a85a2c', '#f0b060', '#70381a'],
  lamp: '#fff0c8',
  tint: 'rgba(120,150,200,0.06)',
})

/**
 * The constants' names become the land names through the shorthand, so renaming one breaks the
 * maps that ask for it. A room that is not listed here cannot be reached through LANDS.
 */
export const INTERIORS = { hotel, workshop, fort, florist, clinic, club, grandhotel, museum, cable } as const
