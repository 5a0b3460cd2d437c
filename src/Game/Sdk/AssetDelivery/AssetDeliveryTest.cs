using Wumbles.DevTools;

namespace Wumbles.Sdk;

public sealed class AssetDeliveryTest : IntegrationTest
{
    public override string name => "AssetDelivery";
}
