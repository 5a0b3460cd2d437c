namespace Activities.DozoViZeza;

/// <summary>Both arms of a guest around something that it holds. They let go of what is far away.</summary>
public static class BothPaws
{
    /// <param name="grip">Of the right one, in the thing's units.</param>
    /// <param name="order">The thing's own is the next one.</param>
    public static Node Add(WumbleWorldSpineController guest, Node thing, Vector2 grip, int order, float longest)
    {
        var paws = guest.Node.Add($"Paws for {thing.Name}");
        foreach (var isLeft in (bool[])[true, false])
        {
            paws.Add(new HoldingArm
            {
                Wumble = guest,
                Thing = thing,
                IsLeft = isLeft,
                Grip = isLeft ? grip with { X = -grip.X } : grip,
                Longest = longest,
                Order = order,
            });
        }
        return paws;
    }
}
