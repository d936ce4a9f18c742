namespace Tarvenor.Model.Mails;

/// Mails between players.
public sealed class MessageBindings : IComponentMapping;
