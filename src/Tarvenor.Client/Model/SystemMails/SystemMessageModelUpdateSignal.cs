namespace Tarvenor.Model.SystemMails;

/// <summary>The list of the system's mails changed.</summary>
public sealed class SystemMessageModelUpdateSignal : Signal;
