namespace Zudadezadar.Gameplay.Shared;

/// <summary>Changes the outlines of its object's figures with the state of the object.</summary>
public abstract class SpineOutlineInteractionsGenericBase<TInteractionTypes> : Component where TInteractionTypes : struct, Enum
{
    private readonly TweensHolder activeTweens = new();
    private readonly List<Material> outlineMaterials = [];

    /// <summary>A state without settings changes nothing.</summary>
    public IReadOnlyDictionary<TInteractionTypes, IReadOnlyList<SpineOutlineSettingChanger>> OutlineInteractionSettings { get; init; } =
        new Dictionary<TInteractionTypes, IReadOnlyList<SpineOutlineSettingChanger>>();

    /// <summary>The state in which the object is now.</summary>
    protected abstract TInteractionTypes InteractionType { get; }

    /// <summary>For a figure elsewhere that shows the same.</summary>
    public void AddMaterial(Material material)
    {
        if (!outlineMaterials.Contains(material))
            outlineMaterials.Add(material);
    }

    public void ApplySettingsOfType(TInteractionTypes interactionType)
    {
        if (!OutlineInteractionSettings.TryGetValue(interactionType, out var changers))
            return;
        activeTweens.StopAllTweens();
        foreach (var material in outlineMaterials)
        {
            foreach (var changer in changers)
                activeTweens.SetTweenToHold(changer.Apply(material));
        }
    }

    protected override void OnStarted()
    {
        foreach (var material in Node.GetOrAdd<SpineOutlineCreator>().CreatedOutlineMaterials)
            AddMaterial(material);
        Listen();
        Show();
    }

    /// <summary>Lets <see cref="Show"/> be called at each change.</summary>
    protected abstract void Listen();

    protected void Show() => ApplySettingsOfType(InteractionType);
}
