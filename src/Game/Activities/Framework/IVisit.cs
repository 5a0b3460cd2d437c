namespace Activities;

/// <summary>What a child is in the middle of, whether it can be won or not.</summary>
public interface IVisit
{
    /// <summary>Something else is about to open, as by a link: what belongs to the end of a visit is done now.</summary>
    void LeaveForElsewhere();
}
