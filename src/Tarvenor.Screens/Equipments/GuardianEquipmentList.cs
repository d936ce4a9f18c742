/*
 * Keeps a sorted copy of the pieces and turns it into pooled rows of two. The equipment view
 * passes the filtered pieces to the first UpdateContent, which sorts them and marks the list
 * dirty; the override then builds the rows. The inspect and compare signals set the selected id
 * and the closing of the popup resets it, and each change of it causes a refill so that the cells
 * show the new selection.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>The pieces that the selected guardian may wear. Each row holds two of them.</summary>
public sealed class GuardianEquipmentList : UiPooledList
{
    const long UNSELECTED_GEAR = -1;

    readonly List<GuardianGear> m_gear = [];
    GuardianGearComparer? m_comparer;
    long m_selectedGearId = UNSELECTED_GEAR;

    [Inject] public GuardianGearPopupClosedSignal PopupClosedSignal { get; set; }
    [Inject] public GuardianGearInspectSignal InspectSignal { get; set; }
    [Inject] public GuardianGearCompareSignal CompareSignal { get; set; }

    GuardianGearComparer Comparer => m_comparer ??= new(Data.GuardianGearDataProvider);

    public void UpdateContent(List<GuardianGear> gear)
    {
        m_gear.Clear();
        // Pieces without a definition are dropped here, because Cell relies on finding one for
        // each piece.
        m_gear.AddRange(gear.Where(piece => Data.GuardianGearDataProvider.GetGuardianGearDefinition(piece.DefinitionId) != null));
        Comparer.GuardianLevel = SelectedGuardian.Level;
        m_gear.Sort(Comparer);
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        // The cells take their locked state from this level, so it is read again even if no new
        // pieces have come since the last sort.
        Comparer.GuardianLevel = SelectedGuardian.Level;
        BeginRefill();
        // Five pieces give rows at i = 0, 2 and 4; the last has no right piece and gets an
        // invisible cell there.
        for (int i = 0; i < m_gear.Count; i += 2)
            AddEntry(new GuardianEquipmentDoubleEntryData(Cell(m_gear[i]), i + 1 < m_gear.Count ? Cell(m_gear[i + 1]) : null));
        EndRefill();
        base.UpdateContent(updateType);
    }

    /// <summary>Returns the icon of the piece, or null if it is scrolled out of view.</summary>
    public Transform? FindIcon(GuardianGear piece)
    {
        foreach (var entry in m_activeEntryObjects)
            if (((GuardianEquipmentEntry)entry).FindIcon(piece) is { } icon) return icon;
        return null;
    }

    public void SetSelectedGearId(long uniqueId)
    {
        // Without this check, a repeated signal for the same piece would refill the whole list.
        if (uniqueId == m_selectedGearId) return;
        m_selectedGearId = uniqueId;
        NotifyDirty(delayedUpdate: false);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        PopupClosedSignal.AddListener(OnPopupClosed);
        InspectSignal.AddListener(OnInspected);
        CompareSignal.AddListener(OnCompared);
    }

    protected override void RemoveListeners()
    {
        CompareSignal.RemoveListener(OnCompared);
        InspectSignal.RemoveListener(OnInspected);
        PopupClosedSignal.RemoveListener(OnPopupClosed);
        RemoveAllEntries(setInactive: true);
        base.RemoveListeners();
    }

    GuardianEquipmentEntryData Cell(GuardianGear piece) => new(piece, UiGearEquipmentEntryType.Normal,
        Comparer.IsLocked(Data.GuardianGearDataProvider.GetGuardianGearDefinition(piece.DefinitionId)!), piece.UniqueId == m_selectedGearId);

    void OnInspected(GuardianGear piece) => SetSelectedGearId(piece.UniqueId);
    void OnCompared(GuardianGear piece, GuardianGear worn) => SetSelectedGearId(piece.UniqueId);
    /// <summary>
    /// The id is not compared, so whichever piece is selected loses its mark.
    /// </summary>
    void OnPopupClosed(long uniqueId) => SetSelectedGearId(UNSELECTED_GEAR);
}
