using SkiaSharp;
using Svg.Skia;

namespace Wumbles.Workshop.Worksheets;

/// <summary>Turns the drawn sheets into A4 pages that any computer can print.</summary>
public static class WorksheetsCommand
{
    private const float Width = 210 / 25.4f * 72; // points
    private const float Height = 297 / 25.4f * 72;

    public static int Run()
    {
        var target = Path.Combine(Project.Root, "content/worksheets");
        foreach (var source in Directory.GetFiles(Path.Combine(Project.Root, "tools/Workshop/Worksheets/Sources"), "*.svg"))
        {
            var sheet = Path.Combine(target, Path.GetFileNameWithoutExtension(source) + ".pdf");
            if (!File.Exists(sheet) || File.GetLastWriteTimeUtc(source) > File.GetLastWriteTimeUtc(sheet))
                Print(source, sheet);
        }
        return 0;
    }

    private static void Print(string source, string sheet)
    {
        using var drawing = new SKSvg();
        var picture = drawing.Load(source) ?? throw new InvalidDataException($"{source} is no drawing.");
        Project.MakeRoomFor(sheet);
        using var document = SKDocument.CreatePdf(sheet);
        using var page = document.BeginPage(Width, Height);
        page.Scale(Width / picture.CullRect.Width, Height / picture.CullRect.Height);
        page.DrawPicture(picture);
        document.EndPage();
        document.Close();
        Console.WriteLine(Path.GetRelativePath(Project.Root, sheet));
    }
}
