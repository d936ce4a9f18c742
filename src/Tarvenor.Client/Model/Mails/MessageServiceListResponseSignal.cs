namespace Tarvenor.Model.Mails;

/// One page of the list of mails has arrived.
public sealed class MessageServiceListResponseSignal : Signal<Resp.MessageHeaderList>;
