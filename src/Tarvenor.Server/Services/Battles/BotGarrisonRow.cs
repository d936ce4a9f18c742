using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Battles;

/// <summary>The losses of a bot's city and marches. They are ignored after the time of recovery. The row belongs to the bot.</summary>
[Table("bot_garrison")]
public sealed class BotGarrisonRow : Row
{
    public long RecoveredAt { get; set; }
    public long BurningUntil { get; set; }
    public Dictionary<Shr.TroopId, int> FallenTroops { get; set; } = [];
    public Dictionary<Shr.ResourceName, long> TakenGoods { get; set; } = [];
}
