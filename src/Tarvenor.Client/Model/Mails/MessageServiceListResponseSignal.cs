namespace Tarvenor.Model.Mails;

/// <summary>One page of the list of mails has arrived.</summary>
public sealed class MessageServiceListResponseSignal : Signal<Resp.MessageHeaderList>;
