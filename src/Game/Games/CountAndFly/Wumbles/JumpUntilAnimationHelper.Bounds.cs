namespace Activities.CountAndFly;

/// <summary>For those who find no seat: a spot among the others, as far from each as there is room.</summary>
public static partial class JumpUntilAnimationHelper
{
    /// <param name="taken">They stand within the bounds of these, or beside them where that is too narrow.</param>
    public static Vector3 PickTargetXSoft(IReadOnlyList<CountAndFlyWumbleSlot> taken, JumpAnimationSettings settings, Random random)
    {
        if (taken.Count == 0)
            return default;
        var (left, right) = (taken.Min(static slot => slot.WumbleSlot.X), taken.Max(static slot => slot.WumbleSlot.X));
        var (middle, reach) = ((left + right) / 2, MathF.Max((right - left) / 2, settings.TargetXSpacing));
        (left, right) = (middle - reach, middle + reach);
        var (low, high) = (taken.Min(static slot => slot.WumbleSlot.Y), taken.Max(static slot => slot.WumbleSlot.Y));
        var room = MathF.Max((right - left) / settings.TargetXSpacing, 1);
        var spacing = settings.TargetXSpacing * Maths.Lerp(1, settings.CrowdMinFactor, Math.Clamp(taken.Count / room, 0, 1));
        var (best, least) = (Vector3.Zero, float.MaxValue);
        for (var i = 0; i < Math.Max(settings.CandidatesPerPick, 1); i++)
        {
            var place = new Vector2(random.Range(left, right), random.Range(low, high));
            if (ComputeXPenalty(place.X, spacing, taken, settings.SoftPenaltyPower) is var penalty && penalty < least)
                (best, least) = (place.WithZ(GetZFromY(place.Y)), penalty);
        }
        return best;
    }

    /// <summary>How much it is in the way of those who are there.</summary>
    public static float ComputeXPenalty(float x, float spacing, IReadOnlyList<CountAndFlyWumbleSlot> taken, float power) =>
        taken.Sum(slot => SoftBump(MathF.Abs(x - slot.WumbleSlot.X), spacing, power));

    /// <returns>1 at the same place, almost nothing from the spacing on: of two crowds the smaller one still wins.</returns>
    public static float SoftBump(float distance, float spacing, float power) => MathF.Pow(1 - Math.Clamp(distance / spacing, 0, 1), power) + 0.00001f;

    /// <summary>The higher the spot, the farther back.</summary>
    public static float GetZFromY(float y, float scale = 0.01f) => y * scale;
}
