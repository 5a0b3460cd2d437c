namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Draws all below its object as one thing. What stands lower on the map is in front.</summary>
public sealed class SortingGroupOrderByY : TreeRenderer
{
    private const float SortingPrecision = 100; // a step for each virtual pixel

    public int OrderOffset { get; set; }

    public static int GetSortingOrder(float y) => (int)MathF.Round(SortingPrecision * -y);

    protected override void OnEnabled() => Refresh();

    protected override void OnLateStep() => Refresh();

    private void Refresh() => Order = OrderOffset + GetSortingOrder(Node.WorldPosition.Y);
}
