namespace Activities.JumpAndSpell;

/// <summary>The way of a caught letter: in front of everything, to its place on the board.</summary>
public sealed class LetterFlight : Component
{
    private const int CanvasOrder = 12; // over the board and the buttons, below the helping hand
    private const float LetterMoveDurationSeconds = 0.6f;
    private const float LargestOnTheWay = 1.5f;
    private const float BowWidth = 2.2f;

    private readonly ParticleTemplate burst = Effects.Stars with { Effect = Effects.Stars.Effect with { Burst = 10 } };
    private Node? letterOnItsWay;

    public required LettersBoard Board { get; init; }

    /// <summary>Where the letter is in the world, while one is on its way.</summary>
    public Vector3? Place => letterOnItsWay?.Position;

    public static LetterFlight Add(Node scene, LettersBoard board) =>
        WorldOnScreen.Add(scene, "Flight", CanvasOrder).Add(new LetterFlight { Board = board });

    /// <summary>Behind a letter that flies.</summary>
    public static ParticleEffect Trail => Effects.Stars.Effect with { Loops = true, Rate = 26, Burst = 0, Speed = (0.3f, 1) };

    public void MoveLetterToTargetPosition(Node letter, Action onArrived)
    {
        letterOnItsWay = letter;
        ParticlesPlayer.PlayParticlesSimple(burst, letter.WorldPosition);
        AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/CollectSound"), volume: 0.25f); // its name may still be heard
        var from = letter.WorldPosition;
        letter.SetParent(Node, keepWorld: false);
        letter.Position = from;
        var trail = letter.Add("Trail").Add(new ParticleSystem { Effect = Trail });
        trail.Node.Index = 0;
        Motion.Of(LetterMoveDurationSeconds, Ease.OutSine, t =>
        {
            var (to, size) = Board.GetCurrentHintedSlotWorldPosition();
            letter.Position = Vector3.Lerp(from, to, t) + new Vector3(BowWidth * 4 * t * (1 - t), 0, 0);
            letter.Scale = new(Maths.Lerp(1, size, t) + (LargestOnTheWay - Maths.Lerp(1, size, 0.5f)) * 4 * t * (1 - t));
        }, letter).Play(() =>
        {
            ParticlesPlayer.PlayParticlesSimple(burst, letter.WorldPosition, Node);
            letter.Destroy();
            letterOnItsWay = null;
            onArrived();
        });
    }
}
