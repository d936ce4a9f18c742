using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Bots;

/// <summary>The power of the troops that a bot has lost at home and on marches. It is ignored after the time of recovery. The row belongs to the bot.</summary>
[Table("bot_loss")]
public sealed class BotLossRow : Row
{
    public long Power { get; set; }
    public long RecoveredAt { get; set; }
}
