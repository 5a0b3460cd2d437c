namespace Zudadezadar.Gameplay.Shared;

public sealed class PlayAudioAction(params IReadOnlyList<AudioPlayerFunctionality> audioToPlay) : PlayAudioActionBase<AudioPlayerFunctionality>(audioToPlay);
