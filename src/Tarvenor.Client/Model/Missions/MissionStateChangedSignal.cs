namespace Tarvenor.Model.Missions;

/// <summary>A mission is new or has progressed. Carries the mission and its previous state.</summary>
public sealed class MissionStateChangedSignal : Signal<Resp.Mission, Resp.MissionState>;
