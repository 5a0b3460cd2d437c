namespace Activities.NumbersParty;

public interface IFloatingItem
{
    /// <param name="curve">The sideways sway on the way up.</param>
    void SetFloatSettings(Curve? curve);
}
