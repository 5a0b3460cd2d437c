using Audio;

namespace Activities.VadoZurez;

/// <summary>An empty outline that comes alive when all its parts are in place.</summary>
public sealed class MazeCharacter : Component
{
    private const float FeetY = -3.6f;
    private const float MiddleAboveFeet = 2.92f;
    private const float TitleY = 3.3f;
    private const float TitleAbove = 2.5f;
    private const int OutlineOrder = 10;
    private const int PartsOrder = 20;
    private const int TitleOrder = 90;

    private readonly List<MazeCharacterPart> parts = [];

    public required Node Alive { get; init; }

    public required Label Title { get; init; }

    public IReadOnlyList<MazeCharacterPart> Parts => parts;

    public static MazeCharacter Add(Node stage, MazeCharacterDrawings drawings, Color titleColor)
    {
        var node = stage.Add("Character", new(0, FeetY + MiddleAboveFeet, 0));
        var outlines = node.Add("Outline").AddParts(drawings.Outline, OutlineOrder);
        var alive = node.Add("Alive").AddParts(drawings.Alive, PartsOrder);
        alive.Active = false;
        var title = stage.Add("Title", new(0, TitleY + TitleAbove, 0));
        var label = title.Add(new Label { Text = drawings.Title, Size = 130, Weight = 180, Color = titleColor, OutlineColor = Color.White, Order = TitleOrder });
        title.Active = false;
        var character = node.Add(new MazeCharacter { Alive = alive, Title = label });
        foreach (var (i, outline) in outlines.Children.Index())
            character.parts.Add(MazeCharacterPart.Add(outline, PartsOrder + i));
        return character;
    }

    /// <summary>All parts squeeze together, then it opens its eyes and moves as only it does.</summary>
    public void ComeAlive()
    {
        foreach (var part in parts)
            part.Node.Active = false;
        Alive.Active = true;
        Motion.Sequence(
            Alive.ScaleTo(0.94f, 0.2f, Ease.OutQuad),
            Alive.ScaleTo(1.08f, 0.2f, Ease.OutBack),
            Alive.ScaleTo(1, 0.2f, Ease.InOutSine),
            Alive.HopTo(() => Node.WorldPosition, 0.8f, 0.5f, Ease.Linear)).Play();
        foreach (var (i, part) in Alive.Children.Index())
            CharacterMoves.Begin(part, i);
        AudioController.TryPlaySound(SoundClip.Find("sounds/VadoZurez/CelebrationSound"));
        Title.Node.Active = true;
        Title.Node.MoveYTo(TitleY, 0.5f, Ease.OutBack).Play();
        Title.Node.ScaleTo(1.06f, 0.4f, Ease.InOutSine).Loop(Cycle.Yoyo);
    }
}
