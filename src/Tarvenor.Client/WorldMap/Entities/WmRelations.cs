/*
 * Translates map data into the relation, sign and name that the map shows, so that plates, flags
 * and roofs agree. The methods are stateless and take the player's side from the data providers or
 * ids passed in.
 */
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>What plates, flags and roofs all need to know about an entity.</summary>
static class WmRelations
{
    /// <summary>
    /// The player's own city is tested first, so it stays Own whatever IsAlly says about it.
    /// </summary>
    public static Relation Of(ICityDataProvider cities, MapDataCity city) =>
        city.Id == cities.PlayerCityId ? Relation.Own : cities.IsAlly(city) ? Relation.Ally : Relation.Hostile;

    public static Relation Of(IFarmingGroundDataProvider grounds, MapDataFarmingGround ground)
    {
        // Must come first: without it, a ground that nobody holds would fall through to Hostile.
        if (!ground.IsOccupied) return Relation.Neutral;
        return grounds.IsOccupiedBySelf(ground) ? Relation.Own : grounds.IsOccupiedByAlly(ground) ? Relation.Ally : Relation.Hostile;
    }

    public static Relation Of(MarchColorScheme scheme) => scheme switch
    {
        MarchColorScheme.Own => Relation.Own,
        MarchColorScheme.Allied => Relation.Ally,
        MarchColorScheme.Aggressive => Relation.Hostile,
        _ => Relation.Neutral,
    };

    /// <summary>A player without an alliance has no allies.</summary>
    public static Relation OfAlliance(int allianceId, int ownAllianceId) => ownAllianceId > 0 && allianceId == ownAllianceId ? Relation.Ally : Relation.Hostile;

    /// <summary>
    /// A type without a case of its own gets the plain dot instead of an exception.
    /// </summary>
    public static Sign SignOf(WmResourceType type) => type switch
    {
        WmResourceType.Gold => Sign.Gold,
        WmResourceType.Brick => Sign.Brick,
        WmResourceType.Food => Sign.Food,
        WmResourceType.Worship => Sign.Lotus,
        _ => Sign.Dot,
    };

    public static string NameOf(MapDataFarmingGround ground) =>
        UiTextTools.GetFarmingGroundTypeName(UiEnumHelper.Convert(ground.ResourceType), ground.RequiredGuardianType);
}
