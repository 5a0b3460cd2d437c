/*
 * Holds what the kinds of slot share: the pictures, the food shown, appearing and hiding, and the
 * tick. A subclass builds its node with AddPictures and puts its own component on it, then
 * SetIngredientData gives it a food and Show brings it up. A serving goes to RemoveIngredientData,
 * which ticks the slot off at once unless a subclass counts first.
 */
namespace Activities.DozoViZeza;

/// <summary>A food in the guest's thought, ticked off when it is served.</summary>
public abstract class ItemSlotBase : Component
{
    private const float AppearDuration = 0.25f;
    private const float CheckmarkBgAppearDuration = 0.25f;
    private const float CheckmarkAppearDuration = 0.6f;
    private const float CheckmarkAppearScaleMult = 4;

    /// <summary>
    /// Shared by Show and Hide, which both scale the same node.
    /// </summary>
    private Tween scaleTween;

    public static Sprite[] Pictures => [Art.Ui.ThoughtSlot, Art.Games.DozoViZeza.SlotDone, Art.Ui.Tick];

    public Food? Food { get; private set; }

    public bool IsDone { get; private set; }

    /// <summary>A slot without its food, not yet to be seen.</summary>
    protected static Node AddPictures(Node cloud, string name, float size, Vector2 at = default)
    {
        // The names Done, Food and Tick are looked up again by the methods below, so they must
        // change together.
        var node = cloud.AddUi(name, new(size), at);
        node.Add(new UiImage { Sprite = Art.Ui.ThoughtSlot, CatchesTouches = false });
        var done = node.AddUi("Done", new(size * 1.14f));
        done.Add(new UiImage { Sprite = Art.Games.DozoViZeza.SlotDone, CatchesTouches = false });
        node.AddUi("Food", new(size * 0.9f)).Add(new UiImage { KeepsProportions = true, CatchesTouches = false });
        var checkmark = node.AddUi("Tick", new(size * 0.5f), at: new(size * 0.34f, -size * 0.32f));
        checkmark.Add(new UiImage { Sprite = Art.Ui.Tick, KeepsProportions = true, CatchesTouches = false });
        node.Scale = done.Scale = checkmark.Scale = Vector3.Zero;
        return node;
    }

    public virtual void SetIngredientData(Food food)
    {
        // Null until this is first called; the picture has no sprite before that either.
        Food = food;
        Node.Part("Food").Get<UiImage>()!.Sprite = food.Picture;
    }

    /// <summary>One of it was served.</summary>
    public virtual void RemoveIngredientData() => MarkAsDone();

    public void Show() => Node.ScaleTo(1, AppearDuration, Ease.OutBack).Play(ref scaleTween);

    public void Hide() => Node.ScaleTo(0, AppearDuration, Ease.InBack).Play(ref scaleTween);

    /// <summary>A large tick falls onto it, over its neighbours.</summary>
    protected void MarkAsDone()
    {
        IsDone = true;
        // Moves it behind its last sibling in the list, so that the large tick is drawn over the
        // neighbours.
        Node.Index = Node.Parent!.Children.Count;
        Node.Part("Done").ScaleTo(1, CheckmarkBgAppearDuration, Ease.InSine).Play();
        var checkmark = Node.Part("Tick");
        // The tick waits 0.125 seconds at scale zero and only then jumps to 4; set at once, it
        // would hang there at full size during the pause. It is down after 0.725 seconds.
        Motion.Sequence(
            Motion.Pause(CheckmarkBgAppearDuration / 2),
            Motion.Call(() => checkmark.Scale = new(CheckmarkAppearScaleMult)),
            checkmark.ScaleTo(1, CheckmarkAppearDuration, Ease.InSine)).Play();
    }
}
