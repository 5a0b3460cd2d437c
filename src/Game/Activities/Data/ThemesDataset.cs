using System.Diagnostics.CodeAnalysis;

namespace Activities;

/// <summary>The looks that a game can have. What its cards need to know of one is its name.</summary>
public abstract class ThemesDataset<TName, TData>(Func<TData, TName> nameOf, params IReadOnlyList<TData> themesData)
    where TName : struct, Enum
    where TData : class
{
    public IReadOnlyList<TData> ThemesData => themesData;

    public TData this[TName name] => Find(name) ?? throw new KeyNotFoundException(NotFound(name));

    public bool TryGetThemeData(TName name, [NotNullWhen(true)] out TData? data)
    {
        data = Find(name);
        if (data == null)
            Log.Error(NotFound(name));
        return data != null;
    }

    private TData? Find(TName name) => themesData.FirstOrDefault(theme => EqualityComparer<TName>.Default.Equals(nameOf(theme), name));

    private string NotFound(TName name) => $"Theme data for: {name} not found in {GetType().Name}";
}
