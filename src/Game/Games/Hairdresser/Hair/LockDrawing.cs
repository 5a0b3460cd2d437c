namespace Zudadezadar.Gameplay.Hairdresser;

public enum HairLayer
{
    Back,
    Front,
    Top,
}

/// <summary>A lock of hair: its root on the guest's own sheet, and how it lies in each pose.</summary>
public sealed record LockDrawing(string Name, string Picture, HairLayer Layer, Vector2 Root, float Scale, bool IsFlipped, IReadOnlyList<PoseData> Poses)
{
    public static IReadOnlyList<LockDrawing> All { get; } =
    [
        new("back-outer-left", "back", HairLayer.Back, new(170, 190), 1.06f, false, PosesOf([178, -48, -70, 80], [160, -48, -24, -18], [170, -50, -36, -56], [140, -40, -10, 0])),
        new("back-outer-right", "back", HairLayer.Back, new(342, 190), 1.06f, false, PosesOf([2, 48, 70, -80], [20, 48, 24, 18], [10, 50, 36, 56], [40, 40, 10, 0])),
        new("back-inner-left", "back", HairLayer.Back, new(150, 230), 0.98f, false, PosesOf([160, -90, 60, -70], [140, -42, -12, -6], [140, -40, -16, -44], [120, -26, -4, 0])),
        new("back-inner-right", "back", HairLayer.Back, new(362, 230), 0.98f, false, PosesOf([20, 90, -60, 70], [40, 42, 12, 6], [40, 40, 16, 44], [60, 26, 4, 0])),
        new("side-outer-left", "long", HairLayer.Front, new(222, 128), 1.08f, false, PosesOf([178, -28, -90, 58], [168, -44, -32, -12], [172, -46, -34, -48], [160, -48, -22, 0])),
        new("side-outer-right", "long", HairLayer.Front, new(290, 128), 1.08f, false, PosesOf([2, 28, 90, -58], [12, 44, 32, 12], [8, 46, 34, 48], [20, 48, 22, 0])),
        new("side-inner-left", "long", HairLayer.Front, new(208, 132), 0.9f, false, PosesOf([150, 10, -110, 80], [158, -46, -22, -6], [160, -46, -26, -48], [150, -46, -14, 0])),
        new("side-inner-right", "long", HairLayer.Front, new(304, 132), 0.9f, false, PosesOf([30, -10, 110, -80], [22, 46, 22, 6], [20, 46, 26, 48], [30, 46, 14, 0])),
        new("fringe-1", "short", HairLayer.Top, new(292, 112), 1.02f, false, PosesOf([190, -50, 30, -80], [176, -16, -28, -24], [184, -20, -32, -36], [172, -32, -30, -15])),
        new("fringe-2", "short", HairLayer.Top, new(300, 114), 0.78f, false, PosesOf([170, -70, 50, -70], [160, -20, -24, -18], [166, -22, -28, -32], [150, -30, -20, -8])),
        new("fringe-3", "short", HairLayer.Top, new(286, 112), 0.86f, true, PosesOf([-10, 60, -40, 80], [8, 22, 26, 24], [0, 26, 30, 36], [20, 30, 30, 8])),
        new("crown-1", "short", HairLayer.Top, new(250, 118), 0.62f, false, PosesOf([-100, -50, 60, -70], [-128, -32, -40, -40], [-118, -32, -45, -55], [-170, -20, -30, -20])),
        new("crown-2", "short", HairLayer.Top, new(272, 118), 0.7f, true, PosesOf([-100, 60, -50, 70], [-74, 28, 40, 46], [-80, 30, 46, 64], [-10, 30, 20, 20])),
    ];

    private static PoseData[] PosesOf(float[] tangled, float[] combed, float[] styled, float[] wet) =>
        [new(HairPose.Tangled, tangled), new(HairPose.Combed, combed), new(HairPose.Styled, styled, 1.08f), new(HairPose.Wet, wet, 0.9f)];
}
