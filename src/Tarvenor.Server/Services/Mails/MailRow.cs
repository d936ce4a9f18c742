using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Mails;

/// A mail in the box for mails of players.
[Table("mail")]
public sealed class MailRow : LetterRow;
