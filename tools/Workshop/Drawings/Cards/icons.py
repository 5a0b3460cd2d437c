"""Icons: one path `shape` each, as a figure in any colour or as the hole in the loading sheet.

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


def star(x, y, r, inner=0.6, corner=0.26):
    return area(kit.regular(5, x, y, r, inner=r * inner, corner=r * corner))


# Games

def balloon():
    return soft(area("M128 10C186 10 212 52 208 98C202 146 164 182 128 194C92 182 54 146 48 98C44 52 70 10 128 10Z", kit.poly([(128, 184), (152, 216), (104, 216)], 8)), 3).union(stroke("M128 214Q108 232 128 250", 11))


def scales():
    pans = area("M6 132H98Q96 176 52 176Q8 176 6 132Z", "M158 96H250Q248 140 204 140Q160 140 158 96Z")
    return soft(unary_union([box(116, 44, 24, 176, 10), box(66, 208, 124, 32, 16), circle(128, 46, 24), stroke("M52 76L204 40", 18), stroke("M52 80L24 132M52 80L80 132M204 42L176 96M204 42L232 96", 9), pans]), 2)


def glass_of_water():
    glass = area(kit.poly([(30, 6), (226, 6), (196, 250), (60, 250)], 26))
    wave = stroke("M10 92Q40 66 70 92Q99 118 128 92Q157 66 186 92Q216 118 246 92", 17)
    return soft(glass.difference(wave), 4).difference(unary_union([circle(104, 164, 13), circle(148, 196, 10), circle(156, 146, 8)]))


def slush_cup():
    dome = area("M56 92A72 66 0 0 1 200 92Z")
    cup = area(kit.poly([(58, 122), (198, 122), (180, 250), (76, 250)], 16))
    return soft(unary_union([dome, box(42, 86, 172, 26, 13), cup]), 3).union(stroke("M138 40L154 -14L194 -22", 17))


def shopping_bag():
    bag = area(kit.poly([(40, 84), (216, 84), (230, 246), (26, 246)], 22)).union(stroke("M84 92V62Q84 18 128 18Q172 18 172 62V92", 20))
    heart = affinity.translate(area("M0 36C-54 4 -40 -38 -16 -32C-7 -31 0 -22 0 -16C0 -22 7 -31 16 -32C40 -38 54 4 0 36Z"), 128, 164)
    return soft(bag.difference(heart), 3)


def cloche():
    dome = area("M24 176A104 104 0 0 1 232 176Z").difference(stroke("M58 156A72 72 0 0 1 100 98", 13))
    return soft(unary_union([dome, circle(128, 58, 20)]), 4).union(box(4, 190, 248, 30, 15))


def cactus():
    return unary_union([stroke("M128 44V236", 56), stroke("M44 92V122Q44 156 78 156H128", 36), stroke("M212 70V102Q212 136 178 136H128", 36), box(56, 226, 144, 24, 12)])


def ringed_planet():
    ring = affinity.rotate(affinity.scale(circle(128, 128, 124), 1, 0.3), -24)
    hole = affinity.rotate(affinity.scale(circle(128, 128, 100), 1, 0.19), -24)
    ball = circle(128, 128, 72)
    band = ring.difference(hole)
    front = band.intersection(affinity.rotate(area("M-40 128H300V260H-40Z"), -24, origin=(128, 128)))
    return soft(ball.difference(front.buffer(9)).union(band.difference(ball)).union(front), 2)


def tree():
    return soft(unary_union([circle(128, 76, 66), circle(72, 118, 50), circle(184, 118, 50), box(70, 96, 116, 72, 30), box(110, 150, 36, 96, 12)]), 6)


def mushroom():
    cap = area("M10 146C10 62 66 20 128 20C190 20 246 62 246 146Q246 160 232 160H24Q10 160 10 146Z")
    spots = unary_union([circle(128, 78, 21), circle(68, 114, 15), circle(188, 114, 15)])
    return cap.difference(spots).union(soft(area("M94 172H162Q156 206 170 228Q176 246 160 246H96Q80 246 86 228Q100 206 94 172Z"), 5))


def fish():
    body = area("M8 128C44 54 134 48 186 128C134 208 44 202 8 128Z")
    tail = area("M170 128Q206 66 240 62Q252 62 248 74Q234 128 248 182Q252 194 240 194Q206 190 170 128Z")
    return soft(body.union(tail), 6).difference(circle(58, 112, 12)).difference(stroke("M104 86Q126 128 104 170", 11))


def comet():
    return unary_union([soft(star(172, 156, 84), 2), stroke("M30 28L92 82M92 12L130 56M16 92L72 132", 20)])


def candy():
    body = circle(128, 128, 60)
    wing = area("M186 128L238 76Q252 66 252 84V172Q252 190 238 180Z")
    wrapped = soft(mirrored(wing).union(body), 5)
    return affinity.rotate(wrapped.difference(stroke("M104 92Q128 128 104 164M140 86Q164 128 140 170", 12)), -28)


def hot_air_balloon():
    hull = area("M128 6C186 6 220 44 218 92C214 134 176 156 158 184H98C80 156 42 134 38 92C36 44 70 6 128 6Z")
    return soft(hull.difference(stroke("M98 -10Q80 90 112 200M158 -10Q176 90 144 200", 9)), 2).union(stroke("M104 188V212M152 188V212", 8)).union(box(90, 208, 76, 42, 12))


def rocket():
    hull = area("M118 10Q128 0 138 10C182 56 188 110 176 178H80C68 110 74 56 118 10Z").difference(circle(128, 90, 23))
    fin = area("M70 118C40 138 28 168 32 204Q34 216 46 208L82 186Z")
    return soft(unary_union([hull, mirrored(fin)]), 4).union(soft(area("M100 190H156Q158 222 128 250Q98 222 100 190Z"), 5))


def aeroplane():
    half = area("M128 6C146 6 152 34 152 70V92L240 150Q250 158 250 170V176Q250 186 238 182L152 156L148 204L184 228Q190 232 190 240Q190 250 178 247L128 234Z")
    return affinity.rotate(soft(mirrored(half), 5), 45)


def dinosaur():
    body = area("M6 150C4 138 14 136 20 146C34 168 54 166 64 146C78 112 118 100 146 108C160 108 160 84 162 62C166 24 222 18 240 50C252 76 236 94 212 94C204 112 214 132 208 160C204 176 198 186 190 194V226Q190 242 174 242H160Q146 242 146 226V206H116V226Q116 242 100 242H86Q72 242 72 226V198C40 202 12 184 6 150Z")
    spikes = unary_union([area(kit.regular(3, x, y, 19, a, corner=6)) for x, y, a in ((74, 114, -124), (104, 94, -104), (138, 84, -88))])
    return soft(body, 4).union(spikes).difference(circle(204, 56, 8))


def robot():
    head = box(36, 70, 184, 130, 40)
    face = unary_union([circle(92, 126, 16), circle(164, 126, 16), stroke("M98 166H158", 13)])
    return unary_union([head.difference(face), circle(128, 26, 20), stroke("M128 26V80", 15), box(4, 104, 22, 60, 11), box(230, 104, 22, 60, 11), box(76, 212, 104, 30, 14)])


def car():
    body = area("M58 108C66 64 82 50 110 50H150C180 50 196 68 206 106L226 112Q250 118 250 144V162Q250 182 232 182H24Q6 182 6 162V140Q6 114 32 110Z")
    windows = area("M84 106C90 82 98 74 114 74H120V106Z", "M138 106V74H150C166 74 174 84 180 106Z")
    gaps = circle(70, 182, 38).union(circle(186, 182, 38))
    return soft(body.difference(soft(windows, 3)).difference(gaps), 3).union(circle(70, 182, 28)).union(circle(186, 182, 28))


def teddy():
    head = unary_union([circle(128, 140, 98), circle(48, 62, 42), circle(208, 62, 42)])
    face = unary_union([circle(90, 122, 13), circle(166, 122, 13), affinity.scale(circle(128, 160, 20), 1, 0.75), stroke("M128 166V186M104 190Q116 202 128 188Q140 202 152 190", 9)])
    return soft(head, 5).difference(face)


def ice_cream():
    scoops = unary_union([circle(84, 90, 48), circle(172, 90, 48), circle(128, 50, 48)])
    cone = area(kit.poly([(50, 150), (206, 150), (128, 262)], 12))
    return soft(scoops.union(box(30, 96, 196, 30, 15)), 5).union(soft(cone, 3))


def egg():
    shell = area("M128 6C184 6 222 86 222 146C222 206 180 250 128 250C76 250 34 206 34 146C34 86 72 6 128 6Z")
    return soft(shell.difference(stroke("M10 128L58 158L94 118L128 156L162 118L198 158L246 128", 14)), 3)


def magnet():
    shape = area("M22 118A106 106 0 0 1 234 118V226Q234 238 222 238H180Q168 238 168 226V120A40 40 0 0 0 88 120V226Q88 238 76 238H34Q22 238 22 226Z")
    return affinity.rotate(soft(shape, 4).difference(area("M0 172H256V186H0Z")), 180)


def gear():
    teeth = unary_union([turned(box(102, 4, 52, 248, 14), a, (128, 128)) for a in (0, 45, 90, 135)])
    return soft(teeth.union(circle(128, 128, 92)), 7).difference(circle(128, 128, 40))


def train():
    body = unary_union([box(20, 44, 100, 146, 18), box(100, 96, 132, 94, 26), box(168, 42, 40, 70, 8), box(156, 28, 64, 26, 12), box(6, 28, 126, 28, 14)])
    window = box(46, 78, 46, 46, 12)
    wheels = [(62, 204, 34), (136, 208, 28), (204, 208, 28)]
    return soft(body.difference(window), 4).difference(unary_union([circle(x, y, r + 9) for x, y, r in wheels])).union(unary_union([circle(*w) for w in wheels]))


def toy_box():
    chest = area(kit.poly([(22, 138), (234, 138), (218, 246), (38, 246)], 18)).difference(star(128, 192, 36))
    return unary_union([soft(chest, 2), box(8, 106, 240, 24, 12), circle(74, 62, 36).difference(area("M0 97H256V130H0Z")), area(kit.regular(3, 168, 68, 50, -90, corner=12)).difference(area("M0 97H256V130H0Z"))])


def saucer():
    dome = area("M72 104A56 62 0 0 1 184 104Z")
    dish = area("M128 100C200 100 252 122 252 146C252 170 200 190 128 190C56 190 4 170 4 146C4 122 56 100 128 100Z").difference(unary_union([circle(x, y, 11) for x, y in ((62, 146), (128, 154), (194, 146))]))
    return soft(dome, 4).difference(stroke("M60 112Q128 92 196 112", 9)).union(dish).union(stroke("M82 204L66 232M174 204L190 232", 17))


# Professions

def flame():
    outer = area("M128 250C58 250 26 196 44 140C56 104 84 96 84 50C84 34 98 34 108 44C126 62 134 82 138 104C152 90 156 72 154 54C154 42 166 40 176 50C210 84 232 130 222 176C212 224 176 250 128 250Z")
    return soft(outer, 5).difference(soft(area("M130 226C96 226 82 196 98 172C108 156 122 150 124 130C148 146 172 166 166 194C162 214 148 226 130 226Z"), 5))


def paw_print():
    pad = area("M128 116C164 116 204 166 204 200C204 228 180 238 158 232C144 228 138 226 128 226C118 226 112 228 98 232C76 238 52 228 52 200C52 166 92 116 128 116Z")
    return soft(pad, 3).union(unary_union([turned(affinity.scale(circle(x, y, 30), 0.82, 1.12), a) for x, y, a in ((30, 118, -24), (88, 56, -8), (168, 56, 8), (226, 118, 24))]))


def chef_hat():
    top = unary_union([circle(66, 92, 56), circle(190, 92, 56), circle(128, 66, 60), box(56, 90, 144, 92, 10)])
    return soft(top, 5).difference(stroke("M100 142V176M156 142V176", 10)).union(box(52, 194, 152, 46, 16))


def shield():
    return soft(area("M128 6Q168 36 220 36Q232 36 232 50C232 142 206 212 128 250C50 212 24 142 24 50Q24 36 36 36Q88 36 128 6Z"), 5).difference(star(128, 122, 62))


def space_helmet():
    visor = area(kit.rr(50, 62, 156, 108, 52)).difference(stroke("M78 112A36 30 0 0 1 104 86", 13))
    shell = circle(128, 116, 110).difference(area(kit.rr(36, 48, 184, 136, 66)))
    return soft(shell.union(visor), 2).union(box(46, 216, 164, 32, 16))


def scissors():
    blade = soft(area("M118 132L184 12Q190 2 198 10Q210 24 204 44L148 146Z"), 3)
    ring = affinity.rotate(affinity.scale(circle(78, 200, 44), 0.84, 1.1), 32).difference(affinity.rotate(affinity.scale(circle(78, 200, 22), 0.84, 1.1), 32))
    return soft(mirrored(blade.union(ring).union(stroke("M132 138L106 172", 22))), 2).difference(circle(128, 128, 8))


# Skills, tabs

def bulb():
    glass = area("M128 6C184 6 218 48 214 96C210 136 176 148 170 184H86C80 148 46 136 42 96C38 48 72 6 128 6Z")
    return soft(glass.difference(stroke("M76 96A50 50 0 0 1 108 46", 14)), 3).union(box(86, 196, 84, 22, 11)).union(box(100, 226, 56, 22, 11))


def magnifier():
    return circle(106, 106, 98).difference(circle(106, 106, 68)).union(stroke("M176 176L226 226", 42)).union(stroke("M70 104A36 36 0 0 1 100 70", 13))


def soap():
    bar = soft(area(kit.rr(12, 138, 232, 104, 46)), 2).difference(stroke("M76 190H180", 15))
    return bar.union(unary_union([circle(88, 90, 36), circle(156, 74, 46).difference(stroke("M130 72A26 26 0 0 1 150 48", 10)), circle(100, 28, 19), circle(208, 112, 16)]))


def shapes():
    return unary_union([circle(64, 64, 50), box(142, 14, 100, 100, 20), area(kit.regular(3, 64, 202, 64, corner=15)), star(192, 194, 62)])


def lotus():
    petal = area("M128 34C162 72 170 132 128 210C86 132 94 72 128 34Z")
    parts, taken = [], None
    for angle in (0, 34, -34, 66, -66):
        part = turned(affinity.scale(petal, 1, 1 - abs(angle) / 400, origin=(128, 210)), angle, (128, 214))
        parts.append(part if taken is None else part.difference(taken.buffer(8)))
        taken = part if taken is None else taken.union(part)
    return soft(unary_union(parts), 3).union(stroke("M62 238Q128 252 194 238", 15))


def crown():
    peaks = area(kit.poly([(28, 82, 8), (84, 126, 10), (128, 40, 8), (172, 126, 10), (228, 82, 8), (206, 192, 16), (50, 192, 16)], 10))
    return soft(peaks, 3).union(unary_union([circle(24, 74, 19), circle(128, 32, 21), circle(232, 74, 19), box(48, 206, 160, 32, 15)]))


def single_star():
    return star(128, 132, 118)


ICONS = {
    "NumbersParty": balloon, "HappyScales": scales, "ColorCups": glass_of_water, "ShakeThePattern": slush_cup, "ZoreVazAzo": shopping_bag, "DozoViZeza": cloche,
    "JumpAndSpell_Desert": cactus, "JumpAndSpell_Space": ringed_planet, "JumpAndSpell_Plains": tree, "JumpAndSpell_LushHills": mushroom, "JumpAndSpell_Underwater": fish,
    "Tracing_NumbersSingles": lambda: lettering("3", 200), "Tracing_NumbersPairs": lambda: lettering("10", 190),
    "CountingGalaxy_Universe": comet, "CountingGalaxy_Sweets": candy,
    "CountAndFly_BalloonLand": hot_air_balloon, "CountAndFly_Space": rocket, "CountAndFly_Airport": aeroplane,
    "VadoZurez_Dinosaurs": dinosaur, "VadoZurez_Robots": robot, "VadoZurez_Vehicles": car, "VadoZurez_Toys": teddy, "VadoZurez_Food": ice_cream,
    "RozivedArad": egg, "LogicLink_Easy": magnet, "LogicLink_Pro": gear,
    "SortingWorld_Park": train, "SortingWorld_Room": toy_box, "SortingWorld_Space": saucer,
    "Professions_Firefighter": flame, "Professions_Veterinarian": paw_print, "Professions_Baker": chef_hat, "Professions_Police": shield,
    "Professions_Astronaut": space_helmet, "Professions_Hairdresser": scissors,
    "skill-none": single_star, "skill-math": lambda: lettering("123", 190), "skill-letters": lambda: lettering("Aa", 190), "skill-logic": bulb, "skill-attention": magnifier,
    "skill-hygiene": soap, "skill-sorting": shapes, "tab-role-play": crown, "tab-mindfulness": lotus,
}
