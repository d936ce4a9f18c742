/*
 * Answers questions about single marches by id and lists marches by player. Most answers start at
 * Get, which reads the server's details; without them some methods turn to the map, the incoming
 * reports or the rally, and others return a neutral value such as 0 or an empty list. GetTarget
 * builds a target and Complete fills its gaps, and the destination names are taken from the
 * result. Remaining times, progress, status and load depend on the server clock, so they change
 * from call to call.
 */
using Tarvenor.Core;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Marches;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Rallies;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Proto.Shared.MarchType;
using static Tarvenor.Proto.Shared.TargetType;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Reads what lists show of a march, from the details that the server sent or, if there are none, from the map and the incoming reports.</summary>
public sealed class AffairMarchDataProvider : IAffairMarchDataProvider
{
    [Inject] public ExtendedMarchModel ExtendedMarchModel { get; set; }
    [Inject] public IncomingReportsModel IncomingReportsModel { get; set; }
    [Inject] public WmFarmingGroundDataModel FarmingGroundDataModel { get; set; }
    [Inject] public IExtendedMarchDataProvider ExtendedMarchDataProvider { get; set; }
    [Inject] public IWmMarchDataProvider WmMarchDataProvider { get; set; }
    [Inject] public IAllianceBuildingsDataProvider AllianceBuildings { get; set; }
    [Inject] public IRallyInfoDataProvider RallyInfoDataProvider { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public IDynamicMapDataProvider Map { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    public int GetMarchAmountOfPlayer(long playerId) => GetMarchesOfPlayer(playerId)?.Count ?? 0;
    public int GetMarchCountOfTypes(List<UiMarchType> types, long playerId) => GetMarchesOfPlayer(playerId)?.Count(march => types.Contains(TypeOf(march))) ?? 0;
    public bool IsMarchAvailableOfType(List<UiMarchType> types, long playerId) => GetMarchCountOfTypes(types, playerId) > 0;
    /// <summary>
    /// Passes on the model's answer, which may be null. The other methods for a player turn that
    /// null into 0 or an empty list.
    /// </summary>
    public List<Resp.ExtendedMarch>? GetMarchesOfPlayer(long playerId) => ExtendedMarchModel.GetByPlayer(playerId);
    /// <summary>
    /// NO_ARRIVAL marks a march without an arrival time; these are left out.
    /// </summary>
    public List<Resp.ExtendedMarch> GetRunningMarchesOfPlayer(long playerId) =>
        GetMarchesOfPlayer(playerId)?.FindAll(march => march.march!.arrivalAt != MapDataMarch.NO_ARRIVAL) ?? [];
    public List<long> GetRunningMarchIdsOfPlayer(long playerId) => GetRunningMarchesOfPlayer(playerId).ConvertAll(march => march.march!.id);

    public void GetMarchIdsOfPlayer(long playerId, ref List<long> outlist)
    {
        // The caller's list is reused, so it is cleared first, and it stays empty for a player
        // without marches.
        outlist.Clear();
        foreach (var march in GetMarchesOfPlayer(playerId) ?? []) outlist.Add(march.march!.id);
    }

    public UiMarchType GetMarchType(long marchId) => Get(marchId) is { } march ? TypeOf(march) : UiMarchType.Invalid;

    public UiMarchStatus GetMarchStatus(long marchId)
    {
        var march = Get(marchId)?.march;
        // The report is looked up only when the march has no details.
        var report = march == null ? IncomingReportsModel.Get(marchId, includeIndirect: true) : null;
        // A rally, reinforcement or building march is under way until its arrival has passed: with
        // arrivalAt 100 it is EnRoute at time 100 and Stationed at 101. The report cannot be null
        // in that arm, because without march and report the type is INVALID and the first arm
        // takes it.
        return (march?.marchType ?? report?.marchType ?? MarchType_INVALID) switch
        {
            MarchType_INVALID => UiMarchStatus.None,
            MarchType_OCCUPIER => UiMarchStatus.AtLocation,
            MarchType_RALLY_ATTACK or MarchType_RALLY_SUPPORT or MarchType_REINFORCEMENT
                or MarchType_CONSTRUCT or MarchType_GARRISON or MarchType_DESTRUCT or MarchType_REPAIR =>
                (march?.arrivalAt ?? report!.arrivalAt) < ServerTimeModel.CurrentTime ? UiMarchStatus.Stationed : UiMarchStatus.EnRoute,
            var type => WmMarchDataModel.IsReturningMarch(MapDataMarch.ConvertMarchType(type)) ? UiMarchStatus.Returning : UiMarchStatus.EnRoute,
        };
    }

    public int GetTroopAmount(long marchId) => Get(marchId)?.army?.troops.Sum(troop => troop.amount) ?? 0;
    public List<Resp.Troop> GetTroops(long marchId) => Get(marchId)?.army?.troops ?? [];
    public List<Resp.Guardian> GetGuardians(long marchId) => Get(marchId)?.army?.guardians ?? [];
    public List<Resp.Reward> GetDetailedLoot(long marchId) => Get(marchId)?.loot ?? [];

    /// <summary>
    /// A march without details counts as arriving at 0, so the difference falls below zero and is
    /// raised to 0, as it is for an arrival in the past.
    /// </summary>
    public long GetRemainingDuration(long marchId) => Math.Max(0, (Get(marchId)?.march!.arrivalAt ?? 0) - ServerTimeModel.CurrentTime);

    public float GetDurationProgress(long marchId)
    {
        // A march without details counts as finished.
        if (Get(marchId)?.march is not { } march) return 1;
        // Keeps the whole at 1 or more, even if the arrival is not after the start.
        long duration = Math.Max(1, march.arrivalAt - march.startAt);
        // Takes the time left from the duration. With start 100, arrival 200 and time 130, 70 are
        // left and the share is 30 of 100. After the arrival nothing is left, and the share is 100
        // of 100.
        return Share.Of(duration - Math.Max(0, march.arrivalAt - ServerTimeModel.CurrentTimeDouble), duration);
    }

    /// <summary>
    /// Gives -1 both for a march without details and for one whose target type is invalid.
    /// </summary>
    public long GetTargetId(long marchId) => Get(marchId) is { } march && march.targetType != TargetType_INVALID ? march.targetId : -1;
    /// <summary>
    /// Tries the details first, then the march on the map. If both are missing, the target has type
    /// None, id -1 and an invalid tile.
    /// </summary>
    public MarchTarget GetTarget(long marchId) => Get(marchId) is { } march ? Complete(MarchTarget.Of(march))
        : WmMarchDataProvider.GetMapDataMarch(marchId) is { } onMap ? WmMarchDataProvider.GetTarget(onMap)
        : new(WmEntityType.None, -1, IntVector2.s_invalid);

    /// <summary>Empty for a march without details.</summary>
    public string GetDestinationName(long marchId, long rallyId) => GetMarchType(marchId) switch
    {
        UiMarchType.Invalid => "",
        UiMarchType.Returning or UiMarchType.ReturningEspionage => UiTextTools.Localize("base.affairs.location_home"),
        UiMarchType.RallyAttack or UiMarchType.RallySupport => GetRallyDestinationName(marchId, rallyId),
        UiMarchType.Reinforcement => (GetTarget(marchId) with { AllianceTag = null }).Name,
        _ => GetTarget(marchId).Name,
    };

    /// <summary>Who has joined a rally waits in its leader's city.</summary>
    public string GetRallyDestinationName(long marchId, long rallyId)
    {
        // Own means here only that there are details of the march; its player is not compared.
        bool isOwn = Get(marchId) != null;
        var type = isOwn ? GetMarchType(marchId)
            : WmMarchDataProvider.GetMapDataMarch(marchId) is { } onMap ? MapDataMarch.ConvertMarchType(onMap.Type) : UiMarchType.Invalid;
        if (type == UiMarchType.Invalid) return "";
        // Has to come before the last step, which would name the target of the rally rather than
        // its leader.
        if (type == UiMarchType.RallySupport && RallyInfoDataProvider.GetRallyState(rallyId) == UiRallyState.WaitingToBeLaunched)
            return UiTextTools.FormatPlayerName(PlayerDataProvider.GetAllianceTag(), RallyInfoDataProvider.GetInitiatorName(rallyId));
        // Without details the target comes from the rally, so rallyId then decides the name.
        return (isOwn ? GetTarget(marchId) : Complete(RallyInfoDataProvider.GetTarget(rallyId))).Name;
    }

    public WmEntityType GetTargetType(long marchId) => UiEnumHelper.Convert(Get(marchId)?.targetType ?? TargetType_INVALID);

    /// <summary>
    /// A march with details but no target gives 0, 0; one that neither the details nor the map know
    /// gives -1, -1.
    /// </summary>
    public void GetTargetCoordinates(long marchId, out int x, out int y)
    {
        if (Get(marchId)?.march is { } march) (x, y) = (march.target?.x ?? 0, march.target?.y ?? 0);
        else if (WmMarchDataProvider.GetMapDataMarch(marchId) is { } onMap) (x, y) = (onMap.Target.x, onMap.Target.y);
        else x = y = -1;
    }

    public MapDataFarmingGround? GetFarmingGroundInfoIfLoaded(long marchId)
    {
        if (Get(marchId) is not { targetType: TargetType_FARMINGGROUND } march) return null;
        // The ground that the map has at the target tile is preferred; the march model, asked by
        // march id, is the fallback.
        return FarmingGroundDataModel.GetFarmingGround(march.march!.target?.x ?? 0, march.march.target?.y ?? 0)
            ?? ExtendedMarchModel.GetFarmingGroundInfoIfLoaded(marchId);
    }

    public UiResourceType GetFarmingResourceType(long marchId)
    {
        // Only marches of type FARM or OCCUPIER have a resource here.
        if (Get(marchId) is not { march.marchType: MarchType_OCCUPIER or MarchType_FARM } march) return UiResourceType.Invalid;
        // For an alliance building the data of its current level name the resource; an unknown
        // building falls through to Invalid. For a farming ground the key must be one of the four
        // names before it is converted.
        return march.targetType switch
        {
            TargetType_ALLIANCE_BUILDING when AllianceBuildings.TryGetBuildingInfo(march.targetId, out var building) && building != null =>
                UiEnumHelper.Convert(AllianceBuildings.GetBuildingLevelData(building.Type, building.Level)?.ResourceType ?? WmResourceType.Invalid),
            TargetType_FARMINGGROUND => march.targetLocaKey is "FOOD" or "BRICK" or "GOLD" or "WORSHIP"
                ? UiEnumHelper.GetResourceTypeFromItem(march.targetLocaKey) : UiResourceType.Invalid,
            _ => UiResourceType.Invalid,
        };
    }

    public bool IsUnknownMarch(long marchId) => !ExtendedMarchDataProvider.HasCurrentMarch(marchId) && !IncomingReportsModel.HasCurrentId(marchId);

    /// <summary>
    /// Speed times the time since lastUpdated, held between 0 and the load capacity. Speed 2 over
    /// 30 gives 60, but a capacity of 50 cuts it to 50. A negative capacity is raised to 0, because
    /// Math.Clamp throws when its upper bound lies below the lower one.
    /// </summary>
    public long GetGathered(long marchId, long time) => Get(marchId) is { } march
        ? (long)Math.Clamp((double)march.gatheringSpeed * (time - march.march!.lastUpdated), 0, Math.Max(0, march.lootCapacity)) : 0;

    public bool GetMarchLoadInformation(
        long marchId, long farmingGroundAvailableAmount, out long currentLoot, out long maximumLoot, out long correctedAvailableAmount)
    {
        (currentLoot, maximumLoot, correctedAvailableAmount) = (0, 0, farmingGroundAvailableAmount);
        // On false the results keep their first values: no loot, and the available amount
        // unchanged.
        if (Get(marchId) is not { } march) return false;
        // The march cannot load more than the ground had. With 100 available, 30 gathered, a
        // capacity of 80 and 5 already carried, loaded is 30, the current loot 35, the maximum 85
        // and the corrected amount 70.
        long loaded = Math.Clamp(farmingGroundAvailableAmount, 0, GetGathered(marchId, ServerTimeModel.CurrentTime));
        long carried = march.loot.Sum(reward => reward.amount);
        currentLoot = loaded + carried;
        maximumLoot = Math.Min(march.lootCapacity, farmingGroundAvailableAmount) + carried;
        correctedAvailableAmount = farmingGroundAvailableAmount - loaded;
        return true;
    }

    /// <summary>Adds what the client knows of the target from elsewhere.</summary>
    MarchTarget Complete(MarchTarget target)
    {
        // What is known of the building replaces kind and alliance tag even if the target already
        // had them.
        if (target.Type == WmEntityType.AllianceBuilding && AllianceBuildings.GetAllianceBuildingInfo(target.Id) is { } building)
            return target with { Kind = building.Type.ToString(), AllianceTag = building.AllianceTag };
        // A city is identified by its owner, other targets by their kind. If that is filled in,
        // the target stays as it is; otherwise the entity on the map replaces all of it, not just
        // the missing part.
        string? known = target.Type == WmEntityType.City ? target.Owner : target.Kind;
        return string.IsNullOrEmpty(known) && Map.GetEntityOfType(target.Type, target.Tile) is { } thing ? MarchTarget.Of(thing) : target;
    }

    static UiMarchType TypeOf(Resp.ExtendedMarch march) => UiEnumHelper.Convert(march.march!.marchType);

    Resp.ExtendedMarch? Get(long marchId) => ExtendedMarchModel.Get(marchId);
}
