namespace Zudadezadar.Gameplay.Sandbox;

public enum UpdateMode
{
    /// <summary>For what stays where it is.</summary>
    OnEnableOnly = 0,

    WhenTargetYChanges = 1,
}

/// <summary>Draws all below its object as one thing. What stands lower on the map is in front.</summary>
public sealed class SortingGroupOrderByY : TreeRenderer
{
    private const float SortingPrecision = 100; // a step for each virtual pixel

    private float lastAppliedTargetY;

    public UpdateMode UpdateMode { get; init; } = UpdateMode.WhenTargetYChanges;

    public int OrderOffset
    {
        get;
        set
        {
            field = value;
            if (Node != null)
                Refresh();
        }
    }

    public int CurrentSortingOrder => Order;

    public static int GetSortingOrder(float y) => (int)MathF.Round(SortingPrecision * -y);

    protected override void OnEnabled() => Refresh();

    protected override void OnLateStep()
    {
        if (UpdateMode == UpdateMode.WhenTargetYChanges && Node.WorldPosition.Y != lastAppliedTargetY)
            Refresh();
    }

    private void Refresh()
    {
        lastAppliedTargetY = Node.WorldPosition.Y;
        Order = OrderOffset + GetSortingOrder(lastAppliedTargetY);
    }
}
