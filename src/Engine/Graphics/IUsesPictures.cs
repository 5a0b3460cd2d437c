namespace Wumbles.Engine;

/// <summary>
/// A component or template that shows pictures, now or later. They are made ready before its scene wakes.
/// </summary>
public interface IUsesPictures
{
    void ListPictures(PictureNeeds needs);
}

/// <summary>What a scene is going to show, and how large.</summary>
public sealed class PictureNeeds(float pixelScale)
{
    private readonly Dictionary<Picture, float> scales = [];

    public IEnumerable<PictureWish> Wishes => scales.Select(static need => new PictureWish(need.Key, need.Value));

    /// <param name="scale">How much larger than its resting size it is shown.</param>
    public void Add(Sprite? sprite, float scale = 1)
    {
        if (sprite?.Picture is { Source: not null } picture)
            scales[picture] = MathF.Max(scales.GetValueOrDefault(picture), MathF.Abs(scale) * pixelScale);
    }

    public void AddTree(Node node)
    {
        foreach (var user in node.AllBelow<IUsesPictures>(inactiveToo: true))
        {
            try
            {
                user.ListPictures(this);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"{user}"); // its pictures come late
            }
        }
    }
}
