using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>The guardian whose equipment the screen shows.</summary>
static class SelectedGuardian
{
    /// <summary>-1 if none is selected.</summary>
    public static long UniqueId => UiView.Data.GuardianDataProvider.GetUniqueId(UiView.SelectionModel.SelectedGuardian);
    public static int Level => UiView.Data.GuardianDataProvider.GetLevel(UniqueId);
}
