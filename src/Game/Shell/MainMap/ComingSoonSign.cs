/*
 * Hides the ribbon at scale zero when it is created, then lets each Announce grow it, hold it and
 * shrink it again.
 */
namespace MainMap;

/// <summary>A ribbon that pops up for a moment.</summary>
public sealed class ComingSoonSign : Component
{
    private const float PopSeconds = 0.3f;
    private const float ReadingSeconds = 2.5f;

    private Vector3 shownScale;
    private Tween showing;

    protected override void OnCreated()
    {
        shownScale = Node.Scale;
        Node.Scale = Vector3.Zero;
    }

    public void Announce()
    {
        // Called again within the 3.1 seconds, it starts anew.
        showing.Stop();
        showing = Motion.Sequence(
            Node.ScaleTo(shownScale, PopSeconds, Ease.OutBack),
            Motion.Pause(ReadingSeconds),
            Node.ScaleTo(0, PopSeconds, Ease.InBack)).Play();
    }
}
