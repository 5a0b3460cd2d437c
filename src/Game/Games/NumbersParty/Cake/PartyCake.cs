namespace Activities.NumbersParty;

/// <summary>
/// A cake with steps, on which all sit down who were let out: each round on a step of its own. So one sees how it goes on.
/// </summary>
public sealed class PartyCake : Component, IUsesPictures
{
    private const int Order = -5;
    private const float Left = 24; // all places in pixels of the screen
    private const float RibbonAboveFeet = 5;
    private const float RibbonOverhang = 32;
    private const float TableOverhang = 45;
    private const float UnveilSeconds = 0.4f;
    private const float RowDepth = 0.2f; // lower rows lie in front
    private const float PauseBetweenRows = 0.1f;

    private static readonly Color[] colors = [Palette.Rose, Palette.Tangerine, Palette.Leaf, Palette.Sky];

    private readonly List<RowRibbon> ribbons = [];
    private readonly List<(CatchItem Guest, int Step)> guests = [];
    private readonly Dictionary<int, SpriteRenderer> veils = [];
    private int step = -1;
    private float nextX;

    public required CakeShape Shape { get; init; }

    public IEnumerable<CatchItem> Guests => guests.Select(static seat => seat.Guest);

    private float FeetY => Shape.HighestFeet + Shape.StepHeight * step;

    public static PartyCake Add(Node scene, Party party)
    {
        var shape = CakeShape.For(party);
        var drawings = Session.Current.Get<Drawings>();
        var size = drawings.Sprite(shape.Drawing).Size;
        var node = scene.Add("Cake");
        var cake = node.Add(new PartyCake { Shape = shape });

        Sprite tableSprite = Art.Games.NumbersParty.CakeTable;
        var table = node.Add("Table", Props.At(Left + size.X / 2, shape.TableTop + tableSprite.Size.Y / 2));
        table.Scale = new((size.X + 2 * TableOverhang) / tableSprite.Size.X, 1, 1);
        table.Add(new SpriteRenderer { Sprite = tableSprite, Order = Order - 1 });

        var picture = node.Add("Picture", Props.At(Left + size.X / 2, shape.Top + size.Y / 2));
        foreach (var group in drawings.Groups(shape.Drawing))
        {
            var number = char.IsDigit(group[^1]) ? group[^1] - '0' : int.MaxValue;
            var isVeil = group.StartsWith("veil", StringComparison.Ordinal);
            if (number < shape.FirstStep || (isVeil && number == shape.FirstStep))
                continue;
            picture.AddParts(shape.Drawing, Order, group);
            if (isVeil)
                cake.veils.Add(number - shape.FirstStep, picture.Part(group).Get<SpriteRenderer>()!);
        }
        return cake;
    }

    public void ListPictures(PictureNeeds needs) => needs.Add(Art.Games.NumbersParty.RowRibbon);

    public void BeginRow(bool joinsRow)
    {
        if (!joinsRow)
        {
            step++;
            nextX = Shape.FirstX;
            if (veils.TryGetValue(step, out var veil))
                veil.FadeTo(0, UnveilSeconds, Ease.OutSine).Play(() => veil.Node.Active = false);
        }
        var ribbon = Node.Add("Ribbon", Props.At(nextX - RibbonOverhang * Shape.RibbonSize, FeetY - RibbonAboveFeet) with { Z = -RowDepth * (step + 0.5f) });
        ribbons.Add(RowRibbon.Add(ribbon, colors[ribbons.Count % colors.Length], Shape.RibbonSize, Order + 1));
        ribbon.Wake();
    }

    /// <summary>The guest jumps up and sits down beside the others of its round.</summary>
    public void Seat(CatchItem guest)
    {
        guest.JumpTo(Props.At(nextX, FeetY) with { Z = -RowDepth * step }, Shape.SeatedSize, Order + 1);
        guests.Add((guest, step));
        ribbons[^1].GrowTo(Props.At(nextX + RibbonOverhang * Shape.RibbonSize, 0).X);
        nextX += Shape.SeatWidth;
    }

    public void ShowNumber(int number) => ribbons[^1].ShowNumber(number);

    /// <summary>All jump, row by row from top to bottom.</summary>
    public void Cheer()
    {
        foreach (var (guest, row) in guests)
            guest.Jump(row * PauseBetweenRows);
    }
}
