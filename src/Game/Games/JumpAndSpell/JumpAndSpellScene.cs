namespace Activities.JumpAndSpell;

/// <summary>The only game that is played upright.</summary>
public static class JumpAndSpellScene
{
    public static void Build(Node scene)
    {
        ScreenOrientationHelper.ForcePortrait();
        var activity = scene.Add("Activity").Add(new JumpAndSpellActivityManager { Frame = ActivityFrame.Add(scene), ActivityData = JumpAndSpellActivityData.CreateAll().First() });
        activity.AddWorld(scene);
        scene.Add("Orientation").Add(new UprightWhileHere());
    }

    /// <summary>It stands on the ground beside the animal first, nearer to us than later.</summary>
    public static JumperWumble AddWumble(Node scene, JumperThemeData theme)
    {
        var controller = scene.AddWumble("Wumble", theme.WumbleSkinName, new(-3.3f, -6, 0), JumperWumble.Height, JumperWumble.Order);
        controller.Node.Scale = new(JumperWumble.SizeBesideAnimal);
        Dress(controller, theme);
        var shadow = controller.Node.Add("Shadow", new(0, 0.02f, 0));
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(1.8f, 0.32f), Order = 25 });
        var arms = controller.Node.Add(new SlotsInFront("arm-left", "arm-right") { Figure = controller.SkeletonAnimation, Order = JumperWumble.Order + 2, IsEnabled = false });
        if (theme.ThemeName == ThemeType.Space) // the umbrella is held outside the helmet
            controller.Node.Add(new SlotsInFront("arm-left", "umbrella", "arm-right") { Figure = controller.SkeletonAnimation, Order = JumperWumble.Order + 1 });
        return controller.Node.Add(new JumperWumble { SpineController = controller, Shadow = shadow, ArmsInFront = arms });
    }

    public static void Dress(WumbleWorldSpineController wumble, JumperThemeData theme)
    {
        if (theme.ThemeName == ThemeType.Space)
            wumble.SkeletonAnimation.PutOn("helmet", Art.Games.Shared.HelmetEars, new(-44, -40, 600, 520)); // with room for ears
        if (theme.Mask is { } mask)
            wumble.SetAttachments(WumbleAttachmentsGroupName.HeartDude, mask);
        if (theme.Hat is not { } hat)
            return;
        wumble.SkeletonAnimation.TakeOff("tuft").TakeOff("top");
        wumble.SetAttachments(theme.Mask == null ? WumbleAttachmentsGroupName.RainbowDude : WumbleAttachmentsGroupName.Astronaut, hat); // a snorkel is as large as a helmet
    }

    /// <summary>All other scenes lie on their side.</summary>
    private sealed class UprightWhileHere : Component
    {
        protected override void OnDestroyed() => ScreenOrientationHelper.ForceLandscapeLeft();
    }
}
