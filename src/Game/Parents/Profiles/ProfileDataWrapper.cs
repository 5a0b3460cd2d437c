using System.Diagnostics.CodeAnalysis;

namespace Wumbles.Parents;

/// <summary>The children of this device, as they are saved.</summary>
public sealed class ProfileDataWrapper
{
    private List<ProfileData>? list;

    // In the order in which they are written.

    [AllowNull]
    public List<ProfileData> List
    {
        get => list ??= [];
        set
        {
            if (value == null)
                Log.Error("Attempted to set profilesList to null. Initializing with an empty list.");
            list = [.. value?.OfType<ProfileData>() ?? []]; // a damaged file may hold empty places
        }
    }

    public int LastCreatedProfileID { get; set; }

    public int SelectedProfileID { get; set; }

    /// <summary>False while there is only the profile that was made on its own and nobody has touched.</summary>
    public bool IsInitialProfileModified { get; set; }

    public int GetCount() => List.Count;

    public ProfileData? GetSelectedProfile()
    {
        var selected = List.Find(profile => profile.ID == SelectedProfileID);
        if (selected == null)
            Log.Error($"No profile found with ID {SelectedProfileID}. Returning null.");
        return selected;
    }

    /// <summary>A profile with a number of its own. It isn't in the list yet.</summary>
    public ProfileData GenerateNewProfile() => new(++LastCreatedProfileID, ProfileData.DEFAULT_NAME, -1, AvatarType.None,
        Session.Current.Clock.Calendar().LocalDateTime, [], 0);

    /// <summary>A file may count fewer children than it holds, or hold two with one number: they would share their levels.</summary>
    public void GiveEachItsOwnID()
    {
        LastCreatedProfileID = List.Select(profile => profile.ID).Append(LastCreatedProfileID).Max();
        var taken = new HashSet<int>();
        foreach (var child in List.Where(child => child.ID < 0 || !taken.Add(child.ID)).ToArray())
            child.ID = ++LastCreatedProfileID;
    }

    public void AddProfile(ProfileData? profile)
    {
        if (profile != null)
            List.Add(profile);
    }

    public void EditCurrentProfile(ProfileData? profile)
    {
        if (profile == null)
            Log.Error("Failed to edit child data: ChildData is null!");
        else
            Replace(profile.ID, profile);
    }

    public void RemoveProfile(ProfileData? profile)
    {
        if (profile == null)
        {
            Log.Error("Failed to remove child data: ChildData is null!");
            return;
        }
        var removed = List.RemoveAll(other => other.ID == profile.ID);
        Log.Info($"Removed {removed} child(s) with ID {profile.ID} from the list.");
    }

    /// <summary>Puts a new profile in the place of this one.</summary>
    public ProfileData ResetProfileData(ProfileData? profile)
    {
        var replacement = GenerateNewProfile();
        if (profile == null)
            Log.Error("Failed to reset child data: ChildData is null!");
        else
            Replace(profile.ID, replacement);
        return replacement;
    }

    private void Replace(int id, ProfileData replacement)
    {
        var index = List.FindIndex(profile => profile.ID == id);
        if (index >= 0)
            List[index] = replacement;
    }
}
