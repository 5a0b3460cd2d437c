"""Things that several drawings show. Each is drawn around (0, 0); `put` places it."""
import math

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
    return (flat(ell(256, 256, 272, 232), glass, 0.14)
            + f'<ellipse cx="256" cy="256" rx="272" ry="232" fill="none" stroke="{CREAM[0]}" stroke-width="16"/>'
            + gloss("M26 232A234 196 0 0 1 116 102", 20, 0.85) + gloss("M150 78L156 75", 20, 0.85)
            + form(rr(126, 460, 260, 46, 23), SUNNY, (-12, -14)))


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


def shape(kind, colour, r=24):
    """One of the sorting shapes."""
    outlines = {"circle": ell(0, 0, r), "square": rr(-r * .88, -r * .88, r * 1.76, r * 1.76, r * .3),
                "triangle": regular(3, 0, r * .2, r * 1.25, corner=r * .35), "star": regular(5, 0, r * .05, r * 1.2, inner=r * .64, corner=r * .28),
                "heart": f"M0 {n(r)}C{n(-r * 1.5)} {n(r * .1)} {n(-r * 1.1)} {n(-r * 1.05)} {n(-r * .45)} {n(-r * .9)}C{n(-r * .2)} {n(-r * .85)} 0 {n(-r * .6)} 0 {n(-r * .45)}C0 {n(-r * .6)} {n(r * .2)} {n(-r * .85)} {n(r * .45)} {n(-r * .9)}C{n(r * 1.1)} {n(-r * 1.05)} {n(r * 1.5)} {n(r * .1)} 0 {n(r)}Z"}
    return form(outlines[kind], colour, (-r * .18, -r * .2))
