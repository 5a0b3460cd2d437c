using Zudadezadar;

namespace Wumbles.Playground;

/// <summary>Sounds, songs and the narrator.</summary>
internal static class PlaceKitSound
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
        var song = SoundClip.Get("music/Beach");
        var engine = (AudioPlayerFunctionality)"role-play/Engine";
        var dripping = new PlayAudioWithIntervalAction("role-play/Drop") { Interval = 0.6f };
        script.AddMilestone("Sound")
            .Then(new PlaySoundtrackAction { Soundtrack = song })
            .Then(dripping)
            .Wait(2)
            .Then(new SetSoundtrackVolumeAction { Soundtrack = song, VolumeType = VolumeType.CustomVolume, Volume = 0.2f, TransitionTime = 1 })
            .Then(engine.PlayLooped)
            .Wait(1.5f)
            .Then(new StopAudioAction(engine))
            .Wait(0.2f)
            .Then(engine.PlayLooped) // goes on where it was
            .Then(dripping.StopAction)
            .Wait(1)
            .Then(new StopAllLoopedAudioAction())
            .Then(new SetSoundtrackVolumeAction { Soundtrack = song, TransitionTime = 1 })
            .Wait(1);
    }
}
