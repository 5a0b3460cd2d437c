using static Zudadezadar.Gameplay.Shared.Props;

namespace Activities.ColorCups;

/// <summary>Where so many glasses stand, and between which clouds the rainbow hangs then.</summary>
/// <param name="SpawnPoints">The glasses' feet.</param>
/// <param name="Scale">Of each glass and of the cloud that carries it.</param>
/// <param name="RainbowEnd">The left one; the right one is like it.</param>
/// <param name="RainbowStart">In degrees: how high above its ends the rainbow is free of glasses.</param>
public sealed record LevelsLayout(float Scale, IReadOnlyList<Vector3> SpawnPoints, Vector3 RainbowEnd, float CloudScale, float FriendHeight, float RainbowStart)
{
    public static IReadOnlyList<LevelsLayout> All { get; } =
    [
        new(1.1f, [At(465, 940), At(795, 940), At(1125, 940), At(1455, 940)], At(222, 930), CloudScale: 0.82f, FriendHeight: 2.5f, RainbowStart: 11),
        new(1.1f, [At(300, 930), At(630, 944), At(960, 950), At(1290, 944), At(1620, 930)], At(82, 790), CloudScale: 0.5f, FriendHeight: 1.8f, RainbowStart: 41), // before its ends stand the outer glasses
        new(0.82f, [At(600, 560), At(960, 550), At(1320, 560), At(420, 965), At(780, 978), At(1140, 978), At(1500, 965)], At(150, 920), CloudScale: 0.6f, FriendHeight: 2.15f, RainbowStart: 12),
    ];

    public int SpawnPointsCount => SpawnPoints.Count;
}
