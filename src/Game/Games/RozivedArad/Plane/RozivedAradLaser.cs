/*
 * Draws a beam from a moving muzzle to a fixed point in the world and tells its caller when it
 * arrives and when it is over. ShootLaser stores the target and starts the routine Shoot, which
 * raises reach from 0 to 1, while Stretch turns that into position, angle and length in each late
 * step. Both ways a shot can end, the timed one and Hide, call onLaserEnd, by which
 * RozivedAradLaserPooler takes the beam back.
 */
namespace Activities.RozivedArad;

/// <summary>One beam of the plane's lamp.</summary>
public sealed class RozivedAradLaser : Component
{
    private const float ShootSeconds = 0.08f;
    /// <summary>
    /// Counted from the beam's arrival, it holds both tweens: 0.08 seconds in which the flash
    /// grows, then ThinSeconds in which flash and beam vanish.
    /// </summary>
    private const float LaserEndDelay = 0.23f;
    private const float ThinSeconds = 0.15f;
    private const float Thickness = 60;
    private const int Order = 30;

    private Routine? shot;
    private Node? muzzle;
    private Vector3 aim;
    private float reach; // from 0 to 1, where it has arrived
    private Tween thinning;
    private Action<RozivedAradLaser> onLaserEnd = null!;

    public required Node Beam { get; init; }

    /// <summary>Where the beam meets the shell.</summary>
    public required Node Flash { get; init; }

    public static RozivedAradLaser Add(Node parent)
    {
        // A canvas, as only there the beam stretches without its ends.
        var node = parent.AddWorldCanvas("Laser", default, order: Order);
        var beam = node.AddUi("Beam", new(0, Thickness), pivot: new(0, 0.5f));
        beam.Add(new UiImage { Sprite = Art.Games.RozivedArad.LaserBeam, CatchesTouches = false });
        var flash = node.AddUi("Flash", new(160, 160));
        flash.Add(new UiImage { Sprite = Art.Games.RozivedArad.LaserFlash, CatchesTouches = false });
        return node.Add(new RozivedAradLaser { Beam = beam, Flash = flash });
    }

    public void ShootLaser(Node muzzle, Vector3 aimPoint, Action onLaserEggReached, Action<RozivedAradLaser> onLaserEnd)
    {
        this.onLaserEnd = onLaserEnd;
        (this.muzzle, aim, reach) = (muzzle, aimPoint, 0);
        // Laid out at once, as a beam from the pool still has the place and length of its last
        // shot.
        Stretch();
        AudioController.TryPlaySound(SoundClip.Find("sounds/RozivedArad/LaserShootSound"));
        shot = Run(Shoot(onLaserEggReached));
    }

    /// <summary>At once, without reaching anything any more.</summary>
    public void Hide()
    {
        // With the routine stopped, its own end can no longer follow, so the beam is given back
        // just once.
        shot?.Stop();
        thinning.Stop();
        onLaserEnd(this);
    }

    protected override void OnLateStep() => Stretch();

    /// <summary>The plane flies on while it shoots.</summary>
    private void Stretch()
    {
        if (muzzle == null)
            return;
        var way = (aim - muzzle.WorldPosition).XY();
        var length = way.Length() * Sprite.PixelsPerUnit;
        Node.WorldPosition = muzzle.WorldPosition;
        Node.Angle = MathF.Atan2(way.Y, way.X) / Maths.DegreesToRadians;
        Beam.Rect!.SizeDelta = new(length * reach, Thickness);
        Flash.Rect!.Offset = new(length, 0);
    }

    private IEnumerator<Wait?> Shoot(Action onLaserEggReached)
    {
        Beam.Scale = Vector3.One;
        Flash.Active = false;
        // With steps of 0.03 seconds reach goes 0.375, 0.75, and then the loop ends and it is set
        // to 1; a first step of 0.08 or more skips the loop.
        for (var time = Time.Delta; time < ShootSeconds; time += Time.Delta)
        {
            reach = time / ShootSeconds;
            yield return null;
        }
        reach = 1;
        Flash.Scale = Vector3.One;
        Flash.Active = true;
        onLaserEggReached();
        Motion.Sequence(
            Flash.ScaleTo(1.25f, LaserEndDelay - ThinSeconds, Ease.OutSine),
            Motion.Together(Flash.ScaleTo(0, ThinSeconds, Ease.InSine), Beam.ScaleTo(new Vector3(1, 0, 1), ThinSeconds, Ease.InSine))).Play(ref thinning);
        yield return Wait.Seconds(LaserEndDelay);
        EndLaserShot();
    }

    private void EndLaserShot()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/RozivedArad/LaserHitSound"));
        onLaserEnd(this);
    }
}
