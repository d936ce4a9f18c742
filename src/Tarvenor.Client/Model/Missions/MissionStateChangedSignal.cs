namespace Tarvenor.Model.Missions;

/// A mission came, or got further; the mission, and its state before.
public sealed class MissionStateChangedSignal : Signal<Resp.Mission, Resp.MissionState>;
