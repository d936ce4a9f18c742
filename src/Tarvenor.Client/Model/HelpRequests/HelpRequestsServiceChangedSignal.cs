using Tarvenor.Net;

namespace Tarvenor.Model.HelpRequests;

/// <summary>The server sent a whole list of requests for help: the player's own ones if the second value is true, else those of other members.</summary>
public sealed class HelpRequestsServiceChangedSignal : Signal<List<Resp.HelpRequest>, bool, ServerActionType>;
