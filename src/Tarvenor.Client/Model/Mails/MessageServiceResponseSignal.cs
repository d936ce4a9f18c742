namespace Tarvenor.Model.Mails;

/// <summary>The content of a mail has arrived. It may be a mail of the system.</summary>
public sealed class MessageServiceResponseSignal : Signal<Resp.Message>;
