namespace Activities.DozoViZeza;

/// <summary>Takes what its guest has wished for.</summary>
public sealed class Plate : Component
{
    /// <summary>Its food lies on top, in up to a dozen layers.</summary>
    public const int Order = 3;

    public const float DropDuration = 0.8f;

    private const float DropY = 9.8f; // out of the tallest window
    private const float DropAngle = 4;

    /// <summary>Where food is meant for the guest: the whole table up to the bowls, the plate's own lower rim, and the guest.</summary>
    private static readonly Vector2[] table = [new(-11, 4), new(-11, -0.2f), new(-3.3f, -0.2f), new(-3.3f, -0.9f), new(3.3f, -0.9f), new(3.3f, -0.2f), new(11, -0.2f), new(11, 4)];

    private readonly List<Ingredient> ingredientsOnPlate = [];
    private Tween moveTween;
    private Tween squashTween;
    private Tween glowTween;

    public required Node Glow { get; init; }

    /// <summary>What its guest has wished for lies on it, or nobody has wished yet.</summary>
    public bool IsPlatePrepared => Wish is not { IsFulfilled: false };

    /// <summary>Where it stands for the guests.</summary>
    public Vector3 InitPos { get; private set; }

    public Wish? Wish { get; set; }

    /// <summary>Waits above.</summary>
    public Vector3 DropFromPos => InitPos with { Y = DropY };

    /// <summary>Told the piece, and how many of its kind lie here now; 0 if it isn't wanted.</summary>
    public event Action<Ingredient, int>? OnIngredientAddAttempt;

    public static Plate Add(Node scene)
    {
        var node = scene.Add("Plate", new(0.4f, -2.2f, 0));
        var glow = node.Add("Glow", new(0, -0.06f, 0));
        glow.Add(new SpriteRenderer { Sprite = Art.Games.DozoViZeza.PlateGlow, Order = Order - 1, Alpha = 0 });
        glow.Scale = new(0.94f, 0.78f, 1);
        AddPicture(node);
        node.Add(new PolygonCollider { Points = table, CatchesTouches = false });
        var plate = node.Add(new Plate { Glow = glow });
        node.Add(new DropTarget
        {
            Accepts = thing => thing is Ingredient piece && plate.Wish?.NeededIngredients.GetValueOrDefault(piece.Food) > 0,
            Dropped = thing => plate.TryAddIngredient((Ingredient)thing, jumps: false),
            Refused = thing => plate.TryAddIngredient((Ingredient)thing, jumps: false),
        });
        return plate;
    }

    public static void AddPicture(Node plate) =>
        plate.Add("Picture", new(0, -0.04f, 0)).Add(new SpriteRenderer { Sprite = Art.Games.DozoViZeza.Plate, Order = Order });

    public bool TryAddIngredient(Ingredient piece, bool jumps)
    {
        if (IsPlatePrepared || piece.IsAdded)
            return false;
        var count = Wish!.Add(piece.Food);
        if (count > 0)
        {
            piece.JumpTo(PlateLayout.PlaceOf(Wish, ingredientsOnPlate.Count), Order + 1, jumps, () => Squash(0.015f));
            ingredientsOnPlate.Add(piece);
        }
        OnIngredientAddAttempt?.Invoke(piece, count);
        return count > 0;
    }

    /// <summary>Each guest's own.</summary>
    public void SetCallbackOfAddAttempt(Action<Ingredient, int> callback) => OnIngredientAddAttempt = callback;

    /// <summary>A fresh one drops in from above.</summary>
    public void DropDownToInitPos() => Node.MoveTo(InitPos, DropDuration, Ease.InQuad).Play(ref moveTween, Land);

    public void Land()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/DozoViZeza/PlateRing"));
        Node.TurnTo(0, 0.1f, Ease.OutQuad).Play();
        Squash(0.08f);
    }

    /// <summary>What lies on it moves to another one, and it waits above for the next guest.</summary>
    public void HandOver(Node other)
    {
        squashTween.Complete();
        foreach (var piece in ingredientsOnPlate)
            piece.Node.SetParent(other);
        ingredientsOnPlate.Clear();
        WaitAbove();
    }

    /// <summary>Says: here!</summary>
    public void Shine(bool isOn) => Glow.Get<SpriteRenderer>()!.FadeTo(isOn ? 1 : 0, 0.2f, Ease.OutQuad).Play(ref glowTween);

    protected override void OnCreated()
    {
        InitPos = Node.Position;
        WaitAbove();
    }

    private void WaitAbove() => (Node.Position, Node.Angle) = (DropFromPos, DropAngle);

    private void Squash(float strength)
    {
        squashTween.Complete();
        squashTween = Node.PunchScale(new(strength, -1.25f * strength, 0), 0.3f, 5).Play();
    }
}
