/*
 * Checks how narration requests are spoken, answered, stopped and forgotten, and how a narrator's
 * data is read from script files. Requests go through the static NarrationRequests, while the
 * narrator is a component in the session's scene, so a test first adds one and then steps the
 * session to let time pass. Answers are callbacks that write their name into one shared list,
 * whose content and order the tests compare. The clips are silences of known length, from which
 * the expected times follow.
 */
using Audio;

namespace Wumbles.Game.Tests;

public sealed class NarratorTests : IDisposable
{
    /// <summary>
    /// A new, empty folder for each test, as xUnit creates the class anew for each. No recordings
    /// or scripts are found there but those that a test writes.
    /// </summary>
    private readonly DirectoryInfo content = Directory.CreateTempSubdirectory("wumbles-voice-");
    private readonly Session session;
    private readonly List<string> answers = [];

    public NarratorTests() => session = new Session(new() { ContentFolder = content.FullName });

    public void Dispose()
    {
        // The session goes first, as it works on the folder that is deleted next.
        session.Dispose();
        content.Delete(true);
    }

    /// <summary>
    /// Adds a narrator and steps once before it gets its data. Praise lasts one second, the
    /// introduction and the only part two seconds each, and there is no negative clip. Without data
    /// the narrator is in the scene but is never initialized, which is a case of its own.
    /// </summary>
    private NarratorPlayer AddNarrator(bool withData = true)
    {
        AudioController.Add(session.Kept);
        var narrator = session.Scene.Add("Narrator").Add(new NarratorPlayer());
        session.Step();
        if (withData)
        {
            narrator.Initialize(new BaseNarratorData
            {
                PositiveFeedbackClips = [SoundClip.Silence("praise", 1)],
                NegativeFeedbackClips = [],
                ActivityIntroductionClips = [SoundClip.Silence("introduction", 2)],
                PartsIntroductions = [new(SoundClip.Silence("part", 2))],
            });
        }
        return narrator;
    }

    [Fact]
    public void AllElseIsQuieterWhileSomebodySpeaks()
    {
        AddNarrator();
        var mixer = session.Get<SoundMixer>();
        var (effects, voices) = (mixer.Group(nameof(AudioMixerGroupName.SFX)), mixer.Group(nameof(AudioMixerGroupName.Narrator)));
        var usual = effects.Volume;
        // The part lasts two seconds: after half a second the effects must be turned down to at
        // most 60 percent of their usual volume, and after 3.5 seconds they must be back at
        // exactly that.
        NarrationRequests.AnnouncePart(0);
        session.StepFor(0.5f);
        Assert.InRange(effects.Volume, 0.1f, usual * 0.6f);
        Assert.Equal(1, voices.Volume);
        session.StepFor(3);
        Assert.Equal(usual, effects.Volume);
    }

    /// <summary>
    /// Makes a callback that only notes its name, so a request answered twice leaves two entries
    /// and one that is dropped leaves none.
    /// </summary>
    private Action Answer(string name) => () => answers.Add(name);

    /// <summary>
    /// One entry for each way to ask, with the callback left open so that the test can pass its
    /// own. Some ask on purpose for what does not exist: part 7 where there is only part 0, a null
    /// clip, feedback without a clip, or the tool None.
    /// </summary>
    public static TheoryData<string, Action<Action>> Requests => new()
    {
        { "activity", done => NarrationRequests.AnnounceActivity(done) },
        { "part", done => NarrationRequests.AnnouncePart(0, done) },
        { "unknown part", done => NarrationRequests.AnnouncePart(7, done) },
        { "praise", done => NarrationRequests.GivePositiveFeedback(onComplete: done) },
        { "comfort without a line", done => NarrationRequests.GiveNegativeFeedback(onComplete: done) },
        { "narration", done => NarrationRequests.RequestNarration(SoundClip.Silence("line", 1), onComplete: done) },
        { "missing narration", done => NarrationRequests.RequestNarration(null, onComplete: done) },
        { "delayed narration", done => NarrationRequests.RequestDelayedNarration(SoundClip.Silence("line", 1), false, 0.5f, done) },
        { "tool", done => NarrationRequests.AnnounceTeethCleaningTool(ToolType.Floss, onComplete: done) },
        { "unspeakable tool", done => NarrationRequests.AnnounceTeethCleaningTool(ToolType.None, onComplete: done) },
        { "coloured shape", done => NarrationRequests.AnnounceColoredShape(ColorName.Red, onComplete: done) },
        { "ingredients", done => NarrationRequests.AnnounceIngredient(IngredientName.TomatoRed, true, true, 0.2f, done) },
        { "number", done => NarrationRequests.AnnounceNumberSingle(NumberName.Seven, onComplete: done) },
        { "number in a sentence", done => NarrationRequests.AnnounceNumberSentence(NumberName.Seven, true, 0.5f, done) },
        { "colour", done => NarrationRequests.AnnounceColorSingle(ColorName.Blue, onComplete: done) },
        { "letter", done => NarrationRequests.AnnounceLetterAlphabet(LetterName.B, onComplete: done) },
        { "word", done => NarrationRequests.AnnounceLetterAlphabetWord(AlphabetWordName.Bee, onComplete: done) },
        { "phonetics", done => NarrationRequests.AnnounceLetterPhonetics(LetterName.B, pitch: 0.9f, onComplete: done) },
        { "phonetics word", done => NarrationRequests.AnnounceLetterPhoneticsWord(LetterName.B, onComplete: done) },
        { "maze character", done => NarrationRequests.AnnounceMazeCharacter(MazeThemeName.Robots, true, onComplete: done) },
        { "symbol", done => NarrationRequests.AnnounceSymbol(SymbolName.Plus, onComplete: done) },
    };

    [Theory]
    [MemberData(nameof(Requests))]
    public void EveryRequestIsAnsweredOnceWhateverIsMissing(string name, Action<Action> request)
    {
        // Each request runs three times: with no narrator, with one that has no data, and with one
        // that has. The list is not cleared in between, so an answer that comes late or twice
        // spoils a later comparison.
        request(Answer("nobody there"));
        session.StepFor(1);
        Assert.Equal(["nobody there"], answers);

        AddNarrator(withData: false);
        request(Answer("without data"));
        session.StepFor(5);
        Assert.Equal(["nobody there", "without data"], answers);

        // The narrator without data has to be gone before the next is added, or two would be there
        // to answer.
        session.Find<NarratorPlayer>()!.Node.DestroyNow();
        AddNarrator();
        request(Answer(name));
        session.StepFor(5);
        Assert.Equal(["nobody there", "without data", name], answers);
    }

    [Fact]
    public void SentencesComeBeforeWords()
    {
        var narrator = AddNarrator();
        // The part takes two seconds and keeps its place. The word and the praise that come after
        // it do not interrupt it, yet both are answered before it ends.
        NarrationRequests.AnnouncePart(0, Answer("part"));
        NarrationRequests.AnnounceNumberSingle(NumberName.One, onComplete: Answer("word"));
        NarrationRequests.GivePositiveFeedback(onComplete: Answer("praise"));
        Assert.True(narrator.IsPlayingNarration);
        // At 1.9 seconds the part still plays; 0.2 seconds later, at 2.1, it is over and its own
        // answer comes last.
        session.StepFor(1.9f);
        Assert.True(narrator.IsPlayingNarration);
        Assert.Equal(["word", "praise"], answers); // at the pace at which they would have been said
        session.StepFor(0.2f);
        Assert.False(narrator.IsPlayingNarration);
        Assert.Equal(["word", "praise", "part"], answers);
    }

    [Fact]
    public void ANewWordReplacesTheLastAndAnswersForBoth()
    {
        AddNarrator();
        // The first word's answer asks for another: it must not cut off the second.
        NarrationRequests.AnnounceNumberSingle(NumberName.One, onComplete: Answer("one"));
        session.StepFor(0.3f);
        NarrationRequests.AnnounceNumberSingle(NumberName.Seventeen, onComplete: Answer("seventeen"));
        // This is 1.1 seconds after the first word was asked for, and still nobody is answered:
        // the replaced word's answer waits for the word that took its place. Then both come, in
        // the order of asking.
        session.StepFor(0.8f);
        Assert.Empty(answers);
        session.StepFor(1);
        Assert.Equal(["one", "seventeen"], answers);
    }

    [Fact]
    public void AStopEndsOnlyItsOwnKindAndNobodyIsCalled()
    {
        AddNarrator();
        NarrationRequests.AnnouncePart(0, Answer("part"));
        NarrationRequests.AnnounceNumberSingle(NumberName.One, true, 0.5f, Answer("word"));
        // Ends the word but not the part, which goes on to its end and is answered. The word's
        // callback is dropped, not called early.
        NarrationRequests.StopCurrentVoiceOver();
        session.StepFor(3);
        Assert.Equal(["part"], answers);
        NarrationRequests.AnnouncePart(0, Answer("second"));
        // This one ends the part too, so "second" never appears in the list.
        NarrationRequests.StopAllSoundsForSceneLoad();
        session.StepFor(3);
        Assert.Equal(["part"], answers);
    }

    /// <summary>The first answer leaves the game: the second one must not go on with it.</summary>
    [Fact]
    public void AStopWithinAnAnswerTakesTheOtherAnswersWithIt()
    {
        AddNarrator();
        // Two callbacks joined into one: it notes "one" and then stops all sounds. As the second
        // word replaces the first, both answers fall due together, and the stop comes between
        // them.
        NarrationRequests.AnnounceNumberSingle(NumberName.One, onComplete: Answer("one") + NarrationRequests.StopAllSoundsForSceneLoad);
        session.StepFor(0.3f);
        NarrationRequests.AnnounceNumberSingle(NumberName.Seventeen, onComplete: Answer("seventeen"));
        session.StepFor(3);
        Assert.Equal(["one"], answers);
    }

    [Fact]
    public void AnActivityIntroducesItselfOnce()
    {
        var narrator = AddNarrator();
        NarrationRequests.AnnounceActivity();
        session.StepFor(3);
        // The introduction was heard during the three seconds before, so this request is answered
        // at once, without a single step of the session.
        NarrationRequests.AnnounceActivity(Answer("again"));
        Assert.Equal(["again"], answers);
        // With this off, the introduction plays again although it has been heard.
        narrator.PlayIntroductionOnce = false;
        NarrationRequests.AnnounceActivity();
        Assert.True(narrator.IsPlayingNarration);
    }

    /// <summary>
    /// Part 0 has a clip of its own, which is repeated. Part 1 has none in the data, so the
    /// activity's introduction takes its place.
    /// </summary>
    [Theory]
    [InlineData(0, "part")]
    [InlineData(1, "introduction")]
    public void WhoPlaysOnIsRemindedOfTheTaskThatWasToldInAnEarlierRound(int part, string expected)
    {
        var narrator = AddNarrator();
        narrator.Part = part;
        // Twenty seconds pass without a reminder while the help is not shown. Once it is, a tenth
        // of a second is enough, so the time before it counts.
        session.StepFor(20);
        Assert.Empty(AudioController.Sounds); // a show, in which there is nothing to do
        session.Get<NarratorPlayer.Help>().IsShown = true;
        session.StepFor(0.1f);
        Assert.Equal([expected], AudioController.Sounds.Select(sound => sound.Clip!.Name));
    }

    [Fact]
    public void WhoHasWonIsRemindedOfNothing()
    {
        // Reminders are ended before the help is shown, so the same twenty seconds that would
        // bring one must stay silent.
        AddNarrator().EndReminders();
        session.Get<NarratorPlayer.Help>().IsShown = true;
        session.StepFor(20);
        Assert.Empty(AudioController.Sounds);
    }

    [Fact]
    public void TheScriptFillsTheNarratorsData()
    {
        // Each line holds a key, a tab and the text. Keys with a number at the end, such as
        // Positive-1 and Positive-2, are variants of one line.
        Write("Feedback", "Positive-1\tWell done!", "Positive-2\tHooray!", "Negative-1\tTry again.");
        Write("Activities/Tracing", "Introduction\tLet's draw!", "Introduction-2\tCome and draw!", "Negative\tFollow the line.");
        Write("Activities/Tracing_Letters", "Part1\tNow the second letter.");
        var data = new BaseNarratorData(ActivityName.Tracing_Letters);
        // The activity has no praise of its own, so both lines come from the Feedback folder.
        Assert.Equal(2, data.PositiveFeedbackClips.Count);
        Assert.Equal("Follow the line.", Assert.Single(data.NegativeFeedbackClips).Text); // its own comes first
        // Twenty calls must meet both variants of the introduction, which shows that the choice
        // varies.
        Assert.Equal(2, Enumerable.Range(0, 20).Select(_ => BaseNarratorData.Line(ActivityName.Tracing_Letters, "Introduction")).Distinct().Count());
        Assert.Equal(["Let's draw!", "Come and draw!"], data.ActivityIntroductionClips.Select(clip => clip.Text)); // shared by all variants
        // The script names only Part1, which has index 1. Part 0 stays in the list with no clips,
        // so that the index still matches the part; index 2 lies beyond the list and is refused.
        Assert.Equal([0, 1], data.PartsIntroductions.Select(part => part.PartIntroductionClips.Count));
        Assert.False(data.TryGetPartIntroductionClips(2, out _));

        // Writes a script into the session's content folder, so it has to run before the data that
        // reads it is created.
        void Write(string folder, params string[] lines) =>
            File.WriteAllLines(Path.Combine(content.CreateSubdirectory($"voice/{folder}").FullName, "lines.tsv"), lines);
    }

    [Fact]
    public void WhatAnOldSceneAskedForIsForgotten()
    {
        AddNarrator();
        NarrationRequests.AnnouncePart(0, Answer("old"));
        // The new scene takes the place of the one with the narrator while the part is still being
        // spoken, and the part's answer must not reach it. The word is answered there although no
        // narrator was added.
        session.Open("Next", _ => { });
        session.Step();
        NarrationRequests.AnnounceNumberSingle(NumberName.One, onComplete: Answer("new"));
        session.StepFor(3);
        Assert.Equal(["new"], answers);
    }
}
