/*
 * Runs the tapping of germs until all are gone. Clean places them, connects their events and shows
 * them; a poke gladdens the face and renews the lights, and a germ that has shrunk away may bring
 * one back through LetComeBack. OnStep keeps the chore and the Wumble's gaze on the first germ
 * that can be tapped, and now and then lets one swell.
 */
namespace Activities.TeethCleaning;

/// <summary>Germs are tapped away, and some come back.</summary>
public sealed class TappingBacteriaPart : TeethCleaningPartBase
{
    private const int MaxAdditionalMonsters = 3;
    private const float ChanceToSpawnOnTap = 0.3f;
    private const float MinAppearDuration = 0.1f;
    private const float MaxAppearDuration = 0.3f;
    private const float MaxAppearDelay = 0.2f;
    private const float MinHintTimer = 0.4f;
    private const float MaxHintTimer = 1.5f;
    private const float LightWidth = 2.7f;

    private Bacteria[] bacteriaList = [];
    private int spawnedMonstersCount;
    private float monsterHintTimer = MaxHintTimer;

    protected override IEnumerable<Sprite> LaterPictures => Enumerable.Range(1, 6).SelectMany(Bacteria.Pictures);

    protected override IEnumerator<Wait?> Clean()
    {
        // The six kinds take turns: the germ at index 5 is kind 6, and the one at 6 is kind 1
        // again.
        bacteriaList = [.. MouthPlaces.PickGerms(Level).Select((place, i) => Bacteria.Add(Mouth.Node, 1 + i % 6, place.At, place.Scale))];
        yield return Wait.Seconds(0.1f);
        Face.Startle();
        foreach (var germ in bacteriaList)
        {
            germ.OnPoked += Face.BeGlad;
            germ.OnPoked += LightGerms;
            germ.OnPoked += Hint.NoteProgress;
            germ.OnTap += LetComeBack;
            Appear(germ);
        }
        LightGerms();
        // Must follow the calls of Appear, as a germ that was never shown counts as gone. One that
        // comes back is alive from the call of Show and keeps this waiting.
        yield return Wait.Until(() => !Array.Exists(bacteriaList, static germ => !germ.IsGone));
        Chore = null;
        Face.Enjoy();
        yield return Wait.Seconds(0.8f);
    }

    protected override void OnStep()
    {
        if (!InProgress || bacteriaList.Length == 0)
            return;
        var next = Array.Find(bacteriaList, static germ => germ.IsInteractive)?.Node;
        // A new chore only when the germ changes, not at every step.
        if (Chore?.Thing != next)
            Chore = next == null ? null : new(next);
        Face.Watched = next;
        // The time runs only while a germ can be tapped, so the pick in HintAtGerm has at least
        // one to choose from.
        if (next != null && (monsterHintTimer -= Time.Delta) <= 0)
            HintAtGerm();
    }

    private void Appear(Bacteria germ) => germ.Show(Session.Random.Range(MinAppearDuration, MaxAppearDuration), Session.Random.Range(0, MaxAppearDelay));

    /// <summary>Now and then one of them swells.</summary>
    private void HintAtGerm()
    {
        monsterHintTimer = Session.Random.Range(MinHintTimer, MaxHintTimer);
        Session.Random.Pick(Array.FindAll(bacteriaList, static germ => germ.IsInteractive)).PlayHint();
    }

    private void LetComeBack(Bacteria tapped)
    {
        // At most 3 come back in the whole part, each with a chance of about 3 in 10 after a tap.
        if (spawnedMonstersCount >= MaxAdditionalMonsters || Session.Random.NextSingle() > ChanceToSpawnOnTap)
            return;
        spawnedMonstersCount++;
        // The tapped germ has shrunk to nothing by now, so there is at least one to pick; it may
        // be this one or another that went before.
        Appear(Session.Random.Pick(Array.FindAll(bacteriaList, static germ => germ.IsGone)));
    }

    /// <summary>
    /// Goes by IsAlive, not IsInteractive, so germs that are still growing are lit as well.
    /// </summary>
    private void LightGerms() => LightRest([.. bacteriaList.Where(static germ => germ.IsAlive).Select(static germ => germ.Node)], LightWidth, Bacteria.Order, hasRing: false);
}
