using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Actions;

/// One more thing that a building offers.
/// <param name="UiBuildingStateFlags">One bit for each state in which it does.</param>
/// <param name="FeatureFlag">Only while the server has it switched on; empty for always.</param>
public sealed record CustomAction(UiActionButtonType ActionButton, int UiBuildingStateFlags = int.MaxValue, string FeatureFlag = "")
{
    public bool IsSet(UiBuildingState state) =>
        (UiBuildingStateFlags & 1 << (int)state) != 0 && (FeatureFlag == "" || UiView.Data.FeatureFlagDataProvider.IsFeatureActive(FeatureFlag));
}
