namespace Activities.ZoreVazAzo;

public static class ZoreVazAzoScene
{
    private const float WumbleHeight = 5.4f;
    private const int Untold = 2; // nothing was recorded for it
    private const float AtEraser = -28; // steeper than usual, or the picture's edge would cut off the hand

    private static readonly WumbleSkins[] staff = [WumbleSkins.PinkyHeart, WumbleSkins.OrangeFluff, WumbleSkins.BubbleFluff, WumbleSkins.CookieFluff, WumbleSkins.FlowerFluff];

    public static void Build(Node scene)
    {
        var parts = scene.Add("Parts").Add(new ItemCheckoutPartsController());
        var activity = scene.Add("Activity").Add(new ItemCheckoutActivityManager { Frame = ActivityFrame.Add(scene), PartsController = parts, ActivityData = ZoreVazAzoData.Create() });
        var level = (ZoreVazAzoDifficultyData)activity.ChosenDifficulty!;
        scene.AddBackdrop(Art.Games.ZoreVazAzo.BgShop);
        var skins = staff.Shuffled().OrderBy(static skin => skin == WumbleSkins.PinkyHeart).ToArray(); // too many goods are pink, too
        var cashier = CheckoutWumbleAnimator.Add(scene, skins[0], new(-4, -2, 0), WumbleHeight, order: 1);
        var customerSkin = scene.Session.Random.Pick(skins[1..]);
        var customer = scene.AddWumbleNpc("Customer", customerSkin, new(7.1f, -1.2f, 0), WumbleHeight, order: 1);
        KeepsCompany.Let(customer);
        scene.Add("Counter", new(0, -4.4f, 0)).Add(new Backdrop { Sprite = Art.Games.ZoreVazAzo.Counter, Order = 10, SidesOnly = true });
        var scanner = ItemScanner.Add(scene, new(2.2f, -2.66f));
        var items = scene.Add("Items").Add(new CheckoutItemsManager { Scanner = scanner, Bag = ShoppingBag.Add(scene, new(6.9f, -3.26f)) });

        var screen = scene.Add("Payment");
        var reader = CardReader.Add(screen, new(3.1f, -0.86f), level);
        parts.TransitionController = CheckoutTransitionController.Add(scene, screen, reader.Node, customer);
        var thinker = CornerWumble.Add(scene, customerSkin);
        var cloud = CodeCloud.Add(thinker, reader.GeneratedCode);
        var paying = parts.Node.Add(new CodeEnteringPart
        {
            PartType = CheckoutPartType.CodeEntering,
            Topic = level.HasLongCode ? Untold : null, // by then nobody needs to hear how to pay: the keys can be looked at sooner
            CardReader = reader,
            Hint = new() { Show = () => ShowNextKey(reader, cloud), Remind = () => Remind(reader, level.DisplayFullCode ? "YourTurnReminder" : "Part1Reminder") },
        });
        var scanning = parts.Node.Add(new ItemScanningPart
        {
            PartType = CheckoutPartType.ItemsScanning,
            ItemScanner = scanner,
            Hint = new()
            {
                Target = () => items.OpenItems.Select(static item => item.Node).OrderBy(item => Vector3.Distance(item.WorldPosition, scanner.ScanTarget)),
                Goal = _ => scanner.Laser.Node,
                Remind = () => RemindOfThings(scanner),
            },
        });
        parts.ActivityParts = [scanning, paying];
        activity.Checkout = new(level, items, scanner, reader, paying, parts.TransitionController, cashier, customer, thinker, cloud);
        activity.Frame.EndScreen!.Invite(cashier, customerSkin);
        scene.Add(new LaterPictures { Sprites = [.. ScannerScreen.Pictures] });
    }

    /// <summary>"Something is left!" and "What goes beep next?" fit only when something is counted.</summary>
    private static void RemindOfThings(ItemScanner scanner) => NarrationRequests.RequestNarration(scanner.ItemsScannedCount == 0
        ? BaseNarratorData.FirstLine(ActivityName.ZoreVazAzo, "Part0")
        : BaseNarratorData.Line(ActivityName.ZoreVazAzo, "Part0Reminder"));

    private static IHintHandController? ShowNextKey(CardReader reader, CodeCloud cloud)
    {
        if (reader.NextButton is not { } next || (next.ButtonType < CardReaderButtonType.Clear && cloud.TryRemind()))
            return null;
        if (next.ButtonType == CardReaderButtonType.Clear)
            reader.ShowFirstMistake(); // or another key would still glow
        var hand = HintHandManager.HintTap(next.Node, times: 3);
        if (next.ButtonType == CardReaderButtonType.Clear)
            hand?.LocalRotation = AtEraser;
        return hand;
    }

    private static void Remind(CardReader reader, string ofKeys)
    {
        if (reader.NextButton is not { } next)
            return;
        NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.ZoreVazAzo, next.ButtonType switch
        {
            CardReaderButtonType.Submit => "SubmitReminder", // one more key would spoil the code
            CardReaderButtonType.Clear => "Negative-3", // "Wipe it away"
            _ => ofKeys,
        }));
    }
}
