namespace Activities.ColorCups;

/// <summary>What is in the glasses, apart from how they look. Colours are numbers from 1, the first layer lies at the bottom.</summary>
public sealed class Cups(int layersCount, List<byte>[] glasses)
{
    public int LayersCount => layersCount;

    public IReadOnlyList<IReadOnlyList<byte>> Glasses => glasses;

    public bool IsSolved => Array.TrueForAll(glasses, glass => glass.Count == 0 || IsFinished(glass));

    /// <summary>Every pour can join two runs at the most, so fewer than this are never enough.</summary>
    public int FewestPours => glasses.Sum(Runs) - layersCount;

    public bool IsFinished(int glass) => IsFinished(glasses[glass]);

    /// <summary>The layers of one colour on top, as many as there is room for.</summary>
    public Pour? TryPour(int from, int to)
    {
        if (from == to || glasses[from].Count == 0 || IsFinished(from) || IsFinished(to))
            return null;
        var count = Math.Min(TopRun(glasses[from]), layersCount - glasses[to].Count);
        return count > 0 ? new(from, to, count) : null;
    }

    /// <summary>There is a glass free, and all others are full or would only change places.</summary>
    public bool OnlyEmptyOnesTake()
    {
        var indices = Enumerable.Range(0, glasses.Length);
        return Array.Exists(glasses, glass => glass.Count == 0) && !IsSolved
            && !indices.Any(to => glasses[to].Count > 0 && indices.Any(from => TryPour(from, to) != null));
    }

    public void Apply(Pour pour)
    {
        var color = glasses[pour.From][^1];
        glasses[pour.From].RemoveRange(glasses[pour.From].Count - pour.Count, pour.Count);
        for (var i = 0; i < pour.Count; i++)
            glasses[pour.To].Add(color);
    }

    public Cups After(Pour pour)
    {
        var next = new Cups(layersCount, [.. glasses.Select(glass => glass.ToList())]);
        next.Apply(pour);
        return next;
    }

    /// <summary>The same for glasses that have only changed places.</summary>
    public string Key() => string.Join('|', glasses.Select(glass => string.Concat(glass.Select(color => (char)('0' + color)))).Order(StringComparer.Ordinal));

    private bool IsFinished(List<byte> glass) => glass.Count == layersCount && Runs(glass) == 1;

    private static int Runs(List<byte> glass)
    {
        var runs = 0;
        for (var i = 0; i < glass.Count; i++)
        {
            if (i == 0 || glass[i] != glass[i - 1])
                runs++;
        }
        return runs;
    }

    private static int TopRun(List<byte> glass)
    {
        var count = 1;
        while (count < glass.Count && glass[^(count + 1)] == glass[^1])
            count++;
        return count;
    }
}
