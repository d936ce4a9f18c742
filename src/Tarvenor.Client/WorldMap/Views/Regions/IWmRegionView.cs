using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

/// One kind of territory, as the region view draws it.
public interface IWmRegionView
{
    BaseWmRegionsModel Model { get; }
    Signal GetRegionChangeSignal();
    Color GetBorderColor(int ownerId);
}
