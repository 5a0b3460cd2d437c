namespace Zudadezadar.Gameplay.Baker;

/// <summary>A bag, jar or jug. It pours for as long as it is held over its goal, and one sees what is left in it.</summary>
internal sealed class Container
{
    private const float Waiting = 0.55f; // of its size, until it is wanted

    private readonly Node picture;

    /// <param name="level">The group of the drawing that shows how much is left. It shrinks about its joint.</param>
    /// <param name="foot">In the drawing, as is the lip.</param>
    public Container(Node parent, DrawingName drawing, string level, float x, Vector2 foot, Vector2 lip, Collider goal, Vector2 above, float seconds)
    {
        var drawings = parent.Session.Get<Drawings>();
        var whole = drawings.Sprite(drawing).Size;
        Node = parent.Add($"{drawing}", Props.At(x, 948));
        Node.Scale = new(0.9f);
        Node.PutShadow(default, whole.X / Sprite.PixelsPerUnit, Bakery.Back);
        picture = Node.Add("Picture");
        string[] groups = [.. drawings.Groups(drawing)];
        var isGlass = groups.Contains(level);
        var middle = (foot - whole / 2) * new Vector2(-1, 1) / Sprite.PixelsPerUnit;
        var parts = picture.Add("Parts", middle.WithZ(0)).AddParts(drawing, Bakery.Tool, isGlass ? groups : [.. groups, level]);
        var content = parts.Part(level);
        content.Active = true;
        Node.Add(new BoxCollider { Offset = new(0, whole.Y / 2 / Sprite.PixelsPerUnit), Size = whole / Sprite.PixelsPerUnit });
        Carried = Node.Add(new DraggableObject());
        Node.Add(new ToolFeedback { Lean = 0.4f });
        Pouring = Node.Add(new PoursWhileHeld
        {
            Thing = Carried,
            Goal = goal,
            Picture = picture,
            Spout = (lip - foot) * new Vector2(1, -1) / Sprite.PixelsPerUnit,
            Above = above,
            TippedAngle = 100,
            Seconds = seconds,
        });
        // What is left in a jug lies on its side while it pours; a bag's window shows it from above.
        Pouring.Poured += share => content.Scale = isGlass ? new(1 - share, 1, 1) : new(1, 1 - share, 1);
        picture.Scale = new(Waiting);
        Node.Active = false;
    }

    public Node Node { get; }

    public DraggableObject Carried { get; }

    public PoursWhileHeld Pouring { get; }

    /// <summary>It waits in the second row for its turn.</summary>
    public void Come() => ComeAs(Waiting);

    /// <summary>It is wanted now.</summary>
    public void StepForward(Vector3 place)
    {
        if (!Node.Active)
            ComeAs(1);
        Motion.Together(Node.HopTo(place, 0.8f, 0.4f, Ease.InOutSine), picture.ScaleTo(1, 0.4f, Ease.OutBack)).Play();
    }

    /// <summary>Empty, it has found its way home.</summary>
    public void Leave() => picture.ScaleTo(0, 0.25f, Ease.InBack).Play(() => Node.Active = false);

    private void ComeAs(float size)
    {
        Node.Active = true;
        picture.Scale = new(0.01f);
        picture.ScaleTo(size, 0.35f, Ease.OutBack).Play();
    }
}
