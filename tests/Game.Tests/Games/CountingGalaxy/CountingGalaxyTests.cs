/*
 * Checks the counting game in space, from tapping or dragging numbers into the large object up to
 * the end of a level, and the geometry beneath it. Tests of the whole game open a level and walk
 * through `ActivityParts` in order, waiting for `InProgress` before they touch a part's numbers.
 * The others need no opened level: they call `NumberPlaces` directly or build a `CountingPart` in
 * a session of their own.
 */
using Activities.CountingGalaxy;

namespace Wumbles.Game.Tests.Games.CountingGalaxy;

public sealed class CountingGalaxyTests() : ActivityTest<CountingGalaxyActivityManager>(ActivityName.CountingGalaxy_Universe)
{
    /// <summary>All numbers are tapped while the ones before still fly: each part ends once, and only with its last.</summary>
    [Fact]
    public void AHastyChildEndsEachPartOnce()
    {
        Open(3);
        List<CountingGalaxyPartName> completed = [];
        Game.PartsController.OnPartCompleted += (part, _) => completed.Add(part);
        foreach (var part in Game.PartsController.ActivityParts)
        {
            Assert.True(Session.StepUntil(() => part.InProgress, 20));
            foreach (var number in part.NumberObjects)
            {
                // Checked before every tap, the last one included, so a part that ends too early
                // is caught. `CurrentNumber` moves on with the tap itself: after number 3 it is 4,
                // even if 3 has not arrived yet.
                Assert.False(part.IsCompleted);
                Tap(RobotTouch.OnScreen(number.Node));
                Assert.Equal(number.AssignedNumber + 1, part.CurrentNumber);
            }
            Assert.True(Session.StepUntil(() => part.IsCompleted, 5));
        }
        Assert.True(Session.StepUntil(() => Game.HasEnded, 10));
        // Comparing the whole list finds a part that reported its end twice, not at all or out of
        // turn.
        Assert.Equal(Game.PartsController.ActivityParts.Select(part => part.PartType), completed);
        Assert.Equal(4, Game.CurrentLevel);
        Assert.Empty(Errors);
    }

    [Fact]
    public void WhoGoesHomeDuringTheFilmLeavesItsSoundBehind()
    {
        Open(3);
        Session.StepFor(1);
        // Proves that the sound is playing at first; without this the last check would also pass
        // if it had never started.
        Assert.True(IsFilmHeard());
        SceneLoader.LoadScene(Scenes.MainMenu);
        Assert.True(Session.StepUntil(() => Session.SceneName == nameof(Scenes.MainMenu), 5));
        Session.StepFor(0.5f);
        Assert.False(IsFilmHeard());

        bool IsFilmHeard() => Session.Get<SoundMixer>().Playing.Any(static source => source.Clip?.Name == "sounds/CountingGalaxy/InitialCutscene");
    }

    /// <summary>The large one opens its mouth for what comes near. Let go there, a number is in.</summary>
    [Fact]
    public void WhatIsLetGoBesideTheLargeOneIsIn()
    {
        Open(8);
        var drops = 0;
        foreach (var part in Game.PartsController.ActivityParts)
        {
            Assert.True(Session.StepUntil(() => part.InProgress, 20));
            foreach (var number in part.NumberObjects)
            {
                Session.StepFor(1);
                // The drop counter is used as an angle in radians, so each drop comes from about
                // 57 degrees further round and the sides are tried in turn.
                var (sin, cos) = MathF.SinCos(drops++);
                var way = new Vector2(cos, sin);
                var center = part.GalaxyCenterObject;
                // One unit outside the rim in that direction. If the outline reaches 2 units there
                // and the body is scaled by 1.5, the number is let go 4 units from the centre.
                var place = center.Node.WorldPosition.XY() + way * (center.Outline.Towards(way) * center.Body.WorldScale.X + 1);
                Drag(RobotTouch.OnScreen(number.Node), Session.MainCamera!.WorldToScreen(place.WithZ(0)));
                Assert.True(part.CurrentNumber == number.AssignedNumber + 1, $"{number.AssignedNumber} of {part.PartType}, drop {drops}");
            }
        }
    }

    /// <summary>The best moment: it only gets arms, and neither shrinks nor loses its light before the stage comes.</summary>
    [Fact]
    public void TheWholeOneStaysAsItIsWhenItDances()
    {
        Open(1);
        foreach (var part in Game.PartsController.ActivityParts)
        {
            Assert.True(Session.StepUntil(() => part.InProgress, 20));
            foreach (var number in part.NumberObjects)
                Tap(RobotTouch.OnScreen(number.Node));
        }
        var last = Game.PartsController.ActivityParts[^1];
        Assert.True(Session.StepUntil(() => last.IsCompleted, 10));
        var body = last.GalaxyCenterObject.Body;
        // Looks a moment after completion, when a wrongly started shrinking or dimming would begin
        // to show. The tolerance of 0.2 on the height leaves room for the leap.
        Session.StepFor(0.1f);
        Assert.True(body.Part("shine").ActiveInTree);
        Assert.Equal(GalaxyCenterObject.SeenScale(1), body.WorldScale.Y, 0.2f); // it gathers itself for a leap
    }

    [Fact]
    public void NumbersKeepApart()
    {
        for (var game = 0; game < 1000; game++)
        {
            // Counts run from 2 to 10 and the skins through six values, while repeated games cover
            // the chance in the arrangement.
            var count = 2 + game % 9;
            var places = NumberPlaces.Arrange(count, ObjectVisuals.All[(ObjectSkinName)(game % 6)].Center.Outline);
            for (var i = 0; i < count; i++)
            {
                for (var j = 0; j < i; j++)
                {
                    var distance = Vector2.Distance(places[i], places[j]);
                    // Index 0 holds number 1, hence the `+ 1`. Two numbers of size 1 must be more
                    // than 1.04 * 2 + 0.3 = 2.38 apart.
                    Assert.True(distance > 1.04f * (NumberPlaces.SizeOf(i + 1, count) + NumberPlaces.SizeOf(j + 1, count)) + 0.3f, $"{i + 1} and {j + 1} of {count} in game {game}: {distance}");
                }
            }
        }
    }

    /// <summary>It is lit just as the journey begins.</summary>
    [Fact]
    public void TheCandleGoesOutOnAJourney()
    {
        using var session = new Session();
        var (center, numbers) = ObjectVisuals.All[ObjectSkinName.Cake];
        var cake = CountingPart.Add(session.Scene, ObjectSkinName.Cake, center, numbers, 3, static _ => false, Color.Black).GalaxyCenterObject;
        var flame = cake.Body.Child("flame")!;
        cake.ShineForever();
        session.StepFor(0.9f);
        // The flame must be burning before it is blown out, or a candle that was never lit would
        // pass.
        Assert.NotEqual(0, flame.Scale.X);
        cake.BlowOutCandle();
        session.StepFor(1);
        Assert.Equal(0, flame.Scale.X);
    }

    /// <summary>The large one has grown by the time when it is their turn.</summary>
    [Fact]
    public void TheLargeCakeCoversNoFlameThatIsLookedFor()
    {
        using var session = new Session();
        var (center, numbers) = ObjectVisuals.All[ObjectSkinName.Cake];
        for (var game = 0; game < 50; game++)
        {
            var part = CountingPart.Add(session.Scene.Add("Sky"), ObjectSkinName.Cake, center, numbers, 10, static _ => false, Color.Black);
            foreach (var number in part.NumberObjects)
            {
                // The flame is taken to be 1.6 sizes above the number's home. Lengths are measured
                // from the origin, where the large cake is assumed to stand.
                var flame = number.Home + new Vector2(0, 1.6f * NumberPlaces.SizeOf(number.AssignedNumber, 10));
                // When a number's turn comes, those before it are already in. For number 4 of 10
                // the cake has therefore grown by 3/10, and its rim is measured towards the flame
                // at that scale.
                var rim = center.Outline.Towards(flame) * GalaxyCenterObject.SeenScale((number.AssignedNumber - 1) / 10f);
                Assert.True(flame.Length() > rim + 0.25f, $"{number.AssignedNumber} in game {game}: {flame}");
            }
        }
    }
}
