using Tarvenor.Net;

namespace Tarvenor.Model.HelpRequests;

/// <summary>The server sent one request for help.</summary>
public sealed class HelpRequestServiceOneChangedSignal : Signal<Resp.HelpRequest, ServerActionType>;
