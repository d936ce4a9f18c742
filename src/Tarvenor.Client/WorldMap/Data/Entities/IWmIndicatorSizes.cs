namespace Tarvenor.WorldMap.Data;

/// Knows how large the selection indicator is drawn around entities that cover several tiles.
public interface IWmIndicatorSizes
{
    float GetIndicatorSizeForAllianceBuildingType(AllianceBuildingType type);
    float GetIndicatorSizeForThroneWarsLocation();
}
