// Draws the whole page into a picture: a copy of its document with the style of each element written into it, shown as an image.
import { blank, copyOf } from './encode.ts'

const MAX_ELEMENTS = 20_000
const SKIP_TAGS = new Set(['SCRIPT', 'STYLE', 'LINK', 'META', 'NOSCRIPT', 'TEMPLATE', 'TITLE', 'HEAD'])
const SKIP_PROPS =
  /^(animation|transition|cursor|will-change|pointer-events|user-select|-webkit-user-select|caret-color|scroll-|overscroll|touch-action)/
const FRAMES = new Set(['IFRAME', 'FRAME', 'OBJECT', 'EMBED'])
const XHTML = 'http://www.w3.org/1999/xhtml'

type Styles = ReadonlyMap<string, string>

/** What an element of each tag looks like on a page without a style sheet. */
interface Defaults {
  of(tag: string): Styles
  remove(): void
}

/**
 * The styles are read in an empty frame of its own, where the page's style sheets don't reach. It
 * is invisible but not `display:none`, so that it still has a layout to compute from. The caller
 * must call `remove` when the copying is over, even after a failure.
 */
function createDefaults(): Defaults {
  const frame = document.createElement('iframe')
  frame.style.cssText = 'position:absolute;width:1px;height:1px;border:0;visibility:hidden'
  // Beside the body, which is about to be copied.
  document.documentElement.append(frame)
  const page = frame.contentDocument!
  const known = new Map<string, Styles>()
  return {
    of(tag) {
      let styles = known.get(tag)
      if (!styles) {
        const element = page.createElement(tag)
        // The element must be in the document while its style is read: a detached one computes to
        // empty values. The values are copied into a map, because the computed style is live and
        // changes once the element is removed.
        page.body.append(element)
        const computed = frame.contentWindow!.getComputedStyle(element)
        styles = new Map([...computed].map((name) => [name, computed.getPropertyValue(name)]))
        element.remove()
        known.set(tag, styles)
      }
      return styles
    },
    remove: () => frame.remove(),
  }
}

/**
 * Writes the properties that differ from the bare tag's: a `div` computed as `display:block` adds
 * nothing for it, one computed as `display:flex` adds `display:flex;`.
 */
function styleText(style: CSSStyleDeclaration, defaults: Styles): string {
  let text = ''
  for (const name of style) {
    const value = style.getPropertyValue(name)
    if (!SKIP_PROPS.test(name) && value !== defaults.get(name)) text += `${name}:${value};`
  }
  return text
}

/** Copying them takes long: what is too much is known before. */
function countElements(): void {
  const seen = (node: Node): number => {
    // Rejecting, unlike skipping, leaves out the whole subtree, so what lies inside a hidden
    // element isn't counted, just as `cloneTree` doesn't copy it. SVG tag names come in lower
    // case, hence `toUpperCase`.
    if (SKIP_TAGS.has((node as Element).tagName.toUpperCase())) return NodeFilter.FILTER_REJECT
    return getComputedStyle(node as Element).display === 'none' ? NodeFilter.FILTER_REJECT : NodeFilter.FILTER_ACCEPT
  }
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_ELEMENT, seen)
  // The body itself is the walker's root and isn't counted; the 20,000th visible element below it
  // throws.
  for (let n = 1; walker.nextNode(); n++) if (n >= MAX_ELEMENTS) throw new Error('too many elements')
}

/** One drawing of the page. */
class PageCopy {
  /** Styles of the parts that no element stands for. */
  readonly rules: string[] = []
  /**
   * Numbers the class names that tie a rule to its element, so no two elements share one.
   */
  private pseudos = 0

  constructor(
    private readonly canvases: ReadonlyMap<Element, HTMLCanvasElement>,
    private readonly defaults: Defaults,
  ) {}

  /** Nothing for what isn't seen. */
  cloneTree(node: Node): Node | undefined {
    if (node instanceof Text) return document.createTextNode(node.data)
    if (!(node instanceof Element) || SKIP_TAGS.has(node.tagName.toUpperCase())) return undefined
    const style = getComputedStyle(node)
    if (style.display === 'none') return undefined
    if (FRAMES.has(node.tagName)) return placeholder(node, style)
    if (node instanceof SVGElement) {
      // Copied deep, so `cloneTree` doesn't visit what is inside: the computed style is written on
      // the root alone.
      const copy = node.cloneNode(true) as SVGElement
      copy.setAttribute('style', styleText(style, this.defaults.of('span')))
      return copy
    }
    // A cloned canvas would be blank and a video would not play in the picture, so each becomes an
    // image with its current content in its address.
    if (node instanceof HTMLCanvasElement || node instanceof HTMLVideoElement || node instanceof HTMLImageElement) {
      const image = document.createElement('img')
      image.src = this.pictureOf(node)
      image.setAttribute('style', styleText(style, this.defaults.of(node instanceof HTMLImageElement ? 'img' : 'canvas')))
      return image
    }
    return this.cloneElement(node, style)
  }

  /** Empty for what can't be read. */
  private pictureOf(node: HTMLCanvasElement | HTMLVideoElement | HTMLImageElement): string {
    try {
      // A canvas is read from the copies made beforehand; one missing from the map gives an empty
      // address. `toDataURL` throws for a picture tainted by another origin, which ends in the
      // `catch`.
      if (node instanceof HTMLCanvasElement) return this.canvases.get(node)?.toDataURL('image/png') ?? ''
      const video = node instanceof HTMLVideoElement
      const [w, h] = video ? [node.videoWidth, node.videoHeight] : [node.naturalWidth, node.naturalHeight]
      // A size of zero means that nothing has loaded yet.
      if (!w || !h) return ''
      const c = blank(w, h)
      c.drawImage(node, 0, 0, w, h)
      return video ? c.canvas.toDataURL('image/jpeg', 0.85) : c.canvas.toDataURL('image/png')
    } catch {
      return ''
    }
  }

  private cloneElement(node: Element, style: CSSStyleDeclaration): Element {
    // A shallow clone: the children are added below through `cloneTree`, so that the hidden ones
    // stay out.
    const copy = node.cloneNode(false) as Element
    copy.removeAttribute('style')
    // Nothing in the copy may act.
    for (const name of copy.getAttributeNames()) if (name.startsWith('on')) copy.removeAttribute(name)
    if (node instanceof HTMLInputElement) copyInput(node, copy)
    copy.setAttribute('style', styleText(style, this.defaults.of(node.tagName)))
    for (const part of ['::before', '::after']) this.clonePseudo(node, copy, part)
    if (node instanceof HTMLTextAreaElement) {
      // What was typed lives in `value`, not in the child nodes. Returning here keeps the original
      // text from being added a second time.
      copy.textContent = node.value
      return copy
    }
    if (node instanceof HTMLSelectElement) {
      // The current choice is a property that cloning and serializing would lose, so it is written
      // as an attribute on fresh options.
      for (const { text, selected } of node.options) {
        const option = document.createElement('option')
        option.textContent = text
        if (selected) option.setAttribute('selected', '')
        copy.append(option)
      }
      return copy
    }
    let into = copy
    // A scroll position can't be written into markup. The children go into a shifted wrapper
    // instead: with `scrollTop` 120 it gets `top:-120px`.
    if (node.scrollTop || node.scrollLeft) {
      const inner = document.createElement('div')
      inner.style.cssText = `position:relative;top:${-node.scrollTop}px;left:${-node.scrollLeft}px`
      copy.append(inner)
      into = inner
    }
    for (const child of node.childNodes) {
      const cloned = this.cloneTree(child)
      if (cloned) into.append(cloned)
    }
    return copy
  }

  /**
   * A pseudo-element can't carry a `style` attribute, so the copy gets a class and the style goes
   * into `rules`. `pageBox` may therefore read `rules` only after `cloneTree` is done.
   */
  private clonePseudo(node: Element, copy: Element, part: string): void {
    const style = getComputedStyle(node, part)
    const content = style.getPropertyValue('content')
    if (!content || content === 'none' || content === 'normal') return
    const name = `bshot-p${++this.pseudos}`
    copy.classList.add(name)
    this.rules.push(`.${name}${part}{${styleText(style, this.defaults.of('span'))}content:${content}}`)
  }
}

/**
 * Serializing writes attributes, not live properties, so the present state is put into them. A
 * password becomes one dot for each character, which also overwrites a `value` attribute that the
 * clone brought along.
 */
function copyInput(node: HTMLInputElement, copy: Element): void {
  if (node.type === 'checkbox' || node.type === 'radio') copy.toggleAttribute('checked', node.checked)
  else copy.setAttribute('value', node.type === 'password' ? '•'.repeat(node.value.length) : node.value)
}

function placeholder(node: Element, { display, position, left, top }: CSSStyleDeclaration): Element {
  const { width, height } = node.getBoundingClientRect()
  const box = document.createElement('div')
  // An inline box ignores width and height, so it becomes `inline-block` to keep the measured
  // size.
  box.style.cssText = `display:${display === 'inline' ? 'inline-block' : display};width:${width}px;height:${height}px;background:#c0c0c0;color:#000;font:11px sans-serif;overflow:hidden`
  if (position !== 'static') Object.assign(box.style, { position, left, top })
  box.textContent = node.tagName.toLowerCase()
  return box
}

/** By address, for the whole run. */
const fetched = new Map<string, Promise<string>>()

const dataAddress = (blob: Blob): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(blob)
  })

/**
 * The promise is kept rather than its result, so calls made meanwhile share one request. It never
 * rejects: a bad answer, an error or ten seconds of waiting gives an empty string, and that is
 * kept too, so the address isn't tried again.
 */
function contentOf(address: string): Promise<string> {
  let content = fetched.get(address)
  if (!content) {
    content = fetch(address, { signal: AbortSignal.timeout(10_000) })
      .then((answer) => (answer.ok ? answer.blob().then(dataAddress) : ''))
      .catch(() => '')
    fetched.set(address, content)
  }
  return content
}

/**
 * Runs over serialized markup, where quotes in attributes are `&quot;` and an ampersand is
 * `&amp;`. From `url(&quot;/a.png?x=1&amp;y=2&quot;)` it takes `/a.png?x=1&amp;y=2`, which `plain`
 * turns into `/a.png?x=1&y=2` for fetching. Addresses that begin with `data:` or `#` need no
 * loading and are passed over.
 */
const ADDRESS = /url\((?:"|&quot;|')?((?!data:|#)[^"')&]+(?:&amp;[^"')&]+)*)(?:"|&quot;|')?\)/g

/** An image may load nothing from outside: what styles name is put into it. */
async function withContents(markup: string): Promise<string> {
  const plain = (address: string): string => address.replaceAll('&amp;', '&')
  const addresses = new Set([...markup.matchAll(ADDRESS)].map(([, address]) => plain(address)))
  const contents = new Map(await Promise.all([...addresses].map(async (at) => [at, await contentOf(at)] as const)))
  return markup.replace(ADDRESS, (_, address: string) => `url(${contents.get(plain(address)) ?? ''})`)
}

function copyCanvases(): Map<Element, HTMLCanvasElement> {
  const copies = new Map<Element, HTMLCanvasElement>()
  for (const canvas of document.querySelectorAll('canvas')) {
    // `drawImage` throws for a canvas without width or height.
    if (!canvas.width || !canvas.height) continue
    try {
      copies.set(canvas, copyOf(canvas).canvas)
    } catch {
      // It refuses, and is left out.
    }
  }
  return copies
}

function pageBox(w: number, h: number): Element {
  // Counted first, so that a page that is too large fails before the frame and the canvas copies
  // are made.
  countElements()
  const defaults = createDefaults()
  try {
    const page = new PageCopy(copyCanvases(), defaults)
    const body = page.cloneTree(document.body)
    const box = document.createElement('div')
    box.setAttribute('xmlns', XHTML)
    const { backgroundColor } = getComputedStyle(document.documentElement)
    box.style.cssText = `width:${w}px;height:${h}px;overflow:hidden;position:relative;background:${backgroundColor}`
    const sheet = document.createElement('style')
    sheet.textContent = page.rules.join('\n')
    box.append(sheet)
    if (body instanceof HTMLElement) {
      // Moves the body by the window's scroll, so that the part in view falls into the box, which
      // cuts off the rest.
      Object.assign(body.style, { margin: '0', position: 'relative', top: `${-scrollY}px`, left: `${-scrollX}px` })
      box.append(body)
    }
    return box
  } finally {
    defaults.remove()
  }
}

/**
 * Builds the markup, puts the outside contents into it, loads it as an SVG image and paints that
 * on a canvas of the window's size. Failures reject; `take` in `shot.ts` turns them into an error
 * text.
 */
export async function composeDom(): Promise<HTMLCanvasElement> {
  const [w, h] = [innerWidth, innerHeight]
  await new Promise((resolve) => requestAnimationFrame(resolve))
  const markup = await withContents(new XMLSerializer().serializeToString(pageBox(w, h)))
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}"><foreignObject x="0" y="0" width="100%" height="100%">${markup}</foreignObject></svg>`
  const image = new Image()
  await new Promise((resolve, reject) => {
    image.onload = resolve
    image.onerror = () => reject(new Error('page image failed to render'))
    // Encoded because a bare `#` in the markup, as in a colour, would end the data address.
    image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`
  })
  const picture = blank(w, h)
  picture.drawImage(image, 0, 0)
  return picture.canvas
}
