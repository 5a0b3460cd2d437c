namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>Wheels and paint lie flat on the car, and pop out there.</summary>
public sealed class FlatDressupItem(string line, AudioPlayerFunctionality sfxOnAppear, params IReadOnlyList<Node> pieces) : DressupItem(line, sfxOnAppear, pieces)
{
    protected override Motion Come(Node piece, Vector3 place, Vector3 size, Motion land)
    {
        (piece.Position, piece.Scale) = (place, size * 0.3f);
        return Motion.Sequence(piece.ScaleTo(size * 1.15f, ComeSeconds, Ease.OutSine), land, piece.ScaleTo(size, 0.3f, Ease.OutBack));
    }
}
