using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Wumbles.Workshop;

namespace Wumbles.Game.Tests.Sdk;

/// <summary>Nothing about a child leaves the computer unless a grown-up has said yes.</summary>
public sealed partial class ConnectionTests : GameTest
{
    /// <summary>The only files that may open a connection, a browser or another program.</summary>
    private static readonly string[] doors = ["Web.cs", "NobiURLHandler.cs", "Request.cs", "LinuxLinkEntry.cs"]; // the last two stay on this computer

    [Fact]
    public void FourMinutesOfPlayTellNobody()
    {
        const string Configuration = "https://localhost:1"; // nobody listens there, and it says nothing about a child
        var asked = new ConcurrentBag<Uri>();
        Web.Requested += asked.Add;
        SdkSettings.Current = SdkSettings.Current with
        {
            ConfigHost1 = Configuration,
            AnalyticsHost = "https://localhost:2",
            EventCollection = "https://localhost:3",
            AccountHost = "https://localhost:4",
            LegalPagesHost = "https://localhost:5",
            SnapshotHost = "https://localhost:6",
        };
        Start.Game(Session, withLogo: false);
        while (Session.Clock.Now < 240)
        {
            new Robot(Session).Play(60);
            Session.StepFor(5);
        }
        Web.Requested -= asked.Add;
        Assert.DoesNotContain(asked, static address => address is { Host: "localhost", Port: > 1 and < 7 });
    }

    [Fact]
    public void ThereIsNoOtherDoor() => Assert.Empty(
        from file in Directory.EnumerateFiles(Path.Combine(Project.Root, "src"), "*.cs", SearchOption.AllDirectories)
        where !doors.Contains(Path.GetFileName(file)) && WaysOut().IsMatch(File.ReadAllText(file))
        select file);

    [GeneratedRegex(@"new HttpClient|SocketsHttpHandler|HttpClientHandler|TcpClient|UdpClient|new Socket\(|WebSocket|WebRequest|Process\.Start|Dns\.")]
    private static partial Regex WaysOut();
}
