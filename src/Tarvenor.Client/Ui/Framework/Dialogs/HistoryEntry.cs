using Tarvenor.Core;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.States;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Framework.Dialogs;

/// The selection at the time a dialog opened, which going back restores.
readonly record struct HistoryEntry(
    IUiSceneLoader m_dialog, int m_selectedBuildingSlot, int m_selectedPlayerProfileId, string m_selectedPlayerProfileNickname,
    IntVector2 m_selectedWmPosition, WmEntityType m_selectedEntityType, long m_selectedMarchId, UiInventoryContext m_inventoryContext)
{
    public static HistoryEntry Now(IUiSceneLoader dialog, IUiSelectionModel selection, UiStateModel state) => new(
        dialog, selection.BuildingSlotId, selection.SelectedPlayerId, selection.SelectedPlayerProfileNickName,
        selection.SelectedMapPosition, selection.SelectedWmEntityType, selection.SelectedMarch, state.InventoryContext);

    object Key => (m_dialog, m_selectedBuildingSlot, m_selectedPlayerProfileId, m_selectedPlayerProfileNickname.ToUpperInvariant(),
        m_selectedWmPosition, m_selectedEntityType, m_selectedMarchId, m_inventoryContext);

    /// Names are compared without regard to case.
    public bool Equals(HistoryEntry other) => Key.Equals(other.Key);
    public override int GetHashCode() => Key.GetHashCode();
}
