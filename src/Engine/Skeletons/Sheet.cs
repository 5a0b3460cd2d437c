namespace Wumbles.Engine;

/// <summary>The groups of one drawing on one picture, at one size.</summary>
/// <param name="Areas">Where each group lies in the drawing; empty for one that the drawing lacks.</param>
/// <param name="Uvs">Where it lies on the picture.</param>
public sealed record SheetPrint(Picture Picture, Rect[] Areas, Rect[] Uvs);

/// <summary>
/// A drawing cut into its groups. It is painted on a worker thread when first seen, at a size fit for how large it
/// is shown, so a skin that nobody wears costs nothing.
/// </summary>
public sealed class Sheet(string name, Func<string> drawing, IReadOnlyList<string> groups)
{
    private static readonly float[] details = [0.25f, 0.5f, 1, 2];

    private readonly Task<SheetPrint>?[] prints = new Task<SheetPrint>?[details.Length];
    private readonly Lazy<SheetPainter> painter = new(() => new(name, drawing(), groups));
    private bool isReported;

    public string Name { get; } = name;

    /// <summary>Starts to paint. The task ends when the figure can be seen without delay.</summary>
    /// <param name="detail">Pixels of the window for one unit of the drawing.</param>
    public Task<SheetPrint> Prepare(float detail)
    {
        var size = SizeFor(detail);
        return prints[size] ??= Task.Run(() => painter.Value.Paint(details[size]));
    }

    /// <summary>The print of the right size, another one while that is being made, or none at first.</summary>
    public SheetPrint? At(float detail)
    {
        var right = Prepare(detail);
        if (right.IsCompletedSuccessfully)
            return right.Result;
        if (right.IsFaulted && !isReported)
        {
            isReported = true;
            Log.Exception(right.Exception.GetBaseException(), Name);
        }
        foreach (var print in prints)
        {
            if (print is { IsCompletedSuccessfully: true })
                return print.Result;
        }
        return null;
    }

    // A fifth too small is not seen; far too large would flicker when shrunk.
    private static int SizeFor(float detail)
    {
        var size = 0;
        while (size < details.Length - 1 && details[size] < detail * 0.8f)
            size++;
        return size;
    }
}
