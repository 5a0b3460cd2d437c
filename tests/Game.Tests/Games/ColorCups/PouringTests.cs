/*
 * Plays the cups game with a simulated finger and checks what happens to glasses that are touched
 * while others pour. The tests wait until the cups are revealed, take a pour the rules allow and
 * then disturb it. One test only builds the scene, to count the colours dealt.
 */
using Activities.ColorCups;

namespace Wumbles.Game.Tests.Games.ColorCups;

public sealed class PouringTests() : ActivityTest<ColorCupsActivityController>(ActivityName.ColorCups)
{
    /// <summary>Small fingers don't wait: whatever they grab while it flies, the glass comes home and can pour again.</summary>
    [Fact]
    public void AGlassThatIsGrabbedInTheAirComesHome()
    {
        Open(level: 4);
        var cups = Game.CupsController;
        Assert.True(Session.StepUntil(() => cups.IsRevealed, 10));
        var pour = cups.NextPour()!.Value;
        var glass = cups.SpawnedCups[pour.From];
        Drag(glass.Node, cups.SpawnedCups[pour.To].Node);
        // For 2 seconds and more the glass is grabbed again and again, at whatever point of its
        // flight it is.
        for (var i = 0; i < 20; i++)
        {
            Session.StepFor(0.1f);
            Drag(glass.Node, Session.Scene);
        }
        Session.StepFor(3);

        Assert.False(glass.InPouringSequence);
        Assert.True(glass.IsInteractive);
        // Home must be reached exactly; a grab in the air must not become a new home.
        Assert.Equal(glass.Home, glass.Node.WorldPosition);
    }

    /// <summary>On its way home it passes before others.</summary>
    [Fact]
    public void WhatStandsBehindAGlassInTheAirCanBeTouched()
    {
        Open(level: 4);
        var controller = Game.CupsController;
        Assert.True(Session.StepUntil(() => controller.IsRevealed, 10));
        // Body bounds are measured below, so the glasses need their final size first.
        Session.StepFor(1); // they still swell
        var cups = controller.SpawnedCups;
        // Looks for a pour whose way leads over a neighbour: c stands next to a, and between a and
        // b. With a = 0, c = 1 and b = 3 the product is 1 * 2 > 0; with b on the other side it is
        // negative. It throws if the deal holds no such three.
        var (from, to, behind) = (
            from a in cups
            from b in cups
            from c in cups
            where !c.IsEmpty && MathF.Abs(a.Index - c.Index) == 1 && (c.Index - a.Index) * (b.Index - c.Index) > 0 && controller.Cups.TryPour(a.Index, b.Index) != null
            select (a, b, c)).First();
        // A point a tenth of the body's height below its upper edge, where a glass flying past
        // covers it.
        var top = behind.Body.WorldBounds.Center + new Vector2(0, behind.Body.WorldBounds.Height * 0.4f);
        Drag(from.Node, to.Node);
        Session.StepFor(1.5f); // it has poured
        // Catches the moment in which the glass in the air lies over that point; the touch follows
        // at once, before it has moved on.
        Assert.True(Session.StepUntil(() => from.Body.WorldBounds.Contains(top), 1));
        Assert.True(from.InPouringSequence);
        Session.Input.Press(Session.MainCamera!.WorldToScreen(top.WithZ(0)));
        Session.Step();
        Session.Input.Release(Session.MainCamera.WorldToScreen(top.WithZ(0)));
        Session.Step();

        // The outline shows that the touch reached the standing glass and not the one before it.
        Assert.True(behind.Outline.Active);
    }

    /// <summary>Seven glasses need all six colours, one of which stays away by night.</summary>
    [Fact]
    public void TheMostGlassesFindTheirColoursUnderAnySky()
    {
        Start.Services(Session);
        PersistentActivityData.SetCurrentActivityData(new() { ActivityName = ActivityName.ColorCups, DisplayName = "Test", DifficultyDataset = new(new ColorCupsDifficultyData(7, 0)) }, BranchName.Lumiva);
        for (var seed = 0; seed < 6; seed++)
        {
            Session.Random = new(seed);
            Session.Open("Cups", ColorCupsScene.Build);
            Session.Step();
            // The seed stands on both sides only so that a failure tells which one it was.
            Assert.Equal((seed, 6), (seed, Game.CupsController.SpawnedCups.SelectMany(static cup => cup.Liquid.Layers).Distinct().Count()));
        }
    }

    /// <summary>Who pulls a glass while another is chosen gets it filled where it stands, not in the air.</summary>
    [Fact]
    public void AGlassThatIsFilledIsNotInTheHand()
    {
        Open(level: 4);
        var cups = Game.CupsController;
        Assert.True(Session.StepUntil(() => cups.IsRevealed, 10));
        var pour = cups.NextPour()!.Value;
        var (from, to) = (cups.SpawnedCups[pour.From], cups.SpawnedCups[pour.To]);
        // The click chooses the first glass; the press on the second then both asks for the pour
        // and begins a pull upwards.
        from.Click();
        var middle = new Vector3(0, 1, 0);
        Session.Input.Press(Session.MainCamera!.WorldToScreen(to.Node.WorldPosition + middle));
        Session.Step();
        Session.Input.Move(Session.MainCamera.WorldToScreen(to.Node.WorldPosition + new Vector3(0, 5, 0)));
        Session.StepFor(0.8f); // it pours by now

        Assert.True(from.InPouringSequence);
        // The pour wins over the pull: the glass being filled is no longer dragged and hasn't left
        // its place.
        Assert.False(to.IsDragging);
        Assert.Equal(to.Home, to.Node.WorldPosition);
    }

    /// <summary>
    /// Pulls in four moves with a frame after each, six frames in all. The finger keeps 1 unit
    /// above the nodes' positions, and the target is read anew for each move, as it may be moving
    /// itself.
    /// </summary>
    private void Drag(Node from, Node to)
    {
        var middle = new Vector3(0, 1, 0);
        Session.Input.Press(Session.MainCamera!.WorldToScreen(from.WorldPosition + middle));
        Session.Step();
        for (var i = 1; i <= 4; i++)
        {
            Session.Input.Move(Session.MainCamera.WorldToScreen(Vector3.Lerp(from.WorldPosition, to.WorldPosition, i / 4f) + middle));
            Session.Step();
        }
        Session.Input.Release(Session.MainCamera.WorldToScreen(to.WorldPosition + middle));
        Session.Step();
    }
}
