// What the clip's creatures are coloured with.

export const TAD = {
  body: 0x50516a,
  belly: 0x3c3c50,
  top: 0x6c6c88,
  shine: 0xf0e2f4,
  finTop: 0xcdb6dc,
  finEdge: 0xe8d8f0,
  finLow: 0x6c6a86,
  ink: 0x15141c,
}

export const CAT = { fur: 0x3a282a, ear: 0x5c3a3c, eye: 0xf6d63a, mark: 0xd02c38, wingBone: 0x2c2226 }

export const FROGS = {
  pink: { body: 0xe07478, shade: 0xc25a62, belly: 0xf8e4e2, iris: 0xf2b050, lid: 0xc8606a, tongue: 0xf08890 },
  green: { body: 0x9ed4b0, shade: 0x78b494, belly: 0xf4f2e6, iris: 0xeef2a4, lid: 0x84bc9c, tongue: 0xec8088 },
}
