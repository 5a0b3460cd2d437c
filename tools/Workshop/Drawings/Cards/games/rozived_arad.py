"""Rozived Arad."""
from props import *
from silhouettes import *


def rozived_arad():
    def egg(colour, text="", inner=""):
        return form("M0 -50C26 -50 40 -14 40 10C40 36 22 48 0 48C-22 48 -40 36 -40 10C-40 -14 -26 -50 0 -50Z", colour, (-7, -8), inner=inner) + (letters(text, 0, 4, 42) if text else "") + gloss("M-24 -2Q-22 -22 -12 -32", 6)
    def plane():
        return (form("M-120 -18Q-150 -66 -128 -70Q-108 -72 -84 -22Z", SUNNY, (-5, -6), 0)
                + wumble(-8, 42, 0.36, ROSE, hide=("foot-left", "foot-right", "arm-left", "arm-right"), look=(9, -2))
                + form("M-134 -14C-130 -34 -60 -26 -30 -22H60C104 -22 118 4 110 26C98 58 40 66 0 62C-60 56 -130 26 -134 -14Z", TOMATO, (-8, -11))
                + form(rr(-52, 24, 96, 24, 12), SUNNY, (-4, -6), 0)
                + letters("B", 66, 14, 38)
                + form(ell(114, 12, 12, 14), SUNNY, (-3, -3), 0) + flat(ell(122, -24, 7, 30), CREAM[0], .85) + flat(ell(122, 46, 7, 30), CREAM[0], .85))
    return card(
        rays(170, 190, ("#57BDF3", "#74CAF6", "#95D8F9")), cloud(70, 336, 1), cloud(300, 356, .9), cloud(330, 44, .6),
        line("M276 232L392 122", "#FFF6E6", 20, .55), line("M276 232L392 122", "#FF6F9A", 9),
        put(lambda: egg(PLUM, "B"), 420, 96, 1.1, 8), put(lambda: egg(LEAF, "", flat("M-50 -6L-24 8L0 -8L24 8L50 -6V16L24 30L0 14L-24 30L-50 16Z", LEAF[2])), 438, 262, .9, -10),
        twinkles([(372, 56, 12), (478, 40, 11), (366, 160, 9)]),
        put(plane, 150, 250, 1, -8))


def egg_icon():
    shell = area("M128 6C184 6 222 86 222 146C222 206 180 250 128 250C76 250 34 206 34 146C34 86 72 6 128 6Z")
    return soft(shell.difference(stroke("M10 128L58 158L94 118L128 156L162 118L198 158L246 128", 14)), 3)


def _nest():
    shell = "M0 -84C40 -84 62 -30 62 6C62 44 34 66 0 66C-34 66 -62 44 -62 6C-62 -30 -40 -84 0 -84Z"
    straw = "".join(line(d, c, 11) for d, c in (("M-96 -40Q-40 -12 40 -34", HONEY[2]), ("M-80 -18Q0 4 92 -26", HONEY[1]), ("M-30 -42Q40 -20 98 -42", HONEY[2]), ("M-60 -6Q0 6 64 -4", HONEY[2])))
    return put(lambda: form(shell, LAGOON, (-9, -11)) + letters("B", 0, -2, 58) + gloss("M-38 -14Q-34 -44 -18 -58", 9), 0, -100, 1.16, -5) + form("M-108 -56Q0 -26 108 -56Q104 2 60 2H-60Q-104 2 -108 -56Z", HONEY, (-8, -9)) + straw


CARDS = {"RozivedArad": rozived_arad}
ICONS = {"RozivedArad": egg_icon}
LANDMARK = ("RozivedArad", _nest, 42)  # the last number: free rows above it, which the map leaves out
