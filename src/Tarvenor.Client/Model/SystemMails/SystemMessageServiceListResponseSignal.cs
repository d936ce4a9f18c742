namespace Tarvenor.Model.SystemMails;

/// <summary>One page of the list of system mails has arrived.</summary>
public sealed class SystemMessageServiceListResponseSignal : Signal<Resp.SystemMailHeaderList>;
