using System.Diagnostics.CodeAnalysis;
using Cutscenes;

namespace Activities.JumpAndSpell;

/// <summary>The name bursts out above the animal, can be read for a moment and flies off. Then the animal slips away.</summary>
public sealed class JumperCutsceneIntroObject : JumperCutsceneObjectBase
{
    private const float AnimalSize = 0.8f;
    private const float LetterSize = 165;
    private const float LetterDelay = 0.12f;
    private const float ReadSeconds = 1.2f; // then the first line has been said, also for a short name
    private const float GoSeconds = 0.3f;
    private const float LetterStep = 1.9f;
    private const float NameWidth = 8.6f;
    private const float RoomForLetter = 1.9f; // those of long names are smaller, so that none hides another
    private const float AboveHead = 7.5f; // also while it jumps
    private const float NameHeight = 8.5f;

    private static readonly Vector3 onGround = new(2, -3.6f, 0);

    private readonly List<Node> letters = [];

    [SetsRequiredMembers]
    public JumperCutsceneIntroObject(Node film, AnimalData animal, JumperThemeData theme, IReadOnlyList<LetterData> name) : base(film, animal, theme, theme.PlatformSprites[0])
    {
        Type = CutsceneType.Intro;
        DisableOnInit = false; // it sits there while the child is greeted
        AnimalVisualTransform.Position = onGround;
        AnimalVisualTransform.Scale = new(AnimalSize);
        foreach (var character in name)
        {
            var letter = film.Add(character.name, onGround + new Vector3(0, AboveHead, 0)); // not the animal's: it goes sooner than they do
            letter.Add(LetterLabels.Make(character.name, LetterSize, theme.LettersColor, Order + 3));
            letter.Scale = Vector3.Zero;
            letters.Add(letter);
        }
        CutsceneStartClip = new("Intro", Motion.Sequence(
        [
            Motion.Call(CutsceneCallbacks.PlayNarratorSound),
            Motion.Call(Jump),
            .. letters.SelectMany((_, i) => new[] { Motion.Call(() => BurstOut(i)), Motion.Pause(LetterDelay) }),
            Motion.Pause(ReadSeconds),
            .. letters.SelectMany(letter => new[] { Motion.Call(() => FlyOff(letter)), Motion.Pause(LetterDelay / 2) }),
            AnimalVisualTransform.ScaleTo(0, GoSeconds, Ease.InBack),
            Motion.Pause(0.1f),
            Motion.Call(CutsceneCallbacks.PlayNarratorSound),
            Motion.Call(CutsceneCallbacks.BeginGameplay),
            Motion.Pause(0.1f),
        ]));
    }

    public override Vector3 Attraction => letters.Find(static letter => letter.Exists())?.WorldPosition ?? base.Attraction;

    /// <summary>From letter to letter, above its head.</summary>
    private float Step => MathF.Min(LetterStep, NameWidth / (letters.Count - 1));

    private void BurstOut(int index)
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/CollectSound"), volume: 0.5f, pitch: 1 + 0.06f * index);
        Motion.Together(
            letters[index].ScaleTo(MathF.Min(1, Step / RoomForLetter), 0.25f, Ease.OutBack),
            letters[index].MoveTo(PlaceAbove(index), 0.5f, Ease.OutSine),
            letters[index].TurnTo(Session.Random.Range(-12f, 12f), 0.5f, Ease.OutSine)).Play();
    }

    private static void FlyOff(Node letter)
    {
        letter.Add("Trail").Add(new ParticleSystem { Effect = LetterFlight.Trail, Order = Order + 2 });
        letter.MoveTo(letter.Position + new Vector3((letter.X - onGround.X) * 0.5f, 13, 0), 0.7f, Ease.InSine).Play(letter.Destroy);
    }

    /// <summary>In an arc, by turns lower and higher, so that long names fit too.</summary>
    private Vector3 PlaceAbove(int index)
    {
        var x = (index - (letters.Count - 1) / 2f) * Step;
        return new(x, onGround.Y + NameHeight - 0.07f * x * x + index % 2 * 1.2f, 0);
    }
}
