using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

/// What the content tool and the strategic map agree on about the picture of the whole world.
public static class StrategicMapPicture
{
    public const string PATH = WmSerializer.DEFAULT_RESOURCE_DIR + "strategic_map.png";
    /// The sea on each side, as a fraction of the picture's size.
    public const float MARGIN = 0.05f;

    /// The colour at the picture's edges, which the screen continues around it.
    public static Color Sea => Color.Hex("#14638A");
}
