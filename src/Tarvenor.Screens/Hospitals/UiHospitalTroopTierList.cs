/*
 * Holds the rows of a single tier and refills them from the hospital's sorted troop types on each
 * update.
 */
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Hospitals;

/// <summary>One row for each kind of troop of a tier that has wounded.</summary>
public sealed class UiHospitalTroopTierList : UiClonableList
{
    readonly List<STroopType> m_troopTypes = [];

    public int Tier { get; private set; }

    public void Initialize(int tier)
    {
        // Must be set before NotifyDirty, because the refill reads it.
        Tier = tier;
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Tier is 0 until Initialize runs, so an earlier update leaves the rows alone.
        if (Tier < 1) return;
        Data.TroopHospitalProvider.GetSortedTroopTypes(m_troopTypes, Tier);
        BeginRefill();
        foreach (var type in m_troopTypes)
            if (Data.TroopHospitalProvider.GetInHospitalAmount(type.m_type) > 0) ((UiHospitalTroopTierEntry)AddEntry()).Initialize(type.m_type);
        EndRefill();
    }
}
