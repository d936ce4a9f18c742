namespace Tarvenor.WorldMap.Figures;

/// <summary>Where the meshes of the world map's places lie in its bundle, and from which level on each look is shown. Looks are numbered from 1.</summary>
public static class PlaceAssets
{
    public const string Yard = "places/yard.mesh", Dome = "places/dome.mesh";
    public const string Banners = "places/banners.mesh", Scaffold = "places/scaffold.mesh", Throne = "places/throne.mesh";

    /// <summary>The yard's mesh lies this far above its origin, because the lit shader darkens whatever is lower as the foot of a thing.</summary>
    public const float YardHeight = 0.15f;

    public static readonly IReadOnlyList<int> CityLevels = [1, 5, 9, 13, 17], DungeonLevels = [1, 4, 8], FarmingGroundLevels = [1, 4, 7];
    public static readonly IReadOnlyList<WmResourceType> Resources = [WmResourceType.Gold, WmResourceType.Brick, WmResourceType.Food, WmResourceType.Worship];
    public static readonly IReadOnlyList<AllianceBuildingType> AllianceBuildings =
        [AllianceBuildingType.Citadel, AllianceBuildingType.FoodMill, AllianceBuildingType.ClayPit, AllianceBuildingType.GoldMine];

    public static string City(int look) => $"places/city{look}.mesh";
    public static string Dungeon(int look) => $"places/dungeon{look}.mesh";
    public static string FarmingGround(WmResourceType resource, int look) => $"places/{resource}{look}.mesh";
    public static string AllianceBuilding(AllianceBuildingType type) => $"places/{type}.mesh";
}
