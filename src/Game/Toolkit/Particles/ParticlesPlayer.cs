using System.Diagnostics.CodeAnalysis;
using StopAction = Wumbles.Engine.StopAction;

namespace Utility;

/// <summary>Plays one-shot effects. Each play is a fresh copy that, as a rule, removes itself when it has finished.</summary>
public abstract class ParticlesPlayer : Component
{
    public static ParticleSystem? PlayParticlesSimple(ParticleTemplate? template, Vector3 position, Node? parent = null, bool destroyAfterPlaying = true) =>
        IsThere(template) ? PlayParticlesAt(template, position, parent, destroyAfterPlaying) : null;

    /// <param name="color">Fully zero keeps the template's own.</param>
    public static ParticleSystem? PlayParticlesSimple(ParticleTemplate? template, Vector3 position, Color color, float scaleMultiplier, Node? parent = null, bool destroyAfterPlaying = true) =>
        IsThere(template) ? PlayParticlesAt(template, position, color, scaleMultiplier, parent, destroyAfterPlaying) : null;

    /// <summary>The copy stays after it has stopped: the callback's owner decides about it.</summary>
    public static ParticleSystem? PlayParticlesCallback(ParticleTemplate? template, Vector3 position, Node? parent, Action? onStop) =>
        IsThere(template) ? PlayParticlesAt(template, position, parent, onStop) : null;

    public static ParticleSystem PlayParticlesAt(ParticleTemplate template, Vector3 position, Node? parent, bool destroyAfterPlaying) =>
        Play(template, position, parent, template.Scale, null, destroyAfterPlaying ? StopAction.DestroyObject : StopAction.None);

    public static ParticleSystem PlayParticlesAt(ParticleTemplate template, Vector3 position, Color color, float scaleMultiplier, Node? parent, bool destroyAfterPlaying)
    {
        Color? start = destroyAfterPlaying && color != default ? color : null;
        return Play(template, position, parent, scaleMultiplier, start, destroyAfterPlaying ? StopAction.DestroyObject : StopAction.None);
    }

    public static ParticleSystem PlayParticlesAt(ParticleTemplate template, Vector3 position, Node? parent, Action? onStop)
    {
        var system = Play(template, position, parent, template.Scale, null, onStop == null ? StopAction.None : StopAction.Callback);
        if (onStop != null)
            system.Stopped += onStop;
        return system;
    }

    private static ParticleSystem Play(ParticleTemplate template, Vector3 position, Node? parent, float scale, Color? color, StopAction stopAction)
    {
        var node = (parent ?? Session.Current.Scene).Add("Particles");
        node.WorldPosition = position;
        node.Scale = new(scale);
        var system = node.Add(new ParticleSystem
        {
            Effect = template.Effect,
            Layer = template.Layer,
            Order = template.Order,
            StartColor = color,
            StopAction = stopAction,
        });
        node.Wake();
        return system;
    }

    private static bool IsThere([NotNullWhen(true)] ParticleTemplate? template)
    {
        if (template == null)
            Log.Info("Particles object is null");
        return template != null;
    }
}
