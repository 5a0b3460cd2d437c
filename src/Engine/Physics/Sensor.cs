namespace Wumbles.Engine;

/// <summary>Notices the shapes that touch the one beside it. Nobody needs a <see cref="Body"/> for that.</summary>
public sealed class Sensor : Component
{
    private readonly List<Collider> touched = [];
    private readonly List<Collider> now = [];

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<Collider> Touched => touched;

    public event Action<Collider>? Entered;

    /// <summary>Also for one that was hidden or destroyed; nobody leaves when the sensor itself is.</summary>
    public event Action<Collider>? Left;

    protected internal override void OnLateStep()
    {
        now.Clear();
        if (Get<Collider>() is { IsLive: true } shape)
            Physics.Overlap(shape, now);
        for (var i = touched.Count - 1; i >= 0; i--)
        {
            if (now.Contains(touched[i]))
                continue;
            var gone = touched[i];
            touched.RemoveAt(i);
            Left?.Invoke(gone);
            if (!IsLive) // by what was called
                return;
        }
        foreach (var collider in now)
        {
            if (touched.Contains(collider))
                continue;
            touched.Add(collider);
            Entered?.Invoke(collider);
            if (!IsLive)
                return;
        }
    }

    protected internal override void OnDisabled() => touched.Clear();
}
