namespace Activities.VadoZurez;

/// <summary>
/// A part of the character. It lies in the maze until the Wumble comes and takes it along; on the stage the child puts it into its place.
/// </summary>
public sealed class AssemblyObject : DraggableWorldObject
{
    private const float DistanceError = 0.75f; // squared
    private const float CollectHeight = 0.75f;
    private const float HideDurationSeconds = 0.4f;
    private const float PulsateStrength = 1.25f;
    private const int PulsateCycles = 6;
    private const float PulsateDurationSeconds = 0.25f;

    private const float FlightHeight = 2.5f;
    private const float SqueezeSeconds = 0.1f;
    private const float OpenSeconds = 0.15f;
    private const float FloatHeight = 0.07f;
    private const float FloatSeconds = 0.8f;
    private const float HaloWidth = 3;
    private const int HaloOrder = 4;

    private Tween moveTween;
    private Tween floatTween;
    private Tween shakeTween;

    public required AssemblyObjectData Data { get; init; }

    /// <summary>Takes it along from the maze.</summary>
    public required MazeWumble Wumble { get; init; }

    /// <summary>Holds its pictures.</summary>
    public required Node Body { get; init; }

    public required Node Picture { get; init; }

    /// <summary>As it lies in the maze, if it looks different there.</summary>
    public required Node? Found { get; init; }

    public required Node Gleam { get; init; }

    /// <summary>Light that tells it from the things on the stage.</summary>
    public required Node Halo { get; init; }

    /// <summary>The Wumble has come for it.</summary>
    public event Action<AssemblyObject>? OnObjectReached;

    public event Action<AssemblyObject>? OnAssemblyObjectDragStart;

    public event Action? OnAssemblyObjectDragEnd;

    /// <summary>The child has put it where it belongs.</summary>
    public event Action<MazeCharacterPart>? OnSnappedInPart;

    /// <summary>Where it lies in the maze.</summary>
    public Cell Cell => MazeTilesManager.CellAt(InitPosition.XY());

    public bool IsCollected { get; private set; }

    public bool IsSnappedInPart { get; private set; }

    /// <summary>Fingers find it. In the maze they don't: there a tap is meant for the ground.</summary>
    public bool CatchesTouches
    {
        set => Get<BoxCollider>()!.IsEnabled = value;
    }

    private bool IsReachedByWumble => Vector2.DistanceSquared(Wumble.Node.WorldPosition.XY(), Node.WorldPosition.XY()) <= DistanceError;

    public static AssemblyObject Add(Node parent, AssemblyObjectData data, Color glowColor, MazeWumble wumble)
    {
        var node = parent.Add($"Part {data.Group}");
        var halo = node.Add("Halo");
        halo.Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Size = 1.4f * ((Sprite)data.ObjectSprite).WorldSize + new Vector2(HaloWidth), Order = HaloOrder });
        var gleam = MazeGleam.Add(node, data, glowColor);
        var body = node.Add("Body");
        var picture = AddPicture("Picture", data.ObjectSprite);
        var found = data.FoundSprite == data.ObjectSprite ? null : AddPicture("Found", data.FoundSprite);
        picture.Active = found == null;
        node.Add(new BoxCollider());
        node.Add(new HeldLook());
        node.Scale = Vector3.Zero;
        return node.Add(new AssemblyObject
        {
            Data = data,
            Wumble = wumble,
            Body = body,
            Picture = picture,
            Found = found,
            Gleam = gleam,
            Halo = halo,
            ReturnOnRelease = true,
            ZDragOffset = 0,
            ClickSound = GenericSoundName.Pop01,
            IsInteractive = false,
        });

        Node AddPicture(string name, DrawingName drawing)
        {
            var parts = body.Add(name).AddParts(drawing);
            var glow = parts.Part("glow");
            glow.Get<SpriteRenderer>()!.Color = glowColor;
            glow.Active = true;
            return parts;
        }
    }

    /// <summary>As this part of the game wants it.</summary>
    public void Show(AssemblyObjectPresentation look)
    {
        SetInitialScale(look.TargetScaleMultiplier(Data));
        SetOrder(look.Order);
        floatTween.Stop();
        Body.Y = 0;
        floatTween = Body.MoveYTo(FloatHeight, FloatSeconds, Ease.InOutSine).Loop(Cycle.Yoyo);
        Gleam.Active = !look.IsInteractive;
        Halo.Active = look.IsInteractive;
        Node.Active = true;
        Show(look.ShowDuration);
    }

    /// <summary>At once, or in an arc. Then it waits there, for fingers too, if it was thrown.</summary>
    public void MoveToTargetPosition(Vector3 target, float moveDuration)
    {
        if (moveDuration > 0)
        {
            Node.HopTo(target, FlightHeight, moveDuration, Ease.OutSine).Play(ref moveTween, Land);
            return;
        }
        Node.WorldPosition = target;
        CacheInitPosition();
    }

    /// <summary>I am here.</summary>
    public void Pulsate()
    {
        if (!IsCollected)
            Pulsate(PulsateStrength, PulsateCycles, PulsateDurationSeconds);
    }

    /// <summary>It doesn't belong there.</summary>
    public void ShakeItsHead()
    {
        Picture.Angle = 0;
        Picture.PunchAngles(new(0, 0, 8), 0.4f, 5).Play(ref shakeTween);
    }

    public void SnapToPosition(MazeCharacterPart place)
    {
        var position = place.Node.WorldPosition;
        IsSnappedInPart = true;
        IsInteractive = CanDrag = false;
        Picture.Part("glow").Active = Halo.Active = false;
        floatTween.Stop();
        Body.Position = Vector3.Zero;
        Body.Scale = place.Node.Parent!.WorldScale; // its own breathes
        SetOrder(place.Order);
        CancelScaleTween();
        Node.Scale = Vector3.One;
        Node.MoveWorldTo(position, 0.12f, Ease.OutQuad).Play(ref moveTween);
        Node.PunchScale(new(0.1f, -0.1f, 0), 0.3f, 5).Play();
        PlaySnapParticles(position);
        AudioController.TryPlaySound(SoundClip.Find("sounds/VadoZurez/SnapSound"));
        OnSnappedInPart?.Invoke(place);
    }

    protected override void OnStep()
    {
        base.OnStep();
        if (!IsCollected && IsReachedByWumble)
            CollectObject();
    }

    protected override void BeginDragging()
    {
        OnAssemblyObjectDragStart?.Invoke(this);
        base.BeginDragging();
        Halo.Active = false;
    }

    protected override void EndDragging()
    {
        OnAssemblyObjectDragEnd?.Invoke(); // its place stops beckoning before it shakes its head
        base.EndDragging();
    }

    protected override void BeginIdle()
    {
        base.BeginIdle();
        Halo.Active = !IsSnappedInPart;
    }

    private static void PlaySnapParticles(Vector3 position) => ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, position);

    private void SetInitialScale(float scale)
    {
        Body.Scale = Halo.Scale = new(scale);
        Get<BoxCollider>()!.Size = scale * ((Sprite)Data.ObjectSprite).WorldSize;
    }

    /// <summary>It hops into the box.</summary>
    private void CollectObject()
    {
        IsCollected = true;
        CancelScaleTween();
        var box = Wumble.Figure.Box;
        Motion.Together(
            Node.HopTo(() => box.Node.WorldPosition, CollectHeight, HideDurationSeconds, Ease.InOutSine),
            Node.ScaleTo(0, HideDurationSeconds, Ease.InBack)).Play(() =>
            {
                box.Put(Data.Group);
                Wumble.Figure.LookIntoBox();
                Node.Active = false;
            });
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, Node.WorldPosition);
        OnObjectReached?.Invoke(this);
    }

    private void Land()
    {
        CacheInitPosition();
        IsInteractive = true;
        if (Found == null)
            return;
        // It was found seen from above; into its place it belongs seen from the side.
        Motion.Sequence(
            Found.ScaleTo(new Vector3(1, 0, 1), SqueezeSeconds, Ease.InQuad),
            Motion.Call(() => (Found.Active, Picture.Active, Picture.Scale) = (false, true, new(1, 0, 1))),
            Picture.ScaleTo(1, OpenSeconds, Ease.OutBack)).Play();
    }

    private void SetOrder(int order)
    {
        foreach (var renderer in Body.AllBelow<SpriteRenderer>(inactiveToo: true))
            renderer.Order = order;
    }
}
