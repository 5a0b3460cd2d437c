namespace Activities.DozoViZeza;

public static class DozoViZezaScene
{
    private const int CounterOrder = 0;

    public static void Build(Node scene)
    {
        var backdrop = scene.AddBackdrop(Art.Games.DozoViZeza.BgKitchen);
        var frame = ActivityFrame.Add(scene);
        var parts = scene.Add("Parts").Add(new DozoViZezaPartsController());
        var activity = scene.Add("Activity").Add(new DozoViZezaController { Frame = frame, PartsController = parts, ActivityData = DozoViZezaData.Create() });
        var level = (DozoViZezaDifficultyData)activity.ChosenDifficulty!;
        Pot.Add(backdrop);

        var counter = scene.Add("Counter");
        // Its drawing goes on below the screen, as a tall window shows that too.
        counter.Add("Top", new(0, -5, 0)).Add(new Backdrop { Sprite = Art.Games.DozoViZeza.Counter, Order = CounterOrder, SidesOnly = true });
        var foods = Food.Choose(level.NumberOfContainers, scene.Session.Random);
        var scale = foods.Count > 5 ? 0.78f : 0.86f;
        var step = MathF.Min(3.5f, 17.5f / foods.Count);
        var queue = QueueController.Add(scene, level.NumberOfWumbles);
        var kitchen = scene.Add("Kitchen").Add(new Kitchen
        {
            Level = level,
            Containers = [.. foods.Select((food, i) => Container.Add(counter, food, new((i - (foods.Count - 1) / 2f) * step, -5.15f), scale))],
            Plate = Plate.Add(scene),
            Bubble = WishBubble.Add(scene),
            Queue = queue,
        });
        activity.Opening = Opening.Add(kitchen, counter);
        scene.Add(new LaterPictures { Sprites = [.. foods.Select(food => (Sprite)food.Picture), .. WishBubble.Pictures, .. ItemSlot.Pictures(level.Amounts.Max), Art.Games.DozoViZeza.Bib] });
        frame.EndScreen!.Invite([.. queue.Skins.Take(3)]);
        for (var i = 0; i < level.NumberOfWumbles; i++)
            parts.ActivityParts.Add(parts.Node.Add(new ServeWumblePart { Kitchen = kitchen, IsFirst = i == 0 }));
        parts.ActivityParts.Add(FeastPart.Add(parts.Node, kitchen, backdrop, counter));
        DozoViZezaData.PutFeastLinesAt(activity.ActivityData!.AudioData.NarratorData!, level.NumberOfWumbles);
    }
}
