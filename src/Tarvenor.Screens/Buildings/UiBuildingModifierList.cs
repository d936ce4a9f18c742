using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>The rows of the level table.</summary>
public sealed class UiBuildingModifierList : UiList
{
    public void SetViewModel(UiModifierListDialogViewModel model)
    {
        BeginRefill();
        foreach (var level in model.Entries) ((UiBuildingModifierListEntry)AddEntry()).Show(level, model);
        EndRefill();
        EnsureThatEntryIsFullyVisible(m_parentScrollRect!, Math.Min(model.SelectedIndex + 2, GetEntryCount() - 1));      // with what comes next
    }
}
