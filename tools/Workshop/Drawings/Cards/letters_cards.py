"""Cards of the games with letters and words."""
from props import *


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


def tracing_numbers_singles():
    top = "M268 92C286 66 314 52 346 52C396 52 432 82 432 120C432 158 394 184 342 184"
    road = top + "C404 184 446 214 446 256C446 302 402 332 346 332C304 332 272 316 256 290"
    return card(
        rays(346, 190, ("#F2705E", "#F6866F", "#FA9C85")),
        line(road, "#B93B3C", 80, 0.35),
        f'<g transform="translate(-4 -6)">{line(road, CREAM[0], 76)}{line(top, SUNNY[0], 54)}{line(road, "#E9C79A", 8, 1, "1 20")}{line(top, "#FFFFFF", 8, 1, "1 20")}</g>',
        shadow(134, 354, 74), wumble(134, 356, 0.43, SKY, arms=(0, 0), look=(10, -6), hide=("arm-right",)),
        put(lambda: form(rr(-9, 8, 18, 74, 9), PLUM, (-4, -3), 0) + form(rr(-14, -6, 28, 20, 6), STEEL, (-4, -3), 0)
            + form("M-14 -4C-18 -26 -8 -34 2 -46C10 -34 18 -24 14 -4Z", SUNNY, (-4, -4), 0), 320, 200, 1.05, 52),
        tube("M196 262C226 276 252 262 264 244", SKY, 26))


def tracing_numbers_pairs():
    return card(
        rays(256, 180, ("#7FC9F7", "#98D5F9", "#B3E0FB")), ground("#7CC767", 322, 22),
        shadow(112, 350, 66), shadow(394, 350, 92),
        line("M66 132L122 84V326", LEAF[1], 74), f'<g transform="translate(-5 -7)">{line("M66 132L122 84V326", LEAF[0], 64)}{line("M66 132L122 84V326", "#FFFFFF", 7, .95, "1 20")}</g>',
        line("M394 84C350 84 330 140 330 204C330 270 350 326 394 326C438 326 458 270 458 204C458 140 438 84 394 84Z", TANGERINE[1], 74),
        f'<g transform="translate(-5 -7)">{line("M394 84C350 84 330 140 330 204C330 270 350 326 394 326C438 326 458 270 458 204C458 140 438 84 394 84Z", TANGERINE[0], 64)}'
        f'{line("M394 84C350 84 330 140 330 204C330 270 350 326 394 326C438 326 458 270 458 204C458 140 438 84 394 84Z", "#FFFFFF", 7, .95, "1 20")}</g>',
        wumble(232, 354, 0.4, PLUM, arms=(96, -96), look=(6, -2)))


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


def _picture_box(picture, colour):
    return form(rr(-62, -58, 124, 116, 26), colour, (-8, -11)) + form(rr(-46, -44, 92, 84, 18), CREAM, (-3, -4), 0) + picture()


def _tooth():
    return form("M0 -26C16 -38 42 -32 38 0C36 16 28 22 26 36C22 46 14 42 12 32C10 20 6 14 0 14C-6 14 -10 20 -12 32C-14 42 -22 46 -26 36C-28 22 -36 16 -38 0C-42 -32 -16 -38 0 -26Z",
                ("#FFFFFF", "#C9DDF2", "#FFFFFF"), (-5, -6), 0)


def logic_link_easy():
    def magnet(picture, colour, side):
        """A box that is drawn to its partner; its pole looks to that `side`."""
        pole = form(rr(-14, -30, 28, 60, 9), STEEL, (-5, -7), 0)
        return put(lambda: pole, side * 82, 0) + form(rr(-76, -76, 152, 152, 28), colour, (-9, -12)) + form(rr(-56, -56, 112, 112, 22), CREAM, (-4, -5), 0) + picture
    return card(
        rays(256, 150, ("#FFC94A", "#FFD468", "#FFE08A")), flat("M0 312H512V384H0Z", "#E87722"), flat("M0 300H512V326H0Z", "#FF9A3C"),
        wumble(262, 300, 0.43, LAGOON, arms=(118, -118), look=(0, 9)),
        shadow(262, 352, 210, 12),
        put(lambda: magnet(art("item-toothbrush", 0, -2, .42), TOMATO, 1), 128, 272, 1, -3),
        put(lambda: magnet(put(_tooth, 0, -4, 1.2), SKY, -1), 396, 272, 1, 3),
        line("M233 250Q245 270 233 290M247 262Q253 270 247 278", TOMATO[0], 7), line("M291 250Q279 270 291 290M277 262Q271 270 277 278", SKY[0], 7))


def logic_link_pro():
    def robot():
        return (line("M0 -136V-156", STEEL[1], 8) + form(ell(0, -162, 11), TOMATO, (-3, -3))
                + tube("M-62 -10Q-100 -6 -98 -50", STEEL, 18) + tube("M62 -10Q100 -6 98 -50", STEEL, 18)
                + form(rr(-66, 72, 132, 30, 15), ("#5B4A86", "#453767", "#7A68A8"), (-5, -7), 0)
                + "".join(form(ell(x, 88, 13), STEEL, (-3, -4), 0) for x in (-42, 0, 42))
                + put(lambda: _picture_box(lambda: art("foods/lemon", 0, -2, .3), LAGOON), 0, 22)
                + put(lambda: _picture_box(lambda: put(lambda: form(rr(-22, -30, 44, 58, 9), ("#BFE6FB", "#8CC9EF", "#FFFFFF"), (-4, -5)) + flat(rr(-17, -10, 34, 33, 6), SUNNY[0])
                      + line("M4 -8L14 -42", TOMATO[0], 6), 0, 2), TOMATO), 0, -86)
                + flat(rr(-20, -34, 40, 12, 6), STEEL[0]))
    return card(
        rays(320, 170, ("#5B45AC", "#6B54BD", "#7D67CC")),
        flat("M0 322H512V384H0Z", "#3F2E80"), "".join(flat(rr(x, 334, 48, 12, 6), "#5B45AC") for x in range(-20, 520, 68)),
        put(lambda: flat(regular(8, 0, 0, 48, inner=36, corner=8), "#7D67CC") + flat(ell(0, 0, 15), "#5B45AC"), 60, 70, 1, 12),
        put(lambda: flat(regular(8, 0, 0, 34, inner=25, corner=6), "#7D67CC") + flat(ell(0, 0, 10), "#5B45AC"), 466, 60),
        put(robot, 346, 222, 1),
        twinkles([(236, 60, 13), (456, 152, 12)], SUNNY[2], 1),
        wumble(124, 352, 0.42, TANGERINE, arms=(0, 0), look=(10, -3), hide=("arm-left", "arm-right")),
        put(lambda: form(rr(-46, -26, 92, 54, 20), STEEL, (-6, -8))
            + form(ell(-20, 1, 10), TOMATO, (-3, -3), 0) + form(ell(18, 1, 10), LEAF, (-3, -3), 0), 124, 290),
        paw(82, 292, TANGERINE, 70, .9), paw(168, 292, TANGERINE, -70, .9))


CARDS = {
    "JumpAndSpell_Desert": jump_and_spell_desert, "JumpAndSpell_Space": jump_and_spell_space,
    "JumpAndSpell_Plains": jump_and_spell_plains, "JumpAndSpell_LushHills": jump_and_spell_lush_hills,
    "JumpAndSpell_Underwater": jump_and_spell_underwater,
    "Tracing_NumbersSingles": tracing_numbers_singles, "Tracing_NumbersPairs": tracing_numbers_pairs,
    "LogicLink_Easy": logic_link_easy, "LogicLink_Pro": logic_link_pro,
    "RozivedArad": rozived_arad,
}
