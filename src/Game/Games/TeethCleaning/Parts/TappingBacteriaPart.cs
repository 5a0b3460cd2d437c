namespace Activities.TeethCleaning;

/// <summary>Germs are tapped away, and some come back.</summary>
public sealed class TappingBacteriaPart : TeethCleaningPartBase
{
    private const int MaxAdditionalMonsters = 3;
    private const float ChanceToSpawnOnTap = 0.3f;
    private const float LightWidth = 2.7f;

    private Bacteria[] bacteriaList = [];
    private int spawnedMonstersCount;

    protected override IEnumerable<Sprite> LaterPictures => Enumerable.Range(1, 6).SelectMany(Bacteria.Pictures);

    protected override IEnumerator<Wait?> Clean()
    {
        bacteriaList = [.. MouthPlaces.PickGerms(Level).Select((place, i) => Bacteria.Add(Mouth.Node, 1 + i % 6, place.At, place.Scale))];
        yield return Wait.Seconds(0.1f);
        Face.Startle();
        foreach (var germ in bacteriaList)
        {
            germ.OnPoked += Face.BeGlad;
            germ.OnPoked += LightGerms;
            germ.OnTap += LetComeBack;
            germ.Show(Session.Random.Range(0, 0.3f));
        }
        LightGerms();
        yield return Wait.Until(() => !Array.Exists(bacteriaList, static germ => germ.IsAlive || germ.Node.Scale.X > 0));
        Chore = null;
        Face.Enjoy();
        yield return Wait.Seconds(0.8f);
    }

    protected override void OnStep()
    {
        if (!InProgress || bacteriaList.Length == 0)
            return;
        var next = Array.Find(bacteriaList, static germ => germ.IsInteractive)?.Node;
        if (Chore?.Thing != next)
            Chore = next == null ? null : new(next);
        Face.Watched = next;
    }

    private void LetComeBack(Bacteria germ)
    {
        if (spawnedMonstersCount >= MaxAdditionalMonsters || Session.Random.NextSingle() > ChanceToSpawnOnTap)
            return;
        spawnedMonstersCount++;
        germ.Show(0.2f);
    }

    private void LightGerms() => LightRest([.. bacteriaList.Where(static germ => germ.IsAlive).Select(static germ => germ.Node)], LightWidth, Bacteria.Order, hasRing: false);
}
