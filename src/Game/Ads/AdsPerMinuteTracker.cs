namespace Wumbles.Ads;

/// <summary>Counts ads by play time. Silent until there are ads.</summary>
public static class AdsPerMinuteTracker
{
    public static void Init()
    {
    }

    public static void Update()
    {
    }

    public static void OnApplicationQuit()
    {
    }
}
