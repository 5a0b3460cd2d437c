namespace Zudadezadar.Gameplay.Shared;

/// <summary>One by which an object comes or goes.</summary>
public interface IAppearPlayableAnimation : IPlayerAnimation
{
    Node ObjectToAppear { get; }
}
