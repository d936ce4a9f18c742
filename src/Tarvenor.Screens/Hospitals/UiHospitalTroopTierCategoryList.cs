/*
 * Rebuilds the sections on each update by counting down from the highest tier and skipping tiers
 * without wounded.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Hospitals;

/// <summary>One section for each tier that has wounded troops, the highest first.</summary>
public sealed class UiHospitalTroopTierCategoryList : UiList
{
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        BeginRefill();
        // If the highest tier is 3 and only 1 and 3 have wounded, the entries are 3, then 1.
        for (int tier = Data.TroopDataProvider.GetMaxTierTroops(); tier >= 1; tier--)
            if (Data.TroopHospitalProvider.HasAnyInjuredTroopOfTier(tier)) ((UiHospitalTroopTierCategoryEntry)AddEntry()).Initialize(tier);
        EndRefill();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.TroopData);
    }
}
