/*
 * Reads reports on the fate of an alliance building. The summary decides where the facts come
 * from: for an invaded building the attacker info and the building's remaining stock, for the
 * others the demolition info. Only the attacking side has a leader, the invader or the demolisher.
 * Troops are the ones that stood in the building, and resources are derived from the building's
 * type.
 */
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.AllianceBuildingType;

namespace Tarvenor.Ui.Data.Reports.Records;

/// <summary>An alliance building was built, torn down, destroyed or taken.</summary>
public sealed class ReportDataAllianceBuildingDemolished : ReportDataTroopsT<Shr.AllianceBuildingReport>
{
    bool IsInvaded => Summary == Shr.ReportSummary.ReportSummary_ALLIANCE_BUILDING_INVADED;

    /// <summary>
    /// Each troop entry stands for troops that were lost, so a single entry is enough.
    /// </summary>
    public override bool HasLosses() => Data.troops.Count > 0;
    public override Resp.AllianceBuildingInfo? GetAllianceBuildingInfo() => Data.allianceBuildingInfo;
    public override Shr.AllianceBuildingType GetAllianceBuildingType() => Data.buildingInfo?.type ?? AllianceBuildingType_INVALID;
    public override Shr.PlayerInfo? GetLeaderInternal(bool attacker) =>
        !attacker ? null : IsInvaded ? Data.attackerInfo?.attacker : Data.buildingDemolishedInfo?.demolisher;
    public override IReadOnlyList<Shr.ResourceItem> GetResources() => GetResourcesLeft();

    /// <summary>
    /// The defending side is placed at the building itself. If the part asked for is missing, the
    /// result is false and x and y keep their values.
    /// </summary>
    public override bool GetParticipantMapPosition(bool attacker, ref int x, ref int y) => GetCoordinates(
        !attacker ? Data.buildingInfo?.coordinates : IsInvaded ? Data.attackerInfo?.attackerCoordinates : Data.buildingDemolishedInfo?.demolisherCoordinates,
        ref x, ref y);

    /// <summary>All troops in it were lost. Their power is that of a single troop.</summary>
    public override bool GetTroops(List<ReportTroop> result, long playerId)
    {
        // Each troop is added twice, so 50 of one kind give a Total entry of 50 and a Killed entry
        // of 50. The player id is not looked at: the whole garrison is added whoever is asked for.
        foreach (var type in new[] { ReportTroopType.Total, ReportTroopType.Killed })
            foreach (var troop in Data.troops)
            {
                var id = UiEnumHelper.Convert(troop.troopId);
                result.Add(new(id, type, TroopDataProvider.GetAttribute(id), troop.amount, TroopDataProvider.GetPower(id)));
            }
        return true;
    }

    /// <summary>The stock that was lost with the building, or that the invaders have found.</summary>
    public override IReadOnlyList<Shr.ResourceItem> GetResourcesLeft()
    {
        // Other building types hold no stock to report and end in an empty list.
        Shr.ResourceName? resource = GetAllianceBuildingType() switch
        {
            AllianceBuildingType_FOOD_MILL => Shr.ResourceName.ResourceName_FOOD,
            AllianceBuildingType_CLAY_PIT => Shr.ResourceName.ResourceName_BRICK,
            AllianceBuildingType_GOLD_MINE => Shr.ResourceName.ResourceName_GOLD,
            _ => null,
        };
        double amount = IsInvaded ? Data.allianceBuildingInfo?.resourceInfo?.amountRemaining ?? 0
            : Data.buildingDemolishedInfo?.resourceGroundInfo?.wastedResourceAmount ?? 0;
        // The cast cuts off fractions, so 120.9 becomes 120. An amount of 0 still gives one entry,
        // and the resource name is the enum member's own text, such as ResourceName_FOOD.
        return resource == null ? [] : [new() { resourceName = $"{resource}", amount = (long)amount }];
    }
}
