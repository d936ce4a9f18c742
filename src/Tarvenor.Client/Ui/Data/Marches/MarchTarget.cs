using Tarvenor.Core;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Where a march goes.</summary>
/// <param name="Id">Of the city, building or other thing; -1 if it is known by its tile alone.</param>
/// <param name="Tile">Where the march ends. Who joins a rally marches to its leader.</param>
public readonly record struct MarchTarget(WmEntityType Type, long Id, IntVector2 Tile)
{
    /// <summary>The beast, the resource or the type of building; null if nobody has told.</summary>
    public string? Kind { get; init; }
    /// <summary>The player who lives there.</summary>
    public string? Owner { get; init; }
    public string? AllianceTag { get; init; }

    public string Name => Type switch
    {
        WmEntityType.City when Owner is { Length: > 0 } => UiTextTools.FormatPlayerName(AllianceTag, Owner),
        WmEntityType.FarmingGround => UiTextTools.GetFarmingGroundTypeName(UiEnumHelper.GetResourceTypeFromItem(Kind), null),
        WmEntityType.Monster when Kind is { Length: > 0 } => UiTextTools.GetGuardianName(Kind)!,
        WmEntityType.Dungeon => UiTextTools.Localize("base.dungeons.dungeon"),
        WmEntityType.AllianceBuilding when Kind is { Length: > 0 } => UiTextTools.FormatPlayerName(AllianceTag, UiTextTools.GetAllianceBuildingName(Kind)),
        WmEntityType.AllianceBuilding => UiTextTools.Localize("base.alliance_buildings.alliance_building_base_text"),
        WmEntityType.ThroneWarsLocation => UiTextTools.Localize("base.thronewars.location_throne"),
        WmEntityType.City or WmEntityType.Monster or WmEntityType.None or WmEntityType.Tile or WmEntityType.March =>
            UiTextTools.Localize("base.affairs.value_unknown"),
    };

    public static MarchTarget Of(AbstractWmPointOfInterest thing) => thing switch
    {
        MapDataCity city => At(WmEntityType.City, thing) with { Owner = city.Name, AllianceTag = city.AllianceTag },
        MapDataFarmingGround ground =>
            At(WmEntityType.FarmingGround, thing) with { Kind = UiEnumHelper.ConvertToString(UiEnumHelper.Convert(ground.ResourceType)) },
        MapDataMonster monster => At(WmEntityType.Monster, thing) with { Kind = monster.Type },
        MapDataDungeon => At(WmEntityType.Dungeon, thing),
        MapDataAllianceBuilding building =>
            At(WmEntityType.AllianceBuilding, thing) with { Kind = building.Type.ToString(), AllianceTag = building.AllianceTag },
        MapDataThroneWarsLocation => At(WmEntityType.ThroneWarsLocation, thing),
        _ => At(WmEntityType.None, thing),
    };

    /// <summary>For a building, the march knows only what is gathered there.</summary>
    public static MarchTarget Of(Resp.ExtendedMarch march) => new(UiEnumHelper.Convert(march.targetType), march.targetId, TileOf(march.march?.target))
    {
        Kind = march.targetType == Shr.TargetType.TargetType_ALLIANCE_BUILDING ? null : march.targetLocaKey,
        Owner = march.targetPlayer?.name,
        AllianceTag = march.targetPlayer?.alliance?.tag,
    };

    /// <param name="details">Null until the server has sent them.</param>
    public static MarchTarget Of(Resp.RallyInfo rally, Resp.RallyTarget? details) =>
        new(UiEnumHelper.Convert(rally.targetType), rally.targetId, TileOf(rally.targetCoordinates))
        {
            Owner = details?.playerInfo?.name,
            AllianceTag = details?.playerInfo?.alliance?.tag,
        };

    static MarchTarget At(WmEntityType type, AbstractWmPointOfInterest thing) => new(type, thing.Id, thing.Position);
    static IntVector2 TileOf(Shr.Coordinates? place) => place != null ? new(place.x, place.y) : IntVector2.s_invalid;
}
