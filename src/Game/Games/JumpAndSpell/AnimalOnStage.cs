/*
 * Builds the animal with its platform, light, perch and hidden letters, and plays its two scenes.
 * Add creates everything under one node, so moving or scaling that node carries all of it along.
 * ScatterLetters is a coroutine that shows the word, sends the letters off and shrinks the node to
 * nothing; ComeBack is meant to follow it, as it grows the node again from that size. The letter
 * list keeps its entries after their nodes are destroyed, so readers must check that a letter
 * still exists.
 */
namespace Activities.JumpAndSpell;

/// <summary>The animal whose name is spelled: its letters fly away from it, and in the end it comes back for them.</summary>
public sealed class AnimalOnStage : Component
{
    private const float LetterDelay = 0.12f;
    private const float LetterSize = 165;
    private const float Height = 5.6f;
    private const float PlatformSize = 2;
    private const float PerchSize = 0.95f;
    private const float SizeWhenBack = 1.12f;
    /// <summary>
    /// The layers are counted from here: light 18, platforms 19, animal 20, trails 21, letters 22.
    /// </summary>
    private const int Order = 20;

    private static readonly Vector3 onGround = new(0.9f, -4.3f, 0);
    private static readonly Vector3 inMiddle = new(1.25f, -0.9f, 0);

    private readonly List<Node> letters = [];

    public required JumperAnimalWorldSpineController Animal { get; init; }

    public required Node Light { get; init; }

    /// <summary>Where the Wumble stands beside it at the end.</summary>
    public required Node Perch { get; init; }

    /// <summary>The letter that the Wumble looks after.</summary>
    public Vector3 Attraction => letters.Find(letter => letter.Exists())?.WorldPosition ?? Node.WorldPosition + new Vector3(0, Height / 2, 0);

    /// <summary>
    /// Needs at least two platform sprites: the first goes under the animal, the second under the
    /// perch.
    /// </summary>
    public static AnimalOnStage Add(Node scene, AnimalName name, IReadOnlyList<Sprite> platforms, string word, Color color)
    {
        var node = scene.Add("Animal", onGround);
        var light = node.Add("Light", new(0, 2.6f, 0));
        light.Add(new SpriteRenderer { Sprite = Art.Particles.Sunburst, Order = Order - 2, Alpha = 0.6f });
        light.Scale = Vector3.Zero;
        AddPlatform("Platform", platforms[0], new(0, 0.2f, 0), PlatformSize);
        var perch = AddPlatform("Perch", platforms[1], new(-4.4f, 0.3f, 0), PerchSize);
        // Stays hidden until ComeBack turns it on.
        perch.Active = false;
        var animal = node.AddJumperAnimal("Figure", name.ToString(), new(0, 0.15f, 0), Height, Order);
        var stage = node.Add(new AnimalOnStage { Animal = animal, Light = light, Perch = perch });
        foreach (var character in word)
        {
            // Letters wait at the middle of the animal's height with scale zero, so they seem to
            // burst out of it. A word may repeat a character; the list, not the node's name, tells
            // them apart.
            var letter = node.Add($"{character}", new(0, Height / 2, 0));
            letter.Add(LetterLabels.Make($"{character}", LetterSize, color, Order + 2));
            letter.Scale = Vector3.Zero;
            stage.letters.Add(letter);
        }
        return stage;

        Node AddPlatform(string part, Sprite sprite, Vector3 at, float size)
        {
            var platform = node.Add(part, at);
            platform.Add(new SpriteRenderer { Sprite = sprite with { Pivot = WorldPlatform.Pivot }, Order = Order - 1 });
            platform.Scale = new(size);
            return platform;
        }
    }

    /// <summary>The name bursts out above the animal, can be read for a moment and flies off. Then the animal slips away.</summary>
    public IEnumerator<Wait?> ScatterLetters()
    {
        Jump();
        for (var i = 0; i < letters.Count; i++)
        {
            var letter = letters[i];
            // Each letter sounds a little higher than the one before: the first at pitch 1, the
            // fifth at 1.24.
            AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/CollectSound"), volume: 0.5f, pitch: 1 + 0.06f * i);
            Motion.Together(
                letter.ScaleTo(1, 0.25f, Ease.OutBack),
                letter.MoveTo(PlaceAbove(i), 0.5f, Ease.OutSine),
                letter.TurnTo(Session.Random.Range(-12f, 12f), 0.5f, Ease.OutSine)).Play();
            // Shorter than the 0.5 seconds a letter travels, so several are on their way at once.
            yield return Wait.Seconds(LetterDelay);
        }
        yield return Wait.Seconds(0.9f);
        foreach (var letter in letters)
        {
            letter.Add("Trail").Add(new ParticleSystem { Effect = WorldPlatform.Trail, Order = Order + 1 });
            // Half of its own X is added, so letters fan outwards: one at -2 leaves towards -3. It
            // is destroyed on arrival, and its trail, being a child, goes with it.
            letter.MoveTo(letter.Position + new Vector3(letter.X * 0.5f, 14, 0), 0.7f, Ease.InSine).Play(letter.Destroy);
            yield return Wait.Seconds(LetterDelay / 2);
        }
        Node.ScaleTo(0, 0.5f, Ease.InBack).Play();
        // Outlasts the shrinking by 0.1 seconds, so the node has reached zero when the coroutine
        // ends.
        yield return Wait.Seconds(0.6f);
    }

    public void ComeBack()
    {
        // The node is moved before it grows and before the confetti reads its world position, so
        // both happen at the new place.
        Node.Position = inMiddle;
        Perch.Active = true;
        Node.ScaleTo(SizeWhenBack, 0.7f, Ease.OutBack).Play();
        Light.ScaleTo(1.1f, 0.9f, Ease.OutBack).Play();
        Light.TurnTo(-360, 24, Ease.Linear).Loop();
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Node.WorldPosition + new Vector3(0, 3, 0));
        Jump();
    }

    /// <summary>
    /// The idle loop starts from the callback of the jump, which itself plays only once.
    /// </summary>
    private void Jump() =>
        Animal.PlayAnimation(JumperAnimalSpineAnimationName.Jump, loop: false, () => Animal.PlayAnimation(JumperAnimalSpineAnimationName.IdleOn, loop: true));

    /// <summary>In an arc, by turns lower and higher, so that long names fit too.</summary>
    private Vector3 PlaceAbove(int index)
    {
        var fromMiddle = index - (letters.Count - 1) / 2f;
        // Five letters stand 1.9 apart, nine only 1.075, which keeps the row within 8.6. For a
        // single letter the float division by zero gives infinity, Min picks 1.9, and the letter
        // lands in the middle.
        var x = fromMiddle * MathF.Min(1.9f, 8.6f / (letters.Count - 1));
        // Letters are placed relative to the animal's node, so its own X is taken off to centre
        // the word on zero rather than on the animal. Of five letters, the first gets x -3.8 and
        // height 6.69, the second x -1.9 and height 8.65.
        return new(x - onGround.X, 7.7f - 0.07f * x * x + index % 2 * 1.2f, 0);
    }
}
