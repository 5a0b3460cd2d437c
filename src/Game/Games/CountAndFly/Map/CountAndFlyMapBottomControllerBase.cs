namespace Activities.CountAndFly;

/// <summary>The ground below the letter and the first sum. What one hears there fades as the camera goes on.</summary>
public sealed class CountAndFlyMapBottomControllerBase : Component
{
    protected override void OnCreated()
    {
        foreach (var place in Node.Children)
            CountAndFlyMapSoundType.AmbienceGround.Play(place, loop: true);
    }
}
