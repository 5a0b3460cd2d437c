namespace Wumbles.Engine;

/// <summary>
/// The clock of what only pleases the eye, such as clouds and drifting seeds. Where the computer is slow, it goes at half
/// the rate, then not at all, before the game suffers. It also comes to a stand while nobody plays.
/// </summary>
public sealed class Ornaments
{
    private const float SecondsToSleep = 30;
    private const float SecondsToStop = 2;

    /// <summary>Of the 16.7 milliseconds that there are for a picture.</summary>
    private const float MostMs = 12;

    /// <summary>So many pictures tell whether a change has helped.</summary>
    private const int PicturesToJudge = 90;

    private readonly Session session;
    private float pictureMs;
    private int judged;
    private Rate rate;
    private float speed = 1;
    private float owed;

    internal Ornaments(Session session)
    {
        this.session = session;
        session.SceneOpened += _ => (rate, judged, pictureMs) = (Rate.Full, 0, 0); // another one may be lighter
    }

    private enum Rate
    {
        Full,
        Half,
        None,
    }

    /// <summary>Seconds by which they go on in this step. 0 in steps that they leave out.</summary>
    public float Delta { get; private set; }

    /// <summary>For what flies: it fades as the clock comes to a stand, since it would hang in the air like dirt on the screen.</summary>
    public float Light => speed;

    /// <summary>Nobody has touched anything for a while, and they stand still.</summary>
    public bool AreAsleep => IsLeftAlone && speed == 0;

    private bool IsLeftAlone => session.Input.IdleSeconds > SecondsToSleep;

    /// <summary>The window tells how long it took to make one picture.</summary>
    public void NotePicture(double milliseconds)
    {
        pictureMs += ((float)milliseconds - pictureMs) / 30;
        if (++judged < PicturesToJudge || pictureMs < MostMs || rate == Rate.None)
            return;
        judged = 0;
        rate++;
    }

    internal void Step()
    {
        var change = Clock.StepSeconds / SecondsToStop;
        speed = Math.Clamp(IsLeftAlone || rate == Rate.None ? speed - change : speed + change, 0, 1);
        owed += session.Clock.Delta * speed;
        Delta = rate == Rate.Half && session.Clock.Step % 2 == 1 ? 0 : owed;
        owed -= Delta;
    }
}
