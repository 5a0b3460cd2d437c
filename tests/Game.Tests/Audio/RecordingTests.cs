/*
 * Goes through the names in the game's enums and asks the datasets for the matching recordings.
 * What is missing shows in two ways: as a null or empty result, or as a message in the session's
 * log book, which has to be empty at the end of each test.
 */
using Activities;
using Audio;

namespace Wumbles.Game.Tests;

/// <summary>Whatever a game can ask for has been recorded.</summary>
public sealed class RecordingTests : GameTest
{
    [Fact]
    public void EveryWordIsRecorded()
    {
        Ask<ColorSingleVoiceOversDataset, ColorName>();
        Ask<ColorSentenceVoiceOversDataset, ColorName>();
        Ask<ColoredShapeVoiceOversDataset, ColorName>();
        Ask<IngredientVoiceOversDataset, IngredientName>();
        Ask<LetterAlphabetVoiceOversDataset, LetterName>();
        Ask<AlphabetWordVoiceOversDataset, AlphabetWordName>();
        Ask<LetterPhoneticsVoiceOverDataset, LetterName>();
        Ask<LetterPhoneticsWordVoiceOverDataset, LetterName>();
        Ask<MazeCharacterVoiceOversDataset, MazeThemeName>();
        Ask<NumberSingleVoiceOversDataset, NumberName>();
        Ask<NumberSentenceVoiceOversDataset, NumberName>();
        Ask<SymbolVoiceOverDataset, SymbolName>();
        Ask<TeethCleaningToolsVoiceOversDataset, ToolType>();
        Assert.Empty(Complaints);
    }

    [Fact]
    public void EverySharedSoundIsRecorded()
    {
        // The clips returned are not looked at; the log book alone tells whether one was missing.
        var sounds = new GenericSoundsDataset();
        foreach (var name in Enum.GetValues<GenericSoundName>())
            sounds.GetGenericSoundClip(name);
        Assert.Empty(Complaints);
    }

    [Fact]
    public void EveryActivityIntroducesItself()
    {
        // The query is lazy: the data is only created when the next line goes through it. The log
        // book must therefore be read after that, or it would be empty for want of any request.
        var silent = Enum.GetValues<ActivityName>().Where(name => name != ActivityName.None && new BaseNarratorData(name).ActivityIntroductionClips.Count == 0);
        Assert.Empty(silent);
        Assert.Empty(Complaints);
    }

    /// <summary>
    /// Reads the log book anew at each use, and counts entries of whatever kind as complaints.
    /// </summary>
    private IEnumerable<string> Complaints => Session.LogBook.Latest.Select(entry => entry.Message);

    /// <summary>
    /// Asks for a clip for each name of the enum. "None" is left out by its text, because the type
    /// parameter offers no such member to compare with.
    /// </summary>
    private static void Ask<TDataset, TName>() where TDataset : AbstractVoiceOversDataset, new() where TName : struct, Enum
    {
        var dataset = new TDataset();
        foreach (var name in Enum.GetValues<TName>().Where(name => name.ToString() != "None"))
            Assert.NotNull(dataset.TryGetVoiceOverData(name)?.GetRandomVoiceOverClip());
    }
}
