/*
 * Gives the missions model five missions in one Initialize call, each with just an id and a state.
 * The farm mission is CLAIMABLE and the other four are OPEN, so both states can be seen side by
 * side.
 */
using Tarvenor.Model.Missions;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>Five missions, of which one can be claimed and one is being carried out.</summary>
sealed class SampleMissions : ISampleData
{
    public void Fill(Binder binder, long now)
    {
        binder.Get<MissionsModel>().Initialize(
        [
            new() { id = "MISSION_BUILD_PALACE_15", state = Resp.MissionState.OPEN },
            new() { id = "MISSION_BUILD_FARM_9", state = Resp.MissionState.CLAIMABLE },
            new() { id = "MISSION_BUILD_TREASURY_6", state = Resp.MissionState.OPEN },
            new() { id = "MISSION_BUILD_TREASURY_14", state = Resp.MissionState.OPEN },
            new() { id = "MISSION_BUILD_BARRACKS_11", state = Resp.MissionState.OPEN },
        ]);
    }
}
