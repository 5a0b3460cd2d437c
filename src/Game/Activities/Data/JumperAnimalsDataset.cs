namespace Activities;

/// <summary>The animals that jump from letter to letter.</summary>
public sealed class JumperAnimalsDataset(params IReadOnlyList<AnimalData> animals)
{
    /// <summary>Every animal there is, with its figure and its spoken name.</summary>
    public static JumperAnimalsDataset All => Of(Enum.GetValues<AnimalName>());

    public IReadOnlyList<AnimalData> Animals => animals;

    public static JumperAnimalsDataset Of(params IEnumerable<AnimalName> names) => new([.. names.Select(name => new AnimalData
    {
        Name = name,
        SkeletonData = "jumper",
        SkinPath = name.ToString(),
        NameSound = SoundClip.Get($"voice/Animal/{name}"),
    })]);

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
