// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Logo
    {
        public static readonly DrawingName Maker = new("logo/maker");
    }
}
