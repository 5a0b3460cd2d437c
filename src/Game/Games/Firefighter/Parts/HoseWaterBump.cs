/*
 * Sends five bumps along a fixed path; each has its own sequence and destroys itself at the end,
 * so the caller has nothing to keep.
 */
namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The water comes: bumps run along the hose to the nozzle.</summary>
internal static class HoseWaterBump
{
    private const int Count = 5;
    private const float Pause = 0.28f;
    private const float SecondsEach = 0.16f; // from one point to the next

    private static readonly Vector3[] movementPath = [.. new[] { (150f, 846f), (230, 960), (350, 1040), (560, 1010), (610, 870), (626, 790) }.Select(static point => Props.At(point.Item1, point.Item2))];

    public static void Run(Node place, int order)
    {
        for (var i = 0; i < Count; i++)
        {
            var bump = place.Put(Wumbles.Art.Games.Firefighter.WaterBump, 960, 540, 0.6f, order);
            bump.Position = movementPath[0];
            bump.Active = false;
            // Starts lie 0.28 seconds apart and the five legs take 0.8, so the last bump starts at
            // 1.12 and is gone after about 2.02 seconds.
            Motion.Sequence([
                Motion.Pause(i * Pause),
                Motion.Call(() => bump.Active = true),
                .. movementPath.Skip(1).Select(point => bump.MoveTo(point, SecondsEach, Ease.Linear)),
                bump.ScaleTo(0, 0.1f, Ease.InSine)]).Play(bump.Destroy);
        }
    }
}
