namespace Tarvenor.Model.Alliances;

/// <summary>The server refused a request for a reason that the alliance screens explain themselves.</summary>
public sealed class AllianceErrorResponseSignal : Signal<Resp.GameError>;
