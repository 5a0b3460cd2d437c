using Utility;
using Wumbles;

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
        AddPot(scene);

        var counter = scene.Add("Counter");
        counter.Add("Top", new(0, -3.6f, 0)).Add(new Backdrop { Sprite = Art.Games.DozoViZeza.Counter, Order = CounterOrder });
        var foods = Food.Choose(level.NumberOfContainers, scene.Session.Random);
        var scale = foods.Count > 5 ? 0.78f : 0.9f;
        var step = MathF.Min(3.5f, 17.5f / foods.Count);
        var queue = WumblesQueue.Add(scene, level.NumberOfWumbles);
        var kitchen = scene.Add("Kitchen").Add(new Kitchen
        {
            Level = level,
            Containers = [.. foods.Select((food, i) => Container.Add(counter, food, new((i - (foods.Count - 1) / 2f) * step, -5.1f), scale))],
            Plate = Plate.Add(scene),
            Bubble = WishBubble.Add(scene),
            Queue = queue,
        });
        scene.Add(new LaterPictures { Sprites = [.. foods.Select(food => (Sprite)food.Picture), .. WishBubble.Pictures, .. ItemSlot.Pictures(level.Amounts.Max)] });
        frame.EndScreen!.Invite([.. queue.Skins.Take(3)]);
        for (var i = 0; i < level.NumberOfWumbles; i++)
            parts.ActivityParts.Add(parts.Node.Add(new ServeWumblePart { Kitchen = kitchen, IsFirst = i == 0 }));
        parts.ActivityParts.Add(parts.Node.Add(new FeastPart { PartType = DozoViZezaPartNames.FeastPart, Kitchen = kitchen, Backdrop = backdrop, Countertop = counter }));
        DozoViZezaData.PutFeastLinesAt(activity.ActivityData!.AudioData.NarratorData!, level.NumberOfWumbles);
    }

    /// <summary>Something cooks on the stove. Its lid rattles now and then.</summary>
    private static void AddPot(Node scene)
    {
        scene.Add("Pot", new(8.78f, 0.6f, 0)).Add(new SpriteRenderer { Sprite = Art.Games.DozoViZeza.Pot, Order = -90 });
        var lid = scene.Add("Lid", new(8.78f, 0.85f, 0));
        lid.Add(new SpriteRenderer { Sprite = Art.Games.DozoViZeza.PotLid, Order = -89 });
        Motion.Sequence(Motion.Pause(5.5f), lid.PunchAngles(new(0, 0, 4), 0.5f, 10)).Loop();
    }
}
