namespace Tarvenor.Model.Watchtowers;

/// The server proposed targets of one kind.
public sealed class WatchtowerListReceivedSignal : Signal<Resp.Propositions>;
