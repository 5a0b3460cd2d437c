/*
 * Checks the services around the game and their helpers: the root component, logging, switches,
 * file access, the executor for the main thread, and the reading of numbers, versions, dates and
 * languages. Tests that need a game start a session on a temporary folder, and where something has
 * to be remembered they start a second one on it. File and value calls answer through callbacks,
 * so those tests collect the answers in a list and wait until enough have come. The helpers for
 * versions and languages are called without a session.
 */
namespace Wumbles.Game.Tests.Sdk;

public sealed class ServicesTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("wumbles-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private Session Start() => new(new() { DataFolder = folder });

    [Fact]
    public void OnlyTheFirstRootRunsAndSavesAtTheEnd()
    {
        using (var session = Start())
        {
            var root = session.Scene.Add("Services").Add(new Nobiworks());
            session.Step();
            // The second root has to destroy its own node and leave the first as the instance.
            var copy = session.Scene.Add("Copy").Add(new Nobiworks());
            session.StepFor(10);
            Assert.Same(root, Nobiworks.instance);
            Assert.True(copy.Node.IsDestroyed);
            // If the copy ran as well, the time would be counted twice and come to about 20.
            Assert.Equal(10, SavedData.total_play_time, 0.1);
            // Nothing saves this by hand. It reaches the file only because the end of the session
            // saves.
            SavedData.SetInt("last moment", 1);
        }
        var saved = SavedDataText.Read(File.ReadAllText(Path.Combine(folder, "saved_data.json")));
        Assert.Equal(("1", "10"), (saved["last moment"], saved["total_play_time"]));
    }

    /// <summary>A full disk or a locked folder is no reason not to play.</summary>
    [Fact]
    public void WithoutAPlaceToSaveTheGameStillRuns()
    {
        var file = Path.Combine(folder, "file");
        File.WriteAllText(file, "");
        // The parent of this folder is a file, so the folder can't be created and each write to it
        // fails.
        using var session = new Session(new() { DataFolder = Path.Combine(file, "data") });
        SdkServices.Start(session);
        session.Step();
        SavedData.SetInt("level", 7);
        var heard = new List<string>();
        // Reads from within the answer to the write, so the value is surely set by then. It has to
        // come from memory, as there is no place on disk.
        NobiTools.instance!.SetValueAsync("account", "ann", _ => NobiTools.instance.GetValueAsync("account", heard.Add));
        session.WaitFor(() => heard.Count > 0);
        Assert.Equal(["ann"], heard);
        Assert.Equal((7, AppConfig.STATE_LOADED), (SavedData.GetInt("level"), AppConfig.state));
    }

    /// <summary>
    /// A missing or damaged file leaves messages of the combined kind on. The readable one turns
    /// them off but still lets warnings through.
    /// </summary>
    [Theory]
    [InlineData("""{"selectedlogType":6}""", false)]
    [InlineData("damaged", true)]
    [InlineData(null, true)]
    public void SomeKindsOfMessagesMayBeUnwanted(string? config, bool wantsInfo)
    {
        if (config != null)
            File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "config")).FullName, "LogConfig.json"), config);
        using var session = new Session(new() { DataFolder = folder, ContentFolder = folder });
        Assert.Equal(wantsInfo, NobiLogger.LogConfig.IsLogTypeEnabled(LogConfig.LogType.Info | LogConfig.LogType.Error));
        Assert.True(NobiLogger.LogConfig.IsLogTypeEnabled(LogConfig.LogType.Warning));
        NobiLogger.LogFormat(LogConfig.LogType.Warning, "{0} of {1}", 1.5, "three");
        Assert.Equal(new LogEntry(LogType.Warning, "1.5 of three"), session.LogBook.Latest.Last());
    }

    [Fact]
    public void SwitchesRememberAndTellRealChangesOnly()
    {
        using (Start())
        {
            var music = IndicatorManager.GetController(IndicatorType.Music);
            var told = new List<bool>();
            music.OnValueChanged += told.Add;
            music.Value = false;
            // The value is false already, so nobody is told a second time.
            music.Value = false;
            Assert.Equal([false], told);
            // Enabled isn't the state of the switch. Nobody has set vibration, so it is false
            // there while the value is true. Music, once set to false, has Enabled true in the
            // next run.
            Assert.Equal((false, true), (IndicatorManager.GetController(IndicatorType.Vibration).Enabled, IndicatorManager.GetController(IndicatorType.Vibration).Value));
        }
        using (Start())
        {
            var music = IndicatorManager.GetController(IndicatorType.Music);
            Assert.Equal((true, false), (music.Enabled, music.Value));
        }
    }

    [Fact]
    public void FilesAreWrittenAndReadInOrder()
    {
        using var session = Start();
        var path = Path.Combine(folder, "notes.txt");
        var heard = new List<string>();
        // Asked before the file is written, so it has to report a missing file. Calls for one path
        // run in the order in which they were made, and the last read therefore finds both parts
        // of the text.
        FileWrapper.ReadFileAsync(path, (code, text) => heard.Add($"{code} {text}"));
        FileWrapper.WriteFileAsync(path, "one", code => heard.Add($"{code}"));
        FileWrapper.AppendFileAsync(path, ", two", code => heard.Add($"{code}"));
        FileWrapper.ReadFileAsync(path, (code, text) => heard.Add($"{code} {text}"));
        // The text isn't JSON, so the callback gets null, which shows as an empty line in the
        // list.
        FileWrapper.Deserialize<SavedDataParserPairs>(path, pairs => heard.Add($"{pairs}"));
        // Fails because its parent is a file. Its place among the answers isn't fixed, so the
        // check of the order leaves out lines that begin with "e".
        FileWrapper.WriteFileAsync(Path.Combine(path, "below a file"), "", code => heard.Add($"elsewhere {code}"));
        session.WaitFor(() => heard.Count >= 6);
        Assert.Equal(["FileNotFound ", "Success", "Success", "Success one, two", ""], heard.Where(line => !line.StartsWith('e')));
        Assert.Contains("elsewhere Error", heard);
        Assert.DoesNotContain(session.LogBook.Latest, entry => entry.Type == LogType.Error);
    }

    /// <summary>Whoever saves a type of their own for the first time has to list it, and can't guess that.</summary>
    [Fact]
    public void WhatHasNoJsonSaysWhatToDo()
    {
        using var session = Start();
        var path = Path.Combine(folder, "drawing.json");
        var heard = new List<string>();
        // Stands for any type that isn't listed for JSON. Writing answers Error and leaves no file
        // behind, and reading gives null.
        FileWrapper.Serialize(path, new Version(1, 2), code => heard.Add($"{code}"));
        FileWrapper.Deserialize<Version>(path, version => heard.Add($"{version}"));
        session.WaitFor(() => heard.Count == 2);
        Assert.Equal(["Error", ""], heard);
        Assert.False(File.Exists(path));
        Assert.Contains("System.Version can't be written as JSON or read from it. List it in SdkJsonTypes.", session.LogBook.Latest.Select(entry => entry.Message));
    }

    [Fact]
    public void ActionsOfOtherThreadsRunInTheNextStep()
    {
        using var session = Start();
        var order = new List<int>();
        var thread = new Thread(() =>
        {
            // The inner action is queued while the outer one runs. It goes behind those already
            // waiting but still runs in the same step, hence 2 before 3. The action that throws in
            // between doesn't stop the others.
            MainThreadExecutor.Instance.Execute(() => MainThreadExecutor.Instance.Execute(() => order.Add(3)));
            MainThreadExecutor.Instance.Execute(() => throw new InvalidOperationException("only this one"));
            MainThreadExecutor.Instance.Execute(() => order.Add(2));
        });
        thread.Start();
        thread.Join();
        // The thread has ended by now, yet nothing has run: actions wait for a step of the
        // session.
        Assert.Empty(order);
        session.Step();
        Assert.Equal([2, 3], order);
    }

    /// <summary>
    /// When both signs occur, the last one is the decimal sign and the other only groups digits, so
    /// "1.234,5" and "1,234.5" are the same number. Text that is no number gives the default of 7.
    /// </summary>
    [Theory]
    [InlineData("1,5", 1.5)]
    [InlineData("1.5", 1.5)]
    [InlineData("1.234,5", 1234.5)]
    [InlineData("1,234.5", 1234.5)]
    [InlineData("abc", 7)]
    public void NumbersOfAllCulturesRead(string text, double expected)
    {
        using var session = Start();
        Assert.Equal(expected, MathUtils.ParseDouble(text, 7));
    }

    /// <summary>
    /// Each part has three digits in the code: 2.10.5 is 2 * 1000000 + 10 * 1000 + 5 = 2010005. A
    /// version with only two parts gives 0, and a plain number is taken as a code already.
    /// </summary>
    [Theory]
    [InlineData("2.10.5", 2010005, "2_10_5")]
    [InlineData("1.2", 0, "0_0_0")]
    [InlineData("3000001", 3000001, "3_0_1")]
    public void VersionsBecomeNumbers(string version, int code, string text)
    {
        Assert.Equal(code, SystemUtils.ConvertVersionStringToCode(version));
        Assert.Equal(text, SystemUtils.ConvertVersionCodeToString(code));
    }

    [Theory]
    [InlineData("2024-11-03", "2024-03-11")] // read the wrong way round
    [InlineData("2024-03-20", "2024-03-20")]
    [InlineData("2024-12-25", "2000-01-01")]
    public void DatesFarAheadHadDayAndMonthSwapped(string read, string expected)
    {
        using var session = Start();
        // Today is 15 March 2024. 3 November is far ahead, so it is read as 11 March. 20 March is
        // near enough to stay. 25 December is far ahead too, but there is no month 25 to swap
        // with, so the default comes back.
        session.Clock.Calendar = () => new(2024, 3, 15, 12, 0, 0, TimeSpan.Zero);
        Assert.Equal(DateTime.Parse(expected, null), SystemUtils.GetValidatedDate(DateTime.Parse(read, null), new(2000, 1, 1)));
    }

    /// <summary>What one game has learned from a German date must not turn the dates of the next one around.</summary>
    [Fact]
    public void EachGameReadsDatesForItself()
    {
        var before = Read("13.02.24");
        // The result doesn't matter, only what reading a German month name might leave behind for
        // the next session.
        Read("13. Februar 2024");
        Assert.Equal(before, Read("13.02.24"));

        DateTime Read(string text)
        {
            // A session for each text, because what has been learned about dates may last no
            // longer than one.
            using var session = Start();
            return SystemUtils.DateTimeParse(text, default);
        }
    }

    /// <summary>
    /// Norwegian Bokmål is mapped to the code "no". Chinese and Maltese stand for languages without
    /// texts, and a culture without a region is accepted as well.
    /// </summary>
    [Theory]
    [InlineData("nb-NO", "no")]
    [InlineData("zh-Hans", "en")]
    [InlineData("lt-LT", "lt")]
    [InlineData("mt", "en")]
    public void LanguagesWithoutTextsAreEnglish(string culture, string expected) =>
        Assert.Equal(expected, SystemUtils.GetLanguageISOCode(new(culture)));
}
