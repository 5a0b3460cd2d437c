namespace Activities;

/// <summary>Where those who celebrate and what the child has made stand on the stage: side by side, so that nothing hides a face. All in virtual pixels.</summary>
/// <param name="Guests">Places of those who come, the most important one first. The more there is to show, the fewer come.</param>
/// <param name="Works">Places of what is shown, in the order in which it was made.</param>
public sealed record EndScreenRow(float[] Guests, float[] Works, float GuestSize, float WorkSize)
{
    private const float Room = 1360;
    private const float FirstGuestsWidth = 440;
    private const float OtherGuestsWidth = 350;
    private const float WidestGap = 110;
    private const float LeastGuestSize = 0.8f;
    private const float LeastWorkSize = 0.7f;
    private const int MostWorksAtOneSide = 3; // uneven ones; with one on the left and two on the right, it looks as if one got lost

    private static readonly float[] withoutWorks = [0, -430, 430];

    public static EndScreenRow Arrange(int guests, int works, float workWidth)
    {
        if (works == 0)
            return new(withoutWorks[..guests], [], 1, 1);
        var guestsWidth = FirstGuestsWidth + (guests - 1) * OtherGuestsWidth;
        var guestSize = Math.Clamp((Room - works * workWidth) / guestsWidth, LeastGuestSize, 1);
        var workSize = MathF.Min(1, (Room - guestsWidth * guestSize) / (works * workWidth));
        if (workSize < LeastWorkSize && guests > 1)
            return Arrange(guests - 1, works, workWidth);

        var gap = MathF.Min(WidestGap, (Room - guestsWidth * guestSize - works * workWidth * workSize) / (guests + works));
        var row = new EndScreenRow(new float[guests], new float[works], guestSize, workSize);
        var x = 0f;
        if (works == guests)
        {
            foreach (var guest in FromTheLeft(guests))
            {
                AddGuest(guest);
                AddWork(guest);
            }
        }
        else
        {
            var left = works % 2 == 0 || works > MostWorksAtOneSide ? works / 2 : 0;
            for (var i = 0; i < left; i++)
                AddWork(i);
            foreach (var guest in FromTheLeft(guests))
                AddGuest(guest);
            for (var i = left; i < works; i++)
                AddWork(i);
        }
        var middle = (x - gap) / 2;
        return row with { Guests = [.. row.Guests.Select(place => place - middle)], Works = [.. row.Works.Select(place => place - middle)] };

        void AddGuest(int index) => Add(row.Guests, index, (index == 0 ? FirstGuestsWidth : OtherGuestsWidth) * guestSize);

        void AddWork(int index) => Add(row.Works, index, workWidth * workSize);

        void Add(float[] places, int index, float width)
        {
            places[index] = x + width / 2;
            x += width + gap;
        }
    }

    /// <summary>The first one stands in the middle of three.</summary>
    private static int[] FromTheLeft(int guests) => guests == 1 ? [0] : [1, 0, .. Enumerable.Range(2, guests - 2)];
}
