using System.Text.Json;
using System.Text.Json.Nodes;
using Wumbles.Shell.Onboarding;

namespace Wumbles.Parents;

/// <summary>
/// The children of this device. One of them is selected at any time; switching switches the progress. Every change is
/// saved at once.
/// </summary>
public static class ProfileDataController
{
    public const string PROFILE_DATA_KEY = "LumivaProfiles";

    private sealed class State
    {
        public ProfileDataWrapper? Profiles;
        public bool IsLoaded;
        public Action<ProfileData>? Changed;
    }

    /// <summary>Another child plays now.</summary>
    public static event Action<ProfileData>? OnCurrentSelectedProfileChanged
    {
        add => Current.Changed += value;
        remove => Current.Changed -= value;
    }

    public static ProfileDataWrapper? ProfileDataWrapper
    {
        get => Current.Profiles;
        set
        {
            var state = Session.Current.Get<State>();
            (state.Profiles, state.IsLoaded) = (value, true);
        }
    }

    /// <summary>There always is one. Setting it to null or to one that isn't in the list changes nothing.</summary>
    [System.Diagnostics.CodeAnalysis.AllowNull]
    public static ProfileData CurrentSelectedProfile
    {
        get
        {
            if (ProfileDataWrapper is not { List.Count: > 0 })
            {
                Log.Info("No profile data available, creating new...");
                LoadProfilesData();
                if (ProfileDataWrapper is not { List.Count: > 0 })
                    CreateNewProfileData();
            }
            if (ProfileDataWrapper!.GetSelectedProfile() is { } selected)
                return selected;
            // The child that was chosen is gone; without any, progress would have no place.
            return CurrentSelectedProfile = ProfileDataWrapper.List[0];
        }
        set
        {
            if (ProfileDataWrapper is not { List.Count: > 0 } profiles)
            {
                Log.Error("ProfileDataWrapper is null or empty, cannot set current selected profile. Loading data...");
                LoadProfilesData();
                return;
            }
            if (value == null)
            {
                Log.Error("Cannot set current selected profile to null.");
                return;
            }
            if (!profiles.List.Exists(profile => profile.ID == value.ID))
            {
                Log.Error($"Profile with ID {value.ID} does not exist in the list.");
                return;
            }
            profiles.SelectedProfileID = value.ID;
            Current.Changed?.Invoke(profiles.GetSelectedProfile()!);
            SaveProfileData();
        }
    }

    /// <summary>For a child that may be added. It is neither in the list nor saved.</summary>
    public static ProfileData GenerateNewProfileData => Loaded.GenerateNewProfile();

    public static void AddProfile(ProfileData profile)
    {
        if (Loaded.List.Exists(other => other.ID == profile.ID))
        {
            Log.Error($"Profile with ID {profile.ID} already exists.");
            return;
        }
        Loaded.AddProfile(profile);
        SaveProfileData();
    }

    public static void EditProfile(ProfileData? profile)
    {
        Loaded.IsInitialProfileModified = true;
        Loaded.EditCurrentProfile(profile);
        SaveProfileData();
    }

    /// <summary>Removing the last one puts a fresh one in its place.</summary>
    public static void RemoveProfile(ProfileData? profile)
    {
        var profiles = Loaded;
        if (profile != null)
            ChildProgress.Forget(profile.ID);
        SavedData.DeleteKey(PROFILE_DATA_KEY + "_damaged"); // the child is in there too
        ViewSkillQuestion.ForgetAnswers();
        if (profiles.GetCount() < 2)
        {
            CurrentSelectedProfile = profiles.ResetProfileData(profile);
            profiles.IsInitialProfileModified = false;
        }
        else
        {
            var index = profiles.List.FindIndex(other => other.ID == profile?.ID);
            profiles.RemoveProfile(profile);
            CurrentSelectedProfile = profiles.List.ElementAtOrDefault(index) ?? profiles.List[0];
        }
        SaveProfileData();
    }

    public static void LoadProfilesData()
    {
        var state = Session.Current.Get<State>();
        state.IsLoaded = true;
        var json = SavedData.GetJSON(PROFILE_DATA_KEY);
        var copies = SavedData.GetJSONCopies(PROFILE_DATA_KEY);
        state.Profiles = Read(json);
        if (state.Profiles != null)
            return;
        if (json.Length > 0)
            SavedData.SetJSON(PROFILE_DATA_KEY + "_damaged", json); // for those who can mend it by hand
        state.Profiles = copies.Select(Read).FirstOrDefault(static copy => copy != null);
        if (json.Length + copies.Sum(static copy => copy.Length) > 0)
            Log.Error($"The saved profiles can't be read. {(state.Profiles == null ? "A new child begins." : "A copy still had them.")}");
        if (state.Profiles == null)
            CreateNewProfileData();
        else
            SaveProfileData(); // the copies are written over before long
    }

    /// <returns>Null if there is nothing to be understood.</returns>
    private static ProfileDataWrapper? Read(string json)
    {
        if (json.Length == 0)
            return null;
        ProfileDataWrapper? profiles;
        try
        {
            profiles = SdkJson.Read<ProfileDataWrapper>(json);
        }
        catch (JsonException)
        {
            profiles = Mend(json);
        }
        profiles?.GiveEachItsOwnID();
        return profiles;
    }

    /// <summary>Child by child, so that one odd number costs nobody else's progress.</summary>
    private static ProfileDataWrapper? Mend(string json)
    {
        try
        {
            if (JsonNode.Parse(json) is not JsonObject damaged || damaged["List"] is not JsonArray children)
                return null;
            damaged.Remove("List");
            var profiles = MendedJson.Read(damaged, new ProfileDataWrapper());
            profiles.List = [.. children.OfType<JsonObject>().Select(static child => MendedJson.Read(child, ProfileData.Unknown))];
            return profiles;
        }
        catch (Exception exception) when (exception is JsonException or ArgumentException) // the latter where a name comes twice
        {
            return null;
        }
    }

    public static void SaveProfileData()
    {
        SavedData.SetJSON(PROFILE_DATA_KEY, SdkJson.Write(Loaded));
        SavedData.Save();
    }

    /// <summary>Starts over with one child that nobody has described yet.</summary>
    public static void CreateNewProfileData()
    {
        var profiles = new ProfileDataWrapper();
        Session.Current.Get<State>().Profiles = profiles;
        var first = profiles.GenerateNewProfile();
        profiles.AddProfile(first);
        profiles.SelectedProfileID = first.ID;
        Current.Changed?.Invoke(first);
        if (!SavedData.IsCleared) // the next start makes the same one
            SaveProfileData();
    }

    private static ProfileDataWrapper Loaded => ProfileDataWrapper ??= new();

    // The first use loads.
    private static State Current
    {
        get
        {
            var state = Session.Current.Get<State>();
            if (!state.IsLoaded)
                LoadProfilesData();
            return state;
        }
    }
}
