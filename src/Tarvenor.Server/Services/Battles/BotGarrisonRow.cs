using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Battles;

/// What a bot's city has lost in fights. It has all of it back after a while, and then the row no longer counts. It belongs to the bot.
[Table("bot_garrison")]
public sealed class BotGarrisonRow : Row
{
    public long RecoveredAt { get; set; }
    public long BurningUntil { get; set; }
    public Dictionary<Shr.TroopId, int> FallenTroops { get; set; } = [];
    public Dictionary<Shr.ResourceName, long> TakenGoods { get; set; } = [];
}
