using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Mails;

/// <summary>A mail from the game.</summary>
[Table("system_mail")]
public sealed class SystemMailRow : LetterRow;
