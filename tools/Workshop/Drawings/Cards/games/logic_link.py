"""Logic Link."""
from props import *
from silhouettes import *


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


def _tooth():
    return form("M0 -26C16 -38 42 -32 38 0C36 16 28 22 26 36C22 46 14 42 12 32C10 20 6 14 0 14C-6 14 -10 20 -12 32C-14 42 -22 46 -26 36C-28 22 -36 16 -38 0C-42 -32 -16 -38 0 -26Z",
                ("#FFFFFF", "#C9DDF2", "#FFFFFF"), (-5, -6), 0)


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


def _picture_box(picture, colour):
    return form(rr(-62, -58, 124, 116, 26), colour, (-8, -11)) + form(rr(-46, -44, 92, 84, 18), CREAM, (-3, -4), 0) + picture()


def magnet_icon():
    shape = area("M22 118A106 106 0 0 1 234 118V226Q234 238 222 238H180Q168 238 168 226V120A40 40 0 0 0 88 120V226Q88 238 76 238H34Q22 238 22 226Z")
    return affinity.rotate(soft(shape, 4).difference(area("M0 172H256V186H0Z")), 180)


def gear_icon():
    teeth = unary_union([turned(box(102, 4, 52, 248, 14), a, (128, 128)) for a in (0, 45, 90, 135)])
    return soft(teeth.union(circle(128, 128, 92)), 7).difference(circle(128, 128, 40))


def _magnet():
    d = "M-62 -32V-116A62 62 0 0 1 62 -116V-32"
    return (line(d, TOMATO[1], 54) + f'<g transform="translate(-5 -7)">{line(d, TOMATO[0], 43)}</g>' + "".join(form(rr(x - 31, -46, 62, 48, 10), STEEL, (-6, -7), 0) for x in (-62, 62)) + gloss("M-64 -132A62 62 0 0 1 -26 -176", 10) + line("M-16 -70L-4 -56L-14 -42L0 -26", SUNNY[0], 9))


CARDS = {"LogicLink_Easy": logic_link_easy, "LogicLink_Pro": logic_link_pro}
ICONS = {"LogicLink_Easy": magnet_icon, "LogicLink_Pro": gear_icon}
LANDMARK = ("LogicLink", _magnet, 33)  # the last number: free rows above it, which the map leaves out
