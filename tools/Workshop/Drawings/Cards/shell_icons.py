"""Icons of skills and tabs."""
from silhouettes import *


def single_star():
    return star_outline(128, 132, 118)


def bulb():
    glass = area("M128 6C184 6 218 48 214 96C210 136 176 148 170 184H86C80 148 46 136 42 96C38 48 72 6 128 6Z")
    return soft(glass.difference(stroke("M76 96A50 50 0 0 1 108 46", 14)), 3).union(box(86, 196, 84, 22, 11)).union(box(100, 226, 56, 22, 11))


def magnifier():
    return circle(106, 106, 98).difference(circle(106, 106, 68)).union(stroke("M176 176L226 226", 42)).union(stroke("M70 104A36 36 0 0 1 100 70", 13))


def soap():
    bar = soft(area(kit.rr(12, 138, 232, 104, 46)), 2).difference(stroke("M76 190H180", 15))
    return bar.union(unary_union([circle(88, 90, 36), circle(156, 74, 46).difference(stroke("M130 72A26 26 0 0 1 150 48", 10)), circle(100, 28, 19), circle(208, 112, 16)]))


def shapes():
    return unary_union([circle(64, 64, 50), box(142, 14, 100, 100, 20), area(kit.regular(3, 64, 202, 64, corner=15)), star_outline(192, 194, 62)])


def crown():
    peaks = area(kit.poly([(28, 82, 8), (84, 126, 10), (128, 40, 8), (172, 126, 10), (228, 82, 8), (206, 192, 16), (50, 192, 16)], 10))
    return soft(peaks, 3).union(unary_union([circle(24, 74, 19), circle(128, 32, 21), circle(232, 74, 19), box(48, 206, 160, 32, 15)]))


def lotus():
    petal = area("M128 34C162 72 170 132 128 210C86 132 94 72 128 34Z")
    parts, taken = [], None
    for angle in (0, 34, -34, 66, -66):
        part = turned(affinity.scale(petal, 1, 1 - abs(angle) / 400, origin=(128, 210)), angle, (128, 214))
        parts.append(part if taken is None else part.difference(taken.buffer(8)))
        taken = part if taken is None else taken.union(part)
    return soft(unary_union(parts), 3).union(stroke("M62 238Q128 252 194 238", 15))


ICONS = {
    "skill-none": single_star,
    "skill-math": lambda: lettering("123", 190),
    "skill-letters": lambda: lettering("Aa", 190),
    "skill-logic": bulb,
    "skill-attention": magnifier,
    "skill-hygiene": soap,
    "skill-sorting": shapes,
    "tab-role-play": crown,
    "tab-mindfulness": lotus,
}
