using Tarvenor.CityScene;

namespace Tarvenor.Gallery;

// The city from its other three sides, each in its own light; a new city, and a burning one.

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
