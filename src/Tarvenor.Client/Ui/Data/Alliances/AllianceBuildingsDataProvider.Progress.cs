/*
 * Projects construction points and plunder resources from the last server update to the present. A
 * state holds a value, a rate per second and the time LastUpdated; PointsNow and
 * GetPlunderResourcesAmount add the rate times the seconds elapsed. Overloads that take a building
 * id look up the info and pass it on, and a null state gives 0. Nothing is written back, so
 * results move with ServerTime between updates.
 */
using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.Alliances;

public sealed partial class AllianceBuildingsDataProvider
{
    public void GetConstructionPointsStatus(AllianceBuildingStateInfo? state, out long current, out long total)
    {
        total = NeededPoints(state);
        // Capped because the projection runs on past the goal until the server reports completion:
        // with 950 points, 10 per second and 8 seconds elapsed, 1030 becomes 1000 of 1000.
        current = state == null ? 0 : Math.Min(total, (long)PointsNow(state));
    }

    public float GetConstructionPointsProgress(long buildingId) => GetConstructionPointsProgress(GetAllianceBuildingInfo(buildingId));
    /// <summary>
    /// A total other than 0 proves that state is not null, since NeededPoints gives 0 for null. The
    /// same test prevents a division by zero.
    /// </summary>
    public float GetConstructionPointsProgress(AllianceBuildingStateInfo? state) =>
        NeededPoints(state) is var total and not 0 ? (float)(PointsNow(state!) / total) : 0;

    public long GetConstructionPointsRemaining(AllianceBuildingStateInfo? state) => NeededPoints(state) - GetConstructionPoints(state);

    public long GetConstructionPointsRemainingSecs(long buildingId) => GetConstructionPointsRemainingSecs(GetAllianceBuildingInfo(buildingId));
    /// <summary>
    /// The sign of the rate picks the goal. With 400 of 1000 points now, a rate of 2 leaves 600 / 2
    /// = 300 seconds to completion, and a rate of -4 leaves 400 / 4 = 100 seconds until no points
    /// are left.
    /// </summary>
    public long GetConstructionPointsRemainingSecs(AllianceBuildingStateInfo? state) => state?.ConstructionPointsPerSecond switch
    {
        null or 0 => 0,
        > 0 and var rate => (long)(GetConstructionPointsRemaining(state) / rate),
        var rate => (long)(GetConstructionPoints(state) / -rate),
    };

    public long GetPlunderResourcesAmount(long buildingId) => GetPlunderResourcesAmount(GetAllianceBuildingInfo(buildingId));
    public long GetPlunderResourcesAmount(AllianceBuildingStateInfo? state) =>
        state == null ? 0 : Math.Max(0, (long)(state.ResourceAmountRemaining + state.ResourceAmountChangePerSecond * ElapsedSince(state)));

    public float GetPlunderResourcesProgress(AllianceBuildingStateInfo? state) =>
        LevelOf(state)?.ResourcesTotal is { } total and not 0 ? (float)((double)GetPlunderResourcesAmount(state) / total) : 0;

    public long GetPlunderResourcesAmountUntilLastUpdate(long buildingId) => (long)(GetAllianceBuildingInfo(buildingId)?.ResourceAmountRemaining ?? 0);

    public uint GetPlunderRegeneratingRemainingSecs(long buildingId) => GetPlunderRegeneratingRemainingSecs(GetAllianceBuildingInfo(buildingId));
    public uint GetPlunderRegeneratingRemainingSecs(AllianceBuildingStateInfo? state)
    {
        if (state == null || state.ResourceAmountChangePerSecond == 0) return 0;
        double amount = state.ResourceAmountRemaining + Math.Truncate(state.ResourceAmountChangePerSecond * ElapsedSince(state));
        // With 1000 in total, 400 at the last update, 2 per second and 50 seconds elapsed, amount
        // is 500, so 500 / 2 = 250 seconds remain. For a full stock missing is 0 or less, which
        // the clamp turns into 0 before the cast to uint.
        double missing = (LevelOf(state)?.ResourcesTotal ?? 0) - amount;
        return (uint)Math.Clamp(missing / Math.Abs(state.ResourceAmountChangePerSecond), 0, uint.MaxValue);
    }

    /// <summary>Each ally who comes or leaves updates the stock, which then lacks what the march has already taken.</summary>
    public bool GetLoadInformationIfLoaded(long marchId, long buildingId, out long currentLoot, out long maximumLoot)
    {
        long taken = AffairMarchDataProvider.GetGathered(marchId, GetAllianceBuildingInfo(buildingId)?.LastUpdated ?? 0);
        return AffairMarchDataProvider.GetMarchLoadInformation(
            marchId, GetPlunderResourcesAmountUntilLastUpdate(buildingId) + taken, out currentLoot, out maximumLoot, out _);
    }

    /// <summary>Never below 0, and more than needed if the server has not yet finished the building.</summary>
    long GetConstructionPoints(AllianceBuildingStateInfo? state) => state == null ? 0 : Math.Max(0, (long)PointsNow(state));

    double PointsNow(AllianceBuildingStateInfo state) => state.ConstructionPoints + state.ConstructionPointsPerSecond * ElapsedSince(state);
    /// <summary>
    /// Stays at 0 when ServerTime lags behind LastUpdated, so nothing is projected backwards.
    /// </summary>
    long ElapsedSince(AllianceBuildingStateInfo state) => Math.Max(0, ServerTime.CurrentTime - state.LastUpdated);
    long NeededPoints(AllianceBuildingStateInfo? state) => LevelOf(state)?.ConstructionPoints ?? 0;
    AllianceBuildingLevelData? LevelOf(AllianceBuildingStateInfo? state) => state == null ? null : GetBuildingLevelData(state.Type, state.Level);
}
