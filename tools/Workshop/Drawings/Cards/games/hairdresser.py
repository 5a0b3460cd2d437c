"""Hairdresser."""
from props import *
from silhouettes import *


def hairdresser():
    def curls():
        rim = ((92, 214), (66, 128), (110, 44), (190, -14), (292, -24), (378, 22), (432, 108), (418, 206), (350, 228), (286, 196), (222, 196), (158, 230))
        d = f"M{rim[0][0]} {rim[0][1]}" + "".join(f"A{r} {r} 0 0 1 {x} {y}" for (x, y), r in zip(rim[1:] + rim[:1], (50, 52, 52, 54, 52, 52, 54, 42, 38, 38, 38, 40))) + "Z"
        swirls = "M112 170Q104 130 140 124Q166 128 158 150M184 92Q180 52 216 48Q244 56 232 78M280 66Q296 28 330 44Q348 62 328 78M356 158Q348 120 380 114Q404 122 394 146M236 156Q238 122 270 122Q292 134 278 152"
        return (form(d, SUNNY, (-14, -16)) + line(swirls, SUNNY[1], 11)
                + put(lambda: form("M0 0L-46 -26Q-58 -20 -54 0Q-58 20 -46 26ZM0 0L46 -26Q58 -20 54 0Q58 20 46 26Z", TOMATO, (-7, -7), 0) + form(ell(0, 0, 17), TOMATO, (-5, -5), 0), 366, 26, 1.1, 24))
    def scissors():
        return (line("M-4 6L22 -74", STEEL[1], 15) + line("M-5 4L21 -76", STEEL[2], 9) + line("M4 6L-22 -74", STEEL[1], 15) + line("M3 4L-23 -76", STEEL[0], 9)
                + "".join(f'<ellipse cx="{x}" cy="34" rx="17" ry="22" fill="none" stroke="{c}" stroke-width="11"/>' for x, c in ((-20, TOMATO[1]), (20, TOMATO[0]))) + flat(ell(0, 4, 7), INK, .6))
    def comb():
        return form(rr(-64, -18, 128, 24, 10), LAGOON, (-4, -6), 0) + "".join(form(rr(x, 0, 9, 34, 4), LAGOON, (-2, -2), 0) for x in range(-60, 60, 15))
    return card(
        rays(256, 170, ("#C490E4", "#D0A4EA", "#DDBAF0")), form(ell(256, 176, 158, 160), CREAM, (-7, -9), 0), flat(ell(256, 176, 138, 140), "#D6EEFC"), flat("M150 130L210 60L240 60L150 170Z", "#FFFFFF", .6),
        flat("M0 330H512V384H0Z", "#9C62C4"), flat("M0 322H512V338H0Z", "#B57BD8"),
        wumble(256, 384, 0.46, ROSE, arms=(0, 0), hide=("tuft", "foot-left", "foot-right"), look=(0, -8), worn={"body": curls}),
        form("M176 300Q256 276 336 300Q372 330 382 400H130Q140 330 176 300Z", SKY, (-9, -10), inner=dots([(200, 340, 8), (256, 322, 8), (312, 342, 8), (230, 374, 8), (286, 374, 8), (170, 374, 8), (344, 376, 8)], "#FFFFFF", .8)),
        put(scissors, 440, 226, 1.15, 22), put(comb, 78, 208, 1, -62), twinkles([(60, 70, 13), (452, 80, 12), (92, 110, 8)]))


def scissors_icon():
    blade = soft(area("M118 132L184 12Q190 2 198 10Q210 24 204 44L148 146Z"), 3)
    ring = affinity.rotate(affinity.scale(circle(78, 200, 44), 0.84, 1.1), 32).difference(affinity.rotate(affinity.scale(circle(78, 200, 22), 0.84, 1.1), 32))
    return soft(mirrored(blade.union(ring).union(stroke("M132 138L106 172", 22))), 2).difference(circle(128, 128, 8))


def _salon():
    scissors = lambda: line("M-3 4L16 -44M3 4L-16 -44", STEEL[0], 10) + "".join(f'<ellipse cx="{x}" cy="24" rx="11" ry="14" fill="none" stroke="{TOMATO[i]}" stroke-width="8"/>' for i, x in enumerate((-13, 13)))
    pole = lambda: banded(rr(-13, -70, 26, 72, 10), [(rr(-20, -80, 40, 90, 0), SNOW)] + [(f"M-20 {y}L20 {y - 24}V{y - 10}L-20 {y + 14}Z", c) for y, c in ((-56, TOMATO), (-30, SKY), (-4, TOMATO))], (-4, -3)) + form(ell(0, -74, 14), SUNNY, (-3, -4), 0)
    return shop(put(scissors, 0, -164, 1.1), ROSE, PLUM) + put(pole, -100, 0)


CARDS = {"Professions_Hairdresser": hairdresser}
ICONS = {"Professions_Hairdresser": scissors_icon}
LANDMARK = ("Professions_Hairdresser", _salon, 22)  # the last number: free rows above it, which the map leaves out
