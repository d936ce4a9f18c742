using Tarvenor.Net;

namespace Tarvenor.Model.Rallies;

/// The server has sent a rally, or that one is over.
public sealed class ResponseRallyInfoSignal : Signal<Resp.RallyInfo, ServerActionType>;
