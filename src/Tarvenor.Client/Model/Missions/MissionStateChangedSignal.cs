namespace Tarvenor.Model.Missions;

/// A mission is new or has progressed. Carries the mission and its previous state.
public sealed class MissionStateChangedSignal : Signal<Resp.Mission, Resp.MissionState>;
