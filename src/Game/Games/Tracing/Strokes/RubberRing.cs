namespace Activities.Tracing;

/// <summary>The ring around the Wumble while a finger pulls the wrong way: it gives, up to a point, and snaps back.</summary>
public sealed class RubberRing : Renderer, IUsesPictures
{
    private const float Size = 1.22f;
    private const float Radius = 0.92f; // of the line, in the drawing
    private const int Pieces = 48;

    private const float SnapSeconds = 0.35f;

    /// <summary>Around the line, which stays as thick as it is, and the light on both of its sides.</summary>
    private static readonly float[] circles = [0, 0.8f, 1.04f, 1.28f];

    private static readonly int[] triangles = [.. from circle in Enumerable.Range(0, circles.Length - 1)
                                                  from piece in Enumerable.Range(0, Pieces)
                                                  let first = circle * (Pieces + 1) + piece
                                                  let outside = first + Pieces + 1
                                                  from corner in (int[])[first, outside, outside + 1, first, outside + 1, first + 1]
                                                  select corner];

    private readonly Sprite ring = Art.Games.Tracing.FollowerRing;
    private readonly Vertex[] corners = new Vertex[circles.Length * (Pieces + 1)];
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
        var half = circles[^1];
        for (var i = 0; i < corners.Length; i++)
        {
            var circle = circles[i / (Pieces + 1)];
            var (sin, cos) = MathF.SinCos(i % (Pieces + 1) * MathF.Tau / Pieces);
            // Only what faces the finger gives way: a round ring grows a nose.
            var stretched = circle + (now - Radius) * MathF.Pow(MathF.Max(cos, 0), 4) * MathF.Min(circle / circles[1], 1);
            corners[i] = new(new Vector2(cos, sin) * stretched, new Vector2(1 + cos * circle / half, 1 - sin * circle / half) / 2, uint.MaxValue);
        }
        list.Mesh(ring.Picture, corners, triangles, place, Color);
    }
}
