/*
 * Moves a Wumble to a place on a new parent: wait, crouch, fly, land. Flight position and scale
 * are computed from t on each step in the parent's own space, so the parent may move meanwhile.
 * Callbacks tell the caller about take-off, rim crossings and landing.
 */
namespace Activities.CountAndFly;

/// <summary>Lets Wumbles jump aboard in an arc, one after another. What they jump onto may move meanwhile.</summary>
public static class JumpUntilAnimationHelper
{
    private const float CrouchSeconds = 0.1f;
    private const float RimHeight = 0.6f;
    private static readonly Vector3 crouch = new(1.12f, 0.82f, 1);
    private static readonly Vector3 landing = new(1.15f, 0.8f, 1);

    /// <param name="parent">What it shall stand on.</param>
    /// <param name="place">There.</param>
    /// <param name="index">How many jump before it.</param>
    /// <param name="onClear">Its feet are above the rim that it sat behind, and later down behind the next one.</param>
    public static void BuildJumpSequence(WumbleNPCAnimator mascot, Node parent, Vector3 place, float scale, int index, JumpAnimationSettings settings, Action? onJump = null, Action<bool>? onClear = null, Action? onLanded = null)
    {
        var node = mascot.Node;
        // Must come before start is read: start and place have to be in the same parent's space.
        node.SetParent(parent);
        var start = node.Position;
        var startScale = node.Scale;
        var random = node.Session.Random;
        var distance = MathF.Abs(place.X - start.X);
        var seconds = MathF.Min(settings.BaseDuration + distance * settings.DistanceFactor, settings.MaxDuration);
        // Jitter can be negative, which would give the first jumper, index 0, a delay below zero.
        var delay = MathF.Max(0, settings.BaseStagger * index + random.Range(-settings.ExtraJitter, settings.ExtraJitter));
        var far = Math.Clamp(distance / settings.ExpectedMaxDistance, 0, 1);
        var isClear = false;
        // Longer jumps rise higher, by the square: half the expected distance adds only a quarter
        // of the range. The second value keeps the arc above a high target.
        var apex = MathF.Max(start.Y + Maths.Lerp(settings.JumpMin, settings.JumpMax, far * far), place.Y + settings.AscentOvershootHeight);
        Motion.Sequence(
            Motion.Pause(delay),
            node.ScaleTo(startScale * crouch, CrouchSeconds, Ease.OutQuad),
            Motion.Call(() =>
            {
                mascot.PlayJumpAnimation();
                onJump?.Invoke();
            }),
            Motion.Of(seconds, Ease.Linear, t =>
            {
                node.Position = new(Maths.Lerp(start.X, place.X, t), Height(t), place.Z);
                node.Scale = Vector3.Lerp(startScale, new(scale), t);
                // Measured from the start on the way up and from the target on the way down.
                // onClear is called only when the answer changes, not at each step.
                if (isClear != node.Position.Y > (t <= settings.UpRatio ? start.Y : place.Y) + RimHeight)
                    onClear?.Invoke(isClear = !isClear);
            }, node),
            Motion.Call(() =>
            {
                mascot.PlayRandomIdleAnimation();
                onLanded?.Invoke();
            }),
            node.ScaleTo(new Vector3(scale) * landing, 0.08f, Ease.OutQuad),
            node.ScaleTo(scale, 0.22f, Ease.OutBack)).Play();

        float Height(float t)
        {
            // Rises fast and slows towards the apex, then falls ever faster: halfway up in time it
            // has 0.75 of the height, halfway down it has lost 0.25. Both halves give the apex at
            // UpRatio, so there is no jump between them.
            var up = settings.UpRatio;
            if (t <= up)
                return Maths.Lerp(start.Y, apex, t / up * (2 - t / up));
            var down = (t - up) / (1 - up);
            return Maths.Lerp(apex, place.Y, down * down);
        }
    }
}
