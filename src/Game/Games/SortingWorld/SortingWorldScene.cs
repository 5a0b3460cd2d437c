namespace Activities.SortingWorld;

public static class SortingWorldScene
{
    private const float WatcherHeight = 3.4f;

    public static void Build(Node scene)
    {
        var parts = scene.Add("Parts").Add(new SortingWorldPartsController());
        var activity = scene.Add("Activity").Add(new SortingWorldActivityManager { Frame = ActivityFrame.Add(scene), PartsController = parts, ActivityData = SortingWorldData.CreateAll().First() });
        var theme = activity.Theme = SortingThemeData.Of(activity.ActivityData!.ActivityName);
        scene.AddBackdrop(theme.Background);
        activity.Watcher = scene.AddWumbleNpc("Watcher", theme.Watcher, new(-8, -2.66f, 0), WatcherHeight, order: 1);
        activity.Watcher.Node.Add("Shadow", new(0, 0.05f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(2.3f, 0.4f) });
        KeepsCompany.Let(activity.Watcher);
        if (theme.Costume != WumbleAttachmentsGroupName.None)
            activity.Watcher.SpineController.SetAttachments(theme.Costume);
        activity.Frame.EndScreen!.Invite(activity.Watcher);
        var level = (SortingWorldDifficultyData)activity.ChosenDifficulty!;
        foreach (var type in theme.Order)
            parts.ActivityParts.Add(SortingPart.Add(parts.Node, SortingDeal.Deal(type, level), theme));
        parts.ActivityParts[^1].DisablePartObjectOnComplete = false; // what is tidy stays until the end
        var boxes = ((SortingPart)parts.ActivityParts[0]).Boxes;
        if (theme.IsSpace)
        {
            var pushers = Pushers.Add(scene);
            activity.BringBoxes = () => pushers.Bring(boxes);
        }
        else
        {
            var train = Train.Add(scene, boxes.Count, theme.Driver);
            activity.BringBoxes = () => train.Bring(boxes);
        }
    }
}
