using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

/// <summary>What the content tool and the strategic map agree on about the picture of the whole world.</summary>
public static class StrategicMapPicture
{
    public const string PATH = WmSerializer.DEFAULT_RESOURCE_DIR + "strategic_map.png";
    /// <summary>The sea on each side, as a fraction of the picture's size.</summary>
    public const float MARGIN = 0.05f;

    /// <summary>The colour at the picture's edges, which the screen continues around it.</summary>
    public static Color Sea => Color.Hex("#14638A");
}
