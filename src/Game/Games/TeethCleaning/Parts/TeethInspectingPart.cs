namespace Activities.TeethCleaning;

/// <summary>Nothing to do but look, through the glass and before the whole Wumble.</summary>
public sealed class TeethInspectingPart : TeethCleaningPartBase
{
    private const float InspectionDurationSeconds = 3.5f;
    private const float AudioFadeOutTime = 1;

    protected override IEnumerator<Wait?> Clean()
    {
        yield return Wait.For(Shine(Mouth, InspectionDurationSeconds, goesOn: true));
        yield return Wait.For(PartsController.FinishTeethInspection());
    }

    /// <summary>Bling! All over the teeth.</summary>
    public static IEnumerator<Wait?> Shine(ActivityPartsMouth mouth, float seconds, bool goesOn = false)
    {
        var shine = mouth.Shine();
        mouth.Face.Enjoy();
        var sound = TeethSounds.Play("Sparkles", loop: true);
        for (var time = 0f; time < seconds; time += 0.25f)
        {
            var place = mouth.Session.Random.Pick(MouthPlaces.Foam).At;
            ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, mouth.Node.ToWorld(place.WithZ(0)), mouth.Node);
            yield return Wait.Seconds(0.25f);
        }
        sound?.StopSound(AudioFadeOutTime);
        if (goesOn)
            yield break;
        ActivityPartsMouth.FadeMouthLayer(shine, ActivityPartsMouth.FadeDuration, fadeIn: false);
        yield return Wait.Seconds(ActivityPartsMouth.FadeDuration); // in the next step the teeth lie elsewhere
        shine.Node.Destroy();
    }
}
