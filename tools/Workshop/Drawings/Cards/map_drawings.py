"""The main map: a landmark for every game, 256 wide, standing at (128, 244)."""
from props import *

SNOW = ("#FFFFFF", "#DCE8F4", "#FFFFFF")


def _hut(wall, roof, sign="", door=True, w=76, h=100):
    return (form(rr(-w, -h, w * 2, h, 12), wall, (-10, -6)) + form(poly([(-w - 20, -h + 12), (-w + 26, -h - 54), (w - 26, -h - 54), (w + 20, -h + 12)], 16), roof, (-9, -10))
            + (form(rr(-20, -56, 40, 58, 18), COCOA, (-5, -5), 0) if door else "") + sign)


def _tent():
    stripes = [("M-24 -150L-64 10H-24L0 -150Z", CREAM), ("M24 -150L64 10H24L0 -150Z", CREAM)]
    return (line("M0 -150V-190", COCOA[0], 7) + form("M2 -192Q26 -196 44 -182Q26 -172 2 -166Z", SUNNY, (-3, -3), 0) + banded("M0 -156C16 -116 60 -84 92 -72L80 0H-80L-92 -72C-60 -84 -16 -116 0 -156Z", [(rr(-110, -170, 220, 190, 0), PLUM)] + stripes, (-10, -8))
            + flat("M-22 0C-22 -40 -10 -56 0 -66C10 -56 22 -40 22 0Z", PLUM[1]) + put(lambda: balloon(TOMATO), -92, -130, .62, -8) + put(lambda: balloon(SKY), 94, -136, .62, 8))


def _scales():
    return (form(rr(-60, -22, 120, 24, 12), PLUM, (-4, -7), 0) + form(rr(-12, -150, 24, 136, 10), PLUM, (-5, -4), 0) + line("M-78 -76L-88 -120M-98 -76L-88 -120M78 -112L88 -156M98 -112L88 -156", CREAM[0], 5) + tube("M-88 -122L88 -158", SUNNY, 17) + form(ell(0, -142, 18), TOMATO, (-4, -5))
            + form("M-124 -80H-52Q-58 -44 -88 -44Q-118 -44 -124 -80Z", TOMATO, (-5, -7)) + form("M52 -116H124Q118 -80 88 -80Q58 -80 52 -116Z", SKY, (-5, -7)) + art("item-star", -88, -98, .2))


def _bowl():
    return art("foods/apple", -40, -116, .42) + art("foods/banana", 44, -124, .42, 10) + art("foods/orange", 2, -132, .38) + form("M-104 -96H104C104 -40 66 -8 34 -8H-34C-66 -8 -104 -40 -104 -96Z", SUNNY, (-10, -12), inner=flat(rr(-110, -74, 220, 18, 0), CREAM[0], .9)) + form(rr(-42, -14, 84, 16, 8), SUNNY, (-4, -5), 0)


def _observatory():
    return (form(rr(-70, -84, 140, 86, 14), CREAM, (-9, -6)) + form("M-78 -78A78 78 0 0 1 78 -78Z", NIGHT, (-10, -11)) + put(lambda: form(rr(-17, -76, 34, 92, 12), SUNNY, (-5, -5), 0) + form(rr(-22, -88, 44, 24, 10), SKY, (-4, -5), 0), 22, -112, 1, 34)
            + form(rr(-18, -50, 36, 52, 17), COCOA, (-5, -5), 0) + twinkles([(-62, -164, 15), (-18, -196, 10)], SUNNY[0], 1))


def _balloon_stand():
    return (line("M-24 -58L-34 -100M24 -58L34 -100", COCOA[0], 5) + banded("M0 -226C52 -226 78 -192 74 -154C70 -118 36 -104 26 -88H-26C-36 -104 -70 -118 -74 -154C-78 -192 -52 -226 0 -226Z", [(rr(-90, -240, 180, 170, 0), SKY), ("M-44 -240C-54 -170 -34 -110 -14 -80H14C34 -110 54 -170 44 -240Z", CREAM), ("M-16 -240C-24 -170 -14 -110 -5 -80H5C14 -110 24 -170 16 -240Z", TOMATO)], (-9, -9))
            + form(poly([(-36, -62), (36, -62), (29, 0), (-29, 0)], 10), HONEY, (-5, -6), inner=line("M-40 -34H40", HONEY[1], 5)) + form(rr(-41, -68, 82, 16, 8), COCOA, (-3, -5), 0))


def _pencil():
    return put(lambda: banded(poly([(0, -206, 7), (44, -140, 5), (44, 2, 12), (-44, 2, 12), (-44, -140, 5)], 6), [(rr(-60, -220, 120, 230, 0), SUNNY), ("M-60 -142Q-22 -122 0 -142T60 -142V-220H-60Z", HONEY), ("M-20 -176H20V-220H-20Z", INK_TIP), (rr(-60, -34, 120, 44, 0), ROSE), (rr(-60, -54, 120, 22, 0), STEEL)], (-12, -4))
               + line("M-16 -124V-60", SUNNY[2], 9), 0, 0) + put(lambda: tile("A", TOMATO, 58), -76, -30, 1, -6) + put(lambda: tile("1", SKY, 54), 76, -28, 1, 6)


INK_TIP = (TOMATO[0], TOMATO[1], TOMATO[2])


def _nest():
    shell = "M0 -84C40 -84 62 -30 62 6C62 44 34 66 0 66C-34 66 -62 44 -62 6C-62 -30 -40 -84 0 -84Z"
    straw = "".join(line(d, c, 11) for d, c in (("M-96 -40Q-40 -12 40 -34", HONEY[2]), ("M-80 -18Q0 4 92 -26", HONEY[1]), ("M-30 -42Q40 -20 98 -42", HONEY[2]), ("M-60 -6Q0 6 64 -4", HONEY[2])))
    return put(lambda: form(shell, LAGOON, (-9, -11)) + letters("B", 0, -2, 58) + gloss("M-38 -14Q-34 -44 -18 -58", 9), 0, -100, 1.16, -5) + form("M-108 -56Q0 -26 108 -56Q104 2 60 2H-60Q-104 2 -108 -56Z", HONEY, (-8, -9)) + straw


def _steps():
    slab = lambda w, c: form(rr(-w / 2, -30, w, 32, 14), COCOA, (-5, -6), 0) + form(rr(-w / 2 - 5, -44, w + 10, 28, 13), c, (-4, -7))
    return put(lambda: slab(150, LEAF), -28, 0) + put(lambda: slab(116, LEAF), 44, -62) + put(lambda: slab(92, LEAF), -44, -116) + put(lambda: ball("C", TOMATO, 30), -44, -190) + put(lambda: ball("A", SUNNY, 22, INK), 62, -128) + put(lambda: ball("T", SKY, 22), -78, -66)


def _magnet():
    d = "M-62 -32V-116A62 62 0 0 1 62 -116V-32"
    return (line(d, TOMATO[1], 54) + f'<g transform="translate(-5 -7)">{line(d, TOMATO[0], 43)}</g>' + "".join(form(rr(x - 31, -46, 62, 48, 10), STEEL, (-6, -7), 0) for x in (-62, 62)) + gloss("M-64 -132A62 62 0 0 1 -26 -176", 10) + line("M-16 -70L-4 -56L-14 -42L0 -26", SUNNY[0], 9))


def _tooth_tower():
    return (form("M0 -176C42 -210 108 -192 100 -116C95 -70 78 -56 72 -20C68 4 44 4 40 -16C34 -44 22 -60 0 -60C-22 -60 -34 -44 -40 -16C-44 4 -68 4 -72 -20C-78 -56 -95 -70 -100 -116C-108 -192 -42 -210 0 -176Z", ("#FFFFFF", "#CBDDF0", "#FFFFFF"), (-12, -14))
            + art("item-toothbrush", 40, -84, .56, 8) + twinkles([(-56, -142, 17)], SKY[2], 1))


def _kitchen():
    return _hut(CREAM, TOMATO, put(lambda: form("M-46 8C-76 2 -78 -40 -50 -48C-46 -76 -12 -82 2 -64C20 -80 54 -70 50 -46C74 -38 72 4 46 8Z", SNOW, (-7, -8)) + form(rr(-46, -6, 92, 28, 10), SNOW, (-5, -6), 0), 0, -158, .9) + art("foods/carrot", -48, -62, .2) + art("foods/tomato-red", 48, -60, .2))


def _shop(sign, awning, wall=CREAM):
    scallops = "".join(form(f"M{x} -112H{x + 32}V-84A16 16 0 0 1 {x} -84Z", c, (-3, -5), 0) for x, c in zip(range(-96, 96, 32), (awning, SNOW) * 3))
    return (form(rr(-82, -110, 164, 112, 12), wall, (-10, -6)) + form(rr(-64, -66, 78, 44, 10), SKY, (4, 5)) + form(rr(28, -70, 38, 72, 14), COCOA, (-5, -5), 0) + scallops + form(rr(-102, -128, 204, 26, 13), awning, (-5, -7), 0) + sign)


def _bag():
    return put(lambda: line("M-16 -40Q-16 -62 0 -62Q16 -62 16 -40", COCOA[0], 8) + form(poly([(-36, -42), (36, -42), (42, 36), (-42, 36)], 10), HONEY, (-6, -7), inner=put(lambda: shape("heart", TOMATO, 15), 0, 0)), 0, -164, 1)


def _cart():
    return put(lambda: line("M-60 -44H-42L-22 18H40", STEEL[1], 9) + form(poly([(-44, -36), (58, -36), (44, 6), (-30, 6)], 10), TOMATO, (-5, -7), inner=line("M-10 -40L-4 10M20 -40L20 10", TOMATO[2], 5)) + form(ell(-12, 32, 10), PLUM, (-3, -3), 0) + form(ell(30, 32, 10), PLUM, (-3, -3), 0), 0, -170, 1)


def _washer():
    return (form(rr(-84, -176, 168, 178, 26), SNOW, (-12, -12)) + form(rr(-84, -176, 168, 42, 22), SKY, (-5, -7)) + flat(ell(52, -155, 10), CREAM[0]) + flat(rr(-62, -162, 58, 14, 7), CREAM[0]) + form(ell(0, -66, 62), STEEL, (-7, -8)) + flat(ell(0, -66, 46), "#BFE6FB") + art("item-sock", -6, -58, .27, -18) + gloss("M-34 -78A36 36 0 0 1 -12 -100", 8, .9)
            + bubble(-98, -150, 15) + bubble(102, -190, 12) + bubble(78, -206, 8))


def _kiosk():
    cup = lambda: line("M8 -58L22 -98L40 -102", TOMATO[0], 9) + banded(poly([(-38, -48), (38, -48), (27, 52), (-27, 52)], 11), [(rr(-60, -60, 120, 130, 0), ROSE), ("M-60 -14Q-30 -24 0 -14T60 -14V60H-60Z".replace("T60 -14", "Q30 -4 60 -14"), SUNNY), ("M-60 20Q-30 10 0 20Q30 30 60 20V70H-60Z", LAGOON)], (-6, -4)) + form(rr(-44, -58, 88, 17, 8), CREAM, (-3, -5), 0)
    return _shop(put(cup, 0, -170, .72), LAGOON, ROSE)


def _hedge_maze():
    hedge = "M-96 -14V-100H96V-14H20M-50 -14V-56H50"
    return line(hedge, LEAF[1], 32) + f'<g transform="translate(-3 -9)">{line(hedge, LEAF[0], 31)}{line(hedge, LEAF[2], 8, .8)}</g>' + line("M0 -96V-196", COCOA[0], 9) + form("M4 -196Q40 -208 76 -186Q46 -166 4 -156Z", TOMATO, (-5, -6))


def _toy_train():
    return put(lambda: form(rr(36, -92, 30, 60, 9), SUNNY, (-4, -4), 0) + form(rr(28, -104, 46, 20, 9), SUNNY, (-3, -4), 0) + form(rr(-14, -48, 108, 74, 26), TOMATO, (-9, -11)) + form(rr(-92, -92, 92, 118, 16), SKY, (-9, -11)) + form(rr(-72, -72, 48, 40, 12), CREAM, (4, 5), 0) + form(rr(-102, -106, 112, 24, 12), TOMATO, (-4, -7), 0)
               + "".join(form(ell(x, 28, r), STEEL, (-5, -6)) + flat(ell(x, 28, 8), INK, .5) for x, r in ((-54, 30), (10, 24), (64, 24))), 4, -58) + put(lambda: cloud(0, 0, .34, "#FFFFFF", .95), 66, -196)


def _fountain():
    glass = lambda c: banded(poly([(-32, -50), (32, -50), (25, 44), (-25, 44)], 9), [(rr(-50, -60, 100, 120, 0), ("#EAF6FE", "#C6E0F4", "#FFFFFF")), ("M-50 -20Q-25 -30 0 -20Q25 -10 50 -20V60H-50Z", c)], (-5, -4)) + form(rr(-37, -57, 74, 13, 6), CREAM, (-2, -4), 0)
    return put(lambda: glass(TOMATO), -76, -46, 1.02) + put(lambda: glass(PLUM), 76, -46, 1.02) + form(rr(-34, -72, 68, 74, 12), TANGERINE, (-6, -7)) + put(lambda: glass(SUNNY), 0, -118, 1.02) + twinkles([(-56, -150, 15), (62, -160, 12)], SUNNY[0], 1)


def _fire_station():
    return (form(rr(44, -196, 52, 198, 10), TOMATO, (-7, -6)) + form(rr(36, -208, 68, 24, 11), CREAM, (-4, -6), 0) + form(ell(70, -160, 15), SUNNY, (-4, -4), 0) + form(rr(-96, -118, 172, 120, 14), TOMATO, (-10, -8)) + form(rr(-106, -132, 192, 28, 13), CREAM, (-5, -7), 0)
            + form(rr(-76, -84, 116, 86, 14), STEEL, (5, 6), 0, inner=line("M-80 -62H50M-80 -40H50M-80 -18H50", STEEL[1], 5)))


def _clinic():
    return _hut(SNOW, LAGOON, form(ell(0, -122, 34), CREAM, (-5, -6), 0) + "".join(flat(ell(x, y, 6, 7.5), TOMATO[0]) for x, y in ((-17, -126), (-6, -137), (7, -137), (18, -126))) + flat("M0 -127C9 -127 17 -115 14 -108C11 -102 5 -105 0 -105C-5 -105 -11 -102 -14 -108C-17 -115 -9 -127 0 -127Z", TOMATO[0]) + flat(rr(-62, -66, 28, 34, 9), SKY[2]) + flat(rr(34, -66, 28, 34, 9), SKY[2]))


def _bakery():
    return _shop(put(lambda: form("M-54 16C-66 -12 -30 -30 0 -30C30 -30 66 -12 54 16Q50 26 40 26H-40Q-50 26 -54 16Z", HONEY, (-7, -8), inner=line("M-28 -16L-18 4M-3 -22L5 0M22 -20L28 0", CREAM[0], 7)), 0, -158, 1.06), TANGERINE)


def _police_station():
    blue = ("#5A86DC", "#3D63B8", "#8AACEC")
    return (form(rr(-90, -120, 180, 122, 12), CREAM, (-10, -7)) + "".join(form(rr(x - 9, -92, 18, 94, 7), SNOW, (-5, -3), 0) for x in (-66, -34, 34, 66)) + form(rr(-20, -62, 40, 64, 14), blue, (-5, -5), 0) + form(rr(-104, -132, 208, 30, 13), blue, (-5, -8), 0) + form(poly([(-96, -128), (0, -188), (96, -128)], 16), blue, (-8, -9))
            + put(lambda: shape("star", SUNNY, 21), 0, -148) + form(rr(-24, -210, 24, 22, 8), TOMATO, (-3, -4), 0) + form(rr(0, -210, 24, 22, 8), SKY, (-3, -4), 0))


def _launch_pad():
    return (form(rr(62, -170, 20, 160, 7), STEEL, (-4, -4), 0) + line("M72 -150L30 -130M72 -100L34 -88", STEEL[1], 8) + put(lambda: art("item-rocket", 0, 0, .82, -35), -14, -112) + form(rr(-92, -24, 184, 26, 12), STEEL, (-6, -8)) + flat(rr(-70, -18, 30, 9, 4), SUNNY[0]) + flat(rr(-20, -18, 30, 9, 4), SUNNY[0]) + flat(rr(30, -18, 30, 9, 4), SUNNY[0]))


def _salon():
    scissors = lambda: line("M-3 4L16 -44M3 4L-16 -44", STEEL[0], 10) + "".join(f'<ellipse cx="{x}" cy="24" rx="11" ry="14" fill="none" stroke="{TOMATO[i]}" stroke-width="8"/>' for i, x in enumerate((-13, 13)))
    pole = lambda: banded(rr(-13, -70, 26, 72, 10), [(rr(-20, -80, 40, 90, 0), SNOW)] + [(f"M-20 {y}L20 {y - 24}V{y - 10}L-20 {y + 14}Z", c) for y, c in ((-56, TOMATO), (-30, SKY), (-4, TOMATO))], (-4, -3)) + form(ell(0, -74, 14), SUNNY, (-3, -4), 0)
    return _shop(put(scissors, 0, -164, 1.1), ROSE, PLUM) + put(pole, -100, 0)


LANDMARKS = {
    "NumbersParty": _tent, "HappyScales": _scales, "CountingBites": _bowl, "CountingGalaxy": _observatory, "CountAndFly": _balloon_stand, "Tracing": _pencil, "RozivedArad": _nest, "JumpAndSpell": _steps, "LogicLink": _magnet,
    "TeethCleaning": _tooth_tower, "DozoViZeza": _kitchen, "ZoreVazAzo": lambda: _shop(_bag(), LEAF), "ShoppingList": lambda: _shop(_cart(), SUNNY, SKY), "VuzaDadaraz": _washer, "ShakeThePattern": _kiosk, "VadoZurez": _hedge_maze,
    "SortingWorld": _toy_train, "ColorCups": _fountain, "Professions_Firefighter": _fire_station, "Professions_Veterinarian": _clinic, "Professions_Baker": _bakery, "Professions_Police": _police_station,
    "Professions_Astronaut": _launch_pad, "Professions_Hairdresser": _salon,
}

# Rows left out above each: the map hangs its cards over the drawings' upper edges.
FREE_ROWS = {
    "NumbersParty": 46, "HappyScales": 73, "CountingBites": 64, "CountingGalaxy": 36, "CountAndFly": 14, "Tracing": 37, "RozivedArad": 42,
    "JumpAndSpell": 20, "LogicLink": 33, "TeethCleaning": 47, "DozoViZeza": 15, "ZoreVazAzo": 10, "ShoppingList": 21, "VuzaDadaraz": 24,
    "ShakeThePattern": 0, "VadoZurez": 39, "SortingWorld": 29, "ColorCups": 64, "Professions_Firefighter": 32, "Professions_Veterinarian": 84,
    "Professions_Baker": 50, "Professions_Police": 30, "Professions_Astronaut": 18, "Professions_Hairdresser": 22,
}

DRAWINGS = {
    **{f"map/landmark-{name}": (lambda draw=draw, top=FREE_ROWS[name]: svg_file(256, 256 - top, put(draw, 128, 244), f"0 {top}")) for name, draw in LANDMARKS.items()},
}
