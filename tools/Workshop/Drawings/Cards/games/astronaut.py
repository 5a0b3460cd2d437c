"""Astronaut."""
from props import *
from silhouettes import *


def astronaut():
    def suit():
        return (form(rr(168, 470, 176, 84, 26), ("#FFFFFF", "#CBD6EA", "#FFFFFF"), (-10, -12), 0) + form(ell(206, 512, 16), TOMATO, (-4, -5), 0) + form(ell(256, 512, 16), SUNNY, (-4, -5), 0) + form(ell(306, 512, 16), LEAF, (-4, -5), 0))
    return card(
        rays(210, 180, ("#34418F", "#41509F", "#5263B2")), dots([(40, 60, 4), (140, 26, 3), (300, 40, 3), (486, 170, 3), (24, 200, 3), (330, 150, 4)]), twinkles([(70, 120, 12), (350, 60, 11)], SUNNY[2]),
        put(lambda: form(ell(0, 0, 46), SKY, (-8, -9), inner=flat("M-40 -20Q-20 -44 4 -30T10 0Q-16 20 -34 4ZM10 20Q34 6 44 26L20 50Q4 40 10 20Z", LEAF[0])), 440, 74),
        flat("M-10 316Q256 236 522 316V400H-10Z", "#C9CFE8"), flat(ell(90, 352, 40, 11), "#A9B1D4"), flat(ell(330, 330, 26, 7), "#A9B1D4"), flat(ell(300, 374, 46, 9), "#A9B1D4"), flat(ell(478, 346, 30, 8), "#A9B1D4"),
        shadow(404, 318, 60, 8), art("item-rocket", 404, 226, .82, -35),
        line("M44 176V326", STEEL[2], 9), form("M48 178Q72 166 94 180T128 178V230Q110 240 90 230T48 232Z", TOMATO, (-5, -7), inner=put(lambda: shape("star", SUNNY, 14), 86, 206)),
        shadow(232, 350, 84), wumble(232, 352, 0.42, LAGOON, arms=(96, -118), look=(6, -6), worn={"belly": suit, "mouth-smile": helmet}))


def space_helmet_icon():
    visor = area(kit.rr(50, 62, 156, 108, 52)).difference(stroke("M78 112A36 30 0 0 1 104 86", 13))
    shell = circle(128, 116, 110).difference(area(kit.rr(36, 48, 184, 136, 66)))
    return soft(shell.union(visor), 2).union(box(46, 216, 164, 32, 16))


def _launch_pad():
    return (form(rr(62, -170, 20, 160, 7), STEEL, (-4, -4), 0) + line("M72 -150L30 -130M72 -100L34 -88", STEEL[1], 8) + put(lambda: art("item-rocket", 0, 0, .82, -35), -14, -112) + form(rr(-92, -24, 184, 26, 12), STEEL, (-6, -8)) + flat(rr(-70, -18, 30, 9, 4), SUNNY[0]) + flat(rr(-20, -18, 30, 9, 4), SUNNY[0]) + flat(rr(30, -18, 30, 9, 4), SUNNY[0]))


CARDS = {"Professions_Astronaut": astronaut}
ICONS = {"Professions_Astronaut": space_helmet_icon}
LANDMARK = ("Professions_Astronaut", _launch_pad, 18)  # the last number: free rows above it, which the map leaves out
