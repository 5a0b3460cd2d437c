namespace Activities.HappyScales;

/// <summary>Chooses one kind of thing for a scale, deals a task with it and makes the things.</summary>
public sealed class WeighItemsCreator(WeighItemsDataset dataset, HappyScalesDifficultyData difficulty, Random random)
{
    private const float LargerWhenAlike = 1.4f;
    private const int Tries = 20;

    private int latestTarget;

    private IEnumerable<WeighItemData> AvailableItems => dataset.ItemsData
        .Where(item => ItemTypeIsAvailable(item.ItemType) && item.Weight >= difficulty.ItemMinWeight && item.Weight <= difficulty.ItemMaxWeight)
        .Select(FitForFingers);

    public ScaleItems TryCreateItems(AbstractScaleController scale, Node parent, Action<bool, int> onPointerDown)
    {
        var available = GetFilteredAvailableItems(ChooseKind());
        var deal = scale.Type == ScaleType.DigitalScale
            ? CreateDigitalScaleItems(available)
            : CreateBalancingScaleItems(available);
        var items = deal.Items.Select(data => CreateWeighItem(parent, data)).ToArray();
        foreach (var item in items)
        {
            item.Heap = items;
            item.Initialize(jumpsTo: scale.Type == ScaleType.DigitalScale ? scale.ScalePlates[0] : null, onPointerDown);
        }
        return new(items, deal.TargetWeight);
    }

    private bool ItemTypeIsAvailable(WeighItemName type) => difficulty.AvailableItemTypes.Any(available => available.WeighItemName == type);

    // Where all weigh the same, size tells nothing: those who live can be as large as small fingers like them.
    private WeighItemData FitForFingers(WeighItemData item) =>
        item.ItemType.IsSpineItem() && difficulty.ItemMinWeight == difficulty.ItemMaxWeight ? item with { Size = item.Size * LargerWhenAlike } : item;

    private WeighItemName ChooseKind()
    {
        var kinds = difficulty.AvailableItemTypes;
        if (kinds.Count == 0)
            throw new InvalidOperationException($"No available item types found in difficulty settings of {difficulty.DifficultyRating}.");
        var chance = random.Next(kinds.Sum(type => type.ChanceWeight));
        return kinds.First(type => (chance -= type.ChanceWeight) < 0).WeighItemName;
    }

    // Another number than before, as the narrator says so, and one thing alone won't do.
    private WeighDeal CreateDigitalScaleItems(WeighItemData[] available)
    {
        var deal = WeighDeal.ForDigitalScale(available, difficulty.DigitalScaleItemsCount, random);
        for (var i = 0; i < Tries && (deal.TargetWeight == latestTarget || deal.Items.Any(item => item.Weight == deal.TargetWeight)); i++)
            deal = WeighDeal.ForDigitalScale(available, difficulty.DigitalScaleItemsCount, random);
        latestTarget = deal.TargetWeight;
        return deal;
    }

    private WeighDeal CreateBalancingScaleItems(WeighItemData[] available) => WeighDeal.ForBalancingScale(available, difficulty.BalancingScaleItemsToWeigh, random);

    private WeighItemData[] GetFilteredAvailableItems(WeighItemName kind)
    {
        WeighItemData[] items = [.. AvailableItems.Where(item => item.ItemType == kind)];
        return items.Length > 0 ? items : throw new InvalidOperationException($"Available items weren't found: no {kind} weighs {difficulty.ItemMinWeight} to {difficulty.ItemMaxWeight}.");
    }

    private static WeighItem CreateWeighItem(Node parent, WeighItemData data)
    {
        var node = parent.Add($"{data.ItemType} {data.Weight}");
        var width = data.Width;
        node.Add(new HeldLook { Scale = 1.1f, Order = 0 });
        var shadow = node.Add("Shadow", new(0, 0.03f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(width * 0.9f, width * 0.2f) });
        return data.ItemType switch
        {
            WeighItemName.Wumble => Living(node.AddWumble("Figure", Enum.Parse<WumbleSkins>(data.SkinPath), height: data.Size)),
            WeighItemName.WumbleBlob => Living(node.AddBlob("Figure", data.SkinPath, height: data.Size)),
            WeighItemName.WumbleBlobEgg => Living(node.AddBlobEgg("Figure", data.SkinPath, height: data.Size)),
            _ => Plain(),
        };

        WeighItem Plain()
        {
            var middle = new Vector2(0, (data.Foot - 128) / 100 * data.Size);
            var picture = node.Add("Picture", middle.WithZ(0)).Add(new SpriteRenderer { Sprite = data.ItemSprite, Size = new(2.56f * data.Size) });
            Vector2[] outline = [.. PictureOutline.Of(picture.Sprite!).Select(corner => middle + corner * picture.Bounds.Size)];
            var body = node.Add(new PolygonCollider { Points = outline, CatchesTouches = false });
            return node.Add(new WeighItem { Data = data, Width = width, Height = outline.Max(static corner => corner.Y), Picture = picture, Shadow = shadow, Body = body });
        }

        WeighItem Living<T>(T player) where T : Component, ISpineAnimationsPlayer
        {
            player.Node.Scale = new(data.Roundness, 1, 1);
            var height = 0.9f * data.Size;
            var body = node.Add(new BoxCollider { Size = new(width, height), Offset = new(0, height / 2), CatchesTouches = false });
            return node.Add(new WeighSpineItem { Data = data, Width = width, Height = height, Picture = player.Get<SkeletonRenderer>()!, Shadow = shadow, Body = body, AnimationsPlayer = player });
        }
    }
}
