/*
 * Hides the change between two views behind a lens that flies in and grows. GoNear comes from
 * outside, grows to five times its size, calls whenFull and then fades the cover; GoAway runs the
 * same backwards. Each sets its own starting values, so neither relies on where the other left
 * off.
 */
using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>Goes so near to the mouth that the screen is full of it, and away again.</summary>
public sealed class Magnifier : Component
{
    private const float FlySeconds = 0.6f;
    private const float GrowSeconds = 0.5f;
    private const float WholeScreen = 5;

    private static readonly Vector3 overMouth = new(0, 0.2f, 0);
    private static readonly Vector3 outside = new(13, -9, 0);

    public required SpriteRenderer Cover { get; init; }

    public static Magnifier Add(Node scene)
    {
        var node = scene.Add("Magnifier", outside);
        var middle = new Vector3(1.1f, -1.1f, 0); // the lens lies in the upper left of its drawing
        var cover = node.Add("Cover", middle).Add(new SpriteRenderer { Sprite = MagnifierCover, Order = 100 });
        node.Add("Ring", middle).Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.TeethCleaning.Magnifier, Order = 101 });
        node.Active = false;
        return node.Add(new Magnifier { Cover = cover });
    }

    public IEnumerator<Wait?> GoNear(Action whenFull)
    {
        Node.Active = true;
        (Node.Position, Node.Scale, Cover.Alpha) = (outside, Vector3.One, 1);
        TeethSounds.Play("Whoosh");
        Node.MoveTo(overMouth, FlySeconds, Ease.OutBack).Play();
        // The motion runs by itself; a wait of equal length holds the next one back until it is
        // done.
        yield return Wait.Seconds(FlySeconds);
        TeethSounds.Play("Zoom");
        Node.ScaleTo(WholeScreen, GrowSeconds, Ease.InQuad).Play();
        yield return Wait.Seconds(GrowSeconds);
        // The cover is at full alpha and its largest here, so the caller can swap what lies
        // behind. After the fade the swap would be seen.
        whenFull();
        Cover.FadeTo(0, 0.3f, Ease.OutSine).Play();
        yield return Wait.Seconds(0.3f);
        Node.Active = false;
    }

    public IEnumerator<Wait?> GoAway(Action whenFull)
    {
        Node.Active = true;
        (Node.Position, Node.Scale, Cover.Alpha) = (overMouth, new(WholeScreen), 0);
        Cover.FadeTo(1, 0.25f, Ease.OutSine).Play();
        yield return Wait.Seconds(0.25f);
        // Only now is the cover back at full alpha, so the swap had to wait for the fade.
        whenFull();
        TeethSounds.Play("Zoom");
        Node.ScaleTo(1, GrowSeconds, Ease.OutQuad).Play();
        yield return Wait.Seconds(GrowSeconds);
        TeethSounds.Play("Whoosh");
        Node.MoveTo(outside, FlySeconds, Ease.InBack).Play();
        yield return Wait.Seconds(FlySeconds);
        Node.Active = false;
    }
}
