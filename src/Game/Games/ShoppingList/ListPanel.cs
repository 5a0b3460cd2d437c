using static Wumbles.Art.Games.ShoppingList;

namespace Activities.ShoppingList;

/// <summary>The list's paper with the handle by which it is pulled up or down.</summary>
public sealed class ListPanel : Component
{
    private const float MoveDurationSeconds = 0.3f;
    private const float Right = -28;
    private const float HandleHeight = 84;
    private const float BelowScreen = 60; // its lower edge is never seen, also when it swings

    private Tween moveTween;
    private Node icon = null!;

    public required float Height { get; init; }

    /// <param name="size">What is seen of it, before it is scaled.</param>
    public static ListPanel Add(Node canvas, Vector2 size, float scale, Action onHandle)
    {
        var node = canvas.AddUi("List", size with { Y = size.Y + BelowScreen }, at: default, anchor: new(1, 0), pivot: Vector2.One);
        node.Scale = new(scale);
        var handle = node.AddUi("Handle", new(300, 100), at: new(0, 44), anchor: new(0.5f, 1));
        AddPart("tab");
        var icon = AddPart("icon");
        handle.Add(new Handle { Pressed = onHandle, ClickSound = GenericSoundName.None, PointerDownSound = GenericSoundName.Pop02, ScaleDownMultiplier = 0.96f });
        node.AddUiFill("Paper").Add(new UiImage { Sprite = Wumbles.Art.Games.ShoppingList.ListPanel });
        var panel = node.Add(new ListPanel { Height = size.Y * scale, icon = icon });
        panel.Place(-HandleHeight);
        return panel;

        Node AddPart(string group)
        {
            var sprite = canvas.Session.Get<Drawings>().Part(ListHandle, group);
            return handle.AddImage(group, sprite, sprite.Offset + (new Vector2(0.5f) - sprite.Pivot) * sprite.Size).Node;
        }
    }

    /// <summary>Down, only its handle is seen.</summary>
    public void Slide(bool isUp)
    {
        icon.Angle = isUp ? 180 : 0;
        NodeMotions.Between(Node, MoveDurationSeconds, Ease.OutQuart, () => Node.Rect!.Offset.Y, isUp ? Height : 0, Place).Play(ref moveTween);
    }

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
