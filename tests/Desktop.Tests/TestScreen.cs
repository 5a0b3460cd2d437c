using System.Diagnostics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Wumbles.Desktop.Tests;

/// <summary>A virtual screen for windows, and the playground on it.</summary>
public sealed partial class TestScreen : IDisposable
{
    private const string NoScreen = "This test needs a virtual screen, and Xvfb is not installed.";
    private const nuint F11 = 0xFFC8;
    private const nuint ResourceManager = 23; // the names that each screen knows
    private const nuint Text = 31;
    private const nint Buttons = 4 | 8;

    private readonly Process? server;
    private readonly string? display;
    private readonly nint connection; // of a program that is there before the game: of the buttons of later ones the game hears nothing

    public TestScreen()
    {
        try
        {
            // Without -noreset it starts anew when its last guest leaves, and turns away who comes meanwhile.
            server = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -noreset -screen 0 1920x1080x24") { RedirectStandardOutput = true, RedirectStandardError = true })!;
            display = ":" + server.StandardOutput.ReadLine();
            connection = TestFinger.XOpenDisplay(display);
        }
        catch (System.ComponentModel.Win32Exception)
        {
            // Not installed: the tests are skipped and say so.
        }
    }

    /// <summary>Runs the playground to its end.</summary>
    public (int Code, string Output, string Errors) Run(params string[] args)
    {
        using var process = Start(args);
        var errors = process.StandardError.ReadToEndAsync();
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode, output, errors.Result);
    }

    /// <summary>Opens the playground, for somebody who touches it.</summary>
    public Process Start(params string[] args)
    {
        Assert.SkipWhen(display == null, NoScreen);
        var info = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Wumbles.Playground.dll"), .. args])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = display },
        };
        return Process.Start(info)!;
    }

    /// <summary>Presses and lets go within the same instant, as a light tap on a touch pad does.</summary>
    /// <param name="x">From the screen's left edge.</param>
    /// <param name="y">From its upper edge.</param>
    /// <param name="isLeftHanded">The buttons are set like that meanwhile.</param>
    public void TapLightly(int x, int y, bool isLeftHanded = false) => Send(connection =>
    {
        byte[] usual = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], meanings = isLeftHanded ? [3, 2, 1, .. usual[3..]] : usual;
        _ = TestFinger.XSetPointerMapping(connection, meanings, meanings.Length);
        _ = TestFinger.XTestFakeMotionEvent(connection, -1, x, y, 0);
        _ = TestFinger.XTestFakeButtonEvent(connection, meanings[0], 1, 0);
        _ = TestFinger.XTestFakeButtonEvent(connection, meanings[0], 0, 0);
        _ = TestFinger.XSetPointerMapping(connection, usual, usual.Length);
    });

    /// <summary>Another program's window lies over the whole screen, and closes by this tap.</summary>
    public void TapOnAnotherWindow(int x, int y) => Send(connection =>
    {
        var window = TestFinger.XCreateSimpleWindow(connection, TestFinger.XDefaultRootWindow(connection), 0, 0, 1920, 1080, 0, 0, 0);
        _ = TestFinger.XSelectInput(connection, window, Buttons);
        _ = TestFinger.XMapRaised(connection, window);
        _ = TestFinger.XTestFakeMotionEvent(connection, -1, x, y, 0);
        _ = TestFinger.XTestFakeButtonEvent(connection, 1, 1, 0);
        _ = TestFinger.XSync(connection, 0);
        Thread.Sleep(20);
        _ = TestFinger.XTestFakeButtonEvent(connection, 1, 0, 0);
        _ = TestFinger.XDestroyWindow(connection, window);
    });

    public void PressF11() => Send(static connection =>
    {
        var key = TestFinger.XKeysymToKeycode(connection, F11);
        _ = TestFinger.XTestFakeKeyEvent(connection, key, 1, 0);
        _ = TestFinger.XTestFakeKeyEvent(connection, key, 0, 0);
    });

    /// <summary>Desktops write this onto the screen, and programs that are started later show themselves twice as large.</summary>
    public void Enlarge() => Send(static connection =>
    {
        var text = "Xft.dpi:\t192\n"u8.ToArray();
        _ = TestFinger.XChangeProperty(connection, TestFinger.XDefaultRootWindow(connection), ResourceManager, Text, 8, 0, text, text.Length);
    });

    /// <summary>What a scene looks like in a window of 960 x 540: half the virtual screen.</summary>
    public SKBitmap Shoot(string scene, params string[] args) =>
        Make("picture.png", folder => ["--scene", scene, "--size", "960x540", "--screenshot", Path.Combine(folder, "picture.png"), .. args]);

    /// <summary>A tour's sheet. Its first picture is in the upper left corner, a third of the virtual screen.</summary>
    public SKBitmap Tour(string scene) => Make($"{scene}-wide.png", folder => ["--scene", scene, "--tour", folder]);

    private void Send(Action<nint> events)
    {
        Assert.SkipWhen(display == null, NoScreen);
        Assert.True(connection != 0, "The virtual screen lets nobody in."); // the next call would end all tests
        events(connection);
        _ = TestFinger.XSync(connection, 1);
    }

    private SKBitmap Make(string picture, Func<string, string[]> args)
    {
        var folder = Directory.CreateTempSubdirectory("wumbles-").FullName;
        try
        {
            var (code, _, errors) = Run(args(folder));
            Assert.True(code == 0, errors);
            return SKBitmap.Decode(Path.Combine(folder, picture));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    public void Dispose()
    {
        server?.Kill();
        server?.Dispose();
    }

    private static partial class TestFinger
    {
        [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
        public static partial nint XOpenDisplay(string? name);

        [LibraryImport("libX11.so.6")]
        public static partial nint XDefaultRootWindow(nint display);

        [LibraryImport("libX11.so.6")]
        public static partial nint XCreateSimpleWindow(nint display, nint parent, int x, int y, uint width, uint height, uint border, nuint borderColor, nuint color);

        [LibraryImport("libX11.so.6")]
        public static partial int XMapRaised(nint display, nint window);

        [LibraryImport("libX11.so.6")]
        public static partial int XSelectInput(nint display, nint window, nint kinds);

        [LibraryImport("libX11.so.6")]
        public static partial int XDestroyWindow(nint display, nint window);

        [LibraryImport("libX11.so.6")]
        public static partial int XSync(nint display, int isEmptied);

        [LibraryImport("libX11.so.6")]
        public static partial int XSetPointerMapping(nint display, byte[] meanings, int count);

        [LibraryImport("libX11.so.6")]
        public static partial byte XKeysymToKeycode(nint display, nuint key);

        [LibraryImport("libX11.so.6")]
        public static partial int XChangeProperty(nint display, nint window, nuint name, nuint type, int bits, int mode, byte[] data, int length);

        [LibraryImport("libXtst.so.6")]
        public static partial int XTestFakeKeyEvent(nint display, uint key, int isPressed, nuint delay);

        [LibraryImport("libXtst.so.6")]
        public static partial int XTestFakeMotionEvent(nint display, int screen, int x, int y, nuint delay);

        [LibraryImport("libXtst.so.6")]
        public static partial int XTestFakeButtonEvent(nint display, uint button, int isPressed, nuint delay);
    }
}
