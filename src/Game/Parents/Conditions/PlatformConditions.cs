namespace Subscription.Conditions;

/// <summary>Something that a screen object may depend on.</summary>
public class BaseCondition : Component
{
    public bool Met => ConditionMet();

    public virtual bool ConditionMet() => true;
}

public sealed class IsAndroidCondition : BaseCondition
{
    public static bool GetValue() => PlatformUtils.GetCurrentPlatformName() == "android";

    public override bool ConditionMet() => GetValue();
}

public sealed class IsIOSCondition : BaseCondition
{
    public static bool GetValue() => PlatformUtils.GetCurrentPlatformName() == "ios";

    public override bool ConditionMet() => GetValue();
}

public sealed class IsAmazonCondition : BaseCondition
{
    public static bool GetValue() => PlatformUtils.GetCurrentPlatformName() == "amazon";

    public override bool ConditionMet() => GetValue();
}

/// <summary>No player ever runs the app inside the tool that builds it.</summary>
public sealed class IsEditorCondition : BaseCondition
{
    public static bool GetValue() => false;

    public override bool ConditionMet() => GetValue();
}
