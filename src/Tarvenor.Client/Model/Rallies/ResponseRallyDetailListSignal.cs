namespace Tarvenor.Model.Rallies;

/// The server has sent the details of several rallies.
public sealed class ResponseRallyDetailListSignal : Signal<Resp.RallyDetailList>;
