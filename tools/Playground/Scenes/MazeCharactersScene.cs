using Activities.VadoZurez;

namespace Wumbles.Playground;

/// <summary>Whoever is put together after a maze, alive, all on one sheet.</summary>
internal static class MazeCharactersScene
{
    private const float Scale = 0.5f;

    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera());
        foreach (var (column, theme) in MazeThemesDataset.All.ThemesData.Index())
        {
            foreach (var (row, data) in theme.MazeCharactersData.Index())
            {
                var character = scene.Add($"{data.MazeCharacterName}", new((column - 2) * 3.7f, (1 - row) * 3.5f, 0)).AddParts(data.Alive);
                character.Scale = new(Scale);
                foreach (var (i, part) in character.Children.Index())
                    CharacterMoves.Begin(part, i);
            }
        }
    }
}
