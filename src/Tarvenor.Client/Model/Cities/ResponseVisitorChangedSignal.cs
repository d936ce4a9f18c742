namespace Tarvenor.Model.Cities;

/// The server sent a visit.
public sealed class ResponseVisitorChangedSignal : Signal<Resp.Visitor>;
