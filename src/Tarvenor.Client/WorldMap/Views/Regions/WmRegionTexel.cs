namespace Tarvenor.WorldMap.Views;

/// <summary>Who holds one tile, and the colour of his border.</summary>
public readonly record struct WmRegionTexel(long m_ownerId, Color m_color)
{
    public static readonly WmRegionTexel Unclaimed = new(-1, Color.Clear);
}
