namespace Activities.HappyScales;

/// <summary>Things stand side by side, none hidden by another.</summary>
public static class StandingRoom
{
    private const float Gap = 0.2f;
    private const int Rounds = 100; // of giving way, as neighbours pass it on to each other

    /// <summary>The part of the table that is free: not under the Wumble nor behind the crates.</summary>
    public static readonly Rect Table = new(-5.8f, -4.95f, 12.2f, 1.5f);

    /// <param name="things">The middle and the width of each, from left to right.</param>
    /// <returns>Where they have room: neighbours that are too near give way by half of what is missing. Where there are too many, all stand a little closer.</returns>
    public static float[] Share(IReadOnlyList<(float X, float Width)> things, float left, float right)
    {
        float[] places = [.. things.Select(thing => thing.X)];
        var closer = MathF.Min(1, (right - left) / things.Sum(thing => thing.Width + Gap));
        for (var round = 0; round < Rounds; round++)
        {
            for (var i = 1; i < places.Length; i++)
            {
                var missing = closer * ((things[i - 1].Width + things[i].Width) / 2 + Gap) - (places[i] - places[i - 1]);
                if (missing <= 0)
                    continue;
                places[i - 1] -= missing / 2;
                places[i] += missing / 2;
            }
            for (var i = 0; i < places.Length; i++)
                places[i] = Math.Clamp(places[i], left + closer * things[i].Width / 2, right - closer * things[i].Width / 2);
        }
        return places;
    }
}
