using Activities.Toolkit;

namespace Activities.SortingWorld;

public static class SortingWorldScene
{
    private const float WatcherHeight = 3.4f;

    public static void Build(Node scene)
    {
        var parts = scene.Add("Parts").Add(new SortingWorldPartsController());
        var activity = scene.Add("Activity").Add(new SortingWorldActivityManager { Frame = ActivityFrame.Add(scene), PartsController = parts, CameraController = scene.Add("View").Add(new CameraController()), ActivityData = SortingWorldActivityData.CreateAll().First() });
        var theme = activity.Theme = SortingThemeData.Of(activity.ActivityData!.ActivityName);
        scene.AddBackdrop(theme.Background);
        activity.Watcher = scene.AddWumbleNpc("Watcher", theme.Watcher, new(-7.8f, -2.66f, 0), WatcherHeight, order: 1);
        activity.Watcher.Node.Add("Shadow", new(0, 0.05f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(2.3f, 0.4f) });
        KeepsCompany.Let(activity.Watcher);
        theme.Dress(activity.Watcher.SpineController);
        var level = (SortingWorldDifficultyData)activity.ChosenDifficulty!;
        foreach (var type in theme.Order)
            parts.ActivityParts.Add(SortingPart.Add(parts.Node, SortingDeal.Deal(type, level, isPurpleSeen: !theme.IsSpace), theme));
        parts.ActivityParts[^1].DisablePartObjectOnComplete = false; // what is tidy stays until the end
        if (theme.IsSpace)
        {
            var pushers = SortingSpaceIntro.Add(scene, theme, activity.Watcher);
            activity.BringBoxes = pushers.Bring;
            activity.Frame.EndScreen!.Invite([theme.Watcher, .. SortingSpaceIntro.Skins]); // without helmets, which would run into each other
        }
        else
        {
            var counts = parts.ActivityParts.Select(part => ((SortingPart)part).Boxes.Count).ToArray();
            var train = SortingTrainIntro.Add(scene, counts.Zip(counts.Skip(1), (full, fresh) => full + fresh).Max(), theme.Driver, activity.Watcher);
            activity.BringBoxes = train.Bring;
            activity.Frame.EndScreen!.Invite(activity.Watcher, train.Driver);
        }
    }
}
