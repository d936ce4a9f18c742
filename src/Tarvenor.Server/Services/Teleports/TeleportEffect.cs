/*
 * Checks how a teleport item is used and leaves the move itself to CityMover, which refuses tiles
 * that are taken or closed to the player and cities whose troops are away.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.EffectType;

namespace Tarvenor.Server.Services.Teleports;

/// <summary>Moves the city to the tile on which a teleport item is used.</summary>
sealed class TeleportEffect(CityMover mover, AllianceBook alliances, AllianceHome home, StaticDataBook definitions) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [EffectType_UNLIMITED_TELEPORT, EffectType_ALLIANCE_TELEPORT];

    public void Apply(ItemUse use)
    {
        if (use.TargetType != Req.ItemTargetType.ItemTargetType_MAP_COORDINATES) throw Refusal.UnknownId();
        if (use.Amount != 1) throw Refusal.WrongState();
        var tile = Tile.Of(use.Coordinates);
        // Only the alliance teleport is bound to a distance; the unlimited one skips this check.
        if (use.Item.effectMetadata!.effectType == EffectType_ALLIANCE_TELEPORT && !IsAtHome(use.Player, tile)) throw Refusal.RequirementMissing();
        mover.Move(use.Player, tile, use.Push);
    }

    /// <summary>
    /// Players without an alliance fail at the pattern. The limit is inclusive: with a maximum of
    /// 10, a distance of 10 passes.
    /// </summary>
    bool IsAtHome(long player, Tile tile) =>
        alliances.Of(player) is { } alliance && home.Of(alliance).Tile.DistanceTo(tile) <= definitions.Data.allianceTeleportMaximumDistance;
}
