/*
 * Lends beams to shots and keeps those in flight in activeLasers, from which a beam goes back to
 * the pool through ReturnLaser when it ends or is hidden.
 */
namespace Activities.RozivedArad;

/// <summary>As many beams as quick fingers need.</summary>
public sealed class RozivedAradLaserPooler : AbstractObjectPooler<RozivedAradLaser>
{
    private readonly List<RozivedAradLaser> activeLasers = [];

    public required Node LaserParent { get; init; }

    public void Shoot(Node muzzle, Vector3 aimPoint, Action onLaserEggReached)
    {
        var laser = Get(LaserParent);
        activeLasers.Add(laser);
        laser.ShootLaser(muzzle, aimPoint, onLaserEggReached, ReturnLaser);
    }

    public void HideAllLasers()
    {
        // Backwards, as Hide leads to ReturnLaser, which takes the beam out of this list
        // meanwhile.
        for (var i = activeLasers.Count - 1; i >= 0; i--)
            activeLasers[i].Hide();
    }

    public void ReturnLaser(RozivedAradLaser laser)
    {
        activeLasers.Remove(laser);
        Return(laser);
    }
}
