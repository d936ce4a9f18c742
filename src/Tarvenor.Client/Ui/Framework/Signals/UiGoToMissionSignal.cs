namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Leads the player to where a mission is done. True if a queue that ends some day shall do it.</summary>
public sealed class UiGoToMissionSignal : Signal<Resp.MissionData, bool>;
