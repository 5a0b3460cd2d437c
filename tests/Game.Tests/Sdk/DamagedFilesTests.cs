using System.Text.RegularExpressions;

namespace Wumbles.Game.Tests.Sdk;

/// <summary>However a file was hurt, the next start shows the menu, with the children that any whole copy holds.</summary>
public sealed class DamagedFilesTests : GameTest
{
    private const string Main = "saved_data.json";
    private const string Mirror = "engine/preferences.json";

    [Theory]
    [InlineData("cut", Main)]
    [InlineData("noise", Main)]
    [InlineData("no profiles", Main)]
    [InlineData("no profiles", Main, Mirror)]
    [InlineData("null profiles", Main)]
    [InlineData("noisy profiles", Main)]
    [InlineData("from the future", Main)]
    [InlineData("age out of range", Main, Mirror)]
    [InlineData("age out of range and a name twice", Main)]
    [InlineData("two with one number", Main, Mirror)]
    [InlineData("cut", Mirror)]
    [InlineData("null folder", Mirror)]
    [InlineData("noise", Mirror)]
    [InlineData("folder", Mirror)]
    [InlineData("folder", Main)]
    public void TheMenuComesWithItsChildren(string damage, params string[] files)
    {
        Begin();
        var ann = ProfileDataController.CurrentSelectedProfile;
        (ann.Name, ann.Age) = ("Ann", 4);
        ProfileDataController.EditProfile(ann);
        ProfileDataController.AddProfile(new(7, "Ben", 5, AvatarType.Kitten, new DateTime(2026, 5, 1), [], 0));
        SavedData.SetInt("Onboarding_Completed", 1);
        SavedData.SetInt(ChildProgress.LevelKey(ActivityName.HappyScales), 6);
        var folder = Session.Options.DataFolder;
        Relaunch();
        foreach (var file in files.Select(name => Path.Combine(folder, name)))
        {
            var text = File.ReadAllText(file);
            File.Delete(file);
            if (damage == "folder")
                Directory.CreateDirectory(Path.Combine(file, "deep"));
            else
                File.WriteAllText(file, Damage(text, damage));
        }

        Start.Game(Session, withLogo: false);
        Assert.True(Session.StepUntil(() => Session.SceneName is nameof(Scenes.MainMenu) or nameof(Scenes.LandingScreen) && Session.Scene.IsAwake, 15));
        Assert.Equal(["Ann", "Ben"], ProfileDataController.ProfileDataWrapper!.List.Select(static child => child.Name));
        Assert.Equal(2, ProfileDataController.ProfileDataWrapper.List.Select(static child => child.ID).Distinct().Count());
        Assert.Equal(6, SavedData.GetInt(ChildProgress.LevelKey(ActivityName.HappyScales)));
        Assert.True(SavedData.SaveAndWait());
        Assert.All(files, name => Assert.True(File.Exists(Path.Combine(folder, name)), name));
    }

    private void Begin() => Start.Services(Session);

    private static string Damage(string text, string damage)
    {
        var hurt = damage switch
        {
            "cut" => text[..40],
            "noise" => new string([.. text.Select(static (letter, i) => i % 7 == 3 ? '\u0001' : letter)]),
            "no profiles" => text.Replace("LumivaProfiles", "OtherProfiles", StringComparison.Ordinal),
            "null profiles" => Regex.Replace(text, "(\"LumivaProfiles\",\\s*\"v\":)\"(\\\\.|[^\"])*\"", "$1null"),
            "noisy profiles" => text.Replace("\\\"List\\\"", "\\\"List", StringComparison.Ordinal),
            "from the future" => text.Replace("\\\"List\\\"", "\\\"Planets\\\":[1],\\\"List\\\"", StringComparison.Ordinal),
            "age out of range" => Regex.Replace(text, "(Age[^:]*:)5,", "${1}4000000000,"),
            "age out of range and a name twice" => Regex.Replace(text, "(Age[^:]*:)5,", "${1}4000000000,\\\"ID\\\":7,"),
            "two with one number" => Regex.Replace(text, "(ID[^:]*:)7,", "${1}1,"),
            _ => Regex.Replace(text, "(persistentDataPath\":)\"[^\"]*\"", "$1null"),
        };
        Assert.NotEqual(text, hurt);
        return hurt;
    }
}
