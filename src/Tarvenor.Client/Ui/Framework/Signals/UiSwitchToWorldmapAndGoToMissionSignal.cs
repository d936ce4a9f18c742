namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Leads the player to the world map first, then to where a mission is done.</summary>
public sealed class UiSwitchToWorldmapAndGoToMissionSignal : Signal<Resp.MissionData>;
