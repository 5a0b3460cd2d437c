namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>Where on the car a part lands.</summary>
public enum WeightDistribution
{
    Rear = 0,
    Front = 1,
    Center = 2,
}
