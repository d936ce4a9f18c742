/*
 * Translates what stands on the map and what marches across it between the server's values and
 * those of the screens. Entities have two tables, one for the targets of marches and one for
 * placeable things, because the server uses a separate enumeration for each. Where several server
 * members share one partner, the order of the rows decides what is sent back, so rows must not be
 * sorted freely. Terrain and bookmarks keep their number after a range check.
 */
namespace Tarvenor.Vocabulary.Converters;

/// <summary>The map and marches.</summary>
public static partial class UiEnumHelper
{
    /// <summary>
    /// A city and a player as target both become WmEntityType.City. The row of TargetType_CITY
    /// stands first, so City leads back to that one; with the two swapped, it would become
    /// TargetType_PLAYER.
    /// </summary>
    static readonly EnumPairs<Shr.TargetType, WmEntityType> s_targets = new(
        Shr.TargetType.TargetType_INVALID, WmEntityType.None,
        (Shr.TargetType.TargetType_CITY, WmEntityType.City),
        (Shr.TargetType.TargetType_FARMINGGROUND, WmEntityType.FarmingGround),
        (Shr.TargetType.TargetType_MONSTER, WmEntityType.Monster),
        (Shr.TargetType.TargetType_DUNGEON, WmEntityType.Dungeon),
        (Shr.TargetType.TargetType_PLAYER, WmEntityType.City),
        (Shr.TargetType.TargetType_ALLIANCE_BUILDING, WmEntityType.AllianceBuilding),
        (Shr.TargetType.TargetType_THRONE_WARS_LOCATION, WmEntityType.ThroneWarsLocation));

    /// <summary>
    /// Covers fewer entities than s_targets. AllianceBuilding and ThroneWarsLocation have no row
    /// here, so they lead back to PlaceableType_INVALID.
    /// </summary>
    static readonly EnumPairs<Shr.PlaceableType, WmEntityType> s_placeables = new(
        Shr.PlaceableType.PlaceableType_INVALID, WmEntityType.None,
        (Shr.PlaceableType.PlaceableType_CITY, WmEntityType.City),
        (Shr.PlaceableType.PlaceableType_MONSTER, WmEntityType.Monster),
        (Shr.PlaceableType.PlaceableType_FARMINGGROUND, WmEntityType.FarmingGround),
        (Shr.PlaceableType.PlaceableType_DUNGEON, WmEntityType.Dungeon));

    /// <summary>Screens do not care what a returning march did, unless it spied.</summary>
    static readonly EnumPairs<Shr.MarchType, UiMarchType> s_marches = new(
        Shr.MarchType.MarchType_INVALID, UiMarchType.Invalid,
        (Shr.MarchType.MarchType_FARM, UiMarchType.Farming),
        (Shr.MarchType.MarchType_PLUNDER, UiMarchType.Plundering),
        (Shr.MarchType.MarchType_TRADE, UiMarchType.Trade),
        (Shr.MarchType.MarchType_ESPIONAGE, UiMarchType.Espionage),
        (Shr.MarchType.MarchType_MONSTERATTACK, UiMarchType.MonsterAttack),
        (Shr.MarchType.MarchType_OCCUPIER, UiMarchType.Occupying),
        (Shr.MarchType.MarchType_RETURNING_ARMY, UiMarchType.Returning),
        (Shr.MarchType.MarchType_RETURNING_GUARDIAN, UiMarchType.Returning),
        (Shr.MarchType.MarchType_RETURNING_MONSTERATTACK, UiMarchType.Returning),
        (Shr.MarchType.MarchType_RETURNING_FARM, UiMarchType.Returning),
        (Shr.MarchType.MarchType_RETURNING_TRADE, UiMarchType.Returning),
        (Shr.MarchType.MarchType_RETURNING_REINFORCEMENT, UiMarchType.Returning),
        (Shr.MarchType.MarchType_RETURNING_RALLY, UiMarchType.Returning),
        (Shr.MarchType.MarchType_RETURNING_CONSTRUCT, UiMarchType.Returning),
        (Shr.MarchType.MarchType_RETURNING_GARRISON, UiMarchType.Returning),
        (Shr.MarchType.MarchType_RETURNING_DESTRUCT, UiMarchType.Returning),
        (Shr.MarchType.MarchType_RETURNING_REPAIR, UiMarchType.Returning),
        (Shr.MarchType.MarchType_RETURNING_ESPIONAGE, UiMarchType.ReturningEspionage),
        (Shr.MarchType.MarchType_RALLY_ATTACK, UiMarchType.RallyAttack),
        (Shr.MarchType.MarchType_RALLY_SUPPORT, UiMarchType.RallySupport),
        (Shr.MarchType.MarchType_REINFORCEMENT, UiMarchType.Reinforcement),
        (Shr.MarchType.MarchType_CONSTRUCT, UiMarchType.Construct),
        (Shr.MarchType.MarchType_GARRISON, UiMarchType.Garrison),
        (Shr.MarchType.MarchType_DESTRUCT, UiMarchType.Destruct),
        (Shr.MarchType.MarchType_REPAIR, UiMarchType.Repair));

    public static UiTerrainType Convert(Resp.TerrainType type) => IsWithin((int)type, 1, 6) ? (UiTerrainType)type : UiTerrainType.Invalid;
    /// <summary>
    /// Here 0 is inside the range and keeps its meaning, unlike in most checks of this class, which
    /// start at 1. What falls outside becomes Other, so the screens get a usable bookmark type in
    /// any case.
    /// </summary>
    public static UiBookmarkType Convert(Shr.BookmarkType type) => IsWithin((int)type, 0, 3) ? (UiBookmarkType)type : UiBookmarkType.Other;
    public static Shr.BookmarkType Convert(UiBookmarkType type) => IsWithin((int)type, 0, 3) ? (Shr.BookmarkType)type : Shr.BookmarkType.BookmarkType_OTHER;
    public static WmEntityType Convert(Shr.TargetType type) => s_targets.Right(type);
    /// <summary>
    /// Not a full inverse of the overload above: TargetType_PLAYER becomes City and returns as
    /// TargetType_CITY.
    /// </summary>
    public static Shr.TargetType Convert(WmEntityType type) => s_targets.Left(type);
    public static WmEntityType Convert(Shr.PlaceableType type) => s_placeables.Right(type);
    /// <summary>
    /// Needs a name of its own, as Convert(WmEntityType) already gives a target type and C# does
    /// not overload by return type alone.
    /// </summary>
    public static Shr.PlaceableType ConvertToPlaceableType(WmEntityType type) => s_placeables.Left(type);
    /// <summary>
    /// Loses detail for marches on their way home. MarchType_RETURNING_FARM becomes Returning, and
    /// converting back gives MarchType_RETURNING_ARMY, the first row with that partner.
    /// </summary>
    public static UiMarchType Convert(Shr.MarchType type) => s_marches.Right(type);

    /// <summary>The player never sends a trade or an occupation as such.</summary>
    public static Shr.MarchType Convert(UiMarchType type) =>
        type is UiMarchType.Trade or UiMarchType.Occupying ? Shr.MarchType.MarchType_INVALID : s_marches.Left(type);
}
