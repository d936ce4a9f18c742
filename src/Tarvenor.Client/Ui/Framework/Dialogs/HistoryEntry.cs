/*
 * Captures the selection in an immutable value when a dialog opens and writes it back when the
 * player returns. Now reads the selection and state models, and Restore sets them again but leaves
 * opening the dialog to its caller. Equality goes through Key, which lets the history recognise a
 * step it already holds.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.States;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>The selection at the time a dialog opened, which going back restores.</summary>
readonly record struct HistoryEntry(
    IUiSceneLoader m_dialog, int m_selectedBuildingSlot, int m_selectedPlayerProfileId, string m_selectedPlayerProfileNickname,
    IntVector2 m_selectedWmPosition, WmEntityType m_selectedEntityType, long m_selectedMarchId, UiInventoryContext m_inventoryContext,
    MarchPurpose? m_march)
{
    /// <summary>
    /// Only the march setup keeps a march purpose; for other dialogs it is null, and Restore then
    /// leaves the rally and reinforcement selection alone.
    /// </summary>
    public static HistoryEntry Now(DialogInfo dialog, IUiSelectionModel selection, UiStateModel state) => new(
        dialog.m_sceneLoader!, selection.BuildingSlotId, selection.SelectedPlayerId, selection.SelectedPlayerProfileNickName,
        selection.SelectedMapPosition, selection.SelectedWmEntityType, selection.SelectedMarch, state.InventoryContext,
        dialog.m_dialogType == DialogType.MarchSetup ? MarchPurpose.Now(selection) : null);

    public void Restore(IUiSelectionModel selection, UiStateModel state)
    {
        selection.SelectSlot(m_selectedBuildingSlot);
        selection.SelectedPlayerId = m_selectedPlayerProfileId;
        selection.SelectedPlayerProfileNickName = m_selectedPlayerProfileNickname;
        selection.UpdateSelectedCoordinates(m_selectedWmPosition, m_selectedEntityType);
        state.InventoryContext = m_inventoryContext;
        m_march?.Restore(selection);
        // The march id is set only if a march was selected; otherwise the model keeps its present
        // one.
        if (m_selectedEntityType == WmEntityType.March) selection.SetSelectedMarchId(m_selectedMarchId);
    }

    /// <summary>
    /// The upper-case nickname makes "Anna" and "ANNA" the same step.
    /// </summary>
    object Key => (m_dialog, m_selectedBuildingSlot, m_selectedPlayerProfileId, m_selectedPlayerProfileNickname.ToUpperInvariant(),
        m_selectedWmPosition, m_selectedEntityType, m_selectedMarchId, m_inventoryContext, m_march);

    /// <summary>Names are compared without regard to case.</summary>
    public bool Equals(HistoryEntry other) => Key.Equals(other.Key);
    /// <summary>
    /// Uses the same key as Equals, since equal entries must have equal hashes.
    /// </summary>
    public override int GetHashCode() => Key.GetHashCode();
}
