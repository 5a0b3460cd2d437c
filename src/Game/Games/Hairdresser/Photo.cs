using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>A guest with its new hair, as it was before the mirror.</summary>
public sealed class Photo
{
    private static readonly DataTransferGetter<Photo> latestPhoto = new("Hairdresser photo") { RemoveDataAfterGetting = false };
    private static readonly Vector2 hangsBy = new(130, 20);

    private readonly Snapshot picture;
    private readonly Matrix3x2 onPaper;

    private Photo(ShaggyWumble guest)
    {
        const float Size = 0.37f;
        picture = new(guest.Node);
        Matrix3x2.Invert(guest.Head.WorldMatrix, out var toSheet);
        onPaper = Matrix3x2.CreateScale(1 / Sprite.PixelsPerUnit) * Matrix3x2.CreateTranslation(picture.Corner) * toSheet
            * Matrix3x2.CreateTranslation(-Salon.MiddleOfSheet, 2.8f) * Matrix3x2.CreateScale(Size) * Matrix3x2.CreateTranslation(0, -1.36f);
    }

    public static Photo Take(ShaggyWumble guest) => new(guest);

    /// <summary>The latest guest stands on the shelf, for as long as the app runs.</summary>
    public static void PutOnShelf(Node room)
    {
        if (latestPhoto.TryGetData(out var latest))
            latest.Hang(room, Props.At(1800, 186), 0.42f, order: -12);
    }

    /// <summary>For the guests to come.</summary>
    public void Keep() => DataTransferService.Current.Set(latestPhoto.Key, this);

    public Node Hang(Node parent, Vector3 place, float size, int order)
    {
        var paper = parent.Add("Photo", place);
        paper.Scale = new(size);
        paper.Put(PhotoBack, 960, 540, order: order, pivot: hangsBy);
        paper.Add("Picture").Add(new Print { Photo = this, Order = order });
        paper.Put(PhotoFront, 960, 540, order: order + 1, pivot: hangsBy);
        return paper;
    }

    private sealed class Print : Renderer
    {
        private static readonly Rect all = new(-3, -5, 6, 7);

        // What doesn't fit on the paper; but a hat may stick out at the top.
        private static readonly Rect[] cutOff = [new(-3, -5, 1.96f, 7), new(1.04f, -5, 1.96f, 7), new(-3, -5, 6, 2.86f)];

        public required Photo Photo { get; init; }

        public override Rect Bounds => all;

        protected override void Draw(DrawList list)
        {
            list.BeginLayer();
            Photo.picture.Draw(list, Photo.onPaper * Node.WorldMatrix, Color);
            foreach (var edge in cutOff)
                list.Quad(null, default, edge, Node.WorldMatrix, Color.White, Blend.Erase);
            list.EndLayer();
        }
    }
}
