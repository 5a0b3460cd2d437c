namespace Activities.TeethCleaning;

/// <summary>A wide smile over a Wumble's own mouth, with all its clean teeth.</summary>
public static class Grin
{
    private const float Size = 0.86f;
    private const float BelowMouth = 17; // in the Wumble's drawing: below the nose

    /// <returns>For the picture, in the size of one whose units are pixels.</returns>
    public static Node Add(SkeletonRenderer wumble)
    {
        var pixel = wumble.DrawingToLocal.M11;
        var mouth = wumble.Node.Add("Mouth");
        mouth.Add(new BoneFollower { Figure = wumble, Bone = "mouth", Turns = true });
        var grin = mouth.Add("Grin", new(0, -BelowMouth * pixel, 0));
        grin.Scale = new(Size * pixel);
        return grin;
    }

    /// <summary>For the stage at the end.</summary>
    public static void AddOnCanvas(SkeletonRenderer wumble)
    {
        var picture = Add(wumble).AddUi("Picture", new(180, 110));
        picture.Add(new UiImage { Sprite = Art.Games.TeethCleaning.Grin, CatchesTouches = false });
    }
}
