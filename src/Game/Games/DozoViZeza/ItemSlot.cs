/*
 * Shows one wished food in the thought cloud, either as a single piece or with a number beside it.
 * Add builds the pictures with the slot, its tick and its green ground at scale zero, and
 * RemoveIngredientData counts down with each serving until the last one brings up the tick.
 */
namespace Activities.DozoViZeza;

/// <summary>One picture of the wish, ticked off when it is served.</summary>
public sealed class ItemSlot : Component
{
    private const float CheckmarkAppearDuration = 0.6f;
    private const float CheckmarkAppearScaleMult = 4;

    /// <summary>
    /// Still to be served; at least 1 at the start, even where no number is shown.
    /// </summary>
    private int amount;

    public required Food Food { get; init; }

    public required Node Done { get; init; }

    public required Node Checkmark { get; init; }

    /// <summary>Only where there are many.</summary>
    public UiImage? Amount { get; init; }

    public bool IsDone { get; private set; }

    /// <summary>
    /// Lists the sprites a slot may need, for numbers from 1 up: 3 adds amount-1 to amount-3, and 0
    /// adds none.
    /// </summary>
    public static IEnumerable<Sprite> Pictures(int mostOfOneFood) =>
        [Art.Ui.ThoughtSlot, Art.Games.DozoViZeza.SlotDone, Art.Ui.Tick, .. Enumerable.Range(1, mostOfOneFood).Select(AmountPicture)];

    /// <param name="amount">0 where each piece has a picture of its own.</param>
    public static ItemSlot Add(Node cloud, Food food, int amount, float size, Vector2 at)
    {
        // Makes room for the number on the right: at size 200 the slot moves 70 to the left and
        // the number stands 164 right of its middle.
        if (amount > 0)
            at.X -= size * 0.35f;
        var node = cloud.AddUi($"{food.Name}", new(size), at);
        node.Add(new UiImage { Sprite = Art.Ui.ThoughtSlot, CatchesTouches = false });
        var done = node.AddUi("Done", new(size * 1.14f));
        done.Add(new UiImage { Sprite = Art.Games.DozoViZeza.SlotDone, CatchesTouches = false });
        done.Scale = Vector3.Zero;
        node.AddUi("Food", new(size * 0.9f)).Add(new UiImage { Sprite = food.Picture, KeepsProportions = true, CatchesTouches = false });
        var checkmark = node.AddUi("Tick", new(size * 0.5f), at: new(size * 0.34f, -size * 0.32f));
        checkmark.Add(new UiImage { Sprite = Art.Ui.Tick, KeepsProportions = true, CatchesTouches = false });
        checkmark.Scale = Vector3.Zero;
        var label = amount == 0 ? null : node.AddUi("Amount", new Vector2(144, 99), at: new(size * 0.82f, 0))
            .Add(new UiImage { Sprite = AmountPicture(amount), CatchesTouches = false });
        node.Scale = Vector3.Zero;
        // An amount of 0 is stored as 1, so the first serving finishes a slot without a number.
        return node.Add(new ItemSlot { Food = food, Done = done, Checkmark = checkmark, Amount = label, amount = Math.Max(amount, 1) });
    }

    /// <summary>One of it was served.</summary>
    public void RemoveIngredientData()
    {
        amount--;
        if (amount > 0)
        {
            // Never null here: a slot without a number starts at 1 and so can't have any left
            // after a serving.
            Amount!.Sprite = AmountPicture(amount);
            Amount.Node.PunchScale(new(0.3f, 0.3f, 0), 0.5f, 4).Play();
            return;
        }
        IsDone = true;
        if (Amount != null)
            Amount.Node.Active = false;
        Done.ScaleTo(1, 0.25f, Ease.InSine).Play();
        // It starts at four times its size without a transition and bounces down to 1, while the
        // ground behind it grows.
        Checkmark.Scale = new(CheckmarkAppearScaleMult);
        Checkmark.ScaleTo(1, CheckmarkAppearDuration, Ease.OutBounce).Play();
    }

    private static Sprite AmountPicture(int amount) => new DrawingName($"games/DozoViZeza/amount-{amount}");
}
