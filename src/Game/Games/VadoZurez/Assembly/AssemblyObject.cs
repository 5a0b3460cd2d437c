/*
 * Carries one part of the character from the box to a waiting place on the stage, lets the child
 * drag it, and fixes it in its outline. Add builds it at scale zero and without input.
 * MoveToTargetPosition flies it to Home, which has to be set before; it can be dragged only once
 * it has landed and, if it looked different in the maze, begun to show its real picture.
 * SnapToPosition then stops the floating, takes input away and puts the part in its layer.
 */
namespace Activities.VadoZurez;

/// <summary>A loose part that belongs into its outline.</summary>
public sealed class AssemblyObject : DraggableWorldObject
{
    private const float HaloWidth = 3;
    private const float MoveSeconds = 0.5f;
    private const float FloatHeight = 0.1f;
    private const float FloatSeconds = 0.9f;
    private const float SqueezeSeconds = 0.1f;
    private const float OpenSeconds = 0.15f;
    private const int HaloOrder = 4;
    private const int LooseOrder = 60;

    private Tween moveTween;
    private Tween floatTween;
    private Tween shakeTween;

    public required string Group { get; init; }

    public required Node Picture { get; init; }

    /// <summary>As it lay in the maze, if it looked different there.</summary>
    public required Node? Found { get; init; }

    /// <summary>Light that tells it from the things on the stage.</summary>
    public required Node Halo { get; init; }

    public required float LooseScale { get; init; }

    /// <summary>While it lies about.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>Where it waits.</summary>
    public Vector2 Home { get; set; }

    /// <summary>How often it was let go over a place of another one.</summary>
    public int Mistakes { get; private set; }

    public bool IsSnappedInPart { get; private set; }

    public static AssemblyObject Add(Node stage, string group, DrawingName drawing, DrawingName asFound)
    {
        var node = stage.Add($"Loose {group}");
        var picture = node.Add("Picture").AddParts(drawing, LooseOrder);
        picture.Part("glow").Active = true;
        var size = ((Sprite)drawing).WorldSize;
        Node? found = null;
        // With the same drawing for both looks, Found stays null and the part needs no turning
        // over on landing.
        if (asFound != drawing)
        {
            found = node.Add("Found").AddParts(asFound, LooseOrder);
            found.Part("glow").Active = true;
        }
        // At least 1.4 on each side before scaling, so a drawing of 1 by 2 is caught in 1.4 by 2.
        node.Add(new BoxCollider { Size = Vector2.Max(size, new(1.4f)) });
        var halo = node.Add("Halo");
        halo.Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Size = 1.4f * size + new Vector2(HaloWidth), Order = HaloOrder });
        node.Scale = Vector3.Zero;
        node.Add(new HeldLook());
        var scale = LooseParts.ScaleFor(size);
        return node.Add(new AssemblyObject { Group = group, Picture = picture, Found = found, Halo = halo, LooseScale = scale, Size = scale * size, ReturnOnRelease = true, ZDragOffset = 0, ClickSound = GenericSoundName.Pop01, IsInteractive = false });
    }

    /// <summary>Out of the box, in an arc.</summary>
    public void MoveToTargetPosition(Vector3 from)
    {
        InitScale = new(LooseScale);
        // The floating moves the picture inside the node, so it doesn't disturb the flight, which
        // moves the node itself.
        floatTween = Picture.MoveYTo(FloatHeight, FloatSeconds, Ease.InOutSine).Loop(Cycle.Yoyo);
        Node.WorldPosition = from;
        Node.ScaleTo(LooseScale, MoveSeconds, Ease.OutBack).Play();
        Picture.Active = Found == null;
        Node.HopTo(Home.WithZ(0), 2.5f, MoveSeconds, Ease.OutSine).Play(ref moveTween, () =>
        {
            // Only now does it lie at Home; taken earlier, the cached position would be a point of
            // the flight.
            CacheInitPosition();
            if (Found == null)
                IsInteractive = true;
            else
                TurnOver(Found);
        });
    }

    /// <summary>It doesn't belong there.</summary>
    public void ShakeItsHead()
    {
        Mistakes++;
        // A new shake may cut into the last one, so it starts from upright.
        Picture.Angle = 0;
        Picture.PunchAngles(new(0, 0, 8), 0.4f, 5).Play(ref shakeTween);
    }

    public void SnapToPosition(Vector3 place, int order)
    {
        // Set first, since BeginIdle reads it to decide whether the halo comes back.
        IsSnappedInPart = true;
        IsInteractive = CanDrag = false;
        Picture.Part("glow").Active = Halo.Active = false;
        // The loop has to stop before the picture is set back, or it would lift it out of its
        // place again.
        floatTween.Stop();
        Picture.Position = Vector3.Zero;
        foreach (var renderer in Picture.AllBelow<SpriteRenderer>())
            renderer.Order = order;
        // A scale tween still running would pull the node away from its full size.
        CancelScaleTween();
        Node.Scale = Vector3.One;
        Node.MoveWorldTo(place, 0.12f, Ease.OutQuad).Play(ref moveTween);
        Node.PunchScale(new(0.1f, -0.1f, 0), 0.3f, 5).Play();
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, place);
        AudioController.TryPlaySound(SoundClip.Find("sounds/VadoZurez/SnapSound"));
    }

    protected override void BeginDragging()
    {
        base.BeginDragging();
        Halo.Active = false;
    }

    protected override void BeginIdle()
    {
        base.BeginIdle();
        Halo.Active = !IsSnappedInPart;
    }

    private void TurnOver(Node found) => found.ScaleTo(new Vector3(1, 0, 1), SqueezeSeconds, Ease.InQuad).Play(() =>
    {
        found.Active = false;
        Picture.Active = true;
        Picture.Scale = new(1, 0, 1);
        Picture.ScaleTo(1, OpenSeconds, Ease.OutBack).Play();
        // Input opens as the picture starts to unfold, 0.1 seconds after landing.
        IsInteractive = true;
    });
}
