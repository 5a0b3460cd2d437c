using Activities.DozoViZeza;

namespace Wumbles.Game.Tests;

/// <summary>Small fingers land beside the middle of what they mean, and must reach it all the same.</summary>
public sealed class SmallFingersTests : GameTest
{
    /// <summary>What may fly past in the very moment.</summary>
    private const int Chance = 4;

    private static readonly Vector2[] around = [.. Enumerable.Range(0, 8).Select(static i => new Vector2(MathF.Cos(i * MathF.PI / 4), MathF.Sin(i * MathF.PI / 4)))];

    /// <summary>In virtual pixels, with the share of fingers that may touch something else there: in a heap or on a shelf the next thing begins.</summary>
    private static readonly (float Beside, float MayMiss)[] distances = [(35, 0.03f), (50, 0.12f)];

    /// <summary>In the little town houses stand before trees, and a train runs before them all. On the scales, weights lie close together, and so do many toys that wait to be sorted.</summary>
    private static float Crowd(ActivityName card) => card switch { ActivityName.Sandbox => 0.04f, ActivityName.HappyScales or ActivityName.SortingWorld_Room => 0.02f, _ => 0 };

    /// <summary>Cards that share a scene share its places, too: one of them shows how crowded it gets.</summary>
    public static TheoryData<ActivityName, int> Cards
    {
        get
        {
            using var session = new Session();
            var cards = new TheoryData<ActivityName, int>();
            var scenes = new HashSet<Scenes>();
            foreach (var activity in ActivityCatalogue.Make())
            {
                cards.Add(activity.Name, 1);
                if (scenes.Add(activity.Data.Scene) && activity.Data.DifficultyDataset != null)
                    cards.Add(activity.Name, 8);
            }
            return cards;
        }
    }

    [Theory]
    [MemberData(nameof(Cards))]
    public void BesideItsMiddleAThingIsStillTouched(ActivityName name, int level)
    {
        var scene = OpenCard(Session, name, level);
        Assert.True(Session.StepUntil(() => Session.SceneName == scene && Session.Scene.IsAwake, 5));
        var window = Rect.Around(Session.Screen.Size / 2, Session.Screen.WindowSize);
        var fingers = new int[distances.Length];
        var misses = distances.Select(static _ => new List<string>()).ToArray();
        var robot = new Robot(Session);
        robot.Touching += touch =>
        {
            if (Session.Pick(touch.From) is not { } meant)
                return;
            for (var i = 0; i < distances.Length; i++)
            {
                foreach (var finger in around.Select(side => touch.From + side * distances[i].Beside).Where(window.Contains))
                {
                    fingers[i]++;
                    var touched = Session.PickNear(finger);
                    if (!IsAsGood(touched, meant))
                        misses[i].Add($"{touched?.Path ?? "nothing"} in place of {meant.Path}");
                }
            }
        };
        Assert.Null(robot.Play(600));
        Assert.All(distances, (distance, i) =>
            Assert.True(misses[i].Count <= Chance + fingers[i] * (distance.MayMiss + Crowd(name)), $"{distance.Beside} px beside, {misses[i].Count} of {fingers[i]} fingers touch {string.Join("; ", misses[i].Distinct())}."));
    }

    [Theory]
    [InlineData(ActivityName.NumbersParty, "Menu")]
    [InlineData(ActivityName.Professions_Hairdresser, "Home")]
    public void WhoSlidesWhileTappingGetsHome(ActivityName name, string button)
    {
        var scene = OpenCard(Session, name, 1);
        Assert.True(Session.StepUntil(() => Session.SceneName == scene && Session.Scene.IsAwake, 5));
        Session.StepFor(5);
        var place = Session.Scene.AllBelow<AnimatableButton>().First(each => each.Node.Name == button).Node.Rect!.OnScreen.Center;
        Drag(place, place + new Vector2(33, -21), 0.8f);
        Assert.True(Session.StepUntil(() => Session.SceneName == nameof(Scenes.MainMenu), 5));
    }

    /// <summary>What can be pulled comes along with a finger that slides a little, and was tapped all the same.</summary>
    [Theory]
    [InlineData(ActivityName.ShoppingList)]
    [InlineData(ActivityName.ZoreVazAzo)]
    [InlineData(ActivityName.CountingGalaxy_Universe)]
    [InlineData(ActivityName.CountingBites)]
    [InlineData(ActivityName.DozoViZeza)]
    public void WhoSlidesWhileTappingGetsToTheEnd(ActivityName name)
    {
        OpenCard(Session, name, 1);
        var random = new Random(1);
        bool HasEnded() => Session.Scene.AllBelow<IReachesEnd>().Any(static end => end.HasEnded);
        while (!HasEnded() && Session.Clock.Now < 180)
        {
            Session.StepFor(0.5f);
            if (RobotTouch.AllOffered(Session).Where(static touch => touch.From == touch.To).ToArray() is { Length: > 0 } taps && random.Pick(taps).From is var place)
                Drag(place, place + new Vector2(50, 20));
        }
        Assert.True(HasEnded());
    }

    /// <summary>One biscuit is like the other, and a bowl hands out the food that lies in it.</summary>
    private static bool IsAsGood(Node? touched, Node meant) =>
        HandlersOf(touched) == HandlersOf(meant)
        || touched != null && (touched.Parent == meant.Parent && touched.Name == meant.Name || touched == meant.Parent && touched.Get<Container>() != null);

    private static (Node?, Node?, Node?) HandlersOf(Node? node) =>
        (InputRouter.HandlerOf<IPressHandler>(node), InputRouter.HandlerOf<IClickHandler>(node), InputRouter.HandlerOf<IDragHandler>(node));
}
