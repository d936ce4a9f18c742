namespace Tarvenor.Model.Mails;

/// <summary>The player reports a message of another one, by its id, with a reason.</summary>
public sealed class MessageServiceReportMessageSignal : Signal<long, string>;
