using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Equipments;

/// The guardian whose equipment the screen shows.
static class SelectedGuardian
{
    /// -1 if none is selected.
    public static long UniqueId => UiView.Data.GuardianDataProvider.GetUniqueId(UiView.SelectionModel.SelectedGuardian);
    public static int Level => UiView.Data.GuardianDataProvider.GetLevel(UniqueId);
}
