/*
 * Puts the sorting scene together from a theme: the parts controller and manager first, then the
 * backdrop, the watching Wumble, the parts and an intro that suits the theme. The order is needed,
 * as later steps read what earlier ones made.
 */
using Activities.Toolkit;

namespace Activities.SortingWorld;

public static class SortingWorldScene
{
    private const float WatcherHeight = 3.4f;

    public static void Build(Node scene)
    {
        var parts = scene.Add("Parts").Add(new SortingWorldPartsController());
        var activity = scene.Add("Activity").Add(new SortingWorldActivityManager
        {
            Frame = ActivityFrame.Add(scene),
            PartsController = parts,
            CameraController = scene.Add("View").Add(new CameraController()),
            ActivityData = SortingWorldActivityData.CreateAll().First(),
        });
        // The theme comes from the manager's own data, so the picture, the Watcher and the rounds
        // belong together.
        var theme = SortingThemesDataset.All[activity.ActivityData!.ThemeName];
        scene.AddBackdrop(theme.Background);
        var watcher = scene.AddWumbleNpc("Watcher", theme.Watcher, new(-7.8f, -2.66f, 0), WatcherHeight, order: 1);
        watcher.Node.Add("Shadow", new(0, 0.05f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(2.3f, 0.4f) });
        KeepsCompany.Let(watcher);
        theme.Dress(watcher.SpineController);
        // Must come before the intro: AddTrainIntro counts the boxes of the first part to know how
        // many wagons to add.
        parts.CreateParts(activity.ActivityData);
        activity.Watcher = watcher;
        activity.Intro = theme.IsSpace ? AddSpaceIntro(scene, theme, watcher) : AddTrainIntro(scene, theme, watcher, parts);
        // Comes last, since the guests are known only once the intro is there.
        activity.Frame.EndScreen!.Invite(activity.Intro.Guests);
    }

    private static SortingTrainIntro AddTrainIntro(Node scene, SortingThemeData theme, WumbleNPCAnimator watcher, SortingWorldPartsController parts) =>
        scene.Add("Intro").Add(new SortingTrainIntro { Watcher = watcher, SortTrain = SortTrain.Add(scene, parts.ActivityParts[0].SortBoxes.Count, theme.Driver) });

    /// <summary>
    /// One helper comes for each side; they share the node that carries the intro.
    /// </summary>
    private static SortingSpaceIntro AddSpaceIntro(Node scene, SortingThemeData theme, WumbleNPCAnimator watcher)
    {
        var node = scene.Add("Pushers");
        return node.Add(new SortingSpaceIntro
        {
            Watcher = watcher,
            FromLeft = IntroWumble.Add(node, WumbleSkins.SpaceFluff, Direction.Left, theme),
            FromRight = IntroWumble.Add(node, WumbleSkins.StarlightFluff, Direction.Right, theme),
        });
    }
}
