using Drawn = Wumbles.Art.Games.ShakeThePattern;

namespace Activities.ShakeThePattern;

/// <summary>Leaves and flowers in a lower corner, whatever the window's shape.</summary>
public sealed class FlowerCorner : Component
{
    private const float Beyond = 0.3f; // the leaves come from outside

    public required bool IsRight { get; init; }

    /// <returns>The bunch, within its corner.</returns>
    public static Node Add(Node parent, bool isRight, float scale, int order)
    {
        var bunch = parent.Add("Corner").Add(new FlowerCorner { IsRight = isRight }).Node.Add("Bunch");
        bunch.AddThing(Drawn.LeavesCorner, default, 0.9f, order).Add(new Swing { Angle = 3, Seconds = 3 });
        bunch.AddThing(Drawn.FlowerPlum, new(0.3f, 2.5f, 0), 0.42f, order + 1);
        bunch.AddThing(Drawn.FlowerRose, new(0.9f, 1.35f, 0), 0.55f, order + 1);
        bunch.AddThing(Drawn.FlowerSunny, new(2.25f, 0.65f, 0), 0.42f, order + 1);
        bunch.Scale = new(isRight ? -scale : scale, scale, 1);
        return bunch;
    }

    protected override void OnStep()
    {
        var view = Session.MainCamera!.WideView;
        Node.Position = new(IsRight ? view.Right + Beyond : view.X - Beyond, view.Y, 0);
    }
}
