namespace Activities.DozoViZeza;

/// <summary>Takes what its guest has wished for.</summary>
public sealed class Plate : Component
{
    private const int Order = 3;
    private const float DropHeight = 9;
    private const float DropSeconds = 1;

    private readonly List<Ingredient> food = [];
    private Tween moveTween;
    private Tween glowTween;
    private Vector3 home;

    public required Node Glow { get; init; }

    public Wish? Wish { get; set; }

    /// <summary>Told the piece, and how many of its kind lie here now; 0 if it isn't wanted.</summary>
    public event Action<Ingredient, int>? OnIngredientAddAttempt;

    public static Plate Add(Node scene)
    {
        var node = scene.Add("Plate", new(0.4f, -2.3f, 0));
        var glow = node.Add("Glow", new(0, -0.06f, 0));
        glow.Add(new SpriteRenderer { Sprite = Art.Games.DozoViZeza.PlateGlow, Order = Order - 1, Alpha = 0 });
        glow.Scale = new(0.94f, 0.78f, 1);
        node.Add("Picture", new(0, -0.04f, 0)).Add(new SpriteRenderer { Sprite = Art.Games.DozoViZeza.Plate, Order = Order });
        node.Add(new BoxCollider { Size = new(5.6f, 3), Offset = new(0, 0.6f), CatchesTouches = false });
        var plate = node.Add(new Plate { Glow = glow });
        node.Add(new DropTarget
        {
            Accepts = thing => thing is Ingredient piece && plate.Wish?.StillNeeded(piece.Food) > 0,
            Dropped = thing => plate.TryAddIngredient((Ingredient)thing, jumps: false),
            Refused = thing => plate.TryAddIngredient((Ingredient)thing, jumps: false),
        });
        return plate;
    }

    public bool TryAddIngredient(Ingredient piece, bool jumps)
    {
        if (Wish == null || piece.IsAdded || Wish.IsFulfilled)
            return false;
        var count = Wish.Add(piece.Food);
        if (count > 0)
        {
            var place = new Vector3(-1.5f + 3f * ((food.Count * 0.382f + 0.2f) % 1), 0.2f - food.Count % 3 * 0.14f, 0);
            piece.Lie(Node, place, Order + 1 + food.Count % 3 * 4 + food.Count / 3, jumps);
            food.Add(piece);
        }
        OnIngredientAddAttempt?.Invoke(piece, count);
        return count > 0;
    }

    /// <summary>A fresh one drops in from above.</summary>
    public void DropIn()
    {
        foreach (var piece in food)
            piece.Node.Destroy();
        food.Clear();
        Node.WorldPosition = home + new Vector3(0, DropHeight, 0);
        Node.MoveWorldTo(home, DropSeconds, Ease.OutSine).Play(ref moveTween, () =>
        {
            AudioController.TryPlaySound(SoundClip.Find("sounds/DozoViZeza/PlaceOnPlate"));
            Node.PunchScale(new(0.08f, -0.1f, 0), 0.3f, 5).Play();
        });
    }

    /// <summary>Its guest carries it off.</summary>
    public void SlideRight(float x, float seconds) => Node.MoveWorldTo(Node.WorldPosition with { X = x }, seconds, Ease.InSine).Play(ref moveTween);

    /// <summary>Says: here!</summary>
    public void Shine(bool isOn) => Glow.Get<SpriteRenderer>()!.FadeTo(isOn ? 1 : 0, 0.2f, Ease.OutQuad).Play(ref glowTween);

    protected override void OnCreated()
    {
        home = Node.WorldPosition;
        Node.WorldPosition += new Vector3(0, DropHeight, 0);
    }
}
