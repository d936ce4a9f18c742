namespace Tarvenor.WorldMap.Views;

/// Who holds one tile, and the colour of his border.
public readonly record struct WmRegionTexel(long m_ownerId, Color m_color)
{
    public static readonly WmRegionTexel Unclaimed = new(-1, Color.Clear);
}
