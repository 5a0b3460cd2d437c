namespace Utility;

/// <summary>Tells of all that is carried about, whoever made it draggable.</summary>
public sealed class ActiveDraggablesHolder
{
    /// <summary>With the point to look at, such as a brush's end.</summary>
    public event Action<Node>? Started;

    public event Action<Node>? Ended;

    public void Start(Node thing) => Started?.Invoke(thing);

    public void End(Node thing) => Ended?.Invoke(thing);
}
