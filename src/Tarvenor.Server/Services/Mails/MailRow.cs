using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Mails;

/// <summary>A mail from another player.</summary>
[Table("mail")]
public sealed class MailRow : LetterRow;
