namespace Activities.VuzaDadaraz;

public enum PartName_VuzaDadaraz
{
    None = 0,
    WasherDryer = 1,
    HappyWumble = 2,
    BasketSort = 3,
    TransitionPart = 4,
    Timer = 5,
}
