namespace Tarvenor.Model.SystemMails;

/// One page of the list of system mails has arrived.
public sealed class SystemMessageServiceListResponseSignal : Signal<Resp.SystemMailHeaderList>;
