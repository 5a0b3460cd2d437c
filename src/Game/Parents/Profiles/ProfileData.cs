using System.Globalization;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

namespace Wumbles.Parents;

/// <summary>One child. Its properties keep their values sensible, also those read from a file.</summary>
public sealed partial class ProfileData
{
    public const string DEFAULT_NAME = "Your Child";

    private int id;
    private string name = "";
    private int age;
    private DateTime lastPlayed;
    private List<SkillCategoryName>? favoriteGames;
    private int playTime;

    [JsonConstructor]
    internal ProfileData()
    {
    }

    public ProfileData(int id, string? name, int age, AvatarType avatar, DateTime lastPlayed, List<SkillCategoryName>? favoriteGames, int playTimeToday)
    {
        this.id = id;
        Name = name;
        Age = age;
        AvatarType = avatar;
        LastPlayed = lastPlayed;
        FavoriteGames = favoriteGames;
        TotalPlayTimeThisDay = playTimeToday;
    }

    /// <summary>What a child is as long as nobody has said anything about it.</summary>
    internal static ProfileData Unknown => new(-1, DEFAULT_NAME, -1, AvatarType.None, Session.Current.Clock.Calendar().LocalDateTime, [], 0);

    // In the order in which they are written.

    /// <summary>Part of the keys under which this child's progress is kept.</summary>
    public int ID
    {
        get => id;
        set => id = Math.Max(value, -1);
    }

    /// <summary>Each word with a capital. Setting null changes nothing.</summary>
    [System.Diagnostics.CodeAnalysis.AllowNull]
    public string Name
    {
        get => name;
        set
        {
            if (value != null)
                name = value.Length == 0 ? DEFAULT_NAME : Capitalize(value);
        }
    }

    /// <summary>-1 while nobody said.</summary>
    public int Age
    {
        get => age;
        set => age = Math.Max(value, -1);
    }

    public AvatarType AvatarType { get; set; }

    /// <summary>Local time, never in the future.</summary>
    public DateTime LastPlayed
    {
        get => lastPlayed;
        set
        {
            var now = Session.Current.Clock.Calendar().LocalDateTime;
            lastPlayed = value < now ? value : now;
        }
    }

    [System.Diagnostics.CodeAnalysis.AllowNull]
    public List<SkillCategoryName> FavoriteGames
    {
        get => favoriteGames ??= [];
        set => favoriteGames = value;
    }

    public int TotalPlayTimeThisDay
    {
        get => playTime;
        set => playTime = Math.Max(value, 0);
    }

    // The same on every computer. These rules don't know the partners of two Turkish letters.
    private static string Capitalize(string name) => TurkishLetters().Replace(
        CultureInfo.InvariantCulture.TextInfo.ToTitleCase(name.ToLowerInvariant()), static letter => letter.Value == "ı" ? "I" : "i");

    [GeneratedRegex(@"\bı|\Bİ")]
    private static partial Regex TurkishLetters();
}
