/*
 * Turns the server's messages about buildings into new records and tells listeners what changed.
 * The records are held twice, in a list that keeps their order and in a dictionary for lookup by
 * id, so a change to one must be made to the other. Signals about buildings are dispatched after
 * both are up to date, so that listeners read the new state from the model. A comparison with the
 * old record decides whether a change of state or a new invader is announced.
 */
namespace Tarvenor.Model.AllianceBuildings;

public sealed partial class AllianceBuildingsModel
{
    /// <summary>Takes the definitions, and forgets all buildings on the map.</summary>
    public void Initialize(List<Resp.AllianceBuildingData> buildings, List<Resp.AllianceBuildingLevelData> levels)
    {
        m_buildingsData.Clear();
        m_buildingsLevelData.Clear();
        Records.Apply(this, buildings, building => m_buildingsData[(AllianceBuildingType)building.type] = new(building));
        Records.Apply(this, levels, level =>
        {
            var type = (AllianceBuildingType)level.buildingType;
            // The inner dictionary of a type is made when its first level arrives, so levels may
            // come in any order.
            if (!m_buildingsLevelData.TryGetValue(type, out var ofType)) m_buildingsLevelData[type] = ofType = [];
            ofType[level.level] = new(level);
        });
        ForgetBuildings();
    }

    /// <param name="recycle">False if another model keeps the message.</param>
    public void Update(Resp.AllianceBuildingInfo message, bool recycle)
    {
        // The record must be built before the message is recycled.
        var info = new AllianceBuildingInfo(message);
        if (recycle) RecycleResponseObject(message);
        m_buildingInfosById.TryGetValue(info.BuildingId, out var old);
        // A known building is replaced at its place in the list, so an update does not change the
        // order. One seen for the first time has no old record, and thus raises only the changed
        // signal.
        if (old == null) m_buildingInfos.Add(info);
        else m_buildingInfos[m_buildingInfos.FindIndex(known => known.BuildingId == info.BuildingId)] = info;
        m_buildingInfosById[info.BuildingId] = info;

        if (old != null) NotifyIfInvaded(old, info);
        AllianceBuildingsModelChangedSignal.Dispatch([info.BuildingId]);
        if (old != null && old.State != info.State) AllianceBuildingStateChangedSignal.Dispatch(info.BuildingId);
    }

    /// <summary>Replaces all buildings on the map, and forgets the unlocked levels.</summary>
    public void Update(List<Resp.AllianceBuildingInfo> messages) => Replace(messages, []);

    /// <summary>Replaces all buildings on the map and the unlocked levels.</summary>
    public void Update(Resp.AllianceBuildingInfoList list)
    {
        Replace(list.allianceBuildings, list.unlockedBuildings);
        RecycleResponseObject(list);
    }

    public void Remove(long buildingId)
    {
        // An id that is not known raises no signals.
        if (!m_buildingInfosById.Remove(buildingId, out var info)) return;
        m_buildingInfos.RemoveAll(known => known.BuildingId == buildingId);
        if (info.IsOwner(PlayerModel.AllianceId)) AllianceBuildingDestroyedSignal.Dispatch((Shr.AllianceBuildingType)info.Type);
        AllianceBuildingsModelChangedSignal.Dispatch([buildingId]);
        AllianceBuildingsModelDeletedSignal.Dispatch(buildingId);
        AllianceBuildingStateChangedSignal.Dispatch(buildingId);
    }

    void Replace(List<Resp.AllianceBuildingInfo> messages, List<Resp.UnlockedAllianceBuilding> unlockedBuildings)
    {
        // This must be a copy, because ForgetBuildings empties the dictionary itself.
        var olds = new Dictionary<long, AllianceBuildingInfo>(m_buildingInfosById);
        ForgetBuildings();
        Records.Apply(this, messages, message =>
        {
            var info = new AllianceBuildingInfo(message);
            // The first record of an id wins. A second one is only reported, which keeps the list
            // free of doubles.
            if (m_buildingInfosById.TryAdd(info.BuildingId, info)) m_buildingInfos.Add(info);
            else Records.ReportDouble(this, info.BuildingId);
        });
        // Types missing here fall back to level 1 in GetBuildingLevel.
        foreach (var unlocked in unlockedBuildings) Records.AddOnce(this, m_buildingToLevel, (AllianceBuildingType)unlocked.type, unlocked.level);

        // Buildings that were not known before are left out, so the lookups in olds below cannot
        // fail.
        var changed = m_buildingInfos.FindAll(info => olds.TryGetValue(info.BuildingId, out var old) && old.State != info.State);
        foreach (var info in changed) NotifyIfInvaded(olds[info.BuildingId], info);
        AllianceBuildingsModelChangedSignal.Dispatch([.. m_buildingInfos.Select(info => info.BuildingId)]);
        foreach (var info in changed) AllianceBuildingStateChangedSignal.Dispatch(info.BuildingId);
    }

    void ForgetBuildings()
    {
        m_buildingInfos.Clear();
        m_buildingInfosById.Clear();
        m_buildingToLevel.Clear();
    }

    /// <summary>Tells of a new invader if the building belongs to the player's alliance, or was in its hands.</summary>
    void NotifyIfInvaded(AllianceBuildingInfo old, AllianceBuildingInfo info)
    {
        // -1 stands for no invader. A change from -1 to 7 goes on, while 7 to 7 and 7 to -1 end
        // here.
        if (info.InvaderAllianceId == -1 || info.InvaderAllianceId == old.InvaderAllianceId) return;
        if (info.IsOwner(PlayerModel.AllianceId) || old.IsInvader(PlayerModel.AllianceId))
            AllianceBuildingInvadedSignal.Dispatch((Shr.AllianceBuildingType)info.Type);
    }
}
