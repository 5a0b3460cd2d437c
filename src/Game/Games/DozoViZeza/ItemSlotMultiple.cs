/*
 * Counts the pieces of one food in a single slot. SetIngredientData is called once for each piece
 * wished for and raises the number, RemoveIngredientData lowers it, and the setter of
 * IngredientAmount keeps the label in step. The tick comes only when the number reaches zero.
 */
namespace Activities.DozoViZeza;

/// <summary>For all pieces of a food, with their number beside it.</summary>
public sealed class ItemSlotMultiple : ItemSlotBase
{
    private const float ToTheLeft = 0.35f; // of its size
    private const float ScaleMult = 1.35f; // the food beside it stays in sight
    private const float ScaleMultDuration = 0.25f;

    /// <summary>
    /// For the number alone; the base has its own for the whole slot.
    /// </summary>
    private Tween scaleTween;

    public required UiImage AmountImage { get; init; }

    /// <summary>Still missing.</summary>
    public int IngredientAmount
    {
        get;
        private set
        {
            field = value;
            AmountImage.Node.Active = value > 0;
            // There is no picture for zero, and the label is hidden by now.
            if (value == 0)
                return;
            AmountImage.Sprite = AmountPicture(value);
            // Ends a pulse still running, so the next one starts from the usual size. Two yoyo
            // cycles go from 1 to 1.35 and back; begun halfway, they would come back to a wrong
            // size.
            scaleTween.Complete();
            scaleTween = AmountImage.Node.ScaleTo(ScaleMult, ScaleMultDuration, Ease.OutBack).Play(0, 2, Cycle.Yoyo);
        }
    }

    public static ItemSlotMultiple Add(Node cloud, string name, float size)
    {
        var node = AddPictures(cloud, name, size, new(-size * ToTheLeft, 0));
        var amount = node.AddUi("Amount", new Vector2(144, 99), at: new(size * 0.82f, 0)).Add(new UiImage { CatchesTouches = false });
        return node.Add(new ItemSlotMultiple { AmountImage = amount });
    }

    public static IEnumerable<Sprite> Amounts(int most) => Enumerable.Range(1, most).Select(AmountPicture);

    public override void SetIngredientData(Food food)
    {
        base.SetIngredientData(food);
        // Three calls with the same food show a 3.
        IngredientAmount++;
    }

    public override void RemoveIngredientData()
    {
        IngredientAmount--;
        if (IngredientAmount == 0)
            MarkAsDone();
    }

    private static Sprite AmountPicture(int amount) => new DrawingName($"games/DozoViZeza/amount-{amount}");
}
