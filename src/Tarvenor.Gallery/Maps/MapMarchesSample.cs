namespace Tarvenor.Gallery.Maps;

/// <summary>The world map with marches of every kind. Each one walks to its target, fights if it came for that, walks home and sets out again.</summary>
[SceneBuilder("worldmap.Marches")]
class MapMarchesSample(float distance) : WorldMapSample(SampleMapMarches.Home, distance)
{
    public MapMarchesSample() : this(14) { }

    public override IEnumerable<float> Build(SceneBuild b)
    {
        var steps = base.Build(b);
        b.Object("Marches").Add<SampleMapMarches>();
        return steps;
    }

    [SceneBuilder("worldmap.Marches.Close")]
    sealed class Close() : MapMarchesSample(distance: 8);
}
