"""Firefighter."""
from props import *
from silhouettes import *


def firefighter():
    def hat():
        return (form("M112 214C96 150 150 84 256 84C362 84 416 150 400 214Z", TOMATO, (-16, -18)) + form("M240 60Q256 50 272 60L282 196H230Z", SUNNY, (-8, -8), 0)
                + form("M70 214Q70 190 100 190H412Q442 190 442 214Q442 238 412 238H100Q70 238 70 214Z", TOMATO, (-12, -16)) + form("M212 118Q256 92 300 118Q304 180 256 204Q208 180 212 118Z", SUNNY, (-9, -11)) + gloss("M136 176Q144 136 176 118", 14))
    def flame(size=1):
        return form("M0 64C-42 64 -58 30 -44 -2C-36 -20 -24 -22 -22 -44C-2 -36 2 -20 4 -6C14 -16 12 -30 8 -44C36 -30 56 4 50 30C44 54 26 64 0 64Z", TANGERINE, (-8, -8)) + flat("M2 60C-20 60 -30 40 -20 22C-14 12 -6 10 -4 -4C12 8 30 26 26 42C22 54 14 60 2 60Z", SUNNY[2])
    return card(
        rays(160, 180, ("#F47A5F", "#F78F74", "#FAA78E")), flat("M0 322H512V384H0Z", "#B94A52"), flat("M0 316H512V330H0Z", "#D05F60"),
        shadow(434, 342, 64), put(flame, 398, 300, .7), put(flame, 446, 280, 1.0),
        flat("M254 206C300 122 396 96 452 214Q458 232 440 238Q424 262 404 244Q384 246 386 226C366 166 316 156 266 224Z", SKY[0]),
        line("M276 192C322 128 386 128 420 212", SKY[2], 9, .95), line("M300 190C338 158 372 166 396 214", SKY[1], 6, .8),
        *(put(lambda: flat("M0 -12C10 0 10 10 0 10C-10 10 -10 0 0 -12Z", SKY[0]), x, y, z, a) for x, y, z, a in ((400, 98, 1, 40), (462, 150, 1.2, 30), (484, 214, 1.1, 60), (364, 238, 1.1, -50), (352, 98, .8, 0))),
        line("M-10 350Q60 372 96 340T180 300", SUNNY[1], 19), line("M-10 347Q60 369 96 337T180 297", SUNNY[0], 13),
        shadow(148, 356, 82), wumble(148, 358, 0.45, SKY, look=(10, -4), hide=("tuft", "arm-right"), worn={"mouth-smile": hat}),
        put(lambda: form(rr(-38, -12, 62, 24, 10), STEEL, (-4, -6), 0) + form(rr(16, -17, 26, 34, 8), SUNNY, (-4, -6), 0), 228, 236, 1, -32), tube("M206 274C226 280 236 266 228 246", SKY, 27))


def flame_icon():
    outer = area("M128 250C58 250 26 196 44 140C56 104 84 96 84 50C84 34 98 34 108 44C126 62 134 82 138 104C152 90 156 72 154 54C154 42 166 40 176 50C210 84 232 130 222 176C212 224 176 250 128 250Z")
    return soft(outer, 5).difference(soft(area("M130 226C96 226 82 196 98 172C108 156 122 150 124 130C148 146 172 166 166 194C162 214 148 226 130 226Z"), 5))


def _fire_station():
    return (form(rr(44, -196, 52, 198, 10), TOMATO, (-7, -6)) + form(rr(36, -208, 68, 24, 11), CREAM, (-4, -6), 0) + form(ell(70, -160, 15), SUNNY, (-4, -4), 0) + form(rr(-96, -118, 172, 120, 14), TOMATO, (-10, -8)) + form(rr(-106, -132, 192, 28, 13), CREAM, (-5, -7), 0)
            + form(rr(-76, -84, 116, 86, 14), STEEL, (5, 6), 0, inner=line("M-80 -62H50M-80 -40H50M-80 -18H50", STEEL[1], 5)))


CARDS = {"Professions_Firefighter": firefighter}
ICONS = {"Professions_Firefighter": flame_icon}
LANDMARK = ("Professions_Firefighter", _fire_station, 32)  # the last number: free rows above it, which the map leaves out
