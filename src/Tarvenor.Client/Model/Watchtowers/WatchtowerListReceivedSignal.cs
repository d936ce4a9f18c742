namespace Tarvenor.Model.Watchtowers;

/// <summary>The server proposed targets of one kind.</summary>
public sealed class WatchtowerListReceivedSignal : Signal<Resp.Propositions>;
