namespace Activities.DozoViZeza;

/// <summary>The row of bowls on the counter.</summary>
public sealed class ContainersController : Component
{
    private const float Foot = -5.15f;

    public required Plate Plate { get; init; }

    public IReadOnlyList<Container> SpawnedContainers { get; private set; } = [];

    /// <summary>As long as somebody waits for its food.</summary>
    public bool AreControlsEnabled => !Plate.IsPlatePrepared;

    public void SpawnContainers(int number)
    {
        SpawnedContainers = [.. Food.Choose(number, Session.Random).Select(food => Container.Add(Node, food, Plate))];
        AdjustContainers(ContainerLayout.ChooseLayout(number));
    }

    /// <summary>All are full again.</summary>
    public void InitializeFood()
    {
        foreach (var container in SpawnedContainers)
            container.SpawnNewIngredients();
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
