namespace Tarvenor.Model.Mails;

/// <summary>The list of mails changed.</summary>
public sealed class MessageModelUpdateSignal : Signal;
