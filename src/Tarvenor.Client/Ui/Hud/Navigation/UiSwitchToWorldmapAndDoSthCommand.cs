using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Navigation;

/// Does something that needs the world map.
public abstract class UiSwitchToWorldmapAndDoSthCommand() : UiSwitchToSceneAndDoSthCommand(GameConfig.SCENE_WORLDMAP)
{
    protected abstract void OnSwitchedToWorldmap();

    protected sealed override void OnSwitchedToScene() => OnSwitchedToWorldmap();
}
