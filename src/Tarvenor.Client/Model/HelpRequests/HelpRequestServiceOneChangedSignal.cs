using Tarvenor.Net;

namespace Tarvenor.Model.HelpRequests;

/// The server sent one request for help.
public sealed class HelpRequestServiceOneChangedSignal : Signal<Resp.HelpRequest, ServerActionType>;
