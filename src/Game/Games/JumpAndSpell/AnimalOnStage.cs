using Utility;
using Wumbles;
using Wumbles.Characters;

namespace Activities.JumpAndSpell;

/// <summary>The animal whose name is spelled: its letters fly away from it, and in the end it comes back for them.</summary>
public sealed class AnimalOnStage : Component
{
    private const float LetterDelay = 0.12f;
    private const float Height = 5.6f;
    private const int Order = 20;

    private readonly List<Node> letters = [];

    public required JumperAnimalWorldSpineController Animal { get; init; }

    public required Node Light { get; init; }

    public static AnimalOnStage Add(Node scene, AnimalName name, Sprite platform, string word, Color color)
    {
        var node = scene.Add("Animal", new(0.6f, -2.4f, 0));
        var light = node.Add("Light", new(0, 2, 0));
        light.Add(new SpriteRenderer { Sprite = Art.Particles.Sunburst, Order = Order - 2, Alpha = 0.6f });
        light.Scale = Vector3.Zero;
        var ground = node.Add("Platform", new(0, 0.2f, 0));
        ground.Add(new SpriteRenderer { Sprite = platform with { Pivot = new(0.5f, 1 - 46 / 170f) }, Order = Order - 1 });
        ground.Scale = new(2);
        var animal = node.AddJumperAnimal("Figure", name.ToString(), new(0, 0.15f, 0), Height, Order);
        var stage = node.Add(new AnimalOnStage { Animal = animal, Light = light });
        for (var i = 0; i < word.Length; i++)
        {
            var letter = node.Add($"{word[i]}", new(0, 2.5f, 0));
            letter.Add(LetterLabels.Make($"{word[i]}", 170, color, Order + 2));
            letter.Scale = Vector3.Zero;
            stage.letters.Add(letter);
        }
        return stage;
    }

    /// <summary>All letters fly up and off, then the animal slips away.</summary>
    public IEnumerator<Wait?> ScatterLetters()
    {
        for (var i = 0; i < letters.Count; i++)
        {
            var letter = letters[i];
            var way = new Vector3((i - (letters.Count - 1) / 2f) * 1.5f, 3.6f + i % 2 * 1.4f, 0);
            Motion.Together(
                letter.ScaleTo(1, 0.25f, Ease.OutBack),
                letter.MoveTo(letter.Position + way, 0.5f, Ease.OutSine),
                letter.TurnTo(Session.Random.Range(-18f, 18f), 0.5f, Ease.OutSine)).Play();
            yield return Wait.Seconds(LetterDelay);
        }
        yield return Wait.Seconds(0.9f);
        foreach (var letter in letters)
        {
            letter.MoveTo(letter.Position + new Vector3(letter.X * 0.5f, 14, 0), 0.7f, Ease.InSine).Play(letter.Destroy);
            yield return Wait.Seconds(LetterDelay / 2);
        }
        Node.ScaleTo(0, 0.5f, Ease.InBack).Play();
        yield return Wait.Seconds(0.6f);
    }

    public void ComeBack()
    {
        Node.ScaleTo(1, 0.7f, Ease.OutBack).Play();
        Light.ScaleTo(1.1f, 0.9f, Ease.OutBack).Play();
        Light.TurnTo(-360, 24, Ease.Linear).Loop();
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Node.WorldPosition + new Vector3(0, 3, 0));
        Animal.PlayAnimation(JumperAnimalSpineAnimationName.Jump, loop: false, () => Animal.PlayAnimation(JumperAnimalSpineAnimationName.IdleOn, loop: true));
    }
}
