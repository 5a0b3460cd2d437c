namespace Activities.Tracing;

/// <summary>The ring around the Wumble while a finger pulls the wrong way: it gives, up to a point, and snaps back.</summary>
public sealed class RubberRing : Renderer, IUsesPictures
{
    private const float Size = 1.22f;
    private const float Middle = 1 / 3f; // of the ring, in the drawing
    private const float Radius = 0.92f;
    private const float Tip = 2.05f;
    private const float Height = 2.56f;
    private const float SnapSeconds = 0.35f;

    private readonly Sprite ring = Art.Games.Tracing.FollowerRingPulled;
    private float angle;
    private float reach;
    private float snapTime;
    private bool isPulled;
    private AudioObject? sound;

    /// <summary>Hidden as long as this one takes its place.</summary>
    public required Node Usual { get; init; }

    public override Rect Bounds => Rect.Everywhere;

    public void ListPictures(PictureNeeds needs) => needs.Add(ring);

    /// <param name="finger">In the world.</param>
    /// <param name="tension">From 0 to 1, where it is about to slip off.</param>
    public void Pull(Vector3 finger, float tension)
    {
        var way = Node.ToLocal(finger).XY();
        (angle, reach) = (MathF.Atan2(way.Y, way.X), MathF.Max(way.Length() / Size, Radius));
        if (!isPulled)
        {
            isPulled = true;
            Usual.Active = false;
            sound = AudioController.TryPlaySound(SoundClip.Find("sounds/Tracing/Rubber"), loop: true, fadeInTime: 0.1f);
        }
        if (sound != null)
            sound.Pitch = 1 + 0.5f * tension;
    }

    public void Snap()
    {
        if (!isPulled)
            return;
        isPulled = false;
        snapTime = 0;
        sound?.StopSound(0.05f);
        sound = null;
    }

    protected override void OnStep()
    {
        if (isPulled || Usual.Active)
            return;
        snapTime += Time.Delta;
        Usual.Active = snapTime >= SnapSeconds;
    }

    protected override void OnDisabled()
    {
        Snap();
        Usual.Active = true;
    }

    protected override void Draw(DrawList list)
    {
        if (Usual.Active)
            return;
        var now = isPulled ? reach : Maths.Lerp(reach, Radius, Eases.At(Ease.OutElastic, snapTime / SnapSeconds));
        var place = Matrix3x2.CreateScale(Size) * Matrix3x2.CreateRotation(angle) * Node.WorldMatrix;
        // Only the half towards the finger is stretched: the other one stays round.
        list.Quad(ring.Picture, new(0, 0, Middle, 1), new(-Height / 2, -Height / 2, Height / 2, Height), place, Color);
        list.Quad(ring.Picture, new(Middle, 0, 1 - Middle, 1), new(0, -Height / 2, Height * now / Tip, Height), place, Color);
    }
}
