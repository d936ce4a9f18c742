namespace Tarvenor.Model.SystemMails;

/// <summary>The server has deleted a system mail.</summary>
public sealed class SystemMessageServiceDeleteResponseSignal : Signal<Resp.SystemMailId>;
