namespace Activities.HappyScales;

/// <summary>Where things stand that aren't on a scale: side by side, none hidden by another.</summary>
public static class MarketTable
{
    private const float Gap = 0.2f;
    private const int Rounds = 100; // of giving way; those in a full row pass it on to each other

    /// <summary>The part that is free: not under the Wumble nor behind the crates.</summary>
    public static readonly Rect Area = new(-5.8f, -4.95f, 12.2f, 1.5f);

    /// <param name="things">The middle and the width of each, from left to right.</param>
    /// <returns>Where they have room: neighbours that are too near give way by half of what is missing.</returns>
    public static float[] Spread(IReadOnlyList<(float X, float Width)> things)
    {
        float[] places = [.. things.Select(thing => thing.X)];
        for (var round = 0; round < Rounds; round++)
        {
            for (var i = 1; i < places.Length; i++)
            {
                var missing = (things[i - 1].Width + things[i].Width) / 2 + Gap - (places[i] - places[i - 1]);
                if (missing <= 0)
                    continue;
                places[i - 1] -= missing / 2;
                places[i] += missing / 2;
            }
            for (var i = 0; i < places.Length; i++)
                places[i] = Math.Clamp(places[i], Area.X + things[i].Width / 2, Area.Right - things[i].Width / 2);
        }
        return places;
    }
}
