/*
 * Maps the first argument to a command and runs it with the rest, giving back its exit code. One
 * table holds both the help and the function, so an entry there is at once runnable and listed.
 * The command "all" goes back through Run for each name in the content list, so each gets the same
 * handling of failed external programs.
 */
using Wumbles.Workshop.Drawings;
using Wumbles.Workshop.Sound;
using Wumbles.Workshop.Sound.Effects;
using Wumbles.Workshop.Sound.Music;
using Wumbles.Workshop.Sound.Voice;
using Wumbles.Workshop.Worksheets;

namespace Wumbles.Workshop;

/// <summary>All that the workshop can make, by name.</summary>
public static class Commands
{
    /// <summary>The commands that turn sources into content.</summary>
    private static readonly string[] content = ["drawings", "voice", "sounds", "music", "worksheets", "names"];

    /// <summary>
    /// For "all", Max runs the content commands in their order and gives back the highest code. One
    /// that returns 1 therefore doesn't stop those after it, but still makes the whole fail. Each
    /// name in the content list must be a key here, or Run prints the help and returns 1 for it.
    /// Commands written with _ ignore their arguments.
    /// </summary>
    private static readonly Dictionary<string, (string Help, Func<string[], int> Run)> all = new()
    {
        ["all"] = ("makes everything in content/ whose source is new or changed", _ => content.Max(name => Run([name]))),
        ["drawings"] = ("[NAME...]: draws cards, icons and what else is put together by program", Composed.Run),
        ["letters"] = ("OUT.png: shows the alphabet large", LetterSheet.Run),
        ["names"] = ("writes the names of all drawings and paints (src/Game/Content), after one was added, changed or removed", DrawingNames.Run),
        ["sheet"] = ("FOLDER OUT.png: shows a folder below content/art on one page, large and at 100 px", ContactSheet.Run),
        ["take"] = ("FOLDER NAME: takes a folder of drawings over for a game, to content/art/games/NAME", TakeOver.Run),
        ["skins"] = ("FIGURE OUT.png [SKIN...]: shows all looks of a figure on one page", Characters.Skins.Run),
        ["strips"] = ("FIGURE OUT.png [CLIP...]: shows clips as strips of frames", Characters.Strips.Run),
        ["voice"] = ("--model FOLDER: speaks the lines of Sound/Voice/Lines that are new or changed", VoiceCommand.Run),
        ["music"] = ("plays the scores in Sound/Music/Scores that are new or changed", _ => MusicCommand.Run()),
        ["sounds"] = ("cooks the sounds in Sound/Effects/Recipes that are new or changed", _ => SoundsCommand.Run()),
        ["worksheets"] = ("prints the sheets in Worksheets/Sources that are new or changed to PDFs", _ => WorksheetsCommand.Run()),
        ["listen"] = ("measures all recordings and names the faulty ones", _ => CheckCommand.Run()),
    };

    public static int Run(string[] args)
    {
        if (args.Length > 0 && all.TryGetValue(args[0], out var command))
        {
            try
            {
                // The command's own name is cut off, so a command finds its first argument at
                // index 0.
                return command.Run(args[1..]);
            }
            catch (Exception problem) when (problem is ExternalProgramException or AggregateException { InnerException: ExternalProgramException })
            {
                // A failed external program ends in its message and code 1, also when it comes
                // wrapped in an AggregateException, whose own message would say less. Other
                // exceptions pass through to the caller.
                Console.Error.WriteLine((problem.InnerException ?? problem).Message);
                return 1;
            }
        }
        Console.WriteLine("What shall the workshop make?");
        foreach (var (name, (help, _)) in all)
            Console.WriteLine($"  {name,-16}{help}");
        // Asking for nothing is a plain request for the list and succeeds; an unknown name gets
        // the same list but fails.
        return args.Length == 0 ? 0 : 1;
    }
}
