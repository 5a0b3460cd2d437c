/*
 * Passes calls on to a consent package held in the session, and does nothing or answers false
 * while there is none. An app that has one must call SetConsentPackageImplementation before
 * handlers are added, because they go straight to the package.
 */
namespace Wumbles.Sdk;

/// <summary>A package that asks parents for their consent.</summary>
public interface IConsentPackageImplementation
{
    bool CanShowSettingsPopup { get; }

    Action<bool>? OnCanShowSettingsValueChanged { get; set; }

    void ShowConsentPopup();

    void ShowSettingsPopup();
}

/// <summary>Speaks to the consent package, if there is one. This app has none.</summary>
public static class ConsentPackage
{
    private sealed class Slot
    {
        public IConsentPackageImplementation? Implementation;
    }

    private static IConsentPackageImplementation? Implementation => Session.Current.Get<Slot>().Implementation;

    public static event Action<bool>? OnCanShowSettingsValueChanged
    {
        // Nothing is kept here: without a package the handler is dropped, and a package set later
        // doesn't receive it.
        add => Implementation?.OnCanShowSettingsValueChanged += value;
        remove => Implementation?.OnCanShowSettingsValueChanged -= value;
    }

    public static bool CanShowSettingsPopup => Implementation?.CanShowSettingsPopup ?? false;

    public static void SetConsentPackageImplementation(IConsentPackageImplementation? implementation) =>
        Session.Current.Get<Slot>().Implementation = implementation;

    public static void ShowConsentPopup() => Implementation?.ShowConsentPopup();

    public static void ShowSettingsPopup() => Implementation?.ShowSettingsPopup();
}
