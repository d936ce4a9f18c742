/*
 * Picks the name by the first pattern that fits the entity on the tile, so the order of the cases
 * matters. The player's own city must precede other cities, or it would be named as allied or
 * enemy, and a dead monster that becomes a shrine must precede monsters in general, or it would
 * get a monster's name. An empty tile or another kind of entity falls to the last case.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Bookmarks;

/// <summary>Proposes a bookmark's name from what stands on its tile.</summary>
static class BookmarkNames
{
    public static string For(IntVector2 tile, IUiLogicData data) => data.WmSelectionDataProvider.GetEntity(tile.x, tile.y) switch
    {
        MapDataFarmingGround ground => UiTextTools.GetFarmingGroundTypeName(UiEnumHelper.Convert(ground.ResourceType), ground.RequiredGuardianType),
        MapDataCity city when city.Id == data.CityDataProvider.PlayerCityId => UiTextTools.Localize("base.map.own_city"),
        MapDataCity city => UiTextTools.Localize(
            data.CityDataProvider.IsAlly(city) ? "base.map.bookmarks_premade_name_allied_city" : "base.map.bookmarks_premade_name_enemy_city"),
        MapDataMonster { IsDead: true, BecomesShrine: true } monster => UiTextTools.GetFarmingGroundTypeName(UiResourceType.Worship, monster.Type),
        MapDataMonster monster => UiTextTools.Fill("base.map.bookmarks_premade_name_monster", UiTextTools.GetGuardianName(monster.Type)),
        MapDataDungeon => UiTextTools.Localize("base.map.bookmarks_premade_name_dungeon"),
        MapDataAllianceBuilding building => UiTextTools.GetAllianceBuildingName(building.Type),
        _ => UiTextTools.Localize("base.map.bookmarks_premade_name_position"),
    };
}
