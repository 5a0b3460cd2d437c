namespace Activities;

/// <summary>The animals that jump from letter to letter.</summary>
public sealed class JumperAnimalsDataset(params IReadOnlyList<AnimalData> animals)
{
    public IReadOnlyList<AnimalData> Animals => animals;

    public AnimalData? GetAnimalData(AnimalName name) => animals.FirstOrDefault(animal => animal.Name == name);
}

public sealed record AnimalData
{
    public required AnimalName Name { get; set; }

    /// <summary>The key of its figure.</summary>
    public string SkeletonData { get; init; } = "";

    public string SkinPath { get; init; } = "";

    public SoundClip? NameSound { get; set; }
}
