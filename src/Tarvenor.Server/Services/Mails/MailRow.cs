using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Mails;

/// A mail from another player.
[Table("mail")]
public sealed class MailRow : LetterRow;
