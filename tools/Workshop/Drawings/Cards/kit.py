"""Drawing by program: forms with their shade, the Wumble in any pose, letters, ready drawings.

Light always comes from the top left. `put` turns things and turns their shade back.
"""
import json
import math
import re
from pathlib import Path

HERE = Path(__file__).parent
ART = HERE.parents[3] / "content" / "art"

# base, shade, light
TOMATO = ("#F2604F", "#D3433F", "#FF8E78")
TANGERINE = ("#FF9A3C", "#E87722", "#FFBE70")
SUNNY = ("#FFCB3D", "#F0A422", "#FFE486")
LEAF = ("#6FC05B", "#489C4F", "#A2DC80")
LAGOON = ("#3EBFB0", "#23968F", "#86E0CE")
SKY = ("#58B5F0", "#348DD3", "#9AD8FB")
PLUM = ("#8F70D9", "#6C50B8", "#B9A2F0")
ROSE = ("#FF8FB0", "#E5688F", "#FFBDD0")
HONEY = ("#EDAA66", "#CF8346", "#FFD6A3")
COCOA = ("#A5694A", "#804A36", "#CC9670")
CREAM = ("#FFF6E6", "#F1DCC0", "#FFFFFF")
STEEL = ("#B7C6E0", "#8A9CC4", "#DCE6F5")
NIGHT = ("#54409E", "#3F2E80", "#7A62C9")
INK = "#3B2A4A"

BELLY = {TANGERINE: "#FFEBC4", LAGOON: "#FFF0CF", PLUM: "#F3DDF3", ROSE: "#FFE9DC", SKY: "#FFF3D6",
         TOMATO: "#FFE3C8", SUNNY: "#FFF6DC", LEAF: "#FFF6D2"}

_FAR = "M-900-900H2800V2800H-900Z"


class _State:
    """What belongs to the file being drawn: its ids, and how far the pen is turned."""
    count = 0
    angle = 0.0


def begin():
    _State.count = 0
    _State.angle = 0.0


def new_id():
    _State.count += 1
    return f"p{_State.count}"


def n(value):
    return f"{value:.2f}".rstrip("0").rstrip(".")


def turned_back(dx, dy, angle=None):
    a = math.radians(-(_State.angle if angle is None else angle))
    return dx * math.cos(a) - dy * math.sin(a), dx * math.sin(a) + dy * math.cos(a)


# Outlines

def rr(x, y, w, h, r):
    r = min(r, w / 2, h / 2)
    return (f"M{n(x + r)} {n(y)}H{n(x + w - r)}A{n(r)} {n(r)} 0 0 1 {n(x + w)} {n(y + r)}V{n(y + h - r)}"
            f"A{n(r)} {n(r)} 0 0 1 {n(x + w - r)} {n(y + h)}H{n(x + r)}A{n(r)} {n(r)} 0 0 1 {n(x)} {n(y + h - r)}"
            f"V{n(y + r)}A{n(r)} {n(r)} 0 0 1 {n(x + r)} {n(y)}Z")


def ell(cx, cy, rx, ry=None):
    ry = rx if ry is None else ry
    return f"M{n(cx - rx)} {n(cy)}A{n(rx)} {n(ry)} 0 1 1 {n(cx + rx)} {n(cy)}A{n(rx)} {n(ry)} 0 1 1 {n(cx - rx)} {n(cy)}Z"


def poly(points, r=10):
    """A polygon with round corners; a point may bring its own radius as third value."""
    out = []
    count = len(points)
    for i, p in enumerate(points):
        a, b = points[i - 1], points[(i + 1) % count]
        radius = p[2] if len(p) > 2 else r
        def toward(q):
            length = math.hypot(q[0] - p[0], q[1] - p[1])
            t = min(radius, length * 0.48) / length
            return p[0] + (q[0] - p[0]) * t, p[1] + (q[1] - p[1]) * t
        s, e = toward(a), toward(b)
        out.append(f"{'L' if out else 'M'}{n(s[0])} {n(s[1])}Q{n(p[0])} {n(p[1])} {n(e[0])} {n(e[1])}")
    return "".join(out) + "Z"


def regular(sides, cx, cy, r, turn=-90, inner=None, corner=10):
    """A regular polygon, or with `inner` a star."""
    steps = sides * (2 if inner else 1)
    pts = []
    for i in range(steps):
        radius = inner if inner and i % 2 else r
        a = math.radians(turn + 360 * i / steps)
        pts.append((cx + radius * math.cos(a), cy + radius * math.sin(a)))
    return poly(pts, corner)


# Forms

def form(d, colour, shade=(-7, -8), glow=0.8, inner=""):
    """A closed form: base, soft glow, crescent of shade. `inner` is painted on it, beneath the shade."""
    if isinstance(colour, str):
        return f'<path d="{d}" fill="{colour}"/>'
    base, dark, light = colour
    clip = new_id()
    dx, dy = turned_back(*shade)
    out = [f'<clipPath id="{clip}"><path d="{d}"/></clipPath><path d="{d}" fill="{base}"/><g clip-path="url(#{clip})">']
    if glow:
        out.append(f'<radialGradient id="{clip}g" cx="0.3" cy="0.2" r="0.6"><stop offset="0" stop-color="{light}" '
                   f'stop-opacity="{glow}"/><stop offset="1" stop-color="{light}" stop-opacity="0"/></radialGradient>'
                   f'<path d="{d}" fill="url(#{clip}g)"/>')
    out.append(inner)
    if shade != (0, 0):
        out.append(f'<path transform="translate({n(dx)} {n(dy)})" fill="{dark}" fill-rule="evenodd" d="{_FAR}{d}"/>')
    out.append("</g>\n")
    return "".join(out)


def banded(d, bands, shade=(-7, -8)):
    """A form of several colours: `bands` are (outline, colour); inside the crescent they show their own shade."""
    clip, dark = new_id(), new_id()
    dx, dy = turned_back(*shade)
    return (f'<clipPath id="{clip}"><path d="{d}"/></clipPath><clipPath id="{dark}"><path transform="translate({n(dx)} {n(dy)})" '
            f'clip-rule="evenodd" d="{_FAR}{d}"/></clipPath><g clip-path="url(#{clip})">'
            + "".join(f'<path d="{b}" fill="{c[0]}"/>' for b, c in bands)
            + f'<g clip-path="url(#{dark})">' + "".join(f'<path d="{b}" fill="{c[1]}"/>' for b, c in bands) + "</g></g>\n")


def flat(d, colour, opacity=1):
    return f'<path d="{d}" fill="{colour}"' + (f' opacity="{opacity}"' if opacity != 1 else "") + "/>\n"


def line(d, colour, width, opacity=1, dash=None):
    more = (f' opacity="{opacity}"' if opacity != 1 else "") + (f' stroke-dasharray="{dash}"' if dash else "")
    return f'<path d="{d}" fill="none" stroke="{colour}" stroke-width="{n(width)}" stroke-linecap="round" stroke-linejoin="round"{more}/>\n'


def tube(d, colour, width):
    """A thick soft line with its shade: arms, hoses, walls."""
    dx, dy = turned_back(-0.096 * width, -0.12 * width)
    return (line(d, colour[1], width)
            + f'<g transform="translate({n(dx)} {n(dy)})">' + line(d, colour[0], width * 0.76) + "</g>\n")


def gloss(d, width=6, opacity=0.6):
    return line(d, "#FFFFFF", width, opacity)


def shadow(cx, cy, rx, ry=9, opacity=0.16):
    return f'<ellipse cx="{n(cx)}" cy="{n(cy)}" rx="{n(rx)}" ry="{n(ry)}" fill="#5A2A66" opacity="{opacity}"/>\n'


def put(draw, x, y, size=1.0, angle=0.0):
    """Places what `draw()` returns; drawn within, so that its shade is turned back."""
    _State.angle += angle
    inner = draw()
    _State.angle -= angle
    turn = f" rotate({n(angle)})" if angle else ""
    zoom = f" scale({n(size)})" if size != 1 else ""
    return f'<g transform="translate({n(x)} {n(y)}){turn}{zoom}">{inner}</g>\n'


# Letters

_GLYPHS = json.loads((ART.parent / "letters" / "strokes.json").read_text())["glyphs"]


def letters(text, x, y, size, colour=CREAM[0], weight=170, under=None, drop=0.08):
    """Lettering centred on (x, y); `size` is the height of a capital. `under` is a shade below it."""
    zoom = size / 700
    gap = -45
    width = sum(_GLYPHS[c]["advance"] + gap for c in text) - gap
    left = -width / 2
    d = []
    for c in text:
        d.append((left, " ".join(_GLYPHS[c]["strokes"])))
        left += _GLYPHS[c]["advance"] + gap
    def layer(fill, dx, dy):
        return (f'<g transform="translate({n(x + dx)} {n(y + dy + size / 2)}) scale({zoom:.4f})" fill="none" stroke="{fill}" '
                f'stroke-width="{weight}" stroke-linecap="round" stroke-linejoin="round">'
                + "".join(f'<path transform="translate({n(at)} 0)" d="{s}"/>' for at, s in d) + "</g>\n")
    dx, dy = turned_back(0, size * drop)
    return (layer(under, dx, dy) if under else "") + layer(colour, 0, 0)


# Ready drawings

def _shades_turned(svg, angle):
    def turn(match):
        dx, dy = turned_back(float(match[1]), float(match[2]), angle)
        return f'transform="translate({n(dx)} {n(dy)})"{match[3]}'
    return re.sub(r'transform="translate\((-?[\d.]+) (-?[\d.]+)\)"( (?:fill="[^"]*"(?: opacity="[^"]*")? fill-rule|clip-rule)="evenodd")', turn, svg)


def _own_ids(svg):
    mark = new_id()
    svg = re.sub(r'\bid="([^"]+)"', rf'id="{mark}-\1"', svg)
    return re.sub(r"url\(#([^)]+)\)", rf"url(#{mark}-\1)", svg)


def _inside(name):
    text = (ART / f"{name}.svg").read_text()
    return text[text.index(">", text.index("<svg")) + 1:text.rindex("</svg>")].strip()


def art(name, x, y, size, angle=0.0, middle=(128, 128), swap=None):
    """A drawing of `content/art`, its middle at (x, y)."""
    svg = _inside(name)
    for old, new in (swap or {}).items():
        svg = svg.replace(old, new)
    svg = _own_ids(_shades_turned(svg, _State.angle + angle))
    svg = re.sub(r' data-pivot="[^"]*"', "", svg)
    turn = f" rotate({n(angle)})" if angle else ""
    return f'<g transform="translate({n(x)} {n(y)}){turn} scale({n(size)}) translate({-middle[0]} {-middle[1]})">{svg}</g>\n'


# The Wumble

def _wumble_parts():
    body = _inside("wumble")
    parts, depth, start, name = {}, 0, 0, ""
    for tag in re.finditer(r"<g\b[^>]*>|</g>", body):
        if tag[0] != "</g>":
            if depth == 0:
                start, name = tag.start(), re.search(r'id="([^"]+)"', tag[0])[1]
            depth += 1
        else:
            depth -= 1
            if depth == 0:
                parts[name] = body[start:tag.end()]
    return parts


_PARTS = _wumble_parts()


def wumble(x, y, size, fur, *, arms=(0, 0), ears=(0, 0), look=(0, 0), mouth="smile", asleep=False, hide=(), angle=0.0,
           behind="", worn=None, feet=(0, 0)):
    """A Wumble whose feet stand at (x, y). `arms`, `ears`, `feet` are angles of left and right.

    `behind` is drawn first, in the Wumble's own units (512 x 640); `worn` maps a part's name to what lies over it.
    """
    worn = worn or {}
    _State.angle += angle
    tilt = {"arm-left": arms[0], "arm-right": arms[1], "ear-left": ears[0], "ear-right": ears[1],
            "foot-left": feet[0], "foot-right": feet[1]}
    out = [behind() if callable(behind) else behind]
    for name, svg in _PARTS.items():
        if name.startswith("mouth-") and name != f"mouth-{mouth}":
            continue
        if name == "lids" and not asleep or name in hide or name.startswith("eye-") and asleep:
            continue
        if name in ("lids", f"mouth-{mouth}"):
            svg = svg.replace(' opacity="0">', ">", 1)
        elif re.match(r'<g\b[^>]* opacity="0"', svg):
            continue  # a thing that only its clips bring along
        turn = tilt.get(name, 0)
        svg = _own_ids(_shades_turned(svg, _State.angle + turn))
        if name.startswith("eye-") and look != (0, 0):
            svg = re.sub(r'(<g id="[^"]*pupil-[^"]*")', rf'\1 transform="translate({n(look[0])} {n(look[1])})"', svg)
        pivot = re.search(r'data-pivot="([\d.]+),([\d.]+)"', svg)
        svg = re.sub(r' data-pivot="[^"]*"', "", svg)
        svg = re.sub(r'(<g) id="[^"]*"', r"\1", svg)
        if fur != TANGERINE:
            svg = svg.replace("#FF9A3C", fur[0]).replace("#E87722", fur[1]).replace("#FFEBC4", BELLY.get(fur, "#FFEBC4"))
        out.append(f'<g transform="rotate({n(turn)} {pivot[1]} {pivot[2]})">{svg}</g>' if turn else svg)
        if name in worn:
            out.append(worn[name]() if callable(worn[name]) else worn[name])
    _State.angle -= angle
    turn = f" rotate({n(angle)})" if angle else ""
    return f'<g transform="translate({n(x)} {n(y)}){turn} scale({n(size)}) translate(-256 -626)">{"".join(out)}</g>\n'


def paw(x, y, fur, angle=0, size=1.0):
    """A hand that lies on the edge of something."""
    return put(lambda: form(rr(-26, -19, 52, 38, 19), fur, (-5, -7), 0), x, y, size, angle)


# Files

def svg_file(width, height, body, corner="0 0"):
    return f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{corner} {width} {height}" width="{width}" height="{height}">\n{body.strip()}\n</svg>\n'


def rays(cx, cy, tones, rings=(214, 150)):
    """The soft rings behind a card's figure: ground colour, then a lighter one for each ring."""
    return (f'<rect width="512" height="384" fill="{tones[0]}"/>'
            + "".join(f'<circle cx="{cx}" cy="{cy}" r="{r}" fill="{c}"/>' for r, c in zip(rings, tones[1:])) + "\n")


def card(*layers):
    return svg_file(512, 384, f'<clipPath id="card"><path d="{rr(0, 0, 512, 384, 48)}"/></clipPath>\n'
                              f'<g clip-path="url(#card)">\n{"".join(layers)}</g>')
