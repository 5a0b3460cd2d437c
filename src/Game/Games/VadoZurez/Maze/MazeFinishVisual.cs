namespace Activities.VadoZurez;

/// <summary>The plate at the end of the maze, and on it who waits to be put together.</summary>
public sealed class MazeFinishVisual : Component
{
    private const float PulsateDurationSeconds = 0.3f;
    private const float PulsateScaleMultiplier = 1.15f;
    private const float CharacterScale = 0.33f;
    private const float TouchRadius = 1.8f;
    private const int Order = -8;

    private static readonly Vector3 standing = new(0, 0.82f, 0);

    private Tween finishCharacterTween;

    public required Node FinishCharacter { get; init; }

    public static MazeFinishVisual Add(Node scene, Vector3 place)
    {
        var node = scene.Add("Finish", place);
        return node.Add(new MazeFinishVisual { FinishCharacter = node.Add("Character", standing) });
    }

    /// <summary>Pale and asleep: it gets its colours when it is built.</summary>
    public void SetVisuals(DrawingName finishTile, MazeCharacterData character)
    {
        Node.Add(new SpriteRenderer { Sprite = finishTile, Order = Order });
        FinishCharacter.Add(new SpriteRenderer { Sprite = character.Edge, Order = Order + 1 });
        FinishCharacter.Add("Asleep").Add(new SpriteRenderer { Sprite = character.MazeCharacterSprite, Order = Order + 2 });
        FinishCharacter.Scale = new(CharacterScale);
    }

    /// <summary>The plate, or who lies on it.</summary>
    public bool IsUnder(Vector2 finger) => Vector2.Distance(finger, FinishCharacter.WorldPosition.XY()) < TouchRadius;

    /// <summary>All of its parts have come.</summary>
    public void AnimateCharacter()
    {
        finishCharacterTween.Stop();
        FinishCharacter.Scale = new(CharacterScale);
        finishCharacterTween = FinishCharacter.ScaleTo(CharacterScale * PulsateScaleMultiplier, PulsateDurationSeconds, Ease.OutSine).Loop(Cycle.Yoyo);
        PlayFinishParticles();
    }

    public void DisableVisuals()
    {
        finishCharacterTween.Stop();
        Node.Active = false;
    }

    private void PlayFinishParticles() => ParticlesPlayer.PlayParticlesSimple(Effects.Stars, FinishCharacter.WorldPosition);
}
