namespace Tarvenor.Ui.Screens.Obelisks;

/// <summary>The obelisk's panel as the world map opens it.</summary>
[SceneBuilder("Dialog.Obelisk")]
sealed class MapObeliskScene : ObeliskScene;
