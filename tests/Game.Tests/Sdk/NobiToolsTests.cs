/*
 * Checks NobiTools inside a running session: stored values, encryption, the device id, install
 * referrers and the records made of them, and beside it the watchdog for a game that stands still.
 * Start puts the component into a scene and steps once, after which the tests reach it through the
 * static instance. Asynchronous calls answer through callbacks that fill a list, and WaitFor runs
 * until enough of them have come. All data lies in a temporary folder for each test, so a second
 * session on it shows what was kept.
 */
namespace Wumbles.Game.Tests.Sdk;

public sealed class NobiToolsTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("wumbles-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private Session Start()
    {
        var session = new Session(new() { DataFolder = folder });
        session.Scene.Add("Tools").Add(new NobiTools());
        session.Step();
        return session;
    }

    [Fact]
    public void ValuesAreKeptInOrderAndUnreadable()
    {
        using (var session = Start())
        {
            var heard = new List<string>();
            NobiTools.instance!.GetValueAsync("account", heard.Add, "nobody");
            NobiTools.instance.SetValueAsync("account", "ann@example.org", ok => heard.Add($"{ok}"));
            NobiTools.instance.GetValueAsync("account", heard.Add, "nobody");
            // No callback here, so only three answers are waited for.
            NobiTools.instance.SetValueAsync("other", "");
            session.WaitFor(() => heard.Count == 3);
            Assert.Equal(["nobody", "True", "ann@example.org"], heard);
        }
        // Read after the session has ended, so that its last writes are included. Neither the
        // value nor the name of its key may be legible in any file, subfolders included.
        Assert.DoesNotContain(Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Select(File.ReadAllText),
            text => text.Contains("ann@", StringComparison.Ordinal) || text.Contains("account", StringComparison.Ordinal));
        using (var session = Start())
        {
            SavedData.Clear(); // forgets the children, not the account
            var heard = new List<string>();
            NobiTools.instance!.GetValueAsync("account", heard.Add);
            // The read before this still hears the old value and the one after it the default,
            // because the calls take effect in the order in which they are made.
            NobiTools.instance.RemoveValue("account");
            NobiTools.instance.GetValueAsync("account", heard.Add, "nobody");
            session.WaitFor(() => heard.Count == 2);
            Assert.Equal(["ann@example.org", "nobody"], heard);
        }
    }

    [Fact]
    public void ProtectedTextsSurviveAddressesAndDamage()
    {
        const string Secret = "ann+bob@example.org, Grüße";
        var cipher = new AES("password", "salt salt", "0123456789abcdef");
        // A plus that has become a space, as happens when a web address is decoded, must not keep
        // the text from being decrypted.
        Assert.Equal(Secret, cipher.Decrypt(cipher.Encrypt(Secret).Replace('+', ' ')));
        var other = new AES("other", "other", "fedcba9876543210");
        // The password, salt and vector given with a call replace those of the constructor, so two
        // differently built ciphers produce the same bytes.
        Assert.Equal(cipher.EncryptToBytes(Secret), other.EncryptToBytes(Secret, "password", "salt salt", "0123456789abcdef"));
        Assert.Equal(Secret, other.Decrypt(cipher.EncryptToBytes(Secret), "password", "salt salt", "0123456789abcdef"));

        using var session = Start();
        string Run(Task<string> task)
        {
            // The tools hand out tasks that haven't been started. Without this line, Result would
            // wait forever.
            task.Start();
            return task.Result;
        }
        var tools = NobiTools.instance!;
        Assert.Equal(Secret, Run(tools.DecryptAsync(Run(tools.EncryptAsync(Secret)), "nobody")));
        Assert.Equal("nobody", Run(tools.DecryptAsync("not protected", "nobody")));
    }

    [Fact]
    public void APlatformThatNeverAnswersHoldsNobodyUp()
    {
        using var session = new Session(new() { DataFolder = folder });
        // The function given to the desktop bridge ignores what it is asked, so no answer ever
        // comes from the platform.
        session.Scene.Add("Tools").Add(new NobiTools { Bridge = static _ => new NobiToolsDesktop(static _ => { }) });
        session.Step();
        var heard = new List<string>();
        NobiTools.instance!.SetValueAsync("account", "ann", ok => heard.Add($"{ok}"));
        NobiTools.instance.GetValueAsync("account", heard.Add, "nobody");
        session.WaitFor(() =>
        {
            // The answers come only as game time passes, so each look at the condition moves the
            // clock on by a second. A write then reports False and a read gives its default.
            session.StepFor(1);
            return heard.Count == 2;
        }, "answers");
        Assert.Equal(["False", "nobody"], heard);
    }

    [Fact]
    public void TheDeviceKeepsItsIdAndAlwaysAnswers()
    {
        var ids = new List<string>();
        var referers = new List<InstallRefererData>();
        for (var run = 0; run < 2; run++)
        {
            using var session = Start();
            NobiTools.onReceivedDeviceAppSetId += ids.Add;
            NobiTools.onReceivedInstallReferer += referers.Add;
            NobiTools.instance!.RequestDeviceId();
            NobiTools.instance.RequestInstallReferer();
            session.Step();
        }
        // One for each run. The events are static, so a handler left over from the first run would
        // hear the second one too and make it three.
        Assert.Equal(2, referers.Count);
        Assert.Equal(32, ids[0].Length);
        Assert.Equal(ids[0], ids[1]);
    }

    /// <summary>
    /// In the second case the part without an equals sign, the empty part between the two
    /// ampersands and the unknown key are passed over, %20 becomes a space, and fields that weren't
    /// named stay empty.
    /// </summary>
    [Theory]
    [InlineData("utm_source=store&utm_medium=organic", """{"name":"","medium":"organic","source":"store"}""")]
    [InlineData("junk&&utm_campaign=spring%20sale&other=1", """{"name":"spring sale","medium":"","source":""}""")]
    public void ReferersAreReadAndKept(string referrer, string expected)
    {
        using var session = Start();
        NobiTools.instance!.OnReceiveNativeEvent(SdkJson.Write(new NobiToolsEventData("receivedInstallReferer", referrer)));
        Assert.Equal(expected, SavedData.GetJSON("install_referrer_json"));
    }

    /// <summary>
    /// The source is split at its semicolons: "x;12;7;2" gives the id x, version 12, test 7 and
    /// variant 2. Parts that are missing count as 0, and writing the record gives the source back
    /// unsplit.
    /// </summary>
    [Theory]
    [InlineData("x;12;7;2", "x", 12, 7, 2)]
    [InlineData("x", "x", 0, 0, 0)]
    public void InstallRecordsNameTheirSource(string source, string bundleId, int version, int test, int variant)
    {
        var data = SdkJson.Read<InstallTrackerData>($$"""{"source":"{{source}}","timestamp":5}""")!;
        Assert.Equal((bundleId, version, test, variant), (data.SourceBundleId, data.SourceVersion, data.SourceABTestId, data.SourceABTestVariantId));
        Assert.Equal($$"""{"source":"{{source}}","referrer":"","keyword":"","target":"","timestamp":5}""", data.ToJson());
    }

    /// <summary>Both ways to a value lead to the same place.</summary>
    [Fact]
    public void AValueThatIsSetAtOnceIsReadLater()
    {
        using var session = Start();
        var tools = NobiTools.instance!;
#pragma warning disable CS0618 // for those who can wait for the cipher
        tools.SetValue("account", "ann@example.org");
        Assert.Equal("ann@example.org", tools.GetValue("account", "nobody"));
        Assert.Equal("nobody", tools.GetValue("other", "nobody"));
#pragma warning restore CS0618
        var heard = "";
        tools.GetValueAsync("account", value => heard = value);
        session.WaitFor(() => heard.Length > 0);
        Assert.Equal("ann@example.org", heard);
    }

    [Fact]
    public void AGameThatStandsStillIsReportedOnceUnlessItRests()
    {
        using var session = new Session();
        var reports = 0;
        using var watchdog = new Watchdog(session, 100_000, _ => reports++);
        void LookFor(int looks)
        {
            for (var i = 0; i < looks; i++)
                watchdog.Look();
        }
        session.Step();
        LookFor(199);
        session.Step();
        // Twice 199 looks with a step between them give no report, because the step starts the
        // count again. The next 100 make 299 in a row, which gives one report and not one for each
        // further look.
        LookFor(199);
        Assert.Equal(0, reports);
        LookFor(100);
        Assert.Equal(1, reports);
        session.Step();
        session.Pause(true);
        // More looks than were enough for a report before, but a paused game is expected to stand
        // still.
        LookFor(300);
        Assert.Equal(1, reports);
    }
}
