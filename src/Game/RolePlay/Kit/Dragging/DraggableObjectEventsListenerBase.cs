namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lies beside a draggable thing, and does something when that is taken and when it is let go.</summary>
public abstract class DraggableObjectEventsListenerBase : Component
{
    protected DraggableObject DraggableObject { get; private set; } = null!;

    protected override void OnCreated()
    {
        DraggableObject = Get<DraggableObject>()!;
        DraggableObject.OnDragStarted += OnDragStarted;
        DraggableObject.OnDragEnded += OnDragEnded;
    }

    protected abstract void OnDragStarted();

    protected abstract void OnDragEnded();
}

public sealed class DraggableObjectAudioPlayer : DraggableObjectEventsListenerBase
{
    public AudioPlayerFunctionality? DraggingStartedAudio { get; init; }

    /// <summary>Goes on until it is let go.</summary>
    public AudioPlayerFunctionality? AudioDuringDragging { get; init; }

    protected override void OnDragStarted()
    {
        DraggingStartedAudio?.Play();
        AudioDuringDragging?.PlayLooped();
    }

    protected override void OnDragEnded() => AudioDuringDragging?.Stop();
}

public sealed class DraggableObjectParticlesPlayer : DraggableObjectEventsListenerBase
{
    public IReadOnlyList<ParticlesPlayer> OnDragStartedParticlesToStart { get; init; } = [];

    /// <summary>What is in the air already flies on.</summary>
    public IReadOnlyList<ParticlesPlayer> OnDragEndedParticlesToStop { get; init; } = [];

    protected override void OnDragStarted()
    {
        foreach (var player in OnDragStartedParticlesToStart)
            player.Play();
    }

    protected override void OnDragEnded()
    {
        foreach (var player in OnDragEndedParticlesToStop)
            player.Stop();
    }
}

/// <summary>Turns the thing, or parts of it, into the pose in which it works, and back.</summary>
public sealed class DraggableObjectRotator : DraggableObjectEventsListenerBase
{
    public IReadOnlyList<ObjectRotationFunctionality> OnDragStartedRotations { get; init; } = [];

    public IReadOnlyList<ObjectRotationFunctionality> OnDragEndedRotations { get; init; } = [];

    protected override void OnDragStarted() => Turn(OnDragEndedRotations, OnDragStartedRotations);

    protected override void OnDragEnded() => Turn(OnDragStartedRotations, OnDragEndedRotations);

    // Whoever is quick takes it while it still turns back.
    private static void Turn(IReadOnlyList<ObjectRotationFunctionality> before, IReadOnlyList<ObjectRotationFunctionality> now)
    {
        foreach (var rotation in before)
            rotation.StopRotation();
        foreach (var rotation in now)
            rotation.RotateToAngle();
    }
}
