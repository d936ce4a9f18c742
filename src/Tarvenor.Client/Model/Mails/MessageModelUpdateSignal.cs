namespace Tarvenor.Model.Mails;

/// The list of mails changed.
public sealed class MessageModelUpdateSignal : Signal;
