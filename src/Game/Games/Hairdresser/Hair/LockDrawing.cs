namespace Zudadezadar.Gameplay.Hairdresser;

public enum HairLayer
{
    Back,
    Front,
    Top,
}

/// <summary>A lock of hair: its root on the guest's own sheet, and how its four bones turn in each hairdo. The first turn is its direction, clockwise from the right; the others add to it.</summary>
public sealed record LockDrawing(string Name, string Picture, HairLayer Layer, Vector2 Root, float Scale, bool IsFlipped, float[] Tangled, float[] Combed, float[] WetStraight, float[] Styled)
{
    public static IReadOnlyList<LockDrawing> All { get; } =
    [
        new("back-outer-left", "back", HairLayer.Back, new(170, 190), 1.06f, false, [178, -48, -70, 80], [160, -48, -24, -18], [140, -40, -10, 0], [170, -50, -36, -56]),
        new("back-outer-right", "back", HairLayer.Back, new(342, 190), 1.06f, false, [2, 48, 70, -80], [20, 48, 24, 18], [40, 40, 10, 0], [10, 50, 36, 56]),
        new("back-inner-left", "back", HairLayer.Back, new(150, 230), 0.98f, false, [160, -90, 60, -70], [140, -42, -12, -6], [120, -26, -4, 0], [140, -40, -16, -44]),
        new("back-inner-right", "back", HairLayer.Back, new(362, 230), 0.98f, false, [20, 90, -60, 70], [40, 42, 12, 6], [60, 26, 4, 0], [40, 40, 16, 44]),
        new("side-outer-left", "long", HairLayer.Front, new(222, 128), 1.08f, false, [178, -28, -90, 58], [168, -44, -32, -12], [160, -48, -22, 0], [172, -46, -34, -48]),
        new("side-outer-right", "long", HairLayer.Front, new(290, 128), 1.08f, false, [2, 28, 90, -58], [12, 44, 32, 12], [20, 48, 22, 0], [8, 46, 34, 48]),
        new("side-inner-left", "long", HairLayer.Front, new(208, 132), 0.9f, false, [150, 10, -110, 80], [158, -46, -22, -6], [150, -46, -14, 0], [160, -46, -26, -48]),
        new("side-inner-right", "long", HairLayer.Front, new(304, 132), 0.9f, false, [30, -10, 110, -80], [22, 46, 22, 6], [30, 46, 14, 0], [20, 46, 26, 48]),
        new("fringe-1", "short", HairLayer.Top, new(292, 112), 1.02f, false, [190, -50, 30, -80], [176, -16, -28, -24], [172, -32, -30, -15], [184, -20, -32, -36]),
        new("fringe-2", "short", HairLayer.Top, new(300, 114), 0.78f, false, [170, -70, 50, -70], [160, -20, -24, -18], [150, -30, -20, -8], [166, -22, -28, -32]),
        new("fringe-3", "short", HairLayer.Top, new(286, 112), 0.86f, true, [-10, 60, -40, 80], [8, 22, 26, 24], [20, 30, 30, 8], [0, 26, 30, 36]),
        new("crown-1", "short", HairLayer.Top, new(250, 118), 0.62f, false, [-100, -50, 60, -70], [-128, -32, -40, -40], [-170, -20, -30, -20], [-118, -32, -45, -55]),
        new("crown-2", "short", HairLayer.Top, new(272, 118), 0.7f, true, [-100, 60, -50, 70], [-74, 28, 40, 46], [-10, 30, 20, 20], [-80, 30, 46, 64]),
    ];
}
