namespace Wumbles.Sdk;

/// <summary>The one A/B test that a player takes part in.</summary>
public static class ABTesting
{
    public static int test_id => 0;

    public static int variant_id => 0;
}
