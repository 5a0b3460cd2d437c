/*
 * Runs short chains of activity parts through their controller and checks order, progress,
 * mistakes and camera zoom. Begin places the controller and its parts in the scene, lets one step
 * pass, then initializes and starts the chain. From there a test calls Complete on the running
 * part, which leads to the next one, while the callbacks write what happens into the story.
 */
using Activities.Toolkit;

namespace Wumbles.Game.Tests;

public sealed class PartsTests : GameTest
{
    private enum Step { Look, Count, Weigh }

    private sealed class Part : ActivityPartBase<Step>
    {
        /// <summary>
        /// Lets a test make a mistake from outside the part.
        /// </summary>
        public void Err() => MistakesCount++;
    }

    private sealed class Parts : BasePartsController<Part, Step>;

    private readonly List<string> story = [];
    private Parts parts = null!;

    private void Begin(params Part[] chain)
    {
        parts = Session.Scene.Add("Parts").Add(new Parts { ActivityParts = [.. chain] });
        foreach (var part in chain)
            parts.Node.Add(part);
        Session.Step();
        // The progress is noted when a part is done and already includes it: the first of two
        // gives 0.50.
        parts.Initialize((name, i) => story.Add($"{name} {i} began"), (name, _) => story.Add($"{name} done, {parts.CurrentPartsProgress:0.00}"), () => story.Add("all done"), null, null);
        parts.Begin();
    }

    [Fact]
    public void PartsFollowEachOtherAndEachCountsOnce()
    {
        var shown = Session.Scene.Add("Shown");
        shown.Active = false;
        Session.Scene.Add("Camera").Add(new Camera());
        Part look = new() { PartType = Step.Look }, count = new() { PartType = Step.Count, PartObject = shown };
        Begin(look, count);
        look.Err();
        Assert.False(shown.Active);
        look.Complete();
        // The repeated call must neither finish the next part nor add a line to the story.
        look.Complete(); // a late tap
        Assert.True(shown.Active);
        Assert.Equal(Step.Count, parts.CurrentPartName);
        count.Complete();
        Assert.False(shown.Active);
        Assert.Equal(["Look 0 began", "Look done, 0.50", "Count 1 began", "Count done, 1.00", "all done"], story);
        // The mistake was made in the first part and still counts for the whole chain after its
        // end.
        Assert.Equal(1, parts.GetCurrentAllPartsMistakesCount());
        Assert.Equal(0, parts.CurrentPartMistakesCount); // none runs any more
    }

    [Fact]
    public void ZoomsStartFromWhatTheSceneShowsAndNeverAddUp()
    {
        var camera = Session.Scene.Add("Camera").Add(new Camera());
        var area = Session.Scene.Add("Area").Add(new BoxCollider { Size = new(16, 18) });
        area.Node.Add(new FitCameraToCollider { TargetCollider = area });
        Part[] chain = [new() { AdditionalCameraZoom = 1 }, new() { AdditionalCameraZoom = 2 }, new()];
        Begin(chain);
        // The area is 18 high, so the camera starts at half of that, 9. Each zoom is taken from
        // this 9: 9 - 1 = 8, 9 - 2 = 7, and 9 again without a zoom. If they added up, the second
        // would give 6.
        foreach (var size in (float[])[8, 7, 9])
        {
            Session.StepFor(0.5f);
            Assert.Equal(size, camera.Size, 0.01f);
            parts.CurrentSelectedPart!.Complete();
        }
    }
}
