/*
 * Builds the whole scene once and wires its components together. The order matters: the activity
 * has to exist before its level can be read, the wishes are drawn before the bowls are filled from
 * the first one, and the guests are spawned before the parts, which are counted by them.
 */
namespace Activities.DozoViZeza;

public static class DozoViZezaScene
{
    private const int CounterOrder = 0;

    public static void Build(Node scene)
    {
        var backdrop = scene.AddBackdrop(Art.Games.DozoViZeza.BgKitchen);
        var frame = ActivityFrame.Add(scene);
        Pot.Add(backdrop);
        var counter = scene.Add("Counter");
        // Its drawing goes on below the screen, as a tall window shows that too.
        counter.Add("Top", new(0, -5, 0)).Add(new Backdrop { Sprite = Art.Games.DozoViZeza.Counter, Order = CounterOrder, SidesOnly = true });

        var plate = Plate.Add(scene);
        var bowls = counter.Add(new ContainersController { Plate = plate });
        var queue = scene.Add("Queue").Add(new QueueController { CarriedPlate = CarriedPlate.Add(scene) });
        var parts = scene.Add("Parts").Add(new DozoViZezaPartsController { ContainersController = bowls, QueueController = queue, WishBubble = WishBubble.Add(scene), Plate = plate });
        var activity = scene.Add("Activity").Add(new DozoViZezaController { Frame = frame, PartsController = parts, ActivityData = DozoViZezaData.Create() });

        var level = (DozoViZezaDifficultyData)activity.ChosenDifficulty!;
        parts.InitializePartIngredients(level);
        bowls.SpawnContainers(parts.Wishes[0].Menu);
        queue.SpawnWumbles(level.NumberOfWumbles);
        // FeastPart.Add runs first, as an argument, and already needs the wishes and the spawned
        // guests. CreateParts then puts the feast behind the parts of all guests.
        parts.CreateParts(FeastPart.Add(parts, backdrop, counter));
        activity.Opening = Opening.Add(scene, frame.Camera, parts);
        // Pictures that come up only during play, such as the foods of later guests.
        scene.Add(new LaterPictures { Sprites = [.. parts.Wishes.SelectMany(static wish => wish.Menu).Distinct().Select(static food => (Sprite)food.Picture), .. WishBubble.Pictures, .. ItemSlotBase.Pictures, .. ItemSlotMultiple.Amounts(level.MaxNumberOfEachIngredient), Art.Games.DozoViZeza.Bib] });
        frame.EndScreen!.Invite([.. queue.Skins.Take(3)]);
    }
}
