using Audio;
using Utility;

namespace Activities.DozoViZeza;

/// <summary>A bowl full of one food. A tap anywhere on it hands out the next piece.</summary>
public sealed class Container : Component
{
    private const int BackOrder = 20;
    private const int FrontOrder = 40;
    private const int Pieces = 5;
    private const float FillDelay = 0.05f;

    private readonly List<Ingredient> pile = [];

    public required Food Food { get; init; }

    public required AnimatableButton ClickableArea { get; init; }

    public IReadOnlyList<Ingredient> Pile => pile;

    public static Container Add(Node counter, Food food, Vector2 foot, float scale)
    {
        var node = counter.Add($"Bowl of {food.Name}", foot.WithZ(0));
        node.Scale = new(scale);
        // The drawing's middle lies 1.14 above its foot.
        node.Add("Back", new(0, 1.14f, 0)).AddParts(food.Bowl, BackOrder, "back");
        node.Add("Front", new(0, 1.14f, 0)).AddParts(food.Bowl, FrontOrder, "front");
        node.Add(new BoxCollider { Size = new(3.2f, 1.5f), Offset = new(0, 0.7f) });
        return node.Add(new Container { Food = food, ClickableArea = node.Add(new AnimatableButton { ScaleDownMultiplier = 0.96f }) });
    }

    /// <summary>Foods pop up one after another.</summary>
    public void Fill(Action<Ingredient> onMade)
    {
        for (var i = pile.Count(piece => !piece.IsAdded); i < Pieces; i++)
        {
            var place = new Vector2(-0.95f + 1.9f * ((i * 2 + i / 3) % Pieces) / (Pieces - 1), 1.72f + (i < 2 ? 0.35f : 0) + Session.Random.Range(-0.05f, 0.05f));
            var piece = Ingredient.Add(Node, Food, place, Session.Random.Range(-40f, 40f), BackOrder + 1 + i);
            var size = piece.Node.Scale;
            piece.Node.Scale = Vector3.Zero;
            piece.InitScale = size;
            piece.Node.ScaleTo(size, 0.25f, Ease.OutBack).Play(i * FillDelay);
            pile.Add(piece);
            onMade(piece);
        }
        AudioController.TryPlaySound(SoundClip.Find("sounds/DozoViZeza/PickUp"));
    }

    public Ingredient? Next() => pile.FindLast(piece => piece is { IsAdded: false, IsIdle: true });

    public void ForgetServed() => pile.RemoveAll(piece => piece.IsAdded);
}
