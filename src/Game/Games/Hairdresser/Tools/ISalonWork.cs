using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Something that can be done to a guest's hair.</summary>
public interface ISalonWork
{
    /// <summary>The narrator's lines for it begin with this.</summary>
    string Line { get; }

    /// <summary>What she says when it is done; none if empty.</summary>
    string DoneLine { get; }

    /// <summary>It has been done once. It can be done again at any time.</summary>
    bool IsFinished { get; }

    /// <summary>It can be taken now, without looking for it.</summary>
    bool IsAtHand { get; }

    /// <summary>Take me!</summary>
    void Beckon();

    /// <summary>What the hand takes, and where it brings it.</summary>
    (Node Thing, Node Goal) Chance { get; }

    event Action<ISalonWork>? Taken;

    event Action<ISalonWork>? Progressed;

    event Action<ISalonWork>? Finished;

    void OfferTouches(List<RobotTouch> touches);
}
