using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.EffectType;

namespace Tarvenor.Server.Services.Teleports;

/// Moves the city to the tile on which a teleport item is used.
sealed class TeleportEffect(CityMover mover) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [EffectType_UNLIMITED_TELEPORT, EffectType_ALLIANCE_TELEPORT];

    public void Apply(ItemUse use)
    {
        if (use.TargetType != Req.ItemTargetType.ItemTargetType_MAP_COORDINATES) throw Refusal.UnknownId();
        if (use.Amount != 1) throw Refusal.WrongState();
        // STAND-IN(alliances): allow the alliance teleport within allianceTeleportMaximumDistance of the citadel or the leader's city.
        if (use.Item.effectMetadata!.effectType == EffectType_ALLIANCE_TELEPORT) throw Refusal.RequirementMissing();
        mover.Move(use.Player, Tile.Of(use.Coordinates), use.Push);
    }
}
