namespace Wumbles.Engine;

/// <summary>One group of a drawing, taken out by its id.</summary>
internal static class SvgGroup
{
    public static Rect Bounds(string file, string id) => throw new FormatException($"{file}#{id}: groups come next.");

    public static string Alone(string file, string id) => throw new FormatException($"{file}#{id}: groups come next.");
}
