namespace Zudadezadar.Gameplay.Baker;

/// <summary>A bag, jar or jug. It pours for as long as it is held over its goal, and one sees what is left in it.</summary>
public sealed class Container
{
    /// <summary>Of its size, until it is wanted.</summary>
    public const float Waiting = 0.55f;

    private readonly Node picture;
    private readonly Node shadow;
    private readonly Vector3 shadowSize;
    private readonly PoursWhileHeld pouring;
    private readonly ObjectDisappearAnimationFunctionality leaving;

    /// <param name="level">The group of the drawing that shows how much is left. It shrinks about its joint.</param>
    /// <param name="foot">In the drawing, as is the lip.</param>
    public Container(Node parent, DrawingName drawing, string level, float x, Vector2 foot, Vector2 lip, Collider goal, Vector2 above, float seconds, SpineDraggableObject carried)
    {
        var whole = parent.Session.Get<Drawings>().Sprite(drawing).Size;
        Node = parent.Add($"{drawing}", Props.At(x, 948));
        Node.Scale = new(0.9f);
        shadow = Node.PutShadow(default, whole.X / Sprite.PixelsPerUnit, Bakery.Back);
        shadowSize = shadow.Scale;
        picture = Node.Add("Picture");
        var (content, showLeft) = AddDrawing(picture, drawing, level, foot);
        Node.Add(new BoxCollider { Offset = new(0, whole.Y / 2 / Sprite.PixelsPerUnit), Size = whole / Sprite.PixelsPerUnit });
        Carried = Node.Add(carried);
        Node.Add(new SpriteRendererOutlineCreator { Inlay = content });
        Node.Add(new DraggingStartAnimator { Lean = 0.4f });
        pouring = Node.Add(new PoursWhileHeld
        {
            Thing = Carried,
            Goal = goal,
            Picture = picture,
            Spout = (lip - foot) * new Vector2(1, -1) / Sprite.PixelsPerUnit,
            Above = above,
            TippedAngle = 100,
            Seconds = seconds,
        });
        pouring.Poured += share => showLeft(1 - share);
        leaving = new() { TargetObject = Node, DisappearTime = 0.25f };
        if (parent.Session.Get<Drawings>().Groups(drawing).Contains(level))
            LieLevel(content);
        picture.Scale = new(Waiting);
        Node.Active = false;
    }

    /// <summary>A container that shows how much is left in it.</summary>
    /// <param name="foot">In the drawing; it stands on the parent's place.</param>
    /// <returns>The content, and what shows a share of it from 0 to 1.</returns>
    public static (Node Content, Action<float> ShowLeft) AddDrawing(Node parent, DrawingName drawing, string level, Vector2 foot)
    {
        var drawings = parent.Session.Get<Drawings>();
        string[] groups = [.. drawings.Groups(drawing)];
        var isGlass = groups.Contains(level);
        var middle = (foot - drawings.Sprite(drawing).Size / 2) * new Vector2(-1, 1) / Sprite.PixelsPerUnit;
        var content = parent.Add("Parts", middle.WithZ(0)).AddParts(drawing, Bakery.Tool, isGlass ? groups : [.. groups, level]).Part(level);
        content.Active = true;
        // What is left in a jug lies on its side while it pours; a bag's window shows it from above.
        return (content, share => content.Scale = isGlass ? new(share, 1, 1) : new(1, share, 1));
    }

    public Node Node { get; }

    public SpineDraggableObject Carried { get; }

    /// <summary>It waits in the second row for its turn.</summary>
    public void Come() => ComeAs(Waiting);

    /// <summary>It is wanted now.</summary>
    public void StepForward(Vector3 place)
    {
        if (!Node.Active)
            ComeAs(1);
        Motion.Together(Node.HopTo(place, 0.8f, 0.4f, Ease.InOutSine), picture.ScaleTo(1, 0.4f, Ease.OutBack), shadow.ScaleTo(shadowSize, 0.4f, Ease.OutSine)).Play();
    }

    /// <summary>Empty, it has found its way home.</summary>
    public void Leave() => leaving.PlayAnimation();

    /// <summary>What is seen in a glass stands on its bottom, and lies on its side while it is tipped. Some drawings know how, from the last sip to full.</summary>
    private void LieLevel(Node content)
    {
        Node[] levels = [.. Enumerable.Range(1, 4).Select(level => content.Parent!.Child($"level-{level}")).OfType<Node>()];
        var (bottom, full) = (content.Get<SpriteRenderer>()!.Bounds.Y, content.Y);
        pouring.Poured += _ => Show();
        pouring.Changed += _ => Show();

        void Show()
        {
            var left = 1 - pouring.Share;
            for (var i = 0; i < levels.Length; i++)
                levels[i].Active = pouring.IsFlowing && i + 1 == (int)MathF.Ceiling(left * levels.Length);
            content.Active = levels.Length == 0 || !pouring.IsFlowing;
            content.Scale = pouring.IsFlowing ? new(left, 1, 1) : new(1, left, 1);
            content.Y = pouring.IsFlowing ? full : full + bottom * (1 - left);
        }
    }

    private void ComeAs(float size)
    {
        Node.Active = true;
        shadow.Scale = shadowSize * size;
        picture.Scale = new(0.01f);
        picture.ScaleTo(size, 0.35f, Ease.OutBack).Play();
    }
}
