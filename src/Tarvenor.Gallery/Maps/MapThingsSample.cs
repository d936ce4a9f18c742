namespace Tarvenor.Gallery.Maps;

/// <summary>The world map with one of everything that can stand on it, on the open ground in the middle of the world.</summary>
[SceneBuilder("worldmap.Things")]
class MapThingsSample(SampleMapThings.Selection selection) : WorldMapSample(SampleMapThings.Centre)
{
    public MapThingsSample() : this(SampleMapThings.Selection.Places) { }

    public override IEnumerable<float> Build(SceneBuild b)
    {
        var steps = base.Build(b);
        b.Object("Things").Add<SampleMapThings>(t => t.m_selection = selection);
        return steps;
    }

    [SceneBuilder("worldmap.Monsters")]
    sealed class Monsters() : MapThingsSample(SampleMapThings.Selection.Monsters);

    [SceneBuilder("worldmap.Alliances")]
    sealed class Alliances() : MapThingsSample(SampleMapThings.Selection.AllianceBuildings);
}
