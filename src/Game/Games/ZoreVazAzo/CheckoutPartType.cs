/*
 * Tells the checkout's two parts apart in the controller's callbacks.
 */
namespace Activities.ZoreVazAzo;

public enum CheckoutPartType
{
    ItemsScanning = 0,
    CodeEntering = 1,
}
