namespace Activities.CountAndFly;

/// <summary>Lets a finger count: each further head sounds a tone higher.</summary>
public sealed class HeadCount : Component
{
    private const float ForgetSeconds = 4;

    private readonly List<Passenger> touched = [];
    private double lastTouch;

    public void Touch(Passenger passenger)
    {
        if (Time.Now - lastTouch > ForgetSeconds)
            touched.Clear();
        lastTouch = Time.Now;
        if (!touched.Contains(passenger))
            touched.Add(passenger);
        CountAndFlyMapSounds.PlayTone(touched.IndexOf(passenger));
    }
}
