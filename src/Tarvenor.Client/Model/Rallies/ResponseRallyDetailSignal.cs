namespace Tarvenor.Model.Rallies;

/// <summary>The server has sent the details of one rally.</summary>
public sealed class ResponseRallyDetailSignal : Signal<Resp.RallyDetail>;
