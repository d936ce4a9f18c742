using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Opens the guardian dialog.</summary>
static class GuardianScreen
{
    /// <summary>Opens the dialog on the player's own guardian of the kind.</summary>
    public static bool Open(string guardianId)
    {
        UiView.SelectionModel.SelectedGuardian = new(guardianId, UiView.Data.PlayerDataProvider.GetId());
        var dialog = UiView.Data.FeatureFlagDataProvider.IsCraftingEnabled() ? DialogType.Guardian : DialogType.Guardian3DView;
        return dialog.OpenDialog(closeOthers: true);
    }
}
