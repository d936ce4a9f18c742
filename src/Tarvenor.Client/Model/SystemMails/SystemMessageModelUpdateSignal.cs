namespace Tarvenor.Model.SystemMails;

/// The list of the system's mails changed.
public sealed class SystemMessageModelUpdateSignal : Signal;
