// Pictures of cones as PNG data addresses of 160×224 pixels, by id. A cone that has none here is painted from its scene.

export const CONE_PIX: Record<string, string> = {}
