/*
 * Assembles the offline world map: Build adds the login and the visit object, then returns the
 * steps of WorldMapScene.BuildMap. The visit object creates the player's city on the given tile
 * and sets the camera distance once the map has loaded. The nested classes differ only in tile and
 * distance, while other samples derive from this class and add an object of their own after
 * calling the base Build.
 */
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.WorldMap;

namespace Tarvenor.Gallery.Maps;

/// <summary>The world map without a server, seen from the sample player's city.</summary>
[Preview(GameConfig.SCENE_WORLDMAP)]
class WorldMapSample(IntVector2 city, float distance = 14) : ISceneBuilder
{
    /// <summary>On green land, across the river from the desert.</summary>
    public WorldMapSample() : this(new(262, 103)) { }

    public virtual IEnumerable<float> Build(SceneBuild b)
    {
        SceneTexts.Need();
        b.Object("Sample").Add<SampleLogin>();
        b.Object("Visit").Add<SampleMapVisit>(v =>
        {
            v.m_city = city;
            v.m_distance = distance;
        });
        // The steps are passed on for the caller to run, so an override must return them as well.
        return WorldMapScene.BuildMap(b);
    }

    /// <summary>
    /// Keeps the default tile, but sets a camera distance of 6 instead of 14.
    /// </summary>
    [SceneBuilder("worldmap.Close")]
    sealed class Close() : WorldMapSample(new(262, 103), distance: 6);

    [SceneBuilder("worldmap.Desert")]
    sealed class Desert() : WorldMapSample(new(170, 60));

    [SceneBuilder("worldmap.Jungle")]
    sealed class Jungle() : WorldMapSample(new(440, 455));

    [SceneBuilder("worldmap.Snow")]
    sealed class Snow() : WorldMapSample(new(60, 545));

    [SceneBuilder("worldmap.Volcano")]
    sealed class Volcano() : WorldMapSample(new(450, 305));

    [SceneBuilder("worldmap.Throne")]
    sealed class Throne() : WorldMapSample(new(323, 319));

    /// <summary>Where four lands meet.</summary>
    [SceneBuilder("worldmap.Crossing")]
    sealed class Crossing() : WorldMapSample(new(259, 389));

    [SceneBuilder("worldmap.Coast")]
    sealed class Coast() : WorldMapSample(new(5, 6));
}
