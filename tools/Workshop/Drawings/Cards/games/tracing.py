"""Tracing."""
from props import *
from silhouettes import *

INK_TIP = (TOMATO[0], TOMATO[1], TOMATO[2])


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


def _pencil():
    return put(lambda: banded(poly([(0, -206, 7), (44, -140, 5), (44, 2, 12), (-44, 2, 12), (-44, -140, 5)], 6), [(rr(-60, -220, 120, 230, 0), SUNNY), ("M-60 -142Q-22 -122 0 -142T60 -142V-220H-60Z", HONEY), ("M-20 -176H20V-220H-20Z", INK_TIP), (rr(-60, -34, 120, 44, 0), ROSE), (rr(-60, -54, 120, 22, 0), STEEL)], (-12, -4))
               + line("M-16 -124V-60", SUNNY[2], 9), 0, 0) + put(lambda: tile("A", TOMATO, 58), -76, -30, 1, -6) + put(lambda: tile("1", SKY, 54), 76, -28, 1, 6)


CARDS = {"Tracing_NumbersSingles": tracing_numbers_singles, "Tracing_NumbersPairs": tracing_numbers_pairs}
ICONS = {"Tracing_NumbersSingles": lambda: lettering("3", 200), "Tracing_NumbersPairs": lambda: lettering("10", 190)}
LANDMARK = ("Tracing", _pencil, 37)  # the last number: free rows above it, which the map leaves out
