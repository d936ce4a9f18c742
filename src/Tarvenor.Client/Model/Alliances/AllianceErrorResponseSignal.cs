namespace Tarvenor.Model.Alliances;

/// The server refused a request for a reason that the alliance screens explain themselves.
public sealed class AllianceErrorResponseSignal : Signal<Resp.GameError>;
