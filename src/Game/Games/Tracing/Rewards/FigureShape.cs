namespace Activities.Tracing;

/// <summary>Where a digit's face and limbs are, in its drawing.</summary>
public sealed record FigureShape(DrawingName Drawing, Vector2 Face, Vector2 ArmLeft, Vector2 ArmRight, Vector2 LegLeft, Vector2 LegRight)
{
    private const float StemTop = 260; // of the one, below its face
    private const float StemFoot = 430;

    private static readonly FigureShape[] digits =
    [
        new(Art.Games.Tracing.Figure0, new(280, 98), new(72, 338), new(488, 338), new(205, 619), new(355, 619)),
        new(Art.Games.Tracing.Figure1, new(334, 190), new(268, 430), new(401, 430), new(300, 613), new(368, 613)),
        new(Art.Games.Tracing.Figure2, new(277, 105), new(80, 200), new(478, 240), new(170, 613), new(390, 613)),
        new(Art.Games.Tracing.Figure3, new(275, 105), new(87, 170), new(481, 391), new(202, 619), new(342, 619)),
        new(Art.Games.Tracing.Figure4, new(349, 190), new(65, 424), new(495, 427), new(315, 613), new(383, 613)),
        new(Art.Games.Tracing.Figure5, new(284, 105), new(96, 266), new(485, 384), new(200, 619), new(340, 619)),
        new(Art.Games.Tracing.Figure6, new(280, 268), new(72, 404), new(488, 404), new(205, 619), new(355, 619)),
        new(Art.Games.Tracing.Figure7, new(280, 105), new(75, 101), new(485, 101), new(193, 613), new(261, 613)),
        new(Art.Games.Tracing.Figure8, new(280, 105), new(72, 424), new(488, 424), new(205, 619), new(355, 619)),
        new(Art.Games.Tracing.Figure9, new(280, 105), new(72, 246), new(488, 246), new(175, 613), new(243, 613)),
    ];

    /// <summary>By the names of the figure's bones, which lie where the 0 has them.</summary>
    public IEnumerable<(string Bone, Vector2 Joint)> Joints =>
        [("face", Face), ("arm-left", ArmLeft), ("arm-right", ArmRight), ("leg-left", LegLeft), ("leg-right", LegRight)];

    public static FigureShape Of(char digit) => digits[digit - '0'];

    /// <summary>A one is straight: it gives its hand at the height of whoever stands beside it.</summary>
    public FigureShape HandInHandWith(FigureShape right) =>
        this == digits[1] ? this with { ArmRight = ArmRight with { Y = Math.Clamp(right.ArmLeft.Y, StemTop, StemFoot) } } : this;
}
