namespace Tarvenor.Model.Mails;

/// The player reports a message of another one, by its id, with a reason.
public sealed class MessageServiceReportMessageSignal : Signal<long, string>;
