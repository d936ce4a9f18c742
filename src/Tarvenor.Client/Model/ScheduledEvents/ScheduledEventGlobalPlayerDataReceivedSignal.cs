using Tarvenor.Net;

namespace Tarvenor.Model.ScheduledEvents;

/// <summary>The server sent the player's standing in a whole run.</summary>
public sealed class ScheduledEventGlobalPlayerDataReceivedSignal : Signal<Resp.ScheduledEventGlobalPlayerData, ServerActionType>;
