namespace Wumbles.Shell;

/// <summary>What stands on a page of the menu that has nothing to open yet: Wumbles asleep, so that a child sees that it is too early.</summary>
internal static class SoonPictures
{
    private const float Scale = 1.1f;
    private const float WumbleHeight = 640; // of its own drawing

    private static readonly Vector2 middle = new(480, 320);
    private static readonly Vector2 place = new(0, -44);

    public static void AddVideos(Node page)
    {
        var picture = AddDrawing(page, Art.Screens.SoonVideos);
        var front = picture.Child("front")!;
        foreach (var wumble in (Node[])[AddWumble(picture, WumbleSkins.FlowerFluff, new(585, 572), 0.48f), AddWumble(picture, WumbleSkins.OrangeFluff, new(368, 556), 0.54f)])
            wumble.Index = front.Index;
    }

    public static void AddMindfulness(Node page) => AddWumble(AddDrawing(page, Art.Screens.SoonMindfulness), WumbleSkins.LightningFluff, new(480, 492), 0.58f);

    private static Node AddDrawing(Node page, DrawingName drawing)
    {
        var picture = page.AddUi("Picture", 2 * Scale * middle, place);
        picture.Add(new UiImage { Color = Color.Clear });
        picture.Add(new AnimatableButton { ScaleDownMultiplier = 0.95f }).OnClick += ComingSoon.Say; // small children tap the Wumbles, not the ribbon
        foreach (var group in page.Session.Get<Drawings>().Groups(drawing))
            picture.AddLayer(drawing, group, Scale);
        return picture;
    }

    private static Node AddWumble(Node picture, WumbleSkins skin, Vector2 feet, float size)
    {
        var wumble = picture.AddUiWumble(skin.ToString(), skin, (feet - middle) * new Vector2(Scale, -Scale), WumbleHeight * size * Scale);
        wumble.Node.Add(new Sleep { Wumble = wumble });
        return wumble.Node;
    }

    private sealed class Sleep : Component
    {
        public required WumbleUISpineController Wumble { get; init; }

        protected override void OnEnabled() => Wumble.SkeletonGraphic.Skeleton.Tracks.Set((int)SpineAnimationTrack.Emotion, "EyesShut", loop: true);
    }
}
