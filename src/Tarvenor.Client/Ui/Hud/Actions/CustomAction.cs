using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Actions;

/// <summary>An additional action of a building type.</summary>
/// <param name="UiBuildingStateFlags">The states in which the action is offered, one bit for each.</param>
/// <param name="FeatureFlag">The feature flag that the action depends on; empty for none.</param>
public sealed record CustomAction(UiActionButtonType ActionButton, int UiBuildingStateFlags = int.MaxValue, string FeatureFlag = "")
{
    public bool IsSet(UiBuildingState state) =>
        (UiBuildingStateFlags & 1 << (int)state) != 0 && (FeatureFlag == "" || UiView.Data.FeatureFlagDataProvider.IsFeatureActive(FeatureFlag));
}
