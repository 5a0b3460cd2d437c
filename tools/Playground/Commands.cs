using Wumbles.Analytics.Performance;
using Wumbles.Desktop;

namespace Wumbles.Playground;

/// <summary>Does what the command line asks for.</summary>
internal static class Commands
{
    public static int Run(Options options)
    {
        var scenes = new Scenes();
        if (options.List)
        {
            foreach (var name in scenes.Names)
                Console.WriteLine(name);
            return 0;
        }
        var scene = options.Robot ?? options.Scene;
        if (scene != null && !scenes.Names.Contains(scene) && !Enum.TryParse<Activities.ActivityName>(scene, out _))
            scenes.Find(scene); // says what is wrong before a window opens
        if (options.Tour is { } folder)
            return Tour.Run(scenes, folder, options);
        if (options.Survey is { } table)
            return Survey.Run(scenes, table, options);
        if (scene == null)
        {
            Console.WriteLine(Options.Help);
            return 0;
        }
        using var session = new Session(options.Data is { } data ? new() { Seed = options.Seed, DataFolder = data } : new() { Seed = options.Seed });
        session.LogBook.Sink = Print;
        if (options.Sound is { } wave)
            return Listening.Run(session, scenes, scene, options, wave);
        if (options.Robot == null)
            return Show(session, scenes, scene, options);
        return options.Screenshot is { } file ? PlayInWindow(session, scenes, scene, options, file) : Play(session, scenes, scene, options, session.Step);
    }

    private static int PlayInWindow(Session session, Scenes scenes, string scene, Options options, string file)
    {
        const int StepsForAPicture = 10; // a robot doesn't mind a few missing ones
        using var window = new GameWindow(session, options.Width, options.Height);
        var steps = 0;
        var result = Play(session, scenes, scene, options, Step);
        for (var left = options.After * Clock.StepsPerSecond; left > 0; left--)
            Step();
        SavePicture(window, file);
        return result;

        void Step()
        {
            window.Step();
            if (!session.Scene.IsAwake)
                Thread.Sleep(1000 / Clock.StepsPerSecond); // its pictures are being made in real time
            if (++steps % StepsForAPicture == 0)
                window.Show();
        }
    }

    private static int Play(Session session, Scenes scenes, string scene, Options options, Action step)
    {
        scenes.Open(session, scene, options.Level);
        step();
        var robot = new Robot(session, session.Options.Seed, step);
        var fault = robot.Play();
        Console.WriteLine(fault ?? $"{scene} was played to its end with {robot.TouchesMade} touches in {session.Clock.UnscaledNow:0} seconds of game time.");
        return fault == null ? 0 : 1;
    }

    private static int Show(Session session, Scenes scenes, string scene, Options options)
    {
        using var window = new GameWindow(session, options.Width, options.Height);
        var measurement = new Measurement();
        session.SceneOpened += _ => measurement.NoteOpenedScene();
        scenes.Open(session, scene, options.Level);
        session.Input.KeyPressed += static (key, _) =>
        {
            if (key == Key.F12)
                DevTools.DebugConsole.instance?.Toggle();
        };
        PerformanceMonitor.Add(followsCornerTap: true, isShown: false);
        if (options.Cheats)
            scenes.AddCheats();
        var fingers = new Fingers(session, options.Gestures);
        if (options.Screenshot is { } file)
        {
            for (var left = options.After * Clock.StepsPerSecond; left > 0;)
            {
                window.Step();
                if (!session.Scene.IsAwake || session.Scene.GetBelow<Activities.IActivityVisit>() is { IsInitialized: false })
                {
                    Thread.Sleep(1); // the steps fly by, but pictures need their time
                    continue;
                }
                fingers.Step();
                left--;
            }
            SavePicture(window, file);
            return 0;
        }
        window.FrameDone += frame =>
        {
            for (var i = 0; i < frame.Steps; i++)
                fingers.Step();
        };
        if (options.Measure is not { } seconds)
        {
            window.Run();
            return 0;
        }
        window.FrameDone += measurement.Add;
        window.Run(() => measurement.Seconds >= seconds);
        Console.WriteLine(measurement.ToJson(scene));
        return 0;
    }

    private static void SavePicture(GameWindow window, string file)
    {
        window.SavePicture(file);
        Console.WriteLine(Path.GetFullPath(file));
    }

    private static void Print(LogEntry entry)
    {
        if (entry.Type == LogType.Log)
            return;
        Console.Error.WriteLine($"{entry.Type}: {entry.Story}");
    }
}
