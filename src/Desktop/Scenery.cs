using System.Runtime.CompilerServices;

namespace Wumbles.Desktop;

/// <summary>
/// What lies behind everything that moves, painted once. Where the processor draws, copying it is much cheaper than to
/// put it together anew below each thing that passes.
/// </summary>
internal sealed class Scenery : IDisposable
{
    /// <summary>So many pictures must begin with the same before that is worth keeping.</summary>
    private const int Patience = 20;

    private List<ulong> before = [];
    private List<ulong> now = [];
    private ulong kept;
    private int least = int.MaxValue;
    private int watched;

    public Layer Sheet { get; } = new();

    /// <summary>So many commands of the list are on the sheet, from its beginning.</summary>
    public int Count { get; private set; }

    /// <summary>Compares the list with the one before.</summary>
    /// <returns>True if the sheet has to be painted now.</returns>
    public bool Watch(DrawList list)
    {
        (before, now) = (now, before);
        SumUp(list);
        if (Count > 0 && (now.Count < Count || now[Count - 1] != kept))
            Count = 0;
        var same = 0;
        while (same < Math.Min(now.Count, before.Count) && now[same] == before[same])
            same++;
        least = Math.Min(least, same);
        if (++watched < Patience)
            return false;
        var isLonger = least > Count;
        if (isLonger)
            (Count, kept) = (least, now[least - 1]);
        (least, watched) = (int.MaxValue, 0);
        return isLonger;
    }

    /// <summary>The sheet no longer fits.</summary>
    public void Forget() => Count = 0;

    /// <summary>For each command, all up to it. Ends before the first that is more than a picture.</summary>
    private void SumUp(DrawList list)
    {
        now.Clear();
        var sum = 0ul;
        foreach (ref readonly var command in list.Commands)
        {
            if (command.Kind != DrawKind.Triangles || command.Material != null)
                return;
            Add(ref sum, command.Picture == null ? 0 : RuntimeHelpers.GetHashCode(command.Picture), command.PictureVersion);
            Add(ref sum, (int)command.Blend, command.IndexCount);
            Add(ref sum, command.Clip.X, command.Clip.Y);
            Add(ref sum, command.Clip.Width, command.Clip.Height);
            foreach (var index in list.Indices.Slice(command.FirstIndex, command.IndexCount))
            {
                ref readonly var vertex = ref list.Vertices[index];
                Add(ref sum, vertex.Position.X, vertex.Position.Y);
                Add(ref sum, vertex.Uv.X, vertex.Uv.Y);
                Add(ref sum, (int)vertex.Color, 0);
            }
            now.Add(sum);
        }
    }

    private static void Add(ref ulong sum, float a, float b) => Add(ref sum, BitConverter.SingleToInt32Bits(a), BitConverter.SingleToInt32Bits(b));

    private static void Add(ref ulong sum, int a, int b) =>
        sum = System.Numerics.BitOperations.RotateLeft((sum ^ ((ulong)(uint)a << 32 | (uint)b)) * 0x9E3779B97F4A7C15, 29) + 1;

    public void Dispose() => Sheet.Dispose();
}
