using Svg.Skia;

namespace Wumbles.Engine;

/// <summary>The first drawing takes long, as the library behind it must be compiled. Best done while a window opens.</summary>
public static class Warmup
{
    public static void Start() => ThreadPool.QueueUserWorkItem(static _ =>
    {
        using var svg = new SKSvg();
        svg.FromSvg("""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><linearGradient id="a"><stop offset="0" stop-color="#fff"/></linearGradient>
            <clipPath id="b"><path d="M0 0L8 8C1 2 3 4 5 6Z"/></clipPath><g clip-path="url(#b)" transform="translate(1 1)"><rect width="4" height="4" fill="url(#a)"/></g>
            <circle cx="4" cy="4" r="2" stroke="#000" opacity="0.5"/></svg>
            """);
    });
}
