using System.Collections.Concurrent;
using Raylib_cs;
using SkiaSharp;

namespace Wumbles.Desktop;

/// <summary>Paints pictures of games that go on side by side without a window, as a window would show them.</summary>
public sealed class HiddenWindow : IDisposable
{
    private readonly BlockingCollection<Task<SKBitmap>> orders = [];
    private readonly Painter painter;

    public HiddenWindow()
    {
        using var screen = new ScreenCheck();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.HiddenWindow);
        Raylib.InitWindow(64, 64, "Wumbles"); // pictures of any size are painted beside it
        if (!Raylib.IsWindowReady())
            throw new PlatformNotSupportedException("No window can be opened.");
        painter = new Painter(isHidden: true);
    }

    /// <summary>What a game shows now, with all its pictures. The game waits meanwhile, as what it paints on would change.</summary>
    /// <param name="scale">Pixels for one virtual pixel.</param>
    public SKBitmap Paint(Session session, float scale)
    {
        session.Screen.PixelScale = scale;
        var list = new DrawList();
        session.Get<PictureLoader>().DrawComplete(session, list);
        var seconds = (float)(session.Clock.Now % 3600);
        var order = new Task<SKBitmap>(() =>
        {
            painter.Paint(list, list.Size, new(0, 0, (int)(list.Size.X * scale), (int)(list.Size.Y * scale)), seconds, [list.Whole]);
            return painter.Read();
        });
        orders.Add(order);
        return order.GetAwaiter().GetResult();
    }

    /// <summary>Paints what the games ask for until they are over. Only the thread that opened the window can.</summary>
    public void Serve(Task games)
    {
        games.ContinueWith(_ => orders.CompleteAdding(), TaskScheduler.Default);
        foreach (var order in orders.GetConsumingEnumerable())
            order.RunSynchronously();
    }

    public void Dispose()
    {
        painter.Dispose();
        Raylib.CloseWindow();
        orders.Dispose();
    }
}
