// Draws meshes on one canvas with the graphics device.
import { context2d, memoryCanvas } from '../../art/canvas.ts'
import { workTime } from '../../art/work-time.ts'
import type {
  DrawOptions,
  Matrix,
  MeshHandle,
  RenderCamera,
  RenderEnv,
  Rgba,
  SlowPainter,
  TexturePainter,
  Vec3,
} from '../types.ts'
import { Builder, FLOATS_PER_VERTEX } from './builder.ts'
import { M4, V3 } from './math.ts'
import { PIXEL_SOURCE, VERTEX_SOURCE } from './shaders.ts'

/** A picture on the graphics device; one that was only described so far has no image yet. */
export interface Texture {
  image: WebGLTexture | null
}

export interface TextureOptions {
  /** The size when it isn't a square's. */
  height?: number
  nearest?: boolean
  /** Repeats its edge, not the whole picture. */
  clamp?: boolean
}

/** A part of the canvas, from its bottom left corner. */
export interface PassRect {
  x: number
  y: number
  w: number
  h: number
}

/** What each vertex holds: numbers and the byte at which they begin. */
const INPUTS = [
  { name: 'position', size: 3, offset: 0 },
  { name: 'normal', size: 3, offset: 12 },
  { name: 'color', size: 4, offset: 24 },
  { name: 'uv', size: 2, offset: 40 },
]
const STRIDE = FLOATS_PER_VERTEX * 4

/** Steps of making things in one go, for a clock that is too coarse to tell. One of painting counts for several. */
const MOST_STEPS = 8
const PAINTING = 4

const ONE: Vec3 = [1, 1, 1]
const BLACK: Vec3 = [0, 0, 0]
const PLAIN_GRADE: Rgba = [1, 1, 1, 0]
const OFF: Rgba = [0, 0, 0, 0]
const SAME_COLOURS = [1, 0, 0, 0, 1, 0, 0, 0, 1]
const NO_SCROLL = [0, 0] as const
const NO_LAMP = { pos: [0, -100, 0], color: BLACK } as const
const IN_PLACE = M4.ident()

export class Renderer {
  readonly canvas: HTMLCanvasElement
  readonly gl: WebGLRenderingContext
  /** Stands in wherever no texture is given. */
  readonly white: Texture
  /** Triangles drawn since the last `begin`. */
  polys = 0
  env: RenderEnv | null = null
  viewProj: Matrix = M4.ident()

  private readonly linked: WebGLProgram
  private at: Record<string, WebGLUniformLocation | null> | null = null
  /** Meshes and textures that were described and not made yet. */
  private readonly waiting = new Map<MeshHandle | Texture, Iterator<void>>()

  constructor(canvas: HTMLCanvasElement) {
    const settings = { antialias: false, stencil: true, alpha: false, preserveDrawingBuffer: true }
    const gl = (canvas.getContext('webgl', settings) ??
      canvas.getContext('experimental-webgl', settings)) as WebGLRenderingContext | null
    if (!gl) throw new Error('no 3-D context')
    this.canvas = canvas
    this.gl = gl
    this.linked = this.program(VERTEX_SOURCE, PIXEL_SOURCE)
    this.white = this.texture(4, (c, w, h) => {
      c.fillStyle = '#ffffff'
      c.fillRect(0, 0, w, h)
    })
    this.finish(this.white)
    gl.activeTexture(gl.TEXTURE1)
    gl.bindTexture(gl.TEXTURE_2D, this.white.image)
    gl.activeTexture(gl.TEXTURE0)
  }

  /** Compiles and links both stages. Whether that went well is asked at first use, so that the device can work meanwhile. */
  program(vertex: string, pixel: string): WebGLProgram {
    const { gl } = this
    const program = gl.createProgram()
    for (const [kind, source] of [
      [gl.VERTEX_SHADER, vertex],
      [gl.FRAGMENT_SHADER, pixel],
    ] as const) {
      const stage = gl.createShader(kind)
      if (!stage) throw new Error('the 3-D context is lost')
      gl.shaderSource(stage, source)
      gl.compileShader(stage)
      gl.attachShader(program, stage)
    }
    for (const [slot, { name }] of INPUTS.entries()) gl.bindAttribLocation(program, slot, name)
    gl.linkProgram(program)
    return program
  }

  /**
   * Uploads what a builder has collected. Given a function, it is built when it is drawn or its turn comes in `prepare`; a
   * generator pauses between its steps.
   */
  mesh(source: Builder | ((builder: Builder) => void | Generator<void>)): MeshHandle {
    const mesh: MeshHandle = { vbo: null, count: 0 }
    const upload = (builder: Builder): void => {
      const { gl } = this
      mesh.vbo = gl.createBuffer()
      mesh.count = builder.count
      gl.bindBuffer(gl.ARRAY_BUFFER, mesh.vbo)
      gl.bufferData(gl.ARRAY_BUFFER, new Float32Array(builder.data), gl.STATIC_DRAW)
    }
    if (source instanceof Builder) upload(source)
    else {
      const make = function* () {
        const builder = new Builder()
        // A short function may return the builder that it chained.
        const steps = source(builder) as object | undefined
        if (steps && Symbol.iterator in steps) yield* steps as Generator<void>
        yield
        upload(builder)
      }
      this.waiting.set(mesh, make())
    }
    return mesh
  }

  /**
   * A painted texture; it is painted when it is drawn or its turn comes in `prepare`. A painter that takes long is a
   * generator, which pauses between its steps.
   */
  texture(size: number, painter: TexturePainter | SlowPainter, options: TextureOptions = {}): Texture {
    const texture: Texture = { image: null }
    this.waiting.set(texture, this.painting(texture, size, painter, options))
    return texture
  }

  private *painting(
    texture: Texture,
    size: number,
    painter: TexturePainter | SlowPainter,
    { height = size, nearest, clamp }: TextureOptions,
  ): Generator<void> {
    const canvas = memoryCanvas(size, height)
    const c = context2d(canvas)
    for (const _ of painter(c, size, height) ?? []) {
      // Strokes are only noted down until somebody looks.
      c.getImageData(0, 0, 1, 1)
      yield
    }
    const { gl } = this
    texture.image = this.emptyImage(nearest, clamp)
    gl.pixelStorei(gl.UNPACK_FLIP_Y_WEBGL, true)
    gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, gl.RGBA, gl.UNSIGNED_BYTE, canvas)
  }

  /** An empty picture for `grab`. */
  frameTexture(nearest = false): Texture {
    return { image: this.emptyImage(nearest, true) }
  }

  private emptyImage(nearest = false, clamp = false): WebGLTexture | null {
    const { gl } = this
    const image = gl.createTexture()
    gl.bindTexture(gl.TEXTURE_2D, image)
    const filter = nearest ? gl.NEAREST : gl.LINEAR
    const wrap = clamp ? gl.CLAMP_TO_EDGE : gl.REPEAT
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MIN_FILTER, filter)
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MAG_FILTER, filter)
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_WRAP_S, wrap)
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_WRAP_T, wrap)
    return image
  }

  /** Makes one described mesh or texture. */
  private finish(thing: MeshHandle | Texture): void {
    while (!this.further(thing));
  }

  /** Takes the next step of making it; true once it is made. */
  private further(thing: MeshHandle | Texture): boolean {
    if (this.waiting.get(thing)?.next().done === false) return false
    this.waiting.delete(thing)
    return true
  }

  /** Makes described meshes and textures for about so many milliseconds; true once nothing is left to make. */
  prepare(budget: number): boolean {
    const end = workTime() + budget
    let steps = 0
    for (const thing of this.waiting.keys()) {
      for (let made = false; !made; ) {
        made = this.further(thing)
        steps += 'image' in thing ? PAINTING : 1
        if (steps >= MOST_STEPS || workTime() >= end) return false
      }
    }
    return this.compiled()
  }

  private compiled(): boolean {
    const { gl } = this
    const parallel = gl.getExtension('KHR_parallel_shader_compile')
    return this.at !== null || !parallel || gl.getProgramParameter(this.linked, parallel.COMPLETION_STATUS_KHR) !== false
  }

  /** Takes the program into use and finds its values. */
  private ready(): Record<string, WebGLUniformLocation | null> {
    if (this.at) return this.at
    const { gl, linked } = this
    if (!gl.getProgramParameter(linked, gl.LINK_STATUS)) {
      const logs = gl.getAttachedShaders(linked)?.map((stage) => gl.getShaderInfoLog(stage)) ?? []
      throw new Error(['the 3-D program failed', ...logs, gl.getProgramInfoLog(linked)].filter(Boolean).join('\n'))
    }
    gl.useProgram(linked)
    const at: Record<string, WebGLUniformLocation | null> = {}
    const count = gl.getProgramParameter(linked, gl.ACTIVE_UNIFORMS) as number
    for (let i = 0; i < count; i++) {
      const name = gl.getActiveUniform(linked, i)!.name.replace('[0]', '')
      at[name] = gl.getUniformLocation(linked, name)
    }
    gl.uniform1i(at.surface, 0)
    gl.uniform1i(at.cookie, 1)
    for (const slot of INPUTS.keys()) gl.enableVertexAttribArray(slot)
    this.at = at
    return at
  }

  /** Opens a frame, or a pass over a part of it; `keep` leaves the colours that are there. */
  begin(env: RenderEnv, camera: RenderCamera, rect?: PassRect | null, keep = false): void {
    const { gl } = this
    if (gl.isContextLost()) throw new Error('the 3-D context is lost')
    const at = this.ready()
    const { x, y, w, h } = rect ?? { x: 0, y: 0, w: this.canvas.width, h: this.canvas.height }
    const [fogR, fogG, fogB] = env.fogColor
    gl.viewport(x, y, w, h)
    gl.clearColor(fogR, fogG, fogB, 1)
    gl.clearStencil(0)
    if (rect) {
      gl.enable(gl.SCISSOR_TEST)
      gl.scissor(x, y, w, h)
    }
    gl.clear(gl.DEPTH_BUFFER_BIT | gl.STENCIL_BUFFER_BIT | (keep ? 0 : gl.COLOR_BUFFER_BIT))
    gl.disable(gl.SCISSOR_TEST)
    gl.enable(gl.DEPTH_TEST)
    gl.depthFunc(gl.LEQUAL)
    gl.disable(gl.CULL_FACE)

    const proj = camera.proj ?? M4.perspective(camera.fov || 45, w / h, camera.near || 0.05, camera.far || 80)
    const view = camera.view ?? M4.lookAt(camera.eye ?? BLACK, camera.at ?? BLACK, camera.up)
    this.viewProj = M4.mul(proj, view)
    gl.uniformMatrix4fv(at.viewProj, false, this.viewProj)
    gl.uniform3fv(at.eye, camera.eye ?? BLACK)
    gl.uniform3fv(at.sunDir, V3.norm(env.sunDir))
    gl.uniform3fv(at.sunColor, env.sunColor)
    gl.uniform3fv(at.ambTop, env.ambTop)
    gl.uniform3fv(at.ambBottom, env.ambBottom)
    const lamps = [env.points?.[0] ?? NO_LAMP, env.points?.[1] ?? NO_LAMP]
    gl.uniform3fv(
      at.pointPos,
      lamps.flatMap(({ pos }) => pos),
    )
    gl.uniform3fv(
      at.pointColor,
      lamps.flatMap(({ color }) => color),
    )
    gl.uniform2f(at.fogRange, env.fogNear, env.fogFar)
    gl.uniform3f(at.fogColor, fogR, fogG, fogB)
    gl.uniform4fv(at.grade, camera.grade ?? env.grade ?? PLAIN_GRADE)
    gl.uniformMatrix3fv(at.colorM, false, camera.colorM ?? SAME_COLOURS)
    gl.uniform3fv(at.colorAdd, camera.colorAdd ?? BLACK)
    gl.uniform3f(at.fx, camera.fx?.grain ?? 0, camera.fx?.vignette ?? 0, camera.fx?.time ?? 0)
    gl.uniform4f(at.viewport, x, y, w, h)
    if (env.cookie) {
      if (!env.cookie.texture.image) this.finish(env.cookie.texture)
      gl.activeTexture(gl.TEXTURE1)
      gl.bindTexture(gl.TEXTURE_2D, env.cookie.texture.image)
      gl.activeTexture(gl.TEXTURE0)
      gl.uniformMatrix4fv(at.cookieMatrix, false, env.cookie.matrix)
    }
    gl.uniform1f(at.cookieStrength, env.cookie?.strength ?? 0)
    this.env = env
    this.polys = 0
  }

  draw(mesh: MeshHandle | null | undefined, model: Matrix = IN_PLACE, options: DrawOptions = {}): void {
    if (!mesh) return
    if (!mesh.vbo) this.finish(mesh)
    if (!mesh.count) return
    const { texture, blend, additive, shadow } = options
    if (texture && !texture.image) this.finish(texture)
    const { gl } = this
    const at = this.ready()
    gl.bindBuffer(gl.ARRAY_BUFFER, mesh.vbo)
    for (let slot = 0; slot < INPUTS.length; slot++) {
      gl.vertexAttribPointer(slot, INPUTS[slot].size, gl.FLOAT, false, STRIDE, INPUTS[slot].offset)
    }
    gl.uniformMatrix4fv(at.model, false, model)
    gl.uniform3fv(at.tint, options.tint ?? ONE)
    gl.uniform2fv(at.uvScroll, options.uvScroll ?? NO_SCROLL)
    gl.bindTexture(gl.TEXTURE_2D, (texture ?? this.white).image)
    gl.uniform1f(at.textured, texture ? 1 : 0)
    gl.uniform4fv(at.flatColor, options.flat ?? OFF)
    gl.uniform1f(at.alpha, options.alpha ?? 1)
    gl.uniform1f(at.fogOn, options.noFog ? 0 : 1)
    const cookieOff = options.noCookie && this.env?.cookie
    if (cookieOff) gl.uniform1f(at.cookieStrength, 0)
    if (additive || blend) {
      gl.enable(gl.BLEND)
      gl.blendFunc(gl.SRC_ALPHA, additive ? gl.ONE : gl.ONE_MINUS_SRC_ALPHA)
      gl.depthMask(false)
    }
    if (shadow) {
      gl.enable(gl.STENCIL_TEST)
      gl.stencilFunc(gl.EQUAL, 0, 255)
      gl.stencilOp(gl.KEEP, gl.KEEP, gl.INCR)
      gl.enable(gl.POLYGON_OFFSET_FILL)
      gl.polygonOffset(-2, -2)
    }
    gl.drawArrays(gl.TRIANGLES, 0, mesh.count)
    if (shadow) {
      gl.disable(gl.STENCIL_TEST)
      gl.disable(gl.POLYGON_OFFSET_FILL)
    }
    if (additive || blend) {
      gl.disable(gl.BLEND)
      gl.depthMask(true)
    }
    if (cookieOff) gl.uniform1f(at.cookieStrength, cookieOff.strength)
    this.polys += mesh.count / 3
  }

  clear([r, g, b]: readonly number[]): void {
    const { gl, canvas } = this
    gl.viewport(0, 0, canvas.width, canvas.height)
    gl.clearColor(r, g, b, 1)
    gl.clearStencil(0)
    gl.clear(gl.COLOR_BUFFER_BIT | gl.DEPTH_BUFFER_BIT | gl.STENCIL_BUFFER_BIT)
  }

  /** Copies a part of the frame into a picture of `frameTexture`. */
  grab(texture: Texture, x: number, y: number, w: number, h: number): void {
    const { gl } = this
    gl.bindTexture(gl.TEXTURE_2D, texture.image)
    gl.copyTexImage2D(gl.TEXTURE_2D, 0, gl.RGB, x, y, w, h, 0)
  }

  /** Gives the device back with all that was made on it. */
  dispose(): void {
    this.waiting.clear()
    this.gl.getExtension('WEBGL_lose_context')?.loseContext()
  }
}

/** Projects a pattern of light along `dir` over a square around `center`, `half` to each side. */
export function cookieMatrix(dir: Vec3, center: Vec3, half: number): Matrix {
  const d = V3.norm(dir)
  const eye = V3.sub(center, V3.mul(d, 30))
  return M4.mul(M4.ortho(half, 60), M4.lookAt(eye, center, Math.abs(d[1]) > 0.95 ? [0, 0, 1] : [0, 1, 0]))
}
