using System.Diagnostics;
using Raylib_cs;
using SkiaSharp;

namespace Wumbles.Desktop;

/// <summary>Shows a running game, steps it sixty times a second and feeds it mouse and keyboard.</summary>
public sealed class GameWindow : IDisposable
{
    /// <summary>
    /// What a scene did not announce, such as the sparks of an effect, is mostly made within this time, and then appears
    /// at once rather than a picture later.
    /// </summary>
    private static readonly TimeSpan ShortWait = TimeSpan.FromMilliseconds(8);

    /// <summary>A new scene puts everything in its place within so many steps. They are taken at once, before it is seen.</summary>
    private const int SettleSteps = 4;

    /// <summary>Another window may have lain over this one, and not every desktop keeps what was below.</summary>
    private static readonly TimeSpan LongestUnshown = TimeSpan.FromSeconds(1);

    /// <summary>A software renderer hears of the window's new size a few pictures later, and then drops what was painted until now.</summary>
    private static readonly TimeSpan SizeIsKnown = TimeSpan.FromSeconds(0.3);

    private readonly Session session;
    private readonly PictureLoader pictures;
    private readonly WindowInput input;
    private readonly Painter painter;
    private readonly Loudspeaker loudspeaker;
    private readonly FullScreen fullScreen = new();
    private readonly Beat beat = new();
    private readonly Housekeeper housekeeper;
    private DrawList shown = new();
    private DrawList next = new();
    private readonly DrawChanges changes;
    private bool isShownStale = true;
    private long sizedAt;
    private bool isStill;
    private long shownAt;
    private bool isHidden;
    private volatile bool isCalled;
    private int unsettledSteps;
    private bool isPreparing;
    private Viewport view;

    public GameWindow(Session session)
        : this(session, 1280, 720) => FitScreen();

    /// <param name="width">Also where the screen is smaller.</param>
    /// <param name="height">Also where the screen is lower.</param>
    public GameWindow(Session session, int width, int height)
    {
        using var screen = new ScreenCheck();
        NativeMemory.GiveBackEarly();
        Warmup.Start();
        this.session = session;
        loudspeaker = new Loudspeaker(session.Get<SoundMixer>());
        pictures = session.Get<PictureLoader>();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // Without the last one, Raylib sleeps as long as the window is minimised, and neither a second start nor the end of the session wakes it.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.HighDpiWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        using (new GraphicsCheck())
            Raylib.InitWindow(width, height, "Wumbles");
        if (!Raylib.IsWindowReady())
            throw new PlatformNotSupportedException("No window can be opened.");
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetMouseScale(1, 1); // Raylib's own scale is right only until the window gets another size
        painter = new Painter();
        housekeeper = new(painter, pictures, session.Ornaments);
        changes = new(painter.MovesByItself);
        input = new WindowInput(session);
        input.ShareClipboard();
        WindowInput.ListenForTaps();
        FitView();
        pictures.Needed += TakeOver;
        session.IsReadyToWake = IsReady;
        session.SceneUnloaded += _ => painter.BeginScene();
        session.SceneOpened += _ => unsettledSteps = SettleSteps;
    }

    /// <summary>For measuring: after each turn of the loop.</summary>
    public event Action<FrameTimes>? FrameDone;

    /// <summary>Shows the window above all others, in the next turn of the loop. May be called from any thread.</summary>
    public void ComeForward() => isCalled = true;

    /// <summary>Until the game or the person ends it.</summary>
    /// <param name="isOver">Asked after each turn, for programs that end on their own.</param>
    public void Run(Func<bool>? isOver = null)
    {
        beat.Skip(Stopwatch.GetTimestamp());
        while (!session.IsQuitting && !Raylib.WindowShouldClose() && isOver?.Invoke() != true)
        {
            input.Poll();
            if (isCalled)
                Raise();
            if (Rest())
            {
                beat.Skip(Stopwatch.GetTimestamp());
                continue;
            }
            FitView();
            fullScreen.FollowDisplay();
            var isTouched = input.Read(view);
            if (input.HasPressed(KeyboardKey.F11))
                fullScreen.Toggle();
            var now = Stopwatch.GetTimestamp();
            var isAtRest = session.Ornaments.AreAsleep && isStill && !isTouched;
            if (housekeeper.Look(isAtRest))
                Paint([shown.Whole]); // a software renderer keeps all that the last picture was drawn from, until the next one
            var steps = beat.Count(now, isAtRest);
            if (steps > 0)
                session.Clock.BeginFrame(isAtRest ? steps : 1);
            session.Input.BeginPicture(steps);
            for (var i = 0; i < steps; i++)
                session.Step();
            for (; unsettledSteps > 0; unsettledSteps--, steps++)
                session.Step();
            var stepped = Stopwatch.GetTimestamp();
            var isDrawn = (steps > 0 || isShownStale) && Show();
            if (steps > 0)
                isStill = !isDrawn;
            if (isDrawn && !isShownStale) // whole pictures take longer than the scene's own
                session.Ornaments.NotePicture(Stopwatch.GetElapsedTime(now).TotalMilliseconds);
            FrameDone?.Invoke(new(steps, Stopwatch.GetElapsedTime(now, stepped).TotalMilliseconds, Stopwatch.GetElapsedTime(stepped).TotalMilliseconds, isDrawn));
            if (beat.Pause(Stopwatch.GetTimestamp()) is { Ticks: > 0 } pause)
                Thread.Sleep(pause);
        }
    }

    /// <summary>Draws the game as it is now, unless the window shows that already.</summary>
    /// <returns>False if it did.</returns>
    public bool Show()
    {
        pictures.Deliver();
        FitView(); // a step may have turned the screen
        next.PixelScale = session.Screen.PixelScale;
        session.Draw(next);
        if (LoadWishes() && pictures.Wait(ShortWait))
        {
            session.Draw(next);
            LoadWishes();
        }
        if (isShownStale)
            changes.Forget();
        var areas = changes.Find(next);
        var isChanged = areas.Count > 0;
        if (!isChanged && Stopwatch.GetElapsedTime(shownAt) < LongestUnshown)
            return false;
        (shown, next) = (next, shown);
        Paint(areas);
        Raylib.SwapScreenBuffer();
        shownAt = Stopwatch.GetTimestamp();
        isShownStale = Stopwatch.GetElapsedTime(sizedAt) < SizeIsKnown;
        return isChanged;
    }

    /// <summary>One step without regard to the real time.</summary>
    public void Step()
    {
        Raylib.PollInputEvents(); // or the desktop takes the program for dead
        FitView();
        session.Step();
    }

    /// <summary>Saves what the window shows now, with all its pictures.</summary>
    public void SavePicture(string file)
    {
        pictures.DrawComplete(session, shown);
        Paint([shown.Whole]);
        isShownStale = true;
        using var picture = Textures.Read(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, png.ToArray());
    }

    private void TakeOver(Picture picture)
    {
        painter.TakeOver(picture, isForLater: session.Scene.IsAwake && !isPreparing);
        housekeeper.NotePicture();
    }

    private bool IsReady(Node scene)
    {
        isPreparing = true; // a scene that is awake may have grown, and asks again
        var isPrepared = pictures.Prepare(scene);
        isPreparing = false;
        return isPrepared && housekeeper.IsReadyFor(scene);
    }

    private void Raise()
    {
        isCalled = false;
        if (Raylib.IsWindowMinimized())
            Raylib.RestoreWindow();
        Raylib.SetWindowFocused();
    }

    /// <summary>While nobody can see the game, it waits.</summary>
    private bool Rest()
    {
        var hidden = Raylib.IsWindowMinimized();
        if (hidden != isHidden)
            session.Pause(hidden);
        isHidden = hidden;
        if (hidden)
        {
            input.LetGo();
            Thread.Sleep(50);
        }
        return hidden;
    }

    private void Paint(IReadOnlyList<Rect> areas)
    {
        var area = shown.Size == session.Screen.Size ? view : new(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        painter.Paint(shown, shown.Size, area, (float)(session.Clock.Now % 3600), areas);
    }

    /// <returns>True if something is to be seen that has no pixels yet.</returns>
    private bool LoadWishes()
    {
        var isMissing = false;
        for (var i = 0; i < next.Wishes.Count; i++)
        {
            isMissing |= next.Wishes[i].Picture.State == PictureState.Unloaded;
            pictures.Load(next.Wishes[i]);
        }
        return isMissing;
    }

    private void FitScreen()
    {
        const int Panels = 80; // a title above the window and a row of programs below, on a display that isn't scaled
        var display = Display.Current;
        var (width, height) = Dots.OfWindow;
        var panels = Panels * height / Raylib.GetScreenHeight();
        if (display.Width == 0 || (display.Width >= width && display.Height >= height + panels))
            return;
        display.TakeIn((width, height)); // when it is made smaller again
        Raylib.MaximizeWindow(); // a desktop knows what its panels leave
    }

    private void FitView()
    {
        var fitted = Viewport.Fit(session.Screen.Size, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        if (fitted == view)
            return;
        if (view != default)
            housekeeper.NoteSize();
        view = fitted;
        session.Screen.PixelScale = view.Width / session.Screen.Width;
        session.Screen.Margin = new Vector2(view.X, view.Y) / session.Screen.PixelScale;
        FitDensity();
        isShownStale = true;
        sizedAt = Stopwatch.GetTimestamp();
    }

    private void FitDensity()
    {
        const float MillimetersPerInch = 25.4f;
        var monitor = Raylib.GetCurrentMonitor();
        var (width, millimeters) = (Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorPhysicalWidth(monitor));
        if (width == 0 || millimeters == 0)
            return; // it doesn't know
        session.Screen.Dpi = width * Dots.Size / session.Screen.PixelScale * MillimetersPerInch / millimeters;
    }

    public void Dispose()
    {
        loudspeaker.Dispose();
        painter.Dispose();
        Raylib.CloseWindow();
    }
}
