using Tarvenor.Model.Players;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Model.Notifications;

/// <summary>Makes news of what became of a march.</summary>
public abstract class ExtendedMarchCommand : NotificationCommand
{
    [Inject] public Resp.ExtendedMarch March { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }

    /// <summary>The player also knows marches of others, whose fate is no news for him.</summary>
    protected bool IsOwn => March.march?.player?.id == PlayerModel.PlayerInfo?.id;
    protected bool ConcernsSomebodyElse => March.targetPlayer is { } player && player.id != PlayerModel.PlayerInfo?.id;

    /// <summary>The place of the event is the target. For an army on its way home, that is its origin.</summary>
    protected override Shr.NotificationPayload? CreatePayload()
    {
        if (March.march is not { } march) return null;
        bool isOnWayHome =
            march.marchType is MarchType_RETURNING_ARMY or MarchType_RETURNING_ESPIONAGE or MarchType_RETURNING_MONSTERATTACK or MarchType_RETURNING_RALLY;
        var place = isOnWayHome ? march.origin : march.target;
        return new()
        {
            marchId = march.id,
            playerInfo = PayloadParts.Copy(March.targetPlayer),
            lootItem = [.. March.loot.Select(PayloadParts.Copy)],
            mapPosition = PayloadParts.Copy(place),
        };
    }
}
