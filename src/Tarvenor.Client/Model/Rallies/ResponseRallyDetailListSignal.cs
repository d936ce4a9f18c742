namespace Tarvenor.Model.Rallies;

/// <summary>The server has sent the details of several rallies.</summary>
public sealed class ResponseRallyDetailListSignal : Signal<Resp.RallyDetailList>;
