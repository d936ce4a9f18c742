namespace Tarvenor.WorldMap.Data;

/// <summary>Knows how large the selection indicator is drawn around entities that cover several tiles.</summary>
public interface IWmIndicatorSizes
{
    float GetIndicatorSizeForAllianceBuildingType(AllianceBuildingType type);
    float GetIndicatorSizeForThroneWarsLocation();
}
