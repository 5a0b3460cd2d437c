using System.Numerics;

namespace Wumbles.Engine;

public enum Blend
{
    Normal,

    /// <summary>Without looking at what is below: for pictures without see-through pixels.</summary>
    Opaque,

    /// <summary>Light on light.</summary>
    Add,

    /// <summary>Takes away what the layer holds: cuts a hole.</summary>
    Erase,

    /// <summary>Keeps of the layer only what lies below it.</summary>
    Keep,
}

/// <summary>A shader by name with its named values. Objects that look different have a copy each.</summary>
public sealed class Material(string shader)
{
    private readonly Dictionary<string, object> values = [];

    public string Shader { get; } = shader;

    /// <summary>Grows with every change, so that a still picture is known to be still.</summary>
    public int Version { get; private set; }

    public IReadOnlyDictionary<string, object> Values => values;

    public Material Copy()
    {
        var copy = new Material(Shader);
        foreach (var (name, value) in values)
            copy.values[name] = value;
        return copy;
    }

    public void Set(string name, float value) => Change(name, value);

    public void Set(string name, Vector2 value) => Change(name, value);

    public void Set(string name, Vector4 value) => Change(name, value);

    public void Set(string name, Color value) => Change(name, value.ToVector());

    public void Set(string name, Vector4[] value) => Change(name, value);

    public void Set(string name, float[] value) => Change(name, value);

    public void Set(string name, Picture value) => Change(name, value);

    public float GetFloat(string name) => values.TryGetValue(name, out var value) && value is float number ? number : 0;

    /// <summary>Moves numbers and colours towards those of another look; the rest comes over at the end.</summary>
    public void Blend(Material target, float t)
    {
        foreach (var (name, value) in target.values)
        {
            if (t >= 1)
                Change(name, value);
            else if (value is float number)
                Change(name, Maths.Lerp(GetFloat(name), number, t));
            else if (value is Vector4 vector && values.TryGetValue(name, out var old) && old is Vector4 from)
                Change(name, Vector4.Lerp(from, vector, t));
        }
    }

    /// <returns>A number that differs when anything that it shows has changed.</returns>
    internal int ListPictures(List<PictureWish> wishes, float pixelScale)
    {
        var version = Version;
        foreach (var (_, value) in values)
        {
            if (value is not Picture picture)
                continue;
            version += picture.Version;
            if (picture is { Source: not null, State: PictureState.Unloaded })
                wishes.Add(new(picture, pixelScale));
        }
        return version;
    }

    private void Change<T>(string name, T value) where T : notnull
    {
        if (values.TryGetValue(name, out var old) && old is T same && EqualityComparer<T>.Default.Equals(same, value) && value is not Array)
            return;
        values[name] = value;
        Version++;
    }
}
