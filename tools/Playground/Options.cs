using System.Globalization;
using Wumbles.Desktop;

namespace Wumbles.Playground;

/// <summary>A finger's way at a moment. Places count from the upper left of the virtual screen, as a screenshot does.</summary>
internal readonly record struct Gesture(Vector2 From, Vector2 To, float At);

/// <summary>What was asked for on the command line.</summary>
internal sealed record Options
{
    public const string Help = """
        Shows single scenes to those who build the game.

          --list                        names of all scenes
          --scene NAME                  open this one; a card's name does as well, such as CountingBites or VadoZurez_Toys
          --level N                     the level that the child has reached
          --cheats                      buttons that open the other scenes, and what the game adds
          --seed N                      another seed gives another game
          --size WxH                    of the window, for example 1280x720
          --data FOLDER                 where progress is kept
          --tap X,Y@SECONDS             repeatable; places on the virtual screen, from its upper left corner
          --drag X1,Y1,X2,Y2@SECONDS    repeatable
          --screenshot FILE             save what is seen and end
          --after SECONDS               when to do that
          --robot NAME                  let a robot play this scene to its end, without a window;
                                        with --screenshot in one, and --after that comes the picture
          --sound FILE.wav              with --robot: write what a player of that game would hear, and say how clear it is;
          --idle SECONDS                in place of the robot nobody touches anything
          --tour FOLDER                 let a robot play every card, or --scene alone, and put pictures of what it saw
                                        onto one sheet for each, as wide, 4:3 and ultrawide screens show it;
                                        without a display they lack what shaders paint
          --against SEED                with --tour: this seed's game on the right of each sheet, that of --seed on the left;
                                        what should differ between two visits, does it?
          --moments N                   how many pictures of the way; 8 if left out
          --flashes                     with --tour: one more sheet for each card, of what was shown for a single frame, between
                                        the frames before and after it; most are no faults. On a wide screen only
          --measure SECONDS             print how fast the scene runs
          --survey FILE                 play a little of everything in one run, and write a table of how light it is
        """;

    public bool List { get; private set; }
    public string? Scene { get; private set; }
    public int? Level { get; private set; }
    public bool Cheats { get; private set; }
    public int Seed { get; private set; } = 1;
    public int Width { get; private set; } = 1280;
    public int Height { get; private set; } = 720;
    public string? Data { get; private set; }
    public List<Gesture> Gestures { get; } = [];
    public string? Screenshot { get; private set; }
    public float After { get; private set; } = 1;
    public string? Robot { get; private set; }
    public string? Sound { get; private set; }
    public float? Idle { get; private set; }
    public string? Tour { get; private set; }
    public int? Against { get; private set; }
    public int Moments { get; private set; } = 8;
    public bool Flashes { get; private set; }
    public float? Measure { get; private set; }
    public string? Survey { get; private set; }

    public static Options Parse(string[] args)
    {
        var options = new Options();
        for (var i = 0; i < args.Length; i++)
        {
            var name = args[i];
            if (name == "--list")
            {
                options.List = true;
                continue;
            }
            if (name == "--cheats")
            {
                options.Cheats = true;
                continue;
            }
            if (name == "--flashes")
            {
                options.Flashes = true;
                continue;
            }
            if (i + 1 == args.Length)
                throw new ArgumentException($"{name} is unknown or needs a value.\n\n{Help}");
            options.Set(name, args[++i]);
        }
        return options;
    }

    private void Set(string name, string value)
    {
        switch (name)
        {
            case "--scene": Scene = value; break;
            case "--level": Level = (int)Numbers(name, value, 1)[0]; break;
            case "--seed": Seed = (int)Numbers(name, value, 1)[0]; break;
            case "--size":
                var size = Numbers(name, value.Replace('x', ','), 2);
                (Width, Height) = ((int)size[0], (int)size[1]);
                if (Width < 64 || Height < 64 || Width > 16384 || Height > 16384)
                    throw new ArgumentException($"--size {value}: a window has from 64 to 16384 pixels a side.");
                break;
            case "--data": Data = StartOptions.OwnFolder(value); break;
            case "--tap":
                var tap = Numbers(name, value.Replace('@', ','), 3);
                Gestures.Add(new(new(tap[0], tap[1]), new(tap[0], tap[1]), tap[2]));
                break;
            case "--drag":
                var drag = Numbers(name, value.Replace('@', ','), 5);
                Gestures.Add(new(new(drag[0], drag[1]), new(drag[2], drag[3]), drag[4]));
                break;
            case "--screenshot": Screenshot = value; break;
            case "--after": After = Numbers(name, value, 1)[0]; break;
            case "--robot": Robot = value; break;
            case "--sound": Sound = value; break;
            case "--idle": Idle = Numbers(name, value, 1)[0]; break;
            case "--tour": Tour = value; break;
            case "--against": Against = (int)Numbers(name, value, 1)[0]; break;
            case "--moments": Moments = Math.Max(2, (int)Numbers(name, value, 1)[0]); break;
            case "--survey": Survey = value; break;
            case "--measure": Measure = Numbers(name, value, 1)[0]; break;
            default: throw new ArgumentException($"{name} is unknown.\n\n{Help}");
        }
    }

    private static float[] Numbers(string name, string text, int count)
    {
        var parts = text.Split(',');
        var numbers = new float[count];
        for (var i = 0; i < count; i++)
        {
            if (parts.Length != count || !float.TryParse(parts[i], CultureInfo.InvariantCulture, out numbers[i]) || !float.IsFinite(numbers[i]))
                throw new ArgumentException($"{name} can't be '{text}'.\n\n{Help}");
        }
        return numbers;
    }
}
