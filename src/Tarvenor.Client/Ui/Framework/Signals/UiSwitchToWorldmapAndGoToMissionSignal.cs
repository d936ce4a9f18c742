namespace Tarvenor.Ui.Framework.Signals;

/// Leads the player to the world map first, then to where a mission is done.
public sealed class UiSwitchToWorldmapAndGoToMissionSignal : Signal<Resp.MissionData>;
