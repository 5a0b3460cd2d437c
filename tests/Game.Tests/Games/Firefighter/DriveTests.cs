/*
 * Plays the drive of the firefighter scene in a simulated session and checks what comes along the
 * road. The constructor opens the scene, waits until it is awake, taps the skip button and returns
 * once the RunnerMinigameManager has started, so a test begins with the drive under way. Three of
 * the tests then step until IsStarted falls and look at the whole scene after each step. The one
 * with the cannon runs a fixed number of steps instead.
 */
using Zudadezadar.Gameplay.Firefighter;

namespace Wumbles.Game.Tests.Games.Firefighter;

public sealed class DriveTests : GameTest
{
    private readonly RunnerMinigameManager game;

    public DriveTests()
    {
        const string Name = "Professions_Firefighter";
        Start.Services(Session);
        Session.Open(Name, scene => SceneList.Find(Name)!.Build(scene));
        Assert.True(Session.StepUntil(() => Session.SceneName == Name && Session.Scene.IsAwake, 5));
        // Found even while its node is switched off. Single makes the set-up fail unless there is
        // exactly one.
        game = Session.Scene.AllBelow<RunnerMinigameManager>(inactiveToo: true).Single();
        Session.StepFor(1);
        Tap(RobotTouch.OnScreen(Session.Scene.GetBelow<MilestoneSkipButton>()!.Node));
        Assert.True(Session.StepUntil(() => game.IsStarted, 30));
    }

    private IEnumerable<ObstacleOnFire> Fires => Session.Scene.AllBelow<ObstacleOnFire>();

    [Fact]
    public void NoFireLeavesTheScreenBurning()
    {
        var passed = 0;
        while (game.IsStarted)
        {
            Session.Step();
            // A fire to the left of the view is looked at again in each step it stays there, so
            // passed counts sightings, not fires. It has to end above zero, or the loop would
            // prove nothing.
            foreach (var fire in Fires.Where(fire => fire.Node.WorldPosition.X < Session.MainCamera!.WideView.X))
            {
                Assert.True(fire.Fire.IsCompleted);
                passed++;
            }
        }
        Assert.True(passed > 0);
    }

    /// <summary>Nor in a drop: who steers for that would hit it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void NoFireStandsInAnother(int drive)
    {
        // Drops one number in the first case and two in the second, so that the draws after it
        // start at another point of the sequence.
        for (var i = 0; i < drive; i++)
            Session.Random.Next(); // other things come
        while (game.IsStarted)
        {
            Session.Step();
            var places = Fires.Select(static fire => fire.Node.WorldPosition.X).Order().ToArray();
            // In sorted order it is enough to compare neighbours: places 1, 5 and 7 give gaps of 4
            // and 2, and the 2 fails.
            Assert.DoesNotContain(places.Zip(places.Skip(1)), static pair => pair.Second - pair.First < 3);
            foreach (var drop in Session.Scene.AllBelow<CollectableObject>().Select(static drop => drop.Node.WorldPosition))
                Assert.DoesNotContain(Fires, fire => !fire.Fire.IsCompleted && MathF.Abs(fire.Node.WorldPosition.Y - drop.Y) < 0.1f && MathF.Abs(fire.Node.WorldPosition.X - drop.X) < 1.5f);
        }
    }

    [Fact]
    public void NoTwinsStandAtTheKerb()
    {
        while (game.IsStarted)
        {
            Session.Step();
            Assert.Distinct(Session.Scene.AllBelow<BackgroundWumble>().Select(static neighbour => neighbour.Skin));
        }
    }

    [Fact]
    public void WhoHoldsTheCannonPutsOutOneFireAfterAnother()
    {
        var isOut = new HashSet<float>(); // places, as the same things come again
        Session.Input.Press(RobotTouch.OnScreen(Session.Scene.GetBelow<WaterCannon>()!.Node));
        for (var i = 0; i < 12 * 60; i++) // as long as they come one by one
        {
            Session.Step();
            Assert.DoesNotContain(Fires, static fire => fire.IsOutByItself);
            // A set of places, so a fire that stays out where it stands counts once, in however
            // many steps it is seen.
            isOut.UnionWith(Fires.Where(static fire => fire.Fire.IsCompleted).Select(static fire => fire.Node.WorldPosition.X));
        }
        Assert.True(isOut.Count > 1); // chance says how many come in this time
    }
}
