namespace MVC_PortraitNavigation.Base;

/// <summary>The land behind the cards for grown-ups, which reaches to the window's edges. Where the screen lies, all of it is seen.</summary>
public sealed class CardBackdrop : FollowsWindow
{
    private const float LyingShare = 1080 / 1920f;

    public required UiImage Image { get; init; }

    public required Sprite Upright { get; init; }

    public required Sprite Lying { get; init; }

    public static void Add(Node page, Sprite upright, Sprite lying)
    {
        var image = page.AddImage("Backdrop", lying, size: lying.Size * LyingShare);
        image.Node.Add(new CardBackdrop { Image = image, Upright = upright, Lying = lying });
    }

    protected override void Fit()
    {
        var isLying = !Session.Screen.IsPortrait;
        Image.Sprite = isLying ? Lying : Upright;
        var size = Image.Sprite.Size * (isLying ? LyingShare : 1);
        var share = Session.Screen.WindowSize / size;
        Node.Rect!.SetSize(size.X, size.Y);
        Node.Scale = new(MathF.Max(1, MathF.Max(share.X, share.Y)));
    }
}
