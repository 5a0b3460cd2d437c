/*
 * Listens to the particle system on its own node and passes the stop on to OnParticlesStop;
 * without a system it stays silent.
 */
using StopAction = Wumbles.Engine.StopAction;

namespace Utility;

/// <summary>Tells when the particles of its object have stopped.</summary>
public sealed class ParticlesStopCallback : Component
{
    public event Action? OnParticlesStop;

    public void AddStopCallback(Action callback) => OnParticlesStop += callback;

    protected override void OnCreated()
    {
        if (Node.Get<ParticleSystem>() is not { } system)
            return;
        // Only None is replaced, so another stop action that was already set stays in force.
        if (system.StopAction == StopAction.None)
            system.StopAction = StopAction.Callback;
        system.Stopped += Stopped;
    }

    private void Stopped()
    {
        if (OnParticlesStop == null)
            Log.Error("Particles played with empty callback. This might be inefficient");
        else
            OnParticlesStop();
    }
}
