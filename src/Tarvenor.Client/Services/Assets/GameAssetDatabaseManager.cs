using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Ui.Framework.Converters;

namespace Tarvenor.Services.Assets;

/// Tells which models belong to the things of the game.
public static class GameAssetDatabaseManager
{
    const string BASE = "buildings_mandatory_base", FOLDER = "Assets/Content/City/";
    /// From these levels on a building gets its next look.
    static readonly int[] s_looksFrom = [0, 7, 14];

    static readonly Dictionary<UiBuildingType, IBuildingAsset> s_buildings = Enum.GetValues<UiBuildingType>().Where(t => t != UiBuildingType.Invalid).ToDictionary(t => t, MakeBuilding);
    static readonly BuildingEnvironmentAsset s_environment = new()
    {
        BuildingFlagLocation = new(FOLDER + "Flag", BASE),
        MandatoryFlagLocation = new(FOLDER + "MandatoryFlag", BASE),
        ConstructionSiteLocation = new(FOLDER + "ConstructionSite", BASE),
        SlotMarkerLocation = new(FOLDER + "SlotMarker", BASE),
    };

    public static IBuildingAsset? GetBuilding(UiBuildingType type) => s_buildings.GetValueOrDefault(type);
    public static IBuildingEnvironmentAsset? GetBuildingEnvironment() => s_environment;

    static IBuildingAsset MakeBuilding(UiBuildingType type) => new BuildingAsset
    {
        Type = type,
        Mandatory = BuildingTable.Of(UiEnumHelper.Convert(type)).Ring == CityRing.Inner,
        Levels = [.. s_looksFrom.Select((level, i) => new BuildingLevelData { MinLevel = level, PrefabLocation = new($"Assets/Content/Buildings/{type}{i + 1}", "buildings") })],
    };
}
