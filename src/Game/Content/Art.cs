// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

/// <summary>All drawings in content/art.</summary>
public static partial class Art
{
    /// <summary>
    /// Drawings straight in the art folder have no slash in their key and sit in Art itself. A
    /// hyphen makes no class of its own: animal-dog is Art.AnimalDog, whereas a folder gives a
    /// nested class such as Art.Map.
    /// </summary>
    public static readonly DrawingName AnimalDog = new("animal-dog");
    public static readonly DrawingName BgMeadow = new("bg-meadow");
    public static readonly DrawingName ItemRocket = new("item-rocket");
    public static readonly DrawingName ItemSock = new("item-sock");
    public static readonly DrawingName ItemStar = new("item-star");
    public static readonly DrawingName ItemToothbrush = new("item-toothbrush");
    public static readonly DrawingName Shadow = new("shadow");
    public static readonly DrawingName Wumble = new("wumble");
}
