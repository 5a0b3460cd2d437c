namespace Wumbles.Game.Tests;

public sealed class ContrastTests : GameTest
{
    private const int Level = 8;
    private const int Seed = 3; // violet toys before a violet sky
    private const int MostThings = 6;
    private const float LeastDifference = 18;

    /// <summary>What has its like behind it on purpose.</summary>
    private static readonly Dictionary<string, string> exceptions = new()
    {
        ["Button"] = "on a remote control, which shows it too",
        ["Bowl/Food"] = "food that lies on more of its kind",
    };

    public static TheoryData<ActivityName> Cards
    {
        get
        {
            using var session = new Session();
            return [.. ActivityCatalogue.Make().Select(activity => activity.Name)];
        }
    }

    /// <summary>Where colours melt, a light rim helps.</summary>
    [Theory]
    [MemberData(nameof(Cards))]
    public void WhatCanBeTouchedStandsOutFromWhatLiesBehindIt(ActivityName card)
    {
        using var session = new Session(new() { Seed = Seed });
        var scene = OpenCard(session, card, Level);
        Assert.True(session.StepUntil(() => session.SceneName == scene && RobotTouch.AllOffered(session).Count > 0, 60));
        session.StepFor(1); // it may fly in
        Node[] things = [.. RobotTouch.AllOffered(session).Select(touch => Seen(session.Pick(touch.From))).OfType<Node>().Distinct().Take(MostThings)];
        using var outlines = new SeenOutline(session, things);
        var melted = things.Where(thing => !exceptions.Keys.Any(thing.Path.Contains)).Select(thing => (thing.Path, Difference: outlines.Measure(thing))).Where(static thing => thing.Difference < LeastDifference);
        Assert.Empty(melted);
    }

    /// <summary>What a child sees where the finger goes; buttons on canvases have rims of their own.</summary>
    private static Node? Seen(Node? touched)
    {
        if (touched?.GetAbove<Canvas>() != null)
            return null;
        while (touched != null && touched.GetBelow<Renderer>() == null)
            touched = touched.Parent;
        return touched;
    }
}
