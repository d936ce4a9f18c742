/*
 * Holds the player's missions by id and signals their changes. Initialize replaces the whole set,
 * while MissionsResponseCommand calls Update or Remove for single missions.
 */
using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Missions;

/// <summary>The missions that the player has.</summary>
public sealed class MissionsModel : TvModel
{
    readonly ProtobufDictionary<string, Resp.Mission> m_missions;

    public MissionsModel() => m_missions = new(this);

    [Inject] public MissionsModelChangedSignal MissionsModelChangedSignal { get; set; }
    [Inject] public MissionStateChangedSignal MissionStateChangedSignal { get; set; }

    public void Initialize(List<Resp.Mission> missions)
    {
        m_missions.Clear();
        Records.Apply(this, missions, mission => m_missions[mission.id] = mission);
        MissionsModelChangedSignal.Dispatch();
    }

    public void Update(Resp.Mission mission)
    {
        var oldState = m_missions.GetValueOrNull(mission.id)?.state;
        // Sent before the mission is stored, so a listener that looks into the model still finds
        // the old entry. For a new mission oldState is null, which differs from any state, and the
        // current state is passed as the previous one.
        if (oldState != mission.state) MissionStateChangedSignal.Dispatch(mission, oldState ?? mission.state);
        m_missions[mission.id] = mission;
        MissionsModelChangedSignal.Dispatch();
    }

    public bool Remove(string missionId)
    {
        // An unknown id changes nothing, so no signal is sent.
        if (!m_missions.Remove(missionId)) return false;
        MissionsModelChangedSignal.Dispatch();
        return true;
    }

    /// <summary>
    /// Returns the model's own dictionary, which later changes show up in.
    /// </summary>
    public ProtobufDictionary<string, Resp.Mission> GetActiveMissions() => m_missions;
}
