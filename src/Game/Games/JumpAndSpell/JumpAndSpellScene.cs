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

    /// <summary>All other scenes lie on their side.</summary>
    private sealed class UprightWhileHere : Component
    {
        protected override void OnDestroyed() => ScreenOrientationHelper.ForceLandscapeLeft();
    }
}
