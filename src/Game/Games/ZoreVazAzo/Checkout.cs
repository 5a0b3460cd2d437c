namespace Activities.ZoreVazAzo;

/// <summary>All that stands in the shop.</summary>
public sealed record Checkout(ZoreVazAzoDifficultyData Level, CheckoutItemsManager Items, ItemScanner Scanner, CardReader Reader, CodeEnteringPart Paying, CheckoutTransitionController Transition, CheckoutWumbleAnimator Cashier, WumbleNPCAnimator Customer, CornerWumble CornerWumble, CodeCloud Cloud);
