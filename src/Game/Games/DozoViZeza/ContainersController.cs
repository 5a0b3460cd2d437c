namespace Activities.DozoViZeza;

/// <summary>The row of bowls on the counter.</summary>
public sealed class ContainersController : Component
{
    private const float Foot = -5.15f;

    public required Plate Plate { get; init; }

    public IReadOnlyList<Container> SpawnedContainers { get; private set; } = [];

    /// <summary>As long as somebody waits for its food.</summary>
    public bool AreControlsEnabled => !Plate.IsPlatePrepared;

    /// <param name="foods">One for each.</param>
    public void SpawnContainers(IReadOnlyList<Food> foods)
    {
        SpawnedContainers = [.. foods.Select(food => Container.Add(Node, food, Plate))];
        AdjustContainers(ContainerLayout.ChooseLayout(foods.Count));
    }

    /// <summary>All are full, of other foods than for the guest before.</summary>
    public void InitializeFood(IReadOnlyList<Food> foods)
    {
        foreach (var (container, food) in SpawnedContainers.Zip(foods))
            container.SpawnNewIngredients(food);
    }

    public void ClearContainers()
    {
        foreach (var container in SpawnedContainers)
            container.ClearCurrentIngredients();
    }

    private void AdjustContainers(ContainerLayout layout)
    {
        for (var i = 0; i < SpawnedContainers.Count; i++)
        {
            var bowl = SpawnedContainers[i].Node;
            (bowl.Position, bowl.Scale) = (new((i - (SpawnedContainers.Count - 1) / 2f) * layout.Distance, Foot, 0), new(layout.Scale));
        }
    }
}
