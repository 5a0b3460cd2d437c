namespace Zudadezadar.Gameplay.Police;

/// <summary>An answer to what is let go where it doesn't belong. It hears the detector beside it.</summary>
public abstract class DraggableDroppedFunctionalityBase : Component
{
    protected override void OnCreated() => Get<DraggableDroppedToColliderDetector>()!.OnDraggableDropped += OnDraggableDropped;

    protected abstract void OnDraggableDropped(DraggableObject thing);
}

/// <summary>The narrator says something about it.</summary>
public sealed class DraggableDroppedAudioPlayer : DraggableDroppedFunctionalityBase
{
    public required VoiceoverFunctionality AudioPlayer { get; init; }

    protected override void OnDraggableDropped(DraggableObject thing) => AudioPlayer.Play();
}

/// <summary>Somebody who looks on reacts to it.</summary>
public sealed class DraggableDroppedSpineAnimationPlayer : DraggableDroppedFunctionalityBase
{
    public required WumbleNPCAnimator SpineAnimationsPlayer { get; init; }

    public NPCResponseType Reaction { get; init; } = NPCResponseType.BadChoice;

    protected override void OnDraggableDropped(DraggableObject thing) => SpineAnimationsPlayer.PlayReaction(Reaction);
}

/// <summary>Something appears for it.</summary>
public sealed class DraggableDroppedObjectSpawner : DraggableDroppedFunctionalityBase
{
    /// <summary>Each makes one thing, and puts it where it shall be.</summary>
    public required IReadOnlyList<Action<DraggableObject>> ObjectsToSpawn { get; init; }

    protected override void OnDraggableDropped(DraggableObject thing)
    {
        foreach (var spawn in ObjectsToSpawn)
            spawn(thing);
    }
}
