using System.Collections.Concurrent;
using System.Globalization;
using SkiaSharp;
using Wumbles.Desktop;

namespace Wumbles.Playground;

/// <summary>Lets a robot play the cards, and puts what it saw onto one sheet for each: the way there, a mistake, and how it ended.</summary>
internal sealed class Tour
{
    private const int Columns = 3;
    private const float PictureHeight = 360;
    private const float SecondsBeforeTouch = 2.5f;
    private const float MomentAfterMistake = 0.5f;

    private static readonly (string Name, Vector2 Size)[] screens = [("wide", new(1280, 720)), ("4x3", new(1024, 768)), ("ultrawide", new(2560, 1080))];
    private static readonly float[] pausesAfterEnd = [0.3f, 2.2f, 4.5f];

    private readonly Session session;
    private readonly Func<Session, float, SKBitmap> paint;
    private readonly int mostMoments; // on the way; then every second one goes
    private readonly FlashSearch? flashes;
    private float scale;
    private readonly List<SKBitmap> moments = [];
    private SKBitmap? mistake;
    private float mistakeAt = float.PositiveInfinity;
    private float pause = 1.5f;
    private float next;

    private Tour(Session session, Func<Session, float, SKBitmap> paint, Vector2 window, Options options)
    {
        this.session = session;
        this.paint = paint;
        mostMoments = options.Moments;
        flashes = options.Flashes ? new(session, paint) : null;
        session.ScreenChanged += Fit; // an upright game turns it
        Fit();

        void Fit()
        {
            var perPixel = MathF.Min(window.X / session.Screen.Width, window.Y / session.Screen.Height);
            session.Screen.Margin = (window / perPixel - session.Screen.Size) / 2;
            scale = PictureHeight / session.Screen.WindowSize.Y;
        }
    }

    public static int Run(Scenes scenes, string folder, Options options)
    {
        Directory.CreateDirectory(folder);
        using var window = OpenWindow();
        var games = Task.Run(() => Play(scenes, folder, options, window == null ? PngPainter.Paint : window.Paint));
        window?.Serve(games);
        return games.GetAwaiter().GetResult();
    }

    private static HiddenWindow? OpenWindow()
    {
        try
        {
            return new();
        }
        catch (PlatformNotSupportedException exception)
        {
            Console.Error.WriteLine($"The sheets lack all that shaders paint, such as mud, icing and half of a rainbow. {exception.Message}");
            return null;
        }
    }

    private static int Play(Scenes scenes, string folder, Options options, Func<Session, float, SKBitmap> paint)
    {
        var cards = options.Scene is { } one ? [one] : Scenes.Cards();
        var faults = 0;
        var shapes = options is { Against: null, Flashes: false } ? screens : screens[..1];
        int[] seeds = options.Against is { } other ? [options.Seed, other] : [options.Seed];
        var visits = cards.SelectMany(_ => shapes, static (card, screen) => (card, screen));
        // Unlimited, ever more games would begin while others wait for their pictures.
        var limit = new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount };
        Parallel.ForEach(Partitioner.Create(visits, EnumerablePartitionerOptions.NoBuffering), limit, visit =>
        {
            var games = new List<SKBitmap>[seeds.Length];
            for (var i = 0; i < seeds.Length; i++)
            {
                using var session = new Session(new() { Seed = seeds[i] });
                scenes.Open(session, visit.card, options.Level);
                var tour = new Tour(session, paint, visit.screen.Size, options);
                games[i] = tour.moments;
                var fault = tour.Play();
                if (tour.flashes is { Found.Count: > 0 } flashes)
                {
                    Console.WriteLine($"{visit.card}: flashes at {string.Join(", ", flashes.Moments.Select(static moment => moment.ToString("0.000", CultureInfo.InvariantCulture)))}");
                    Save(Path.Combine(folder, $"{visit.card}-flashes.png"), flashes.Found, Columns);
                }
                if (fault == null)
                    continue;
                Console.WriteLine($"{visit.card}: {fault}");
                Interlocked.Increment(ref faults);
            }
            var file = Path.Combine(folder, $"{visit.card}-{visit.screen.Name}.png");
            if (games is [var one])
                Save(file, one, Columns);
            else
                Save(file, [.. games[0].Zip(games[1], static (left, right) => (SKBitmap[])[left, right]).SelectMany(static pair => pair)], games.Length);
            Console.WriteLine(file);
        });
        return faults == 0 ? 0 : 1;
    }

    private string? Play()
    {
        if (!session.StepUntil(() => session.Scene.IsAwake && session.Scene.GetBelow<IReachesEnd>() != null, 10))
            return "It didn't open, or nothing in it has an end.";
        Watch(SecondsBeforeTouch);
        var robot = new Robot(session, session.Options.Seed, Step) { TouchesToMistake = 4 };
        robot.Erred += () => mistakeAt = MathF.Min(mistakeAt, (float)session.Clock.UnscaledNow + MomentAfterMistake);
        var fault = robot.Play();
        if (mistake != null)
            moments.Add(mistake);
        foreach (var pause in pausesAfterEnd)
        {
            Watch(pause);
            moments.Add(paint(session, scale));
        }
        return fault;
    }

    private void Watch(float seconds)
    {
        for (var left = seconds * Clock.StepsPerSecond; left > 0; left--)
            Watch();
    }

    private void Watch()
    {
        session.Step();
        flashes?.Look();
    }

    private void Step()
    {
        Watch();
        var now = (float)session.Clock.UnscaledNow;
        if (mistake == null && now >= mistakeAt)
            mistake = paint(session, scale);
        if (now < next)
            return;
        moments.Add(paint(session, scale));
        if (moments.Count == mostMoments)
        {
            for (var i = mostMoments - 1; i > 0; i -= 2)
            {
                moments[i].Dispose();
                moments.RemoveAt(i);
            }
            pause *= 2;
        }
        next = now + pause;
    }

    private static void Save(string file, List<SKBitmap> moments, int columns)
    {
        const int Gap = 6;
        if (moments.Count == 0)
            return;
        var (width, height) = (moments[0].Width + Gap, moments[0].Height + Gap);
        using var sheet = new SKBitmap(columns * width, (moments.Count + columns - 1) / columns * height);
        using (var canvas = new SKCanvas(sheet))
        {
            for (var i = 0; i < moments.Count; i++)
            {
                canvas.DrawBitmap(moments[i], new SKPoint(i % columns * width, i / columns * height), SKSamplingOptions.Default);
                moments[i].Dispose();
            }
        }
        using var data = sheet.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }
}
