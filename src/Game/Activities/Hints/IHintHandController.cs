namespace Activities;

/// <summary>What a game may do with a hand that it asked for.</summary>
public interface IHintHandController
{
    void Pause();

    void Resume();

    void StopAndHide();

    /// <summary>Where it points, in the world.</summary>
    Vector3 Place { get; }

    /// <summary>For things that move on while they are pointed at.</summary>
    void SetHandWorldPos(Vector3 position);

    bool IsAlive { get; set; }

    bool IsPaused { get; set; }

    /// <summary>Degrees against the clock, about its fingertip.</summary>
    float LocalRotation { get; set; }

    /// <summary>It chooses by the room that there is, and by what it would hide; set it after the hint has begun.</summary>
    bool ComesFromLeft { get; set; }
}
