namespace Activities.DozoViZeza;

/// <summary>What every guest finds: bowls, a plate, a thought, and the others behind it.</summary>
public sealed class Kitchen : Component
{
    private Action<Ingredient, int>? onAddAttempt;

    public required DozoViZezaDifficultyData Level { get; init; }

    public required IReadOnlyList<Container> Containers { get; init; }

    public required Plate Plate { get; init; }

    public required WishBubble Bubble { get; init; }

    public required QueueController Queue { get; init; }

    /// <summary>Of all guests so far, in their order: what each has on its plate in the end.</summary>
    public List<Wish> Wishes { get; } = [];

    public bool IsOpen { get; private set; }

    /// <summary>The next guest shows what it would like.</summary>
    public Wish DrawWish()
    {
        var wish = Wish.Draw([.. Containers.Select(container => container.Food)], Level, Session.Random, Wishes.LastOrDefault());
        Wishes.Add(wish);
        Plate.Wish = wish;
        Bubble.Show(wish);
        return wish;
    }

    public void SpawnNewIngredients(Container container) => container.SpawnNewIngredients(Serve);

    /// <summary>The bowls are full, and the child may cook.</summary>
    public void Open(Action<Ingredient, int> onAddAttempt)
    {
        this.onAddAttempt = onAddAttempt;
        foreach (var container in Containers)
            SpawnNewIngredients(container);
        IsOpen = true;
    }

    public void Close() => IsOpen = false;

    protected override void OnCreated()
    {
        Plate.OnIngredientAddAttempt += (piece, count) => onAddAttempt?.Invoke(piece, count);
        foreach (var container in Containers)
        {
            container.ClickableArea.AddTriggerAction(() =>
            {
                if (container.Nearest(container.ClickableArea.LastClickWorldPosValid) is { } piece)
                    Jump(piece);
            });
        }
    }

    private void Serve(Ingredient piece)
    {
        piece.OnTapped += Jump;
        piece.OnIngredientPicked += _ => Plate.Shine(true);
        piece.OnIngredientDropped += () => Plate.Shine(false);
    }

    private void Jump(Ingredient piece)
    {
        if (IsOpen && !Plate.TryAddIngredient(piece, jumps: true))
            piece.ShakeHead();
    }
}
