using Tarvenor.Net;

namespace Tarvenor.Model.ScheduledEvents;

/// <summary>The server sent the player's standing in a stage.</summary>
public sealed class ScheduledEventStagePlayerDataReceivedSignal : Signal<Resp.ScheduledEventStagePlayerData, ServerActionType>;
