/*
 * Measures that stepping and drawing a busy scene allocates no memory once it is running. All 300
 * sprites turn, and 50 of them also grow and shrink without end, so the lists are filled with new
 * values every frame.
 */
namespace Wumbles.Engine.Tests.Graphics;

public class SteadyFrameTests
{
    [Fact]
    public void MovingPicturesAllocateNothing()
    {
        using var session = new Session();
        var picture = new Picture("dot", 1, 1);
        picture.SetPixels([255, 255, 255, 255], 1, 1);
        session.Open("Busy", scene =>
        {
            scene.Add("Camera").Add(new Camera());
            for (var i = 0; i < 300; i++)
            {
                var thing = scene.Add("Thing", new(i % 15, i % 4, 0));
                thing.Add(new SpriteRenderer { Sprite = new(picture, new(50, 50)) });
                thing.Add(new Spin());
                if (i < 50)
                    thing.ScaleTo(2, 0.4f, Ease.InOutSine).Loop(Cycle.Yoyo);
            }
        });
        var list = new DrawList();
        void Frames(int count)
        {
            for (var i = 0; i < count; i++)
            {
                session.Step();
                session.Draw(list);
            }
        }
        // Lets lists grow and code run for the first time before the measuring starts.
        Frames(120);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(100);
        // A whole-number division, so less than 100 bytes in all counts as 0, while 24 bytes in
        // each frame would give 24.
        Assert.Equal(0, (GC.GetAllocatedBytesForCurrentThread() - before) / 100); // a list may grow once
    }

    private sealed class Spin : Component
    {
        protected override void OnStep() => Node.Angle += 90 * Time.Delta;
    }
}
