using Tarvenor.Net;

namespace Tarvenor.Model.Rallies;

/// <summary>The server has sent a rally, or that one is over.</summary>
public sealed class ResponseRallyInfoSignal : Signal<Resp.RallyInfo, ServerActionType>;
