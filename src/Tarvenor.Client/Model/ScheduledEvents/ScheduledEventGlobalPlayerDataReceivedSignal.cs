using Tarvenor.Net;

namespace Tarvenor.Model.ScheduledEvents;

/// The server sent the player's standing in a whole run.
public sealed class ScheduledEventGlobalPlayerDataReceivedSignal : Signal<Resp.ScheduledEventGlobalPlayerData, ServerActionType>;
