using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Mails;

/// A mail in the box for mails of the game itself.
[Table("system_mail")]
public sealed class SystemMailRow : LetterRow;
