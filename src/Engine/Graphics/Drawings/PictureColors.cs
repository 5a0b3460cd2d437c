/*
 * Boils the bytes of a PicturePixels down to one colour. Both methods walk them four at a time,
 * red first; Dominant counts only nearly opaque pixels and hands over to Average when there are
 * none.
 */
namespace Wumbles.Engine;

/// <summary>Colours that a picture is remembered by.</summary>
internal static class PictureColors
{
    public static Color Average(in PicturePixels pixels)
    {
        var bytes = pixels.Bytes;
        long red = 0, green = 0, blue = 0, alpha = 0;
        for (var i = 0; i < bytes.Length; i += 4)
        {
            red += bytes[i];
            green += bytes[i + 1];
            blue += bytes[i + 2];
            alpha += bytes[i + 3];
        }
        // The colours are already multiplied by alpha, so dividing by its sum gives a weighted
        // mean from 0 to 1; clear pixels weigh nothing.
        return alpha == 0 ? Color.White : new((float)red / alpha, (float)green / alpha, (float)blue / alpha);
    }

    /// <summary>Sorts the pixels into 16 steps of each colour and takes the mean of the fullest box.</summary>
    public static Color Dominant(in PicturePixels pixels)
    {
        var bytes = pixels.Bytes;
        var boxes = new (int Count, int Red, int Green, int Blue)[16 * 16 * 16];
        var best = 0;
        for (var i = 0; i < bytes.Length; i += 4)
        {
            if (bytes[i + 3] < 250)
                continue;
            // The upper four bits of each colour make the box number: 255, 128, 0 gives 15, 8, 0,
            // so 3968.
            var place = bytes[i] >> 4 << 8 | bytes[i + 1] >> 4 << 4 | bytes[i + 2] >> 4;
            ref var box = ref boxes[place];
            box = (box.Count + 1, box.Red + bytes[i], box.Green + bytes[i + 1], box.Blue + bytes[i + 2]);
            if (box.Count > boxes[best].Count)
                best = place;
        }
        var (count, red, green, blue) = boxes[best];
        return count == 0 ? Average(pixels) : new(red / 255f / count, green / 255f / count, blue / 255f / count);
    }
}
