using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Actions;

/// One more thing that a building offers while it is not being worked on.
/// <param name="FeatureFlag">Only while the server has it switched on; empty for always.</param>
public sealed record CustomAction(UiActionButtonType ActionButton, string FeatureFlag = "")
{
    public bool IsSet(UiBuildingState state) => state == UiBuildingState.Idle && (FeatureFlag == "" || UiView.Data.FeatureFlagDataProvider.IsFeatureActive(FeatureFlag));
}
