namespace Activities.HappyScales;

public enum WeighItemState
{
    Disabled = 0,

    /// <summary>On the table, or falling to it.</summary>
    Enabled = 1,

    /// <summary>In a hand, or back from the scale.</summary>
    NotOnScale = 2,
    OnScale = 3,
    Jump = 4,
}
