/*
 * Translates building and economy values between the server's enumerations and the screens' own.
 * Buildings and their states are matched member by member in EnumPairs tables, while economy,
 * supported and boost types keep their number and are cast after a range check. The cast is right
 * only as long as both enumerations number their members alike. Unknown values become the invalid
 * or undefined member, so callers of Convert must expect it. Names from the definitions are first
 * looked up as server members and then take the same table.
 */
using Tarvenor.Core;

namespace Tarvenor.Vocabulary.Converters;

/// <summary>Buildings and economy.</summary>
public static partial class UiEnumHelper
{
    /// <summary>
    /// The first two arguments are the answers for what stands in no row. Each building has one row
    /// and no partner is shared, so a listed building survives the way there and back. A new
    /// building needs a row, or it reads as Invalid on one side and as BuildingType_INVALID on the
    /// other.
    /// </summary>
    static readonly EnumPairs<Shr.BuildingType, UiBuildingType> s_buildings = new(
        Shr.BuildingType.BuildingType_INVALID, UiBuildingType.Invalid,
        (Shr.BuildingType.BuildingType_PALACE, UiBuildingType.Palace),
        (Shr.BuildingType.BuildingType_TEMPLE_OF_WAR, UiBuildingType.TempleOfWar),
        (Shr.BuildingType.BuildingType_TEMPLE_OF_PROTECTION, UiBuildingType.TempleOfProtection),
        (Shr.BuildingType.BuildingType_TEMPLE_OF_WEALTH, UiBuildingType.TempleOfWealth),
        (Shr.BuildingType.BuildingType_OBELISK, UiBuildingType.Obelisk),
        (Shr.BuildingType.BuildingType_SANCTUARY, UiBuildingType.Sanctuary),
        (Shr.BuildingType.BuildingType_STRONGHOLD, UiBuildingType.Stronghold),
        (Shr.BuildingType.BuildingType_PIT, UiBuildingType.Pit),
        (Shr.BuildingType.BuildingType_WATCH_TOWER, UiBuildingType.Watchtower),
        (Shr.BuildingType.BuildingType_FORGE, UiBuildingType.Forge),
        (Shr.BuildingType.BuildingType_CAGE, UiBuildingType.Cage),
        (Shr.BuildingType.BuildingType_LIBRARY, UiBuildingType.Library),
        (Shr.BuildingType.BuildingType_ALLIANCE_HALL, UiBuildingType.AllianceHall),
        (Shr.BuildingType.BuildingType_MARKETPLACE, UiBuildingType.Marketplace),
        (Shr.BuildingType.BuildingType_FARM, UiBuildingType.Farm),
        (Shr.BuildingType.BuildingType_BRICK_MAKER, UiBuildingType.BrickMaker),
        (Shr.BuildingType.BuildingType_RESIDENCE, UiBuildingType.Residence),
        (Shr.BuildingType.BuildingType_BARRACKS, UiBuildingType.Barracks),
        (Shr.BuildingType.BuildingType_HOSPITAL, UiBuildingType.Hospital),
        (Shr.BuildingType.BuildingType_TREASURY, UiBuildingType.Treasury),
        (Shr.BuildingType.BuildingType_STOREHOUSE, UiBuildingType.Storehouse),
        (Shr.BuildingType.BuildingType_EMBASSY, UiBuildingType.Embassy));

    /// <summary>
    /// Convert reads this table from the server's side only. A state without a row reads as
    /// Undefined.
    /// </summary>
    static readonly EnumPairs<Shr.CityBuildingState, UiBuildingState> s_buildingStates = new(
        Shr.CityBuildingState.CityBuildingState_UNDEFINED, UiBuildingState.Undefined,
        (Shr.CityBuildingState.CityBuildingState_CONSTRUCTING, UiBuildingState.Constructing),
        (Shr.CityBuildingState.CityBuildingState_IDLE, UiBuildingState.Idle),
        (Shr.CityBuildingState.CityBuildingState_UPGRADING, UiBuildingState.Upgrading),
        (Shr.CityBuildingState.CityBuildingState_DESTRUCTING, UiBuildingState.Destructing));

    /// <summary>
    /// The compiler picks the overload by the enumeration of the argument, so the two directions
    /// can share one name.
    /// </summary>
    public static UiBuildingType Convert(Shr.BuildingType type) => s_buildings.Right(type);
    public static Shr.BuildingType Convert(UiBuildingType type) => s_buildings.Left(type);
    public static UiBuildingState Convert(Shr.CityBuildingState state) => s_buildingStates.Right(state);

    /// <summary>Of a name from the game's definitions, like "WATCH_TOWER". Throws for any other text.</summary>
    public static UiBuildingType GetEnumForBuildingName(string name) =>
        Convert((Shr.BuildingType)EnumValuesCache.Instance.String2Enum<Shr.BuildingType>("BuildingType_" + name));

    /// <summary>
    /// Looks for the same prefixed member as GetEnumForBuildingName, so ask here first where a name
    /// may be unknown. A name can pass this test and still convert to Invalid, if its member has no
    /// row in s_buildings.
    /// </summary>
    public static bool IsBuildingName(string name) => EnumValuesCache.Instance.Contains<Shr.BuildingType>("BuildingType_" + name);

    /// <summary>
    /// Only the building queue has a counterpart on the screens. Any other queue becomes Invalid,
    /// and converting back then gives TaskQueueType_INVALID, not the queue it came from.
    /// </summary>
    public static UiTaskQueueType Convert(Shr.TaskQueueType type) =>
        type == Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE ? UiTaskQueueType.Building : UiTaskQueueType.Invalid;

    public static Shr.TaskQueueType Convert(UiTaskQueueType type) =>
        type == UiTaskQueueType.Building ? Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE : Shr.TaskQueueType.TaskQueueType_INVALID;

    /// <summary>
    /// The number is kept, so 2 stays 2, and 0 gives Invalid. A new member on both sides also needs
    /// a wider range here, or it would be turned into Invalid.
    /// </summary>
    public static UiEconomyType Convert(Resp.EconomyType type) => IsWithin((int)type, 1, 3) ? (UiEconomyType)type : UiEconomyType.Invalid;
    public static UiSupportedType Convert(Shr.SupportedType type) => IsWithin((int)type, 1, 9) ? (UiSupportedType)type : UiSupportedType.INVALID;
    /// <summary>
    /// The range must match that of the opposite conversion, or a value could pass one way and be
    /// lost on the way back.
    /// </summary>
    public static Shr.SupportedType Convert(UiSupportedType type) =>
        IsWithin((int)type, 1, 9) ? (Shr.SupportedType)type : Shr.SupportedType.SupportedType_INVALID;
    /// <summary>
    /// Both directions use the range from 1 to 8, so a category such as 5 keeps its number there
    /// and back.
    /// </summary>
    public static UiBoostCategory Convert(Shr.BoostCategory category) => IsWithin((int)category, 1, 8) ? (UiBoostCategory)category : UiBoostCategory.INVALID;
    public static Shr.BoostCategory Convert(UiBoostCategory category) =>
        IsWithin((int)category, 1, 8) ? (Shr.BoostCategory)category : Shr.BoostCategory.BoostCategory_INVALID;

    /// <summary>The building of an alliance that yields the resource.</summary>
    public static AllianceBuildingType ConvertToAllianceBuildingType(UiResourceType type) => type switch
    {
        UiResourceType.Food => AllianceBuildingType.FoodMill,
        UiResourceType.Brick => AllianceBuildingType.ClayPit,
        UiResourceType.Gold => AllianceBuildingType.GoldMine,
        _ => AllianceBuildingType.Invalid,
    };
}
