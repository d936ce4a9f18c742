using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>The rows of the level table.</summary>
public sealed class UiBuildingModifierList : UiList
{
    /// <param name="reveal">Scrolls the present level into view. Later changes leave the table where the player has scrolled it.</param>
    public void SetViewModel(UiModifierListDialogViewModel model, bool reveal)
    {
        BeginRefill();
        foreach (var level in model.Entries) ((UiBuildingModifierListEntry)AddEntry()).Show(level, model);
        EndRefill();
        if (!reveal) return;
        EnsureThatEntryIsFullyVisible(m_parentScrollRect!, Math.Min(model.SelectedIndex + 2, GetEntryCount() - 1));      // what comes next
        EnsureThatEntryIsFullyVisible(m_parentScrollRect!, model.SelectedIndex);
    }
}
