"""Things that several drawings show. Each is drawn around (0, 0); `put` places it."""
import math
import re

from kit import *


def star(size=1.0, x=0, y=0, angle=0):
    return art("item-star", x, y, 0.3 * size, angle)


def twinkles(points, colour="#FFFFFF", opacity=0.8):
    """Small four-pointed sparks: (x, y, radius)."""
    return "".join(flat(f"M{x} {y - r}Q{x} {y} {x + r} {y}Q{x} {y} {x} {y + r}Q{x} {y} {x - r} {y}Q{x} {y} {x} {y - r}Z", colour, opacity)
                   + f'<circle cx="{x}" cy="{y}" r="{n(r * 0.3)}" fill="{colour}" opacity="{opacity}"/>' for x, y, r in points)


def dots(points, colour="#FFFFFF", opacity=0.6):
    return "".join(f'<circle cx="{x}" cy="{y}" r="{r}" fill="{colour}" opacity="{opacity}"/>' for x, y, r in points) + "\n"


def ground(colour, top=300, rise=30, dark=None):
    d = f"M-10 {top}Q256 {top - rise * 2} 522 {top}V400H-10Z"
    return flat(d, colour) + (flat(f"M-10 {top + 46}Q200 {top + 10} 522 {top + 60}V400H-10Z", dark) if dark else "")


def cloud(x, y, size, colour="#FFFFFF", opacity=0.85):
    return (f'<path transform="translate({x} {y}) scale({size})" fill="{colour}" opacity="{opacity}" '
            'd="M-62 30A24 24 0 0 1 -58 -16A34 34 0 0 1 2 -30A30 30 0 0 1 50 -10A21 21 0 0 1 60 30Z"/>\n')


def bubble(x, y, r):
    return (f'<circle cx="{x}" cy="{y}" r="{r}" fill="#FFFFFF" opacity="0.28"/>'
            f'<circle cx="{x}" cy="{y}" r="{r}" fill="none" stroke="#FFFFFF" stroke-width="3" opacity="0.75"/>'
            + gloss(f"M{n(x - r * .62)} {n(y - r * .1)}A{n(r * .64)} {n(r * .64)} 0 0 1 {n(x - r * .2)} {n(y - r * .6)}", 4, 0.95))


def tile(text, colour, size=100, lettering=None):
    """A toy block with a letter or number."""
    h = size / 2
    return (form(rr(-h, -h, size, size, size * 0.22), colour, (-size * 0.07, -size * 0.1))
            + letters(text, 0, -size * 0.02, size * 0.54, lettering or CREAM[0], 165))


def ball(text, colour, r=36, lettering=CREAM[0]):
    """A glossy ball with a letter or number."""
    return (form(ell(0, 0, r), colour, (-r * .16, -r * .2)) + letters(text, 0, 0, r * 1.02, lettering, 165)
            + gloss(f"M{n(-r * .72)} {n(-r * .2)}A{n(r * .75)} {n(r * .75)} 0 0 1 {n(-r * .3)} {n(-r * .68)}", r * .13))


def balloon(colour, text=""):
    """About 90 wide and 110 high, its knot at (0, 60)."""
    return (line("M0 66Q-10 84 2 100Q8 112 0 126", CREAM[0], 4, 0.9)
            + form(poly([(0, 50), (12, 70), (-12, 70)], 5), colour, (-3, -3), 0)
            + form("M0 -58C34 -58 48 -32 46 -6C43 22 20 48 0 56C-20 48 -43 22 -46 -6C-48 -32 -34 -58 0 -58Z", colour)
            + (letters(text, 0, -4, 44) if text else "")
            + gloss("M-32 -12A34 34 0 0 1 -16 -40", 7))


def planet(colour, r=40, ring=None):
    back = front = ""
    if ring:
        back = line(f"M{-r * 1.55} 8A{r * 1.6} {r * .42} 0 0 1 {r * 1.55} -8", ring[1], r * .2)
        front = line(f"M{-r * 1.55} 8A{r * 1.6} {r * .42} 0 0 0 {r * 1.55} -8", ring[0], r * .2)
    craters = flat(ell(-r * .3, r * .25, r * .2, r * .15), colour[1], 0.7) + flat(ell(r * .32, -r * .3, r * .15, r * .11), colour[1], 0.7)
    return back + form(ell(0, 0, r), colour, (-r * .18, -r * .2), inner=craters) + front


def helmet(glass="#DDF1FF"):
    """A space helmet in the Wumble's own units; lies over its whole head."""
    return (flat(ell(256, 236, 284, 256), glass, 0.1)
            + f'<ellipse cx="256" cy="236" rx="284" ry="256" fill="none" stroke="{CREAM[0]}" stroke-width="16"/>'
            + gloss("M16 214A246 220 0 0 1 108 64", 20, 0.85) + gloss("M146 38L152 34", 20, 0.85)
            + tube("M116 462Q256 520 396 462", SUNNY, 46))


def collar(colour=CREAM):
    return form(rr(92, 432, 328, 52, 26), colour, (-12, -14))


def chef_hat(x=256, y=150, size=1.0, angle=0):
    """In the Wumble's own units, its band on the brow."""
    return put(lambda: form("M-92 10C-150 0 -160 -84 -104 -100C-96 -160 -20 -176 6 -136C44 -176 116 -150 108 -98C160 -80 146 4 92 10Z", CREAM, (-16, -16))
               + form(rr(-98, -14, 196, 60, 22), CREAM, (-12, -14))
               + line("M-40 -30Q-46 -56 -40 -78M36 -30Q42 -56 36 -78", CREAM[1], 10), x, y, size, angle)


def flower(colour, r=14, centre=SUNNY):
    petals = "".join(f'<circle cx="{n(r * math.cos(math.radians(a)))}" cy="{n(r * math.sin(math.radians(a)))}" r="{n(r * .72)}" fill="{colour[0]}"/>'
                     for a in range(-90, 270, 72))
    return petals + f'<circle r="{n(r * .6)}" fill="{centre[0]}"/>'


def tree(colour=LEAF, trunk=COCOA):
    """A round tree, 90 wide, standing at (0, 0)."""
    return (form(rr(-9, -50, 18, 52, 8), trunk, (-4, -3), 0)
            + form("M-46 -70C-54 -100 -26 -124 0 -124C28 -124 54 -100 46 -68C42 -46 20 -40 0 -40C-20 -40 -40 -46 -46 -70Z", colour, (-8, -9)))


def cactus(colour=LEAF):
    """Standing at (0, 0), 90 high."""
    return (tube("M-30 -66V-50Q-30 -34 -12 -34H0", colour, 18) + tube("M30 -78V-58Q30 -44 12 -44H0", colour, 18)
            + form(rr(-14, -92, 28, 94, 14), colour, (-6, -5)) + put(lambda: flower(ROSE, 7), 0, -92))


def carton(colour, mark=""):
    """An open box, 120 x 84, its rim at y = -42; `mark` is drawn on its front."""
    return (form(poly([(-66, -46), (66, -46), (56, 42), (-56, 42)], 14), colour, (-8, -9))
            + form(rr(-72, -54, 144, 24, 12), (colour[0], colour[1], colour[2]), (-4, -7)) + mark)


def heart(r):
    """Its outline: round at the tip and between the lobes."""
    outline = "M-9 47C-28 34 -52 12 -52 -18C-52 -48 -22 -56 -7 -39Q0 -31 7 -39C22 -56 52 -48 52 -18C52 12 28 34 9 47Q0 53 -9 47Z"
    return re.sub(r"-?\d+", lambda match: n(int(match[0]) * r / 50), outline)


def shape(kind, colour, r=24):
    """One of the sorting shapes."""
    outlines = {"circle": ell(0, 0, r), "square": rr(-r * .88, -r * .88, r * 1.76, r * 1.76, r * .3),
                "triangle": regular(3, 0, r * .2, r * 1.25, corner=r * .35), "star": regular(5, 0, r * .05, r * 1.2, inner=r * .64, corner=r * .28),
                "heart": heart(r)}
    return form(outlines[kind], colour, (-r * .18, -r * .2))


def dino():
    """A long-necked dinosaur, 210 x 200."""
    return (form("M-66 30C-96 32 -112 12 -118 -8C-120 -18 -110 -20 -104 -12C-96 0 -80 4 -62 -6Z", LAGOON, (-5, -6), 0)
            + "".join(form(regular(3, x, y, 20, a, corner=7), SUNNY, (-3, -4), 0) for x, y, a in ((-66, -16, -120), (-44, -46, -110), (-10, -62, -95)))
            + form(rr(-50, 40, 34, 44, 14), LAGOON, (-5, -7), 0) + form(rr(8, 40, 34, 44, 14), LAGOON, (-5, -7), 0)
            + form("M-70 22C-72 -26 -34 -54 0 -44C16 -40 14 -64 18 -82C26 -116 76 -118 88 -88C96 -66 82 -52 62 -50C58 -30 62 -10 56 20C50 58 20 66 -10 66C-44 66 -68 54 -70 22Z", LAGOON, (-9, -10),
                   inner=flat(ell(14, 34, 36, 30), "#C9F0E2"))
            + flat(ell(52, -86, 6.5, 8.5), INK) + flat(ell(50, -89, 2.6), "#FFFFFF") + line("M66 -66Q74 -64 82 -70", INK, 5) + flat(ell(40, -70, 8, 6), "#FF8FA6", .75))


def robot():
    """A toy robot, 180 x 220."""
    return (line("M0 -112V-92", STEEL[1], 8) + form(ell(0, -118, 11), TOMATO, (-3, -3)) + tube("M-56 12Q-90 20 -86 54", STEEL, 17) + tube("M56 12Q92 4 88 -34", STEEL, 17)
            + form(rr(-38, 60, 26, 36, 10), STEEL, (-4, -6), 0) + form(rr(12, 60, 26, 36, 10), STEEL, (-4, -6), 0)
            + form(rr(-54, -8, 108, 78, 22), SUNNY, (-8, -10), inner=flat(rr(-30, 12, 60, 36, 12), "#FFFFFF", .6)) + form(ell(-14, 30, 8), TOMATO, (-2, -2), 0) + form(ell(14, 30, 8), LEAF, (-2, -2), 0)
            + form(rr(-62, -94, 124, 84, 30), SKY, (-8, -10)) + form(rr(-46, -78, 92, 50, 22), ("#E9F6FF", "#C7E2F5", "#FFFFFF"), (-4, -5), 0)
            + "".join(flat(ell(x, -54, 8, 11), INK) + flat(ell(x - 3, -58, 3.2), "#FFFFFF") for x in (-20, 20)) + line("M-9 -40Q0 -34 9 -40", INK, 5))


def car():
    """A car from the side, 180 x 110."""
    return (form("M-62 -18C-54 -54 -40 -62 -14 -62H16C40 -62 54 -44 62 -18Z", TOMATO, (-6, -7)) + flat("M-46 -20C-40 -42 -34 -48 -16 -48H-4V-20ZM8 -20V-48H16C30 -48 40 -38 46 -20Z", "#CDEBFC")
            + form("M-88 -2Q-88 -22 -66 -24H66Q92 -20 92 4V16Q92 28 80 28H-76Q-88 28 -88 16Z", TOMATO, (-7, -9)) + form(ell(84, 0, 8, 9), SUNNY, (-2, -2), 0) + flat(rr(-14, -8, 20, 7, 3), TOMATO[1])
            + "".join(form(ell(x, 28, 20), ("#5A4A7E", "#42345F", "#7A6A9C"), (-4, -5), 0) + flat(ell(x - 1, 27, 9), STEEL[2]) for x in (-48, 48)))


def bear():
    """A teddy bear, 130 x 180."""
    ears = "".join(form(ell(x, -74, 20), HONEY, (-4, -5), 0) + flat(ell(x, -72, 10), CREAM[0]) for x in (-36, 36))
    return (ears + "".join(form(ell(x, 62, 25, 20), HONEY, (-5, -6), 0) + flat(ell(x, 62, 12, 10), CREAM[0]) for x in (-38, 38)) + "".join(put(lambda: form(rr(-15, -24, 30, 52, 15), HONEY, (-4, -5), 0), x, 12, 1, a) for x, a in ((-50, 38), (50, -38)))
            + form(ell(0, 32, 44, 42), HONEY, (-8, -8), inner=flat(ell(0, 40, 25, 25), CREAM[0])) + form(ell(0, -40, 52, 46), HONEY, (-8, -9)) + flat(ell(0, -24, 24, 18), CREAM[0])
            + "".join(flat(ell(x, -44, 6.5, 8.5), INK) + flat(ell(x - 2, -47, 2.6), "#FFFFFF") for x in (-24, 24)) + flat(ell(0, -32, 8, 6), INK) + line("M-8 -20Q0 -13 8 -20", INK, 4.5)
            + form("M0 2L-26 -8Q-32 2 -26 14ZM0 2L26 -8Q32 2 26 14Z", TOMATO, (-3, -3), 0) + form(ell(0, 3, 8), TOMATO, (-2, -2), 0))


def sundae():
    """An ice cream, 140 x 250."""
    return (form("M-62 6H62L10 116Q0 126 -10 116Z", HONEY, (-9, -9), inner=line("M-50 30L14 110M-22 8L34 78M50 30L-14 110M22 8L-34 78", HONEY[1], 5))
            + form(ell(-32, -14, 38), ROSE, (-7, -8)) + form(ell(32, -14, 38), LAGOON, (-7, -8)) + form(ell(0, -58, 38), CREAM, (-7, -8))
            + form(rr(-70, -2, 140, 22, 11), HONEY, (-4, -7)) + line("M4 -104Q8 -118 20 -124", COCOA[1], 6) + form(ell(0, -96, 16), TOMATO, (-4, -4)) + gloss("M-8 -100Q-6 -104 -2 -106", 4, .8)
            + "".join(line(f"M{x} {y}l{dx} {dy}", c, 6) for x, y, dx, dy, c in ((-16, -62, 7, -6, TOMATO[0]), (10, -50, 8, 4, SKY[0]), (-6, -40, -7, 5, LEAF[0]), (16, -74, 4, 7, PLUM[0]))))


def shop(sign, awning, wall=CREAM):
    scallops = "".join(form(f"M{x} -112H{x + 32}V-84A16 16 0 0 1 {x} -84Z", c, (-3, -5), 0) for x, c in zip(range(-96, 96, 32), (awning, SNOW) * 3))
    return (form(rr(-82, -110, 164, 112, 12), wall, (-10, -6)) + form(rr(-64, -66, 78, 44, 10), SKY, (4, 5)) + form(rr(28, -70, 38, 72, 14), COCOA, (-5, -5), 0) + scallops + form(rr(-102, -128, 204, 26, 13), awning, (-5, -7), 0) + sign)


SNOW = ("#FFFFFF", "#DCE8F4", "#FFFFFF")


def hut(wall, roof, sign="", door=True, w=76, h=100):
    return (form(rr(-w, -h, w * 2, h, 12), wall, (-10, -6)) + form(poly([(-w - 20, -h + 12), (-w + 26, -h - 54), (w - 26, -h - 54), (w + 20, -h + 12)], 16), roof, (-9, -10))
            + (form(rr(-20, -56, 40, 58, 18), COCOA, (-5, -5), 0) if door else "") + sign)
