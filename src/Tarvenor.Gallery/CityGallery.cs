using Tarvenor.CityScene;
using Tarvenor.CityScene.Visitors;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Gallery;

// The other three sides of the city with their lighting, a new city, and a burning one.

[SceneBuilder("Gallery.City.War")]
sealed class CityFromWar() : CitySceneBuilder(97);

[SceneBuilder("Gallery.City.Protection")]
sealed class CityFromProtection() : CitySceneBuilder(187);

[SceneBuilder("Gallery.City.Wealth")]
sealed class CityFromWealth() : CitySceneBuilder(282);

[SceneBuilder("Gallery.City.New")]
sealed class NewCity() : CitySceneBuilder(10, isNew: true);

[SceneBuilder("Gallery.City.Burning")]
sealed class CityOnFire() : CitySceneBuilder(10, burns: true);

/// <summary>The landing stage, where citizens welcome the visitor ship.</summary>
[SceneBuilder("Gallery.City.Visitor")]
sealed class CityWithVisitor() : CitySceneBuilder(310), ISceneBuilder
{
    IEnumerable<float> ISceneBuilder.Build(SceneBuild b)
    {
        var visitors = b.Object("Visitors");
        visitors.Add<OpensAlone>(alone => alone.Fill = () => ShipVoyage.BuildShip(visitors).Arrive(remainingSeconds: 0));
        return Build(b);
    }
}
