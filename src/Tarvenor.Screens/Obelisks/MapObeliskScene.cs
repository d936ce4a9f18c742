namespace Tarvenor.Ui.Screens.Obelisks;

/// The obelisk's panel as the world map opens it.
[SceneBuilder("Dialog.Obelisk")]
sealed class MapObeliskScene : ObeliskScene;
