namespace Tarvenor.Ui.Data.Prices;

/// <summary>What it costs to have at once what is missing.</summary>
public interface IAnkhPriceDataProvider
{
    /// <param name="costs">What is needed; what the city has of it is free.</param>
    int GetAnkhPrice(Dictionary<UiResourceType, int> costs, long remainingSeconds);
    int GetAnkhPrice(UiResourceType type, int cost);
    int GetAnkhPrice(long remainingSeconds);
}
