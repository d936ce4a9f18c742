using Tarvenor.Core;

namespace Tarvenor.Gallery.Maps;

/// <summary>The build mode for an alliance building near the sample player's city.</summary>
[SceneBuilder("worldmap.Placing")]
class MapPlacementSample(AllianceBuildingType type, IntVector2? moveTo = null) : WorldMapSample(s_city)
{
    static readonly IntVector2 s_city = new(262, 103);

    public MapPlacementSample() : this(AllianceBuildingType.Citadel) { }

    public override IEnumerable<float> Build(SceneBuild b)
    {
        var steps = base.Build(b);
        b.Object("Sample placement").Add<SamplePlacement>(p => (p.m_type, p.m_start, p.m_moveTo) = (type, s_city, moveTo));
        return steps;
    }

    /// <summary>Moved to tiles that the city occupies.</summary>
    [SceneBuilder("worldmap.Placing.Blocked")]
    sealed class Blocked() : MapPlacementSample(AllianceBuildingType.Citadel, s_city - new IntVector2(1, 1));
}
