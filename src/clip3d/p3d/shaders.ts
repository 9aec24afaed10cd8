// The one pair of programs that lights and finishes all that the 3-D clip shows.

/** Light is reckoned at every corner and runs across the triangles. */
export const VERTEX_SOURCE = `
precision highp float;
attribute vec3 position;
attribute vec3 normal;
attribute vec4 color;
attribute vec2 uv;
uniform mat4 viewProj;
uniform mat4 model;
uniform vec3 eye;
uniform vec3 sunDir;
uniform vec3 sunColor;
uniform vec3 ambTop;
uniform vec3 ambBottom;
uniform vec3 pointPos[2];
uniform vec3 pointColor[2];
uniform vec2 fogRange;
uniform vec3 tint;
uniform vec2 uvScroll;
varying vec4 vColor;
varying vec3 vAmbient;
varying vec3 vSun;
varying vec3 vWorld;
varying vec3 vUvFog;

vec3 lamp(vec3 place, vec3 light, vec3 at, vec3 n) {
  vec3 way = place - at;
  float far = length(way);
  return light * max(dot(n, way) / max(far, 0.001), 0.0) / (1.0 + 0.35 * far * far);
}

void main() {
  vec4 world = model * vec4(position, 1.0);
  vec3 n = normalize(mat3(model[0].xyz, model[1].xyz, model[2].xyz) * normal);
  vAmbient = ambBottom + (ambTop - ambBottom) * (n.y * 0.5 + 0.5)
    + lamp(pointPos[0], pointColor[0], world.xyz, n) + lamp(pointPos[1], pointColor[1], world.xyz, n);
  vSun = sunColor * max(dot(n, -sunDir), 0.0);
  vColor = vec4(color.rgb * tint, color.a);
  vWorld = world.xyz;
  float fog = clamp((length(world.xyz - eye) - fogRange.x) / max(fogRange.y - fogRange.x, 0.001), 0.0, 1.0);
  vUvFog = vec3(uv + uvScroll, fog);
  gl_Position = viewProj * world;
}`

/**
 * The steps run in a fixed order. A `flatColor` with alpha above 0 ends the work at once, without
 * light, fog or grade. Otherwise texels under half alpha are dropped, so cut-outs have hard edges.
 * The cookie dims the sun alone: a texel of 0.5 at strength 0.5 leaves 0.75 of it, and lamps and
 * ambient stay. `vColor.a` is no opacity but a share of own glow: at 1 the light cancels out and
 * the base colour shows as it is. Fog comes before the grade, so it is graded too. With `fx.y` at
 * 1 a corner keeps 1 - 0.5 * 1.6 = 0.2 of its colour.
 */
export const PIXEL_SOURCE = `
#ifdef GL_FRAGMENT_PRECISION_HIGH
precision highp float;
#else
precision mediump float;
#endif
varying vec4 vColor;
varying vec3 vAmbient;
varying vec3 vSun;
varying vec3 vWorld;
varying vec3 vUvFog;
uniform sampler2D surface;
uniform float textured;
uniform vec4 flatColor;
uniform float alpha;
uniform float fogOn;
uniform vec3 fogColor;
uniform sampler2D cookie;
uniform mat4 cookieMatrix;
uniform float cookieStrength;
uniform vec4 grade;
uniform mat3 colorM;
uniform vec3 colorAdd;
uniform vec3 fx;
uniform vec4 viewport;

void main() {
  if (flatColor.a > 0.0) {
    gl_FragColor = vec4(flatColor.rgb, flatColor.a * alpha);
    return;
  }
  vec3 base = vColor.rgb;
  if (textured > 0.5) {
    vec4 texel = texture2D(surface, vUvFog.xy);
    if (texel.a < 0.5) discard;
    base *= texel.rgb;
  }
  float open = 1.0;
  if (cookieStrength > 0.0) {
    vec2 at = (cookieMatrix * vec4(vWorld, 1.0)).xy * 0.5 + 0.5;
    open = 1.0 + (texture2D(cookie, at).r - 1.0) * cookieStrength;
  }
  vec3 light = vAmbient + vSun * open;
  vec3 c = base * (light + (1.0 - light) * vColor.a);
  c = mix(c, fogColor, vUvFog.z * fogOn);
  float grey = dot(c, vec3(0.3, 0.59, 0.11));
  c = (c + (grey - c) * grade.a) * grade.rgb;
  c = colorM * c + colorAdd;
  if (fx.x > 0.0) {
    vec2 cell = floor(gl_FragCoord.xy) + fx.z * 61.0;
    c += (fract(sin(dot(cell, vec2(12.9898, 78.233))) * 43758.5453) - 0.5) * fx.x;
  }
  if (fx.y > 0.0) {
    vec2 q = (gl_FragCoord.xy - viewport.xy) / viewport.zw - 0.5;
    c *= 1.0 - fx.y * dot(q, q) * 1.6;
  }
  gl_FragColor = vec4(c, alpha);
}`
