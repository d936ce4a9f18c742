using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Mails;

/// A mail from the game.
[Table("system_mail")]
public sealed class SystemMailRow : LetterRow;
