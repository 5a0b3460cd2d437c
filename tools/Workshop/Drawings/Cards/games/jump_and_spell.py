"""Jump And Spell."""
from props import *
from silhouettes import *


def jump_and_spell_desert():
    def slab(width):
        return form(rr(-width / 2, 0, width, 34, 15), HONEY, (-5, -9)) + form(rr(-width / 2, -8, width, 20, 10), SUNNY, (-4, -5), 0)
    return card(
        rays(330, 150, ("#FFB27A", "#FFC291", "#FFD3A8")),
        flat(ell(422, 70, 34), SUNNY[2], 0.9),
        flat("M-10 330Q90 250 230 322T522 300V400H-10Z", "#F7A05E"), flat("M-10 352Q200 300 522 356V400H-10Z", "#EE8C4C"),
        put(lambda: slab(150) + put(cactus, -44, -4, 0.9), 108, 300),
        put(lambda: slab(132), 398, 262), put(lambda: slab(120), 96, 128), put(lambda: ball("F", TOMATO, 36), 96, 80),
        put(lambda: ball("X", PLUM, 36), 418, 214), put(lambda: ball("O", LAGOON, 34), 270, 58),
        line("M120 256Q140 226 168 222", "#FFFFFF", 8, 0.8, "1 18"),
        wumble(264, 330, 0.36, LEAF, arms=(128, -118), feet=(24, -20), look=(-9, -6), angle=-8))


def jump_and_spell_space():
    def rock(width, colour):
        return form(f"M{-width / 2} 4Q{-width / 2} -12 {-width / 2 + 16} -12H{width / 2 - 16}Q{width / 2} -12 {width / 2} 4Q{width / 4} 46 0 44Q{-width / 4} 46 {-width / 2} 4Z",
                    colour, (-6, -9), inner=flat(ell(-width * .2, 12, 9, 6), colour[1]) + flat(ell(width * .16, 20, 7, 5), colour[1]))
    return card(
        rays(210, 190, ("#3B2C7C", "#48379293"[:7], "#5844A6")),
        dots([(40, 150, 3), (120, 40, 4), (300, 30, 3), (470, 60, 4), (486, 210, 3), (330, 350, 4), (24, 300, 3), (250, 356, 3)]),
        twinkles([(66, 62, 13), (446, 330, 12), (300, 92, 9)], SUNNY[2]),
        put(lambda: planet(ROSE, 34, SUNNY), 432, 74, 1, -14),
        put(lambda: rock(150, LAGOON), 170, 316), put(lambda: rock(130, PLUM), 398, 232), put(lambda: rock(96, TANGERINE), 62, 196),
        put(lambda: ball("B", SUNNY, 38), 398, 178, 1, 6),
        wumble(196, 304, 0.37, SKY, arms=(110, -122), look=(10, -4), feet=(14, -24), angle=10, hide=("belly",), worn={"mouth-smile": helmet}))


def jump_and_spell_plains():
    def turf(width):
        return (form(rr(-width / 2, 0, width, 40, 18), COCOA, (-6, -9), 0)
                + form(f"M{-width / 2 - 5} 4Q{-width / 2 - 5} -14 {-width / 2 + 14} -14H{width / 2 - 14}Q{width / 2 + 5} -14 {width / 2 + 5} 4"
                       f"Q{width / 2 - 8} 22 {width / 2 - 24} 10Q{width / 4} 26 {width / 8} 10Q0 24 {-width / 8} 10Q{-width / 4} 26 {-width / 2 + 24} 10Q{-width / 2 + 6} 22 {-width / 2 - 5} 4Z", LEAF, (-4, -5)))
    return card(
        rays(256, 170, ("#8FD3FA", "#A6DDFB", "#BFE7FC")), cloud(80, 70, .8), cloud(420, 56, .7),
        ground("#A5DB8B", 330, 30), put(lambda: turf(170), 128, 286), put(lambda: turf(150), 384, 204),
        put(tree, 70, 278, 0.8), put(lambda: tile("C", TOMATO, 70), 384, 154, 1, 5), put(lambda: flower(ROSE, 8), 176, 264),
        put(lambda: tile("O", SUNNY, 54), 206, 66, 1, -8), put(lambda: tile("W", PLUM, 54), 290, 92, 1, 10),
        line("M170 246Q190 196 214 178", "#FFFFFF", 8, 0.9, "1 18"),
        wumble(268, 342, 0.36, TANGERINE, arms=(116, -130), look=(9, -8), feet=(18, -26), angle=12))


def jump_and_spell_lush_hills():
    def cap(width, colour):
        return (form(rr(-15, 6, 30, 200, 12), CREAM, (-6, -2), 0)
                + form(f"M{-width / 2} 16C{-width / 2} -26 {-width / 4} -42 0 -42C{width / 4} -42 {width / 2} -26 {width / 2} 16Q{width / 2} 28 {width / 2 - 14} 28H{-width / 2 + 14}Q{-width / 2} 28 {-width / 2} 16Z",
                       colour, (-7, -9), inner="".join(flat(ell(x * width, y, r, r * .8), CREAM[0]) for x, y, r in ((-.26, -4, 11), (.06, -20, 10), (.3, 4, 9)))))
    return card(
        rays(290, 160, ("#57C7A8", "#74D4B6", "#93E0C6")),
        flat("M-10 250Q80 150 200 240T420 216T530 250V400H-10Z", "#3FAE8B", 0.55), flat("M-10 320Q150 250 300 320T522 300V400H-10Z", "#4FA957"),
        put(lambda: cap(170, TOMATO), 116, 266), put(lambda: cap(150, PLUM), 398, 214), put(lambda: cap(90, TANGERINE), 284, 336, .8),
        put(lambda: ball("P", SUNNY, 38, INK), 398, 134),
        line("M300 118Q322 92 348 100", "#FFFFFF", 8, 0.8, "1 18"),
        wumble(232, 258, 0.37, ROSE, arms=(132, -112), look=(10, 0), feet=(26, -16), angle=6),
        line("M-6 20Q60 60 96 20M380 -6Q420 50 520 26", "#3C9148", 10), *(put(lambda: form("M0 0C16 8 18 30 0 44C-18 30 -16 8 0 0Z", LEAF, (-4, -4), 0), x, y, 1, a) for x, y, a in ((22, 36, 12), (58, 44, -6), (88, 32, -24), (404, 24, 16), (446, 38, 0), (490, 34, -12))))


def jump_and_spell_underwater():
    def shell(width, colour):
        ribs = "".join(line(f"M0 40Q{x * .5} 8 {x} -22", colour[1], 5) for x in (-width * .34, -width * .13, width * .13, width * .34))
        return form(f"M{-width / 2} -6C{-width / 2} -22 {-width / 3} -28 {-width / 4} -20C{-width / 6} -32 {width / 6} -32 {width / 4} -20C{width / 3} -28 {width / 2} -22 {width / 2} -6C{width / 2} 24 {width / 5} 44 0 44C{-width / 5} 44 {-width / 2} 24 {-width / 2} -6Z", colour, (-7, -9), inner=ribs)
    def fish():
        return (form("M34 0C48 -20 62 -24 66 -18C62 -6 62 6 66 18C62 24 48 20 34 0Z", TANGERINE, (-3, -4), 0)
                + form("M-42 0C-30 -30 14 -34 42 0C14 34 -30 30 -42 0Z", SUNNY, (-5, -6)) + flat(ell(-20, -5, 5, 6.5), INK) + flat(ell(-21.5, -7.5, 2), "#FFFFFF"))
    return card(
        rays(256, 170, ("#2FA3D8", "#45B1E1", "#63C1EA")),
        flat("M120 -10H190L110 400H-20Z", "#FFFFFF", 0.1), flat("M300 -10H352L380 400H262Z", "#FFFFFF", 0.1),
        flat("M-10 350Q130 310 256 346T522 340V400H-10Z", "#F7D9A0"),
        line("M40 356Q26 320 42 292Q56 266 42 236", LEAF[1], 14), line("M68 360Q80 332 66 308Q56 290 68 270", LEAF[0], 13), line("M482 356Q470 322 484 300Q494 280 482 262", ROSE[1], 14),
        put(lambda: shell(150, ROSE), 138, 206), put(lambda: shell(164, PLUM), 390, 300),
        put(lambda: form(ell(0, 0, 22), CREAM, (-4, -5)) + gloss("M-12 -4Q-10 -12 -3 -14", 4), 138, 166), put(lambda: ball("F", TOMATO, 37), 400, 236), put(fish, 436, 92, .95),
        bubble(270, 40, 13), bubble(316, 76, 8), bubble(60, 66, 16), bubble(476, 186, 9),
        wumble(272, 312, 0.37, SUNNY, arms=(124, -116), look=(-10, -4), feet=(22, -22), angle=-9))


def cactus_icon():
    return unary_union([stroke("M128 44V236", 56), stroke("M44 92V122Q44 156 78 156H128", 36), stroke("M212 70V102Q212 136 178 136H128", 36), box(56, 226, 144, 24, 12)])


def ringed_planet_icon():
    ring = affinity.rotate(affinity.scale(circle(128, 128, 124), 1, 0.3), -24)
    hole = affinity.rotate(affinity.scale(circle(128, 128, 100), 1, 0.19), -24)
    ball = circle(128, 128, 72)
    band = ring.difference(hole)
    front = band.intersection(affinity.rotate(area("M-40 128H300V260H-40Z"), -24, origin=(128, 128)))
    return soft(ball.difference(front.buffer(9)).union(band.difference(ball)).union(front), 2)


def tree_icon():
    return soft(unary_union([circle(128, 76, 66), circle(72, 118, 50), circle(184, 118, 50), box(70, 96, 116, 72, 30), box(110, 150, 36, 96, 12)]), 6)


def mushroom_icon():
    cap = area("M10 146C10 62 66 20 128 20C190 20 246 62 246 146Q246 160 232 160H24Q10 160 10 146Z")
    spots = unary_union([circle(128, 78, 21), circle(68, 114, 15), circle(188, 114, 15)])
    return cap.difference(spots).union(soft(area("M94 172H162Q156 206 170 228Q176 246 160 246H96Q80 246 86 228Q100 206 94 172Z"), 5))


def fish_icon():
    body = area("M8 128C44 54 134 48 186 128C134 208 44 202 8 128Z")
    tail = area("M170 128Q206 66 240 62Q252 62 248 74Q234 128 248 182Q252 194 240 194Q206 190 170 128Z")
    return soft(body.union(tail), 6).difference(circle(58, 112, 12)).difference(stroke("M104 86Q126 128 104 170", 11))


def _steps():
    slab = lambda w, c: form(rr(-w / 2, -30, w, 32, 14), COCOA, (-5, -6), 0) + form(rr(-w / 2 - 5, -44, w + 10, 28, 13), c, (-4, -7))
    return put(lambda: slab(150, LEAF), -28, 0) + put(lambda: slab(116, LEAF), 44, -62) + put(lambda: slab(92, LEAF), -44, -116) + put(lambda: ball("C", TOMATO, 30), -44, -190) + put(lambda: ball("A", SUNNY, 22, INK), 62, -128) + put(lambda: ball("T", SKY, 22), -78, -66)


CARDS = {
    "JumpAndSpell_Desert": jump_and_spell_desert,
    "JumpAndSpell_Space": jump_and_spell_space,
    "JumpAndSpell_Plains": jump_and_spell_plains,
    "JumpAndSpell_LushHills": jump_and_spell_lush_hills,
    "JumpAndSpell_Underwater": jump_and_spell_underwater,
}
ICONS = {
    "JumpAndSpell_Desert": cactus_icon,
    "JumpAndSpell_Space": ringed_planet_icon,
    "JumpAndSpell_Plains": tree_icon,
    "JumpAndSpell_LushHills": mushroom_icon,
    "JumpAndSpell_Underwater": fish_icon,
}
LANDMARK = ("JumpAndSpell", _steps, 20)  # the last number: free rows above it, which the map leaves out
