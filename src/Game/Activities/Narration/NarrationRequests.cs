namespace Activities;

/// <summary>Where games ask for narration.</summary>
public static class NarrationRequests
{
    public static void StopAllSoundsForSceneLoad()
    {
    }
}
