namespace Tarvenor.Model.Cities;

/// <summary>The server sent a visit.</summary>
public sealed class ResponseVisitorChangedSignal : Signal<Resp.Visitor>;
