namespace Tarvenor.Model.SystemMails;

/// Mails of the game itself.
public sealed class SystemMessageBindings : IComponentMapping;
