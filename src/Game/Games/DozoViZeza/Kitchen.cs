namespace Activities.DozoViZeza;

/// <summary>What every guest finds: bowls, a plate, a thought, and the others behind it.</summary>
public sealed class Kitchen : Component
{
    private Action<Ingredient, int>? onAddAttempt;

    public required DozoViZezaDifficultyData Level { get; init; }

    public required IReadOnlyList<Container> Containers { get; init; }

    public required Plate Plate { get; init; }

    public required WishBubble Bubble { get; init; }

    public required WumblesQueue Queue { get; init; }

    public bool IsOpen { get; private set; }

    /// <summary>The bowls are full, and the child may cook.</summary>
    public void Open(Action<Ingredient, int> onAddAttempt)
    {
        this.onAddAttempt = onAddAttempt;
        foreach (var container in Containers)
            container.Fill(Serve);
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
                if (container.Next() is { } piece)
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
