using static Wumbles.Art.Games.ShoppingList;

namespace Activities.ShoppingList;

/// <summary>The list's paper with the handle by which it is pulled up or down. There is a large one and a small one.</summary>
public sealed class ListPanel : Component
{
    private const float MoveDurationSeconds = 0.3f;
    private const float Right = -28;
    private const float HopHeight = 16;
    private const float HopSeconds = 0.3f;
    private const float HandleHeight = 84;
    private const float BelowScreen = 60; // its lower edge is never seen, also when it swings

    private Tween moveTween;

    public required float Height { get; init; }

    /// <param name="size">What is seen of it, before it is scaled.</param>
    public static ListPanel Add(Node canvas, Vector2 size, float scale, bool isLarge, Action onHandle)
    {
        var node = canvas.AddUi(isLarge ? "Large" : "Small", size with { Y = size.Y + BelowScreen }, at: default, anchor: new(1, 0), pivot: Vector2.One);
        node.Scale = new(scale);
        var handle = node.AddUi("Handle", new(300, 100), at: new(0, 44), anchor: new(0.5f, 1));
        var drawings = canvas.Session.Get<Drawings>();
        foreach (var group in (string[])["tab", "icon"])
        {
            var sprite = drawings.Part(ListHandle, group);
            handle.AddImage(group, sprite, sprite.Offset + (new Vector2(0.5f) - sprite.Pivot) * sprite.Size).Node.Angle = group == "icon" && isLarge ? 180 : 0;
        }
        handle.Add(new Handle { Pressed = onHandle, ClickSound = GenericSoundName.None, PointerDownSound = GenericSoundName.Pop02, ScaleDownMultiplier = 0.96f });
        var paper = node.AddUiFill("Paper");
        paper.Add(new UiImage { Sprite = Wumbles.Art.Games.ShoppingList.ListPanel });
        if (!isLarge) // who wants to see more touches the pictures
            paper.Add(new Handle { Pressed = onHandle, ClickSound = GenericSoundName.None, PointerDownSound = GenericSoundName.Pop02, ScaleDownMultiplier = 1 });
        var panel = node.Add(new ListPanel { Height = size.Y * scale });
        panel.Place(-HandleHeight);
        node.Active = false;
        return panel;
    }

    public void Slide(bool isUp)
    {
        if (isUp)
            Node.Active = true;
        NodeMotions.Between(Node, MoveDurationSeconds, isUp ? Ease.OutBack : Ease.InQuad, () => Node.Rect!.Offset.Y, isUp ? Height : -HandleHeight, Place)
            .Play(ref moveTween, () => Node.Active = isUp);
    }

    /// <summary>Twice, so that one sees it.</summary>
    public void Hop() => NodeMotions.Between(Node, HopSeconds / 2, Ease.OutQuad, () => Node.Rect!.Offset.Y, Height + HopHeight, Place).Play(0, 4, Cycle.Yoyo);

    private void Place(float y) => Node.Rect!.Offset = new(Right, y);

    /// <summary>Answers the press itself, so that a tap and a pull do the same.</summary>
    private sealed class Handle : AnimatableButton
    {
        public required Action Pressed { get; init; }

        public override void OnPressed(PointerEvent pointer)
        {
            base.OnPressed(pointer);
            Pressed();
        }
    }
}
