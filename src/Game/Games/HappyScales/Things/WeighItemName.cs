namespace Activities.HappyScales;

/// <summary>Kinds of things to weigh.</summary>
public enum WeighItemName
{
    StoreItem = 0,
    Number = 1,
    DottedBlock = 2,
    Wumble = 3,
    WumbleBlob = 4,
    WumbleBlobEgg = 5,
}
