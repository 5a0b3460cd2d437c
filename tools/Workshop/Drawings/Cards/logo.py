"""The maker's logo: its name, a hedgehog in place of the second letter. Cut into groups for the intro's animation."""
import json
import re

from props import *
from kit import _GLYPHS

WIDTH, HEIGHT = 1280, 720
FIGURE_ROOM = 300


def part(name, x, y, *svg, hidden=False):
    rest = ' opacity="0"' if hidden else ""
    return f'<g id="{name}" data-pivot="{n(x)},{n(y)}"{rest}>\n{"".join(svg)}</g>\n'


def _letter(c, left, floor, capital, colour):
    zoom = capital / 700
    strokes = _GLYPHS[c]["strokes"]
    if c == "i":  # at this weight the dot needs more room
        strokes = [strokes[0], re.sub(r"-(\d+)(?= L| *$)", lambda y: f"-{int(y[1]) + 70}", strokes[1])]
    strokes = " ".join(strokes)
    def layer(fill, dx, dy, weight):
        return (f'<path transform="translate({n(left + dx)} {n(floor + dy)}) scale({zoom:.3f})" d="{strokes}" fill="none" stroke="{fill}" stroke-width="{weight}" '
                'stroke-linecap="round" stroke-linejoin="round"/>\n')
    return layer(colour[1], capital * .02, capital * .06, 176) + layer(colour[0], 0, 0, 170)


def hedgehog(x, floor, r):
    """Round, with a crown of soft spines; stands at (x, floor)."""
    y = floor - r
    def at(dx, dy):
        return x + dx * r, y + dy * r
    spikes = []
    for i in range(12):
        a = math.radians(-216 + i * 252 / 11)
        spikes += [(x + 1.36 * r * math.cos(a), y + 1.36 * r * math.sin(a), 18)]
        if i < 11:
            b = a + math.radians(126 / 11)
            spikes += [(x + 1.06 * r * math.cos(b), y + 1.06 * r * math.sin(b), 12)]
    spines = poly(spikes + [(x + .5 * r, y + .84 * r, 40), (x - .5 * r, y + .84 * r, 40)])
    face = f"M{n(x)} {n(y - r * .42)}C{n(x + r * .3)} {n(y - r * .86)} {n(x + r * .94)} {n(y - r * .6)} {n(x + r * .9)} {n(y + r * .08)}C{n(x + r * .88)} {n(y + r * .7)} {n(x + r * .4)} {n(y + r * .98)} {n(x)} {n(y + r * .98)}C{n(x - r * .4)} {n(y + r * .98)} {n(x - r * .88)} {n(y + r * .7)} {n(x - r * .9)} {n(y + r * .08)}C{n(x - r * .94)} {n(y - r * .6)} {n(x - r * .3)} {n(y - r * .86)} {n(x)} {n(y - r * .42)}Z"
    def eye(dx):
        cx, cy = at(dx, .02)
        return (flat(ell(cx, cy, r * .125, r * .165), INK) + flat(ell(cx - r * .04, cy - r * .06, r * .05), "#FFFFFF") + flat(ell(cx + r * .045, cy + r * .07, r * .024), "#FFFFFF"))
    wx, wy = at(.36, .04)
    nose = at(0, .2)
    foot = lambda dx: form(ell(x + dx * r, floor + 2, r * .26, r * .14), COCOA, (-5, -6), 0)
    hand = lambda dx, a: put(lambda: form(ell(0, 0, r * .15, r * .22), HONEY, (-5, -6), 0), x + dx * r, y + r * .56, 1, a)
    return (part("foot-left", x - .36 * r, floor - 4, foot(-.36)) + part("foot-right", x + .36 * r, floor - 4, foot(.36))
            + part("spines", x, floor, form(spines, COCOA, (-13, -14)), line("".join(f"M{n(x + .98 * r * math.cos(math.radians(a)))} {n(y + .98 * r * math.sin(math.radians(a)))}L{n(x + 1.09 * r * math.cos(math.radians(a)))} {n(y + 1.09 * r * math.sin(math.radians(a)))}" for a in (-160, -128, -90, -52, -20)), COCOA[1], 9))
            + part("ears", x, y - .5 * r, *(form(ell(x + dx * r, y - r * .6, r * .21), HONEY, (-5, -6), 0) + flat(ell(x + dx * r, y - r * .57, r * .11), ROSE[0]) for dx in (-.62, .62)))
            + part("face", x, floor, form(face, ("#FFE3BE", "#EDBE8A", "#FFF4E0"), (-11, -13)), *(flat(ell(x + dx * r, y + r * .3, r * .15, r * .1), "#FF8FA6", .75) for dx in (-.62, .62)))
            + part("eye-left", *at(-.36, .02), eye(-.36)) + part("eye-right", *at(.36, .02), eye(.36))
            + part("wink", wx, wy, line(f"M{n(wx - r * .16)} {n(wy + r * .03)}Q{n(wx)} {n(wy - r * .17)} {n(wx + r * .16)} {n(wy + r * .03)}", INK, r * .085), hidden=True)
            + part("nose", *nose, form(ell(nose[0], nose[1], r * .15, r * .115), ("#4A3760", INK, "#7A6596"), (-3, -4), 0), flat(ell(nose[0] - r * .05, nose[1] - r * .04, r * .04, r * .025), "#FFFFFF", .8))
            + part("mouth", x, y + .42 * r, line(f"M{n(x - r * .2)} {n(y + r * .42)}Q{n(x - r * .1)} {n(y + r * .56)} {n(x)} {n(y + r * .42)}Q{n(x + r * .1)} {n(y + r * .56)} {n(x + r * .2)} {n(y + r * .42)}", INK, r * .06))
            + part("hand-left", x - .78 * r, y + .44 * r, hand(-.78, 24)) + part("hand-right", x + .78 * r, y + .44 * r, hand(.78, -24)))


def _line(text, first, floor, capital, colours, gap):
    """A centred line of letters, each a part of its own; None in `colours` leaves room for the hedgehog."""
    zoom = capital / 700
    widths = [FIGURE_ROOM if colour is None else _GLYPHS[c]["advance"] * zoom for c, colour in zip(text, colours)]
    left = (WIDTH - sum(widths) - gap * (len(text) - 1)) / 2
    out = []
    for i, (c, width, colour) in enumerate(zip(text, widths, colours), first):
        if colour is None:
            out.append(hedgehog(left + width / 2, floor + 24, 124))
        else:
            out.append(part(f"letter-{i}", left + width / 2, floor + 22, _letter(c, left, floor, capital, colour)))
        left += width + gap
    return "".join(out)


def logo():
    return svg_file(WIDTH, HEIGHT, part("shadow", WIDTH / 2, 664, shadow(WIDTH / 2, 664, 330, 16))
                    + _line("works", 5, 620, 158, (SUNNY, TANGERINE, ROSE, PLUM, LAGOON), 10) + _line("Nobi", 1, 396, 270, (TOMATO, None, LEAF, SKY), 10))


def rig():
    """The logo as a figure: bones at the parts' pivots, the clips `intro` and `introLoop`."""
    at = {name: [float(x), float(y)] for name, x, y in re.findall(r'id="([a-z0-9-]+)" data-pivot="([\d.]+),([\d.]+)"', logo())}
    glyphs = [name for name in at if name.startswith("letter-")]
    body = [name for name in at if name not in glyphs and name != "shadow"]
    floor, middle = at["spines"], [at["spines"][0], at["spines"][1] - 124]
    bones = [{"name": "root", "at": at["shadow"]}, {"name": "shadow", "parent": "root", "at": at["shadow"]}, *({"name": g, "parent": "root", "at": at[g]} for g in glyphs),
             {"name": "hedgehog", "parent": "root", "at": floor}, {"name": "ball", "parent": "hedgehog", "at": middle}, *({"name": b, "parent": "ball", "at": at[b]} for b in body)]
    slots = [{"name": name, "bone": name, **({"hidden": True} if name == "wink" else {})} for name in at]

    moves = {"shadow": {"scale": [[0, 0, 1], [1.0, 1, 1, "out-cubic"]]}}
    for i, name in enumerate(sorted(glyphs)):
        start = round(0.1 + i * 0.08, 2)
        moves[name] = {"scale": [[start, 0, 0], [start + 0.22, 0.92, 1.16, "out-quad"], [start + 0.36, 1.06, 0.94, "in-out-sine"], [start + 0.5, 1, 1, "in-out-sine"]],
                       "rotate": [[start, -14 if i % 2 else 14], [start + 0.3, 0, "out-cubic"]]}
    # It drops in as a ball, and its neighbours make room.
    land = 1.4
    for name, lean in (("letter-1", -7), ("letter-3", 7)):
        moves[name]["rotate"] += [[land, 0], [land + 0.12, lean, "out-quad"], [land + 0.34, -lean * 0.3, "in-out-sine"], [land + 0.55, 0, "in-out-sine"]]
    moves["hedgehog"] = {"move": [[0.95, 0, -900], [land, 0, 0, "in-quad"], [land + 0.14, 0, 0, "linear"], [land + 0.32, 0, -46, "out-quad"], [land + 0.5, 0, 0, "in-quad"]],
                         "scale": [[land - 0.05, 0.94, 1.06], [land + 0.06, 1.2, 0.76, "out-quad"], [land + 0.2, 0.94, 1.1, "in-out-sine"], [land + 0.5, 1, 1, "in-out-sine"], [land + 0.58, 1.09, 0.9, "out-quad"], [land + 0.78, 1, 1, "out-back"]]}
    moves["ball"] = {"rotate": [[0.95, -540], [land, -24, "linear"], [land + 0.2, 6, "out-quad"], [land + 0.45, 0, "in-out-sine"]]}
    for side, sign in (("left", 1), ("right", -1)):
        moves[f"foot-{side}"] = {"scale": [[land + 0.1, 0, 0], [land + 0.34, 1, 1, "out-back"]]}
        moves[f"hand-{side}"] = {"scale": [[land + 0.2, 0, 0], [land + 0.46, 1, 1, "out-back"]]}
    moves["hand-right"]["rotate"] = [[2.1, 0], [2.28, -120, "out-back"], [2.42, -86, "in-out-sine"], [2.56, -124, "in-out-sine"], [2.7, -86, "in-out-sine"], [2.95, 0, "in-out-sine"]]
    moves["hand-right"]["move"] = [[2.1, 0, 0], [2.28, 14, -40, "out-back"], [2.7, 14, -40], [2.95, 0, 0, "in-out-sine"]]
    intro = {"seconds": 3.1, "loop": False, "bones": moves, "slots": {"eye-right": {"show": [[0, 1], [2.3, 0], [2.72, 1]]}, "wink": {"show": [[0, 0], [2.3, 1], [2.72, 0]]}},
             "events": [[0.05, "sound"], [1.9, "loader"], [2.3, "wink"]]}

    still = {"hedgehog": {"scale": [[0, 1, 1], [0.8, 0.985, 1.03, "in-out-sine"], [1.6, 1, 1, "in-out-sine"], [2.4, 0.985, 1.03, "in-out-sine"], [3.2, 1, 1, "in-out-sine"]]},
             "eye-left": {"scale": [[0.9, 1, 1], [0.97, 1, 0.1, "in-sine"], [1.03, 1, 0.1], [1.13, 1, 1, "out-sine"]]}, "eye-right": {"scale": [[0.9, 1, 1], [0.97, 1, 0.1, "in-sine"], [1.03, 1, 0.1], [1.13, 1, 1, "out-sine"]]},
             "ears": {"move": [[1.9, 0, 0], [2.0, 0, -7, "out-quad"], [2.2, 0, 0, "in-out-sine"]]}}
    for i, name in enumerate(sorted(glyphs)):
        start = round(0.3 + i * 0.1, 2)
        still[name] = {"move": [[start, 0, 0], [start + 0.2, 0, -14, "out-sine"], [start + 0.42, 0, 0, "in-out-sine"]]}
    loop = {"seconds": 3.2, "loop": True, "bones": still, "slots": {"eye-right": {"show": [[0, 1], [2.2, 0], [2.6, 1]]}, "wink": {"show": [[0, 0], [2.2, 1], [2.6, 0]]}}}
    return json.dumps({"picture": "../art/logo/maker.svg", "bones": bones, "slots": slots, "motions": {}, "clips": {"intro": intro, "introLoop": loop}}, indent=1) + "\n"


DRAWINGS = {"logo/maker": logo}
RIGS = {"logo": rig}
