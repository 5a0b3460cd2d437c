namespace Activities.VadoZurez;

/// <summary>A box out of which look the parts that are in it. The Wumble carries it through the maze; onto the stage it falls.</summary>
public sealed class WumbleBox : Component
{
    private const float RimWidth = 1.9f;
    private const float RimHeight = 0.65f; // above the drawing's middle
    private const float ThingSize = 1.45f;
    private const float CarriedRimHeight = 0.2f; // or the things would hide the face above them
    private const float CarriedThingSize = 1.1f;
    private const float PutSeconds = 0.36f;

    private const float Height = 4; // with what looks out of it
    private const float MoveDurationSeconds = 0.5f;
    private const float TargetYPosition = -3.4f;

    private Tween squash;
    private Tween moveTween;

    public required float Scale { get; init; }

    /// <summary>Only while it stands on the ground.</summary>
    public required Node Shadow { get; init; }

    private float InitialYPosition => Session.MainCamera!.Outside(Direction.Up, Height);

    /// <param name="order">Of the box and all that is in it.</param>
    /// <param name="isFull">All parts are in it already.</param>
    public static WumbleBox Add(Node parent, DrawingName drawing, IReadOnlyList<AssemblyObjectData> things, float scale, int order, bool isFull = false)
    {
        var drawings = parent.Session.Get<Drawings>();
        var node = parent.Add("Box");
        var shadow = node.Add("Shadow", new(0, -1.08f, 0));
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(3, 0.5f), Order = order - 1 });
        shadow.Active = false;
        node.AddParts(drawing, order, "back");
        node.Scale = new(scale);
        var (height, most) = isFull ? (RimHeight, ThingSize) : (CarriedRimHeight, CarriedThingSize);
        foreach (var (i, data) in things.Index())
        {
            var size = drawings.Sprite(data.FoundSprite, "part").WorldSize;
            var thing = node.Add(data.Group, new(RimWidth * ((i + 0.5f) / things.Count - 0.5f), height, 0));
            // Its white edge tells it from whoever carries the box.
            foreach (var layer in (string[])["glow", "part"])
            {
                var sprite = drawings.Sprite(data.FoundSprite, layer);
                thing.Add(layer).Add(new SpriteRenderer { Sprite = sprite, Size = sprite.WorldSize * most / MathF.Max(size.X, size.Y), Order = order });
            }
            thing.Scale = isFull ? Vector3.One : Vector3.Zero;
        }
        return node.AddParts(drawing, order, "front").Add(new WumbleBox { Scale = scale, Shadow = shadow });
    }

    public void Put(string group)
    {
        Node.Part(group).ScaleTo(1, PutSeconds, Ease.OutBack).Play();
        Squash(0.1f);
    }

    public void TakeOut(string group) => Node.Part(group).Scale = Vector3.Zero;

    public void Squash(float strength)
    {
        Node.Scale = new(Scale);
        Node.PunchScale(new Vector3(strength, -strength, 0) * Scale, 0.35f, 4).Play(ref squash);
    }

    public void Land()
    {
        Shadow.Active = true;
        Squash(0.2f);
    }

    /// <summary>It falls onto the stage.</summary>
    public IEnumerator<Wait?> ShowBox()
    {
        Node.Active = true;
        Node.Y = InitialYPosition;
        yield return Wait.Call(done => MoveToTargetY(TargetYPosition, Ease.InQuad, done));
        Land();
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.WorldPosition - new Vector3(0, 1.2f, 0));
    }

    public void HideBox()
    {
        Shadow.Active = false;
        MoveToTargetY(InitialYPosition, Ease.InBack, () => Node.Active = false);
    }

    private void MoveToTargetY(float y, Ease ease, Action onComplete) => Node.MoveYTo(y, MoveDurationSeconds, ease).Play(ref moveTween, onComplete);
}
