"""Silhouettes for icons: one path `shape` each, as a figure in any colour or as the hole in the loading sheet.

The outlines are joined and cut with shapely, then their corners are rounded and they are fitted to the page.
"""
import math
import re

from shapely import affinity
from shapely.geometry import LineString, Point, Polygon
from shapely.geometry.polygon import orient
from shapely.ops import unary_union

import kit


def _arc(x0, y0, rx, ry, turn, large, sweep, x1, y1):
    """The points of an SVG arc without its first."""
    phi = math.radians(turn)
    c, s = math.cos(phi), math.sin(phi)
    dx, dy = (x0 - x1) / 2, (y0 - y1) / 2
    u, v = c * dx + s * dy, -s * dx + c * dy
    grow = math.sqrt(max(1, (u / rx) ** 2 + (v / ry) ** 2))
    rx, ry = rx * grow, ry * grow
    k = math.sqrt(max(0, (rx * ry) ** 2 - (rx * v) ** 2 - (ry * u) ** 2) / ((rx * v) ** 2 + (ry * u) ** 2)) * (-1 if large == sweep else 1)
    cu, cv = k * rx * v / ry, -k * ry * u / rx
    cx, cy = c * cu - s * cv + (x0 + x1) / 2, s * cu + c * cv + (y0 + y1) / 2
    a = math.atan2((v - cv) / ry, (u - cu) / rx)
    b = math.atan2((-v - cv) / ry, (-u - cu) / rx) - a
    b += (2 * math.pi if sweep and b < 0 else -2 * math.pi if not sweep and b > 0 else 0)
    steps = max(8, int(abs(b) * 24))
    return [(cx + rx * math.cos(a + b * i / steps) * c - ry * math.sin(a + b * i / steps) * s,
             cy + rx * math.cos(a + b * i / steps) * s + ry * math.sin(a + b * i / steps) * c) for i in range(1, steps + 1)]


def subpaths(d):
    """The points of each subpath of an absolute SVG path."""
    tokens = re.findall(r"[MLHVCQAZ]|-?\d*\.?\d+", d)
    out, i, x, y, command = [], 0, 0.0, 0.0, "M"
    def take(count):
        nonlocal i
        i += count
        return [float(t) for t in tokens[i - count:i]]
    while i < len(tokens):
        if tokens[i].isalpha():
            command = tokens[i]
            i += 1
            if command == "Z":
                x, y = out[-1][0]
                continue
        if command == "M":
            x, y = take(2)
            out.append([(x, y)])
            command = "L"
            continue
        if command in "LHV":
            x, y = take(2) if command == "L" else (take(1)[0], y) if command == "H" else (x, take(1)[0])
            out[-1].append((x, y))
        elif command == "C":
            a, b, c, e, g, h = take(6)
            for t in (k / 24 for k in range(1, 25)):
                q = 1 - t
                out[-1].append((q**3 * x + 3 * q * q * t * a + 3 * q * t * t * c + t**3 * g, q**3 * y + 3 * q * q * t * b + 3 * q * t * t * e + t**3 * h))
            x, y = g, h
        elif command == "Q":
            a, b, c, e = take(4)
            for t in (k / 16 for k in range(1, 17)):
                q = 1 - t
                out[-1].append((q * q * x + 2 * q * t * a + t * t * c, q * q * y + 2 * q * t * b + t * t * e))
            x, y = c, e
        elif command == "A":
            rx, ry, turn, large, sweep, a, b = take(7)
            out[-1] += _arc(x, y, rx, ry, turn, large, sweep, a, b)
            x, y = a, b
    return out


def area(*paths):
    return unary_union([Polygon(points).buffer(0) for d in paths for points in subpaths(d) if len(points) > 2])


def stroke(d, width):
    return unary_union([(LineString(points) if len(points) > 1 else Point(points[0])).buffer(width / 2, 24) for points in subpaths(d)])


def lettering(text, weight=190):
    left, out = 0, []
    for c in text:
        glyph = kit._GLYPHS[c]
        out += [affinity.translate(stroke(s, weight), left) for s in glyph["strokes"]]
        left += glyph["advance"] + 34
    return unary_union(out)


def circle(x, y, r):
    return Point(x, y).buffer(r, 48)


def box(x, y, w, h, r=12):
    return area(kit.rr(x, y, w, h, r))


def turned(shape, angle, about="center"):
    return affinity.rotate(shape, angle, about)


def mirrored(shape, x=128):
    """A shape and its mirror image."""
    return shape.union(affinity.scale(shape, -1, 1, origin=(x, 0)))


def soft(shape, r=6):
    """Rounds all corners."""
    return shape.buffer(r, 16).buffer(-2 * r, 16).buffer(r, 16)


def _path(shape):
    """The outline; where points lie close, curves join them, so that no facets show when it fills the screen."""
    out = []
    for part in getattr(shape, "geoms", [shape]):
        part = orient(part)
        out += [kit.poly(list(ring.coords)[:-1], 7) for ring in (part.exterior, *part.interiors)]
    return "".join(out)


def icon(shape, size=228):
    x0, y0, x1, y1 = shape.bounds
    zoom = min(size / (x1 - x0), size / (y1 - y0))
    shape = affinity.scale(shape, zoom, zoom, origin=((x0 + x1) / 2, (y0 + y1) / 2))
    shape = affinity.translate(shape, 128 - (x0 + x1) / 2, 128 - (y0 + y1) / 2).simplify(0.09)
    return kit.svg_file(256, 256, f'<path id="shape" fill="#FFF6E6" d="{_path(shape)}"/>')


def star_outline(x, y, r, inner=0.6, corner=0.26):
    return area(kit.regular(5, x, y, r, inner=r * inner, corner=r * corner))
