using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

/// <summary>One kind of territory, as the region view draws it.</summary>
public interface IWmRegionView
{
    BaseWmRegionsModel Model { get; }
    Signal GetRegionChangeSignal();
    Color GetBorderColor(int ownerId);
}
