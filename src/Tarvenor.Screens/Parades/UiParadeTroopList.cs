/*
 * Keeps its own copy of one tier's units and adds one tile for each, in list order, so that the
 * index of a clicked tile leads back to its unit.
 */
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>The tiles of one tier's units. A click on one opens its details.</summary>
public sealed class UiParadeTroopList : UiClonableList
{
    readonly List<TroopInfoStruct> m_units = [];

    [Authored] public UiParadeGroundDialog m_dialog;

    public void Set(List<TroopInfoStruct> units)
    {
        m_units.Clear();
        m_units.AddRange(units);
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        BeginRefill();
        foreach (var unit in m_units) ((UiParadeTroopEntry)AddEntry()).Set(unit.m_troopType, unit.m_amount, unit.m_onMarch);
        EndRefill();
    }

    public override bool OnClick(UiListEntry entry, int index)
    {
        // Tile i was filled from unit i, so a refill that skipped or reordered units would open
        // the wrong details.
        m_dialog.OpenTroopDetails(m_units[index].m_troopType.m_type);
        return true;
    }
}
