/*
 * Moves a large face that reacts to what is done in its mouth. Add gathers the parts and links
 * each mood to its eyes. The public methods show short moods and movements; Tickle only resets a
 * clock, and OnStep does the lasting work: it turns the pupils to Watched, times the blinks and
 * runs the laugh. The laugh and the short reactions share the moods, cheeks and ears.
 */
using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>A face as big as the screen. Its eyes follow whatever comes near its teeth, and it feels all that happens there.</summary>
public sealed class CloseUpFace : Component
{
    private const float EyesReach = 0.14f;
    private const float BlinkEvery = 4.5f;
    private const float BlinkSeconds = 0.12f;
    private const float LaughAfter = 0.6f;
    private const float LaughSeconds = 3; // then the eyes look for the next place
    private const float CalmAfter = 0.4f;
    private const float LaughShake = 0.05f;
    private const float LaughsASecond = 7;
    private const string Ticklish = "eyes-tickle", Glad = "eyes-glad", WinkLeft = "eyes-wink-left", WinkRight = "eyes-wink-right";

    private readonly List<(Node Pupil, Vector3 Home)> pupils = [];
    private FaceMoods moods = null!;
    private Vector3 cheeksHome;
    private Tween earsTween;
    private Tween cheeksTween;
    private float blinkTime = BlinkEvery;
    private float touched; // how long something has moved in the mouth
    /// <summary>
    /// Time since the last Tickle. It starts at the limit, so a new face does not count as touched.
    /// </summary>
    private float calm = CalmAfter;
    private float laugh; // from 0 to 1

    public required Node Parts { get; init; }

    /// <summary>What it looks at.</summary>
    public Node? Watched { get; set; }

    public static CloseUpFace Add(Node room, DrawingName face)
    {
        var parts = room.Add("Face").AddParts(face, 0);
        var result = parts.Add(new CloseUpFace { Parts = parts, cheeksHome = parts.Part("cheeks").Position });
        foreach (var name in (string[])["pupil-left", "pupil-right"])
            result.pupils.Add((parts.Part(name), parts.Part(name).Position));
        var nose = parts.Part("nose");
        nose.Add(new CircleCollider { Radius = 1.4f });
        nose.Add(new AnimatableButton { ClickSound = GenericSoundName.Pop02 }).AddTriggerAction(result.BeGlad);

        var feels = parts.Add("Feels").AddParts(Feels, 0, Ticklish, Glad, WinkLeft, WinkRight);
        result.moods = feels.Add(new FaceMoods());
        // A mood of both eyes gets all four parts, a wink only the eye and pupil of its own side.
        Node[] left = [parts.Part("eye-left"), parts.Part("pupil-left")], right = [parts.Part("eye-right"), parts.Part("pupil-right")];
        result.moods.Add(Ticklish, feels.Part(Ticklish), [.. left, .. right]);
        result.moods.Add(Glad, feels.Part(Glad), [.. left, .. right]);
        result.moods.Add(WinkLeft, feels.Part(WinkLeft), left);
        result.moods.Add(WinkRight, feels.Part(WinkRight), right);
        return result;
    }

    /// <summary>That was right.</summary>
    public void BeGlad() => BeGlad(0.5f);

    /// <summary>How good that feels!</summary>
    public void Enjoy()
    {
        BeGlad(1.2f);
        Say("Happy-2");
    }

    /// <summary>Something pulls between its teeth.</summary>
    public void Wink(Vector3 at)
    {
        moods.Show(at.X < 0 ? WinkLeft : WinkRight);
        RaiseCheeks(0.12f, 0.3f);
    }

    /// <summary>Oh! It is out.</summary>
    public void BeRelieved()
    {
        moods.Rest();
        TwitchEars(7);
        foreach (var eye in (string[])["eye-left", "eye-right"])
            Parts.Part(eye).PunchScale(new(0.12f, 0.12f, 0), 0.5f, 2).Play();
    }

    /// <summary>What is that in there?</summary>
    public void Startle()
    {
        BeRelieved();
        Say("Surprised");
    }

    /// <summary>To be called in each step in which something moves on its teeth or tongue.</summary>
    public void Tickle() => calm = 0;

    public void Sneeze()
    {
        Say("Sneeze");
        moods.Show(Ticklish, 0.5f);
        TwitchEars(12);
        Parts.PunchPosition(new(0, -0.25f, 0), 0.4f, 3).Play();
    }

    protected override void OnStep()
    {
        foreach (var (pupil, home) in pupils)
        {
            // Measured from the pupil's home and not from where it is now, so the goal does not
            // move with the pupil. With nothing to watch, or when that is inactive, the pupils go
            // home.
            var way = Watched is { ActiveInTree: true } ? Watched.WorldPosition - Node.WorldPosition - home : Vector3.Zero;
            // Within one unit the pupil rests at home; farther off it moves EyesReach that way,
            // whatever the distance: (3, 4, 0) gives (0.084, 0.112, 0).
            var goal = home + (way.Length() > 1 ? Vector3.Normalize(way with { Z = 0 }) * EyesReach : Vector3.Zero);
            // The cap at 1 keeps a long frame from throwing the pupil past its goal.
            pupil.Position = Vector3.Lerp(pupil.Position, goal, MathF.Min(1, 8 * Time.Delta));
        }
        blinkTime = moods.IsResting ? blinkTime - Time.Delta : MathF.Max(blinkTime, 1); // none begins halfway after a laugh
        var blinks = blinkTime < BlinkSeconds && moods.IsResting;
        if (blinks != Parts.Part("lids").Active)
            Parts.Part("lids").Active = blinks;
        if (blinkTime < 0)
            blinkTime = BlinkEvery;
        Laugh();
    }

    private static void Say(string sound) => AudioController.TryPlaySound(SoundClip.Find($"sounds/characters/{sound}"));

    private void Laugh()
    {
        calm += Time.Delta;
        // The state before the update is kept, so the mood and the sound come once when a laugh
        // begins and not in every step.
        var wasLaughing = touched > LaughAfter;
        // While Tickle keeps calm below 0.4 this counts up and wraps at 3.6 seconds: 0.6 without a
        // laugh, 3 with one, and again. A longer break sets it to 0, which ends a laugh.
        touched = calm < CalmAfter ? (touched + Time.Delta) % (LaughAfter + LaughSeconds) : 0;
        var isLaughing = touched > LaughAfter;
        if (isLaughing && !wasLaughing)
        {
            moods.Show(Ticklish, LaughSeconds);
            Say(Session.Random.Pick(["Giggle", "Giggle-2", "Giggle-3", "Tickled"]));
        }
        else if (wasLaughing && !isLaughing)
        {
            moods.Rest();
        }
        // Without a laugh the cheeks and ears are left to the tweens of RaiseCheeks and
        // TwitchEars. The step in which laugh reaches 0 still gets past here and puts the parts
        // back.
        if (!isLaughing && laugh <= 0)
            return;
        laugh = Math.Clamp(laugh + (isLaughing ? Time.Delta : -Time.Delta) / 0.15f, 0, 1);
        Parts.X = LaughShake * laugh * MathF.Sin(touched * LaughsASecond * MathF.Tau);
        Parts.Part("cheeks").Position = cheeksHome + new Vector3(0, 0.34f * laugh, 0);
        Parts.Part("ear-left").Angle = 9 * laugh;
        Parts.Part("ear-right").Angle = -9 * laugh;
    }

    private void BeGlad(float seconds)
    {
        moods.Show(Glad, seconds);
        RaiseCheeks(0.3f, seconds);
        TwitchEars(4);
    }

    private void RaiseCheeks(float by, float seconds)
    {
        var cheeks = Parts.Part("cheeks");
        // Both goals are counted from cheeksHome, so a call during an earlier raise cannot push
        // the cheeks higher and higher.
        Motion.Sequence(cheeks.MoveTo(cheeksHome + new Vector3(0, by, 0), 0.08f, Ease.OutQuad), Motion.Pause(seconds), cheeks.MoveTo(cheeksHome, 0.2f, Ease.InOutSine)).Play(ref cheeksTween);
    }

    private void TwitchEars(float angle)
    {
        // A second twitch is dropped while one runs. The left ear's tween stands for both, as they
        // start together and last equally long.
        if (earsTween.IsRunning)
            return;
        earsTween = Parts.Part("ear-left").PunchAngles(new(0, 0, angle), 0.5f, 4).Play();
        Parts.Part("ear-right").PunchAngles(new(0, 0, -angle), 0.5f, 4).Play();
    }
}
