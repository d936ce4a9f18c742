namespace Tarvenor.Model.Rallies;

/// The server has sent the details of one rally.
public sealed class ResponseRallyDetailSignal : Signal<Resp.RallyDetail>;
