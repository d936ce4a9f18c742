namespace Tarvenor.Model.Notifications;

/// <summary>Copies what payloads need of other messages, because models reuse theirs.</summary>
static class PayloadParts
{
    public static Shr.PlayerInfo? Copy(Shr.PlayerInfo? player) => player == null ? null : new() { id = player.id, name = player.name };
    public static Shr.Coordinates? Copy(Shr.Coordinates? place) => place == null ? null : new() { x = place.x, y = place.y };
    public static Resp.Reward Copy(Resp.Reward reward) => new() { category = reward.category, type = reward.type, amount = reward.amount };
}
