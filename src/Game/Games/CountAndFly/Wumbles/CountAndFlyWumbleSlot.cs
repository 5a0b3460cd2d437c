namespace Activities.CountAndFly;

/// <summary>A Wumble's place on something.</summary>
/// <param name="place">Of its feet, from the middle of the front row.</param>
/// <param name="row">0 is in front.</param>
public sealed class CountAndFlyWumbleSlot(Vector3 place, int row)
{
    private const int FrontRowOrder = 14;
    private const int BetweenRows = 8; // a vehicle's bench

    private Passenger? wumble;

    public Vector3 WumbleSlot => place;

    public int Order => FrontRowOrder - BetweenRows * row;

    public bool IsOccupied => wumble.Exists();

    public void AssignWumbleToSlot(Passenger wumble)
    {
        this.wumble = wumble;
        wumble.Slot = this;
    }

    public void Clear() => wumble = null;
}
