/*
 * Hops each sprite up and back while it turns to a random angle and scales to full size. The first
 * AnimateBouncing collects the slots through Initialize, which hides them and notes their places.
 * Later calls reuse that list, stop the tweens in running and start anew.
 */
namespace Utility;

/// <summary>Lets a group of sprites pop in, each with a little jump of its own.</summary>
public sealed class SpritesBounceAnimator : Component
{
    private readonly List<(SpriteRenderer Slot, Vector3 Place)> sharedSlots = [];
    private readonly List<Tween> running = [];

    public IReadOnlyList<SpriteRenderer> SlotsBottom { get; init; } = [];

    public IReadOnlyList<SpriteRenderer> SlotsCenter { get; init; } = [];

    public IReadOnlyList<SpriteRenderer> SlotsTop { get; init; } = [];

    public void AnimateBouncing()
    {
        if (sharedSlots.Count == 0)
            Initialize();
        foreach (var tween in running)
            tween.Stop();
        running.Clear();
        foreach (var (slot, place) in sharedSlots)
        {
            var node = slot.Node;
            var jump = Session.Random.Range(0.5f, 1f);
            var duration = Session.Random.Range(0.4f, 0.5f);
            // A stopped hop can leave the node in mid-air; without this, heights would add up.
            node.Position = place;
            // Two Yoyo cycles of half the duration: at 0.4 seconds, 0.2 up and 0.2 down.
            running.Add(node.MoveYTo(place.Y + jump, duration * 0.5f, Ease.OutSine).Play(0, 2, Cycle.Yoyo));
            // The local angle that matches this component's world angle, give or take 30 degrees:
            // 90 here under a parent at 60 gives 0 to 60.
            running.Add(node.TurnTo(Node.WorldAngle - (node.Parent?.WorldAngle ?? 0) + Session.Random.Range(-30f, 30f), duration, Ease.OutSine).Play());
            running.Add(node.ScaleTo(1, duration, Ease.OutExpo).Play());
        }
    }

    // Lower ones first: those above land on them.
    private void Initialize()
    {
        foreach (var group in new[] { SlotsBottom, SlotsCenter, SlotsTop })
        {
            // Shuffles a copy, so the given list keeps its order and chance plays only within a
            // group.
            var slots = group.ToArray();
            slots.Shuffle();
            foreach (var slot in slots)
            {
                slot.Node.Scale = Vector3.Zero;
                sharedSlots.Add((slot, slot.Node.Position));
            }
        }
    }
}
