namespace Wumbles.Engine;

/// <summary>The figures of the running session, read when first asked for.</summary>
public sealed class Figures
{
    private readonly Dictionary<string, Figure> known = [];

    /// <param name="name">Its file's name in the folder of characters: "wumble".</param>
    public static Figure Get(string name) => Session.Current.Get<Figures>().Find(name);

    private Figure Find(string name)
    {
        lock (known)
        {
            if (!known.TryGetValue(name, out var figure))
                known[name] = figure = FigureReader.Read(Path.Combine(Session.Current.Options.ContentFolder, "characters", name + ".json"));
            return figure;
        }
    }
}
