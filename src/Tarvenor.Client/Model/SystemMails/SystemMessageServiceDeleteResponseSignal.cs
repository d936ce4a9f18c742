namespace Tarvenor.Model.SystemMails;

/// The server has deleted a system mail.
public sealed class SystemMessageServiceDeleteResponseSignal : Signal<Resp.SystemMailId>;
