using Tarvenor.Net;

namespace Tarvenor.Model.ScheduledEvents;

/// The server sent the player's standing in a stage.
public sealed class ScheduledEventStagePlayerDataReceivedSignal : Signal<Resp.ScheduledEventStagePlayerData, ServerActionType>;
