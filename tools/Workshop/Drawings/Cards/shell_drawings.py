"""Drawings of the menu and the onboarding that are no cards."""
from props import *


def ribbon():
    """Lies over what isn't ready; the words go on the band, 300 x 44, middle at (256, 312)."""
    def tail(side):
        return put(lambda: form(poly([(0, -22), (74, -22), (56, 4), (74, 30), (0, 30)], 7), SUNNY, (-4, -6), 0), 256 + side * 156, 330) if side > 0 else \
            put(lambda: form(poly([(0, -22), (-74, -22), (-56, 4), (-74, 30), (0, 30)], 7), SUNNY, (-4, -6), 0), 100, 330)
    return svg_file(472, 92, tail(-1) + tail(1)
                    + flat("M82 346H110V358ZM430 346H402V358Z", "#C97A1E") + f'<path d="{rr(78, 292, 356, 62, 18)}" fill="#5A2A66" opacity="0.16" transform="translate(0 7)"/>'
                    + form(rr(78, 284, 356, 64, 18), SUNNY, (0, -10)) + gloss("M98 312Q98 298 114 298", 6), "20 274")


def coming_soon_videos():
    def seat():
        return form(rr(-150, 10, 300, 130, 50), ROSE, (-12, -14)) + form(rr(-176, 44, 70, 104, 34), ROSE, (-8, -10), 0) + form(rr(106, 44, 70, 104, 34), ROSE, (-8, -10), 0)
    def popcorn():
        corns = "".join(form(ell(x, y, r), ("#FFF6DC", "#F4D79A", "#FFFFFF"), (-4, -5), 0) for x, y, r in ((-34, -52, 18), (0, -62, 20), (34, -52, 18), (-16, -44, 17), (18, -42, 17)))
        return corns + banded(poly([(-54, -38), (54, -38), (40, 62), (-40, 62)], 10), [(rr(-70, -50, 140, 130, 0), CREAM)] + [(f"M{x} -50H{x + 22}L{x * .76 + 16} 80H{x * .76}Z", TOMATO) for x in (-56, -12, 32)], (-7, -5))
    def screen():
        return (line("M-40 -196L-78 -244M40 -196L78 -244", SKY[1], 16) + form(rr(-230, -200, 460, 290, 54), SKY, (-12, -16)) + flat(rr(-196, -168, 392, 222, 34), "#DDF2FD")
                + form(poly([(-34, -112), (62, -57), (-34, -2)], 18), TOMATO, (-7, -9)))
    return svg_file(960, 640, flat(ell(480, 330, 440, 280), "#FFFFFF", .4) + shadow(480, 590, 330, 20) + put(screen, 480, 262)
                    + twinkles([(130, 190, 24), (830, 150, 22), (856, 330, 14)], SUNNY[0], 1) + put(seat, 480, 444)
                    + wumble(384, 572, .5, TANGERINE, look=(6, -12), hide=("foot-left", "foot-right")) + wumble(582, 572, .45, LAGOON, look=(-6, -14), mouth="o", hide=("foot-left", "foot-right"))
                    + put(lambda: form(rr(-160, 84, 320, 66, 30), ROSE, (-10, -12)), 480, 444) + put(popcorn, 486, 520, .9))


def coming_soon_mindfulness():
    def pad():
        return form("M-230 0C-230 -52 -110 -76 0 -76C60 -76 120 -70 168 -54L86 -8L226 -26C230 -18 230 -8 230 0C230 52 110 76 0 76C-110 76 -230 52 -230 0Z", LEAF, (-10, -14), inner=line("M60 6L-150 -34M60 6L-170 26M60 6L-40 -58M60 6L-40 58M60 6L100 56", LEAF[1], 6))
    def blossom():
        petals = "".join(put(lambda: form("M0 0C-26 -24 -22 -58 0 -74C22 -58 26 -24 0 0Z", ROSE, (-5, -6)), 0, 0, 1, a) for a in (-72, 72, -38, 38, 0))
        return petals + form(ell(0, 2, 20, 12), SUNNY, (-3, -4), 0)
    waves = "".join(line(d, "#FFFFFF", 8, .7) for d in ("M150 520Q190 506 230 520T310 520", "M640 566Q680 552 720 566T800 566", "M330 590Q360 580 390 590"))
    return svg_file(960, 640, flat(ell(480, 330, 440, 280), "#FFFFFF", .35) + flat(ell(480, 500, 420, 110), SKY[2]) + flat(ell(480, 492, 372, 84), "#B5E4FC") + waves
                    + "".join(f'<circle cx="480" cy="270" r="{r}" fill="none" stroke="#FFFFFF" stroke-width="10" opacity="{o}"/>' for r, o in ((196, .75), (252, .4)))
                    + put(pad, 480, 478) + shadow(480, 484, 130, 16)
                    + wumble(480, 492, .56, PLUM, asleep=True, mouth="closed", arms=(34, -34), feet=(10, -10))
                    + put(blossom, 206, 500, 1) + put(blossom, 782, 466, .78) + "".join(put(lambda: form("M0 0C18 -10 22 -34 0 -48C-22 -34 -18 -10 0 0Z", LEAF, (-4, -4), 0), x, y, s, a) for x, y, s, a in ((170, 210, 1, 40), (786, 190, 1.1, -50), (730, 90, .8, 20), (250, 100, .8, -30))))


def city():
    """A toy town for tall screens; stands on the lower edge."""
    def house(w, h, wall, roof, kind):
        top = {"gable": form(poly([(-w / 2 - 14, -h + 8), (0, -h - w * .5), (w / 2 + 14, -h + 8)], 16), roof, (-8, -8), 0), "flat": form(rr(-w / 2 - 10, -h - 14, w + 20, 34, 14), roof, (-6, -8), 0),
               "dome": form(f"M{-w / 2} {-h + 6}A{w / 2} {w * .46} 0 0 1 {w / 2} {-h + 6}Z", roof, (-8, -8), 0)}[kind]
        rows = "".join(flat(rr(x - 13, y, 26, 32, 10), "#FFFFFF", .75) for y in range(int(-h + 34), -60, 58) for x in ((-w / 4, w / 4) if w < 150 else (-w / 3, 0, w / 3)))
        return form(rr(-w / 2, -h, w, h + 20, 10), wall, (-9, -6), 0) + top + rows + flat(rr(-17, -44, 34, 64, 15), roof[1], .8)
    pale = lambda c: tuple("#" + "".join(f"{int(int(x[i:i + 2], 16) * .62 + t * .38):02X}" for i, t in ((1, 232), (3, 246), (5, 244))) for x in c)
    spots = [(90, 130, 170, CREAM, TOMATO, "gable"), (240, 120, 260, ROSE, PLUM, "flat"), (400, 160, 150, SUNNY, SKY, "gable"), (560, 110, 230, LAGOON, TANGERINE, "dome"), (716, 150, 180, CREAM, LEAF, "gable"), (880, 130, 290, SKY, TOMATO, "flat"),
             (1050, 170, 160, HONEY, PLUM, "gable"), (1210, 110, 240, ROSE, SUNNY, "dome"), (1360, 150, 170, LEAF, TANGERINE, "gable"), (1520, 130, 270, PLUM, ROSE, "flat"), (1680, 150, 160, CREAM, SKY, "gable"), (1830, 120, 220, TANGERINE, LAGOON, "dome")]
    return svg_file(1920, 420, "".join(put(lambda: house(w, h, pale(a), pale(b), k), x, 400) for x, w, h, a, b, k in spots)
                    + "".join(put(lambda: tree(tuple(pale(LEAF)), tuple(pale(COCOA))), x, 404, 1.1) for x in (164, 484, 636, 962, 1130, 1442, 1600, 1760)))


# Onboarding

def _item(*layers):
    return svg_file(256, 256, "".join(layers))


def lion():
    rim = [(96 * math.cos(math.radians(a)), 96 * math.sin(math.radians(a))) for a in range(0, 360, 30)]
    mane = f"M{n(rim[-1][0])} {n(rim[-1][1])}" + "".join(f"A27 27 0 0 1 {n(x)} {n(y)}" for x, y in rim) + "Z"
    return (form(mane, TANGERINE, (-11, -13)) + "".join(form(ell(x, -56, 21), HONEY, (-4, -5), 0) for x in (-50, 50)) + form(ell(0, 2, 70, 66), ("#FFC766", "#EDA043", "#FFE0A0"), (-9, -10))
            + flat(ell(0, 32, 32, 24), CREAM[0]) + "".join(flat(ell(x, -4, 9, 12), INK) + flat(ell(x - 3, -8, 3.6), "#FFFFFF") + flat(ell(x + 3, 2, 1.8), "#FFFFFF") + flat(ell(x * 1.5, 20, 11, 8), "#FF8FA6", .75) for x in (-30, 30))
            + flat("M-12 20Q-12 14 0 14Q12 14 12 20Q10 30 0 32Q-10 30 -12 20Z", INK) + line("M0 32V38M-14 38Q-6 48 0 38Q6 48 14 38", INK, 5))


def drum():
    return (
        form("M-88 -24H88V66C60 98 -60 98 -88 66Z", TOMATO, (-12, -14), inner=line("M-88 -6L-58 74L-26 4L0 86L26 4L58 74L88 -6", CREAM[0], 8)) + form(ell(0, -24, 94, 34), SUNNY, (-4, -8), 0) + form(ell(0, -28, 78, 24), CREAM, (-4, -5), 0)
        + tube("M-84 -104L-20 -40", HONEY, 15) + tube("M92 -98L26 -34", HONEY, 15) + form(ell(-18, -38, 15), SKY, (-4, -5)) + form(ell(24, -32, 15), SKY, (-4, -5)))


def palette():
    return (form("M-8 -88C64 -92 108 -40 100 16C94 62 50 50 40 70C32 90 12 92 -16 88C-76 80 -108 36 -102 -12C-96 -58 -56 -86 -8 -88Z", HONEY, (-12, -14)) + flat(ell(30, 40, 17, 14), COCOA[1])
            + "".join(form(ell(x, y, r), c, (-4, -5)) for x, y, r, c in ((-56, -28, 21, TOMATO), (-12, -52, 20, SUNNY), (38, -42, 21, LEAF), (-62, 24, 20, SKY), (-22, 52, 20, PLUM)))
            + put(lambda: form(rr(-9, -112, 18, 104, 9), TANGERINE, (-4, -2), 0) + form(rr(-12, -14, 24, 24, 6), STEEL, (-4, -3), 0) + form("M-12 8C-16 34 -6 42 0 58C6 42 16 34 12 8Z", ROSE, (-4, -4), 0), 62, -18, .98, 36))


def cupcake():
    return (banded(poly([(-70, 14), (70, 14), (52, 98), (-52, 98)], 14), [(rr(-90, 0, 180, 110, 0), SKY)] + [(f"M{x} 0H{x + 18}L{x * .78 + 14} 110H{x * .78}Z", ("#FFFFFF", "#C6DDF2", "#FFFFFF")) for x in (-62, -24, 14, 50)], (-10, -6))
            + form("M-84 22C-104 -4 -84 -30 -62 -32C-66 -60 -34 -74 -20 -72C-18 -92 14 -96 22 -74C46 -78 66 -56 60 -32C88 -30 102 0 84 22Q76 32 60 28Q44 38 28 28Q14 38 0 28Q-14 38 -28 28Q-44 38 -60 28Q-76 32 -84 22Z", ROSE, (-12, -14))
            + form(ell(2, -88, 20), TOMATO, (-5, -6)) + "".join(line(d, c[0], 8) for d, c in (("M-50 -6l12 -8", SUNNY), ("M-10 -38l12 8", SKY), ("M34 -14l12 -6", LEAF), ("M-20 4l6 10", CREAM), ("M28 -50l6 10", SUNNY), ("M64 6l-8 8", CREAM))))


def football():
    clip = new_id()
    marks = flat(regular(5, -4, -6, 32, corner=5), PLUM[0]) + "".join(put(lambda: flat(regular(5, 0, 0, 30, 90, corner=5), PLUM[0]), -4 + 92 * math.cos(math.radians(a)), -6 + 92 * math.sin(math.radians(a)), 1, a - 90) for a in range(-90, 270, 72))
    seams = "".join(line(f"M{n(-4 + 30 * math.cos(math.radians(a)))} {n(-6 + 30 * math.sin(math.radians(a)))}L{n(-4 + 66 * math.cos(math.radians(a)))} {n(-6 + 66 * math.sin(math.radians(a)))}", PLUM[0], 7) for a in range(-90, 270, 72))
    return f'<clipPath id="{clip}"><path d="{ell(0, 0, 100)}"/></clipPath>' + form(ell(0, 0, 100), ("#FFFFFF", "#CFD8EC", "#FFFFFF"), (-14, -16), inner=marks + seams) + gloss("M-78 -14A80 80 0 0 1 -36 -70", 12, .9)


def story_book():
    page = "M0 -46C-24 -68 -72 -72 -96 -62Q-104 -58 -104 -50V58Q-104 68 -94 66C-68 60 -24 62 0 80Z"
    return (form(rr(-120, -80, 240, 168, 20), TOMATO, (-8, -12)) + flat(page, CREAM[0]) + f'<g transform="scale(-1 1)">{flat(page, CREAM[0])}</g>' + flat("M0 -46C6 -52 12 -56 20 -60V65Q8 70 0 80Z", CREAM[1])
            + line("M-84 -32Q-56 -38 -28 -26M-84 -6Q-56 -12 -28 0M-84 20Q-56 14 -28 26", "#C9B3E8", 9) + star(.72, 62, -2, 8))


# Questions to the parent: 720 x 440, on the cream panel

def _question(tone, *layers):
    return svg_file(720, 440, flat("M70 250C40 130 150 40 300 36C430 20 640 40 672 180C704 320 600 396 380 400C220 404 96 380 70 250Z", tone) + "".join(layers))


def simple_math():
    return _question("#FFE9B5", shadow(360, 402, 270, 14), wumble(360, 342, .5, SKY, look=(0, 10), hide=("foot-left", "foot-right")),
                     form(rr(110, 312, 500, 26, 13), HONEY, (-5, -9)), form(rr(140, 334, 34, 70, 12), HONEY, (-5, -5), 0), form(rr(546, 334, 34, 70, 12), HONEY, (-5, -5), 0),
                     art("foods/apple", 180, 274, .38), art("foods/apple", 262, 274, .38), line("M334 282H378M356 260V304", PLUM[0], 16), art("foods/apple", 444, 274, .38), letters("?", 548, 268, 78, TOMATO[0], 190))


def letters_alphabet():
    return _question("#DCD0F7", shadow(360, 398, 260, 14), wumble(360, 392, .54, TANGERINE, look=(0, 10)),
                     put(lambda: tile("A", TOMATO, 124), 216, 332, 1, -5), put(lambda: tile("B", SKY, 124), 360, 336), put(lambda: tile("C", LEAF, 124), 504, 332, 1, 5), paw(290, 274, TANGERINE, -6, 1.2), paw(430, 274, TANGERINE, 6, 1.2))


def full_sentences():
    return _question("#C9EEE6", shadow(214, 398, 120, 14), wumble(214, 396, .54, ROSE, arms=(0, -100), look=(9, -5)),
                     flat("M330 244L300 282L372 262Z", "#FFFFFF"), flat(rr(316, 70, 340, 192, 60), "#FFFFFF"), wumble(388, 214, .17, ROSE, hide=("arm-left", "arm-right")), put(lambda: shape("heart", TOMATO, 36), 482, 166, .9), art("foods/strawberry", 582, 166, .33))


def match_things():
    sock = lambda x, y, a: art("item-sock", x, y, .56, a)
    blue = {"#3EBFB0": SKY[0], "#23968F": SKY[1], "#86E0CE": SKY[2], "#FF8FB0": SUNNY[0], "#E5688F": SUNNY[1], "#FFBDD0": SUNNY[2], "#FFCB3D": TOMATO[0], "#F0A422": TOMATO[1]}
    return _question("#CDE9FB", shadow(360, 402, 150, 14), art("item-sock", 612, 300, .42, 14, swap=blue), wumble(360, 400, .54, LEAF, arms=(112, -112), look=(0, -6)), sock(170, 176, -12), sock(530, 170, 8),
                     line("M236 92Q340 14 444 92", TOMATO[0], 9, 1, "1 20"))


def basic_colours():
    pot = lambda c: form(rr(-42, -36, 84, 84, 16), ("#FFFFFF", "#D5DDEC", "#FFFFFF"), (-7, -9), 0, inner=flat(rr(-42, -4, 84, 30, 0), c[0])) + form(ell(0, -36, 46, 17), c, (-4, -5), 0)
    splash = lambda c: form("M-40 6C-58 -12 -40 -34 -22 -28C-20 -52 14 -54 20 -34C42 -44 60 -20 42 -4C56 14 36 36 18 26C10 46 -18 44 -20 26C-36 32 -48 18 -40 6Z", c, (-6, -7))
    return _question("#FFDCE6", shadow(360, 404, 280, 14), wumble(360, 380, .52, PLUM, arms=(104, -104), look=(0, -8)),
                     *(put(lambda: splash(c), x, y, .95, a) for x, y, c, a in ((170, 150, TOMATO, 0), (262, 66, SUNNY, 40), (468, 70, LEAF, 80), (560, 156, SKY, 20))),
                     *(put(lambda: pot(c), x, 346, 1.02) for x, c in ((150, TOMATO), (255, SUNNY), (360, PLUM), (465, LEAF), (570, SKY))))


# What the parent gets

def sprout():
    leaf = "M0 0C-10 -44 -50 -62 -92 -54C-94 -14 -52 10 0 0Z"
    return (tube("M0 34C0 -10 2 -30 0 -56", LEAF, 15) + put(lambda: form(leaf, LEAF, (-8, -9)), 0, -8) + put(lambda: form("M0 0C10 -44 50 -62 92 -54C94 -14 52 10 0 0Z", LEAF, (-8, -9)), 0, -50, .96)
            + form(poly([(-66, 34), (66, 34), (48, 112), (-48, 112)], 16), TANGERINE, (-10, -10)) + form(rr(-76, 22, 152, 34, 15), TANGERINE, (-6, -9)))


def safe_shield():
    return form("M-14 -98Q0 -110 14 -98Q42 -80 84 -80Q96 -80 96 -68C98 10 70 76 14 103Q0 110 -14 103C-70 76 -98 10 -96 -68Q-96 -80 -84 -80Q-42 -80 -14 -98Z", SKY, (-14, -16)) + put(lambda: shape("heart", CREAM, 46), 0, -4) + gloss("M-74 -36V-54", 12)


def spoken():
    return (form("M-98 -14C-98 -66 -54 -96 0 -96C54 -96 98 -66 98 -14C98 38 54 66 0 66C-14 66 -28 64 -40 60L-72 92Q-84 100 -84 86L-80 38Q-98 16 -98 -14Z", LAGOON, (-13, -15))
            + line("M-44 -32V6M-14 -54V28M16 -36V10M46 -24V-2", LAGOON[1], 17) + line("M-44 -38V0M-14 -60V22M16 -42V4M46 -30V-8", CREAM[0], 17))


def puzzle():
    piece = "M-62 -78H-22C-30 -104 -16 -118 0 -118C16 -118 30 -104 22 -78H62Q78 -78 78 -62V-20C104 -28 118 -14 118 2C118 18 104 32 78 24V62Q78 78 62 78H-62Q-78 78 -78 62V-62Q-78 -78 -62 -78Z"
    return put(lambda: form(piece, PLUM, (-13, -15)) + star(1.2, -2, 6), -14, 16, .92, -4)


def together():
    return form(heart(102), ROSE, (-14, -16)) + put(lambda: form(heart(102), TOMATO, (-20, -22)), 38, 40, .46, 8) + gloss("M-78 -30A40 40 0 0 1 -52 -60", 13)


def _item_of(draw, size=1.0, x=128, y=128):
    return lambda: _item(put(draw, x, y, size))


# The ring that fills: all three 512 x 512, turning about their middle

def ring_track():
    return svg_file(512, 512, '<circle cx="256" cy="260" r="210" fill="none" stroke="#E3CBAA" stroke-width="60"/><circle cx="256" cy="256" r="210" fill="none" stroke="#F1DCC0" stroke-width="60"/>')


def ring_fill():
    return svg_file(512, 512, f'<circle cx="256" cy="256" r="210" fill="none" stroke="{LEAF[1]}" stroke-width="60"/><circle cx="256" cy="256" r="213" fill="none" stroke="{LEAF[0]}" stroke-width="46"/>'
                              f'<circle cx="256" cy="256" r="222" fill="none" stroke="{LEAF[2]}" stroke-width="10" opacity="0.7"/>')


def ring_cap():
    return svg_file(512, 512, form(ell(256, 46, 42), SUNNY, (0, 0)) + star(.74, 256, 46) + f'<circle cx="256" cy="46" r="38" fill="none" stroke="{CREAM[0]}" stroke-width="8"/>')


DRAWINGS = {
    "cards/ribbon-coming-soon": ribbon, "screens/coming-soon-videos": coming_soon_videos, "screens/coming-soon-mindfulness": coming_soon_mindfulness, "screens/city": city,
    "onboarding/interest-animals": _item_of(lion), "onboarding/interest-space": lambda: _item(art("item-rocket", 128, 128, 1)), "onboarding/interest-vehicles": _item_of(car, 1.24, 126, 138),
    "onboarding/interest-music": _item_of(drum, 1.1, 128, 132), "onboarding/interest-drawing": _item_of(palette, 1.04, 124, 136), "onboarding/interest-cooking": _item_of(cupcake, 1.06, 128, 130),
    "onboarding/interest-dinosaurs": _item_of(dino, 1.1, 142, 146), "onboarding/interest-sports": _item_of(football, 1.08), "onboarding/interest-stories": _item_of(story_book, .96, 128, 138),
    "onboarding/question-SimpleMathProblems": simple_math, "onboarding/question-LettersAlphabet": letters_alphabet, "onboarding/question-FullSentences": full_sentences,
    "onboarding/question-MatchThingsTogether": match_things, "onboarding/question-BasicColors": basic_colours,
    "onboarding/benefit-growing": _item_of(sprout, 1.02, 128, 122), "onboarding/benefit-safe": _item_of(safe_shield, 1.04), "onboarding/benefit-spoken": _item_of(spoken, 1.08, 128, 132),
    "onboarding/benefit-playing": _item_of(puzzle, 1, 128, 136), "onboarding/benefit-together": _item_of(together, 1, 128, 122),
    "onboarding/ring-track": ring_track, "onboarding/ring-fill": ring_fill, "onboarding/ring-cap": ring_cap,
}
