namespace Tarvenor.WorldMap.Views;

/// One kind of territory, as the region view draws it.
public interface IWmRegionView
{
    Signal GetRegionChangeSignal();
    /// Null where no territory of this kind lies.
    WmRegionTexel? GetTexel(int x, int y);
}
