using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Base class for actions that need the world map.</summary>
public abstract class UiSwitchToWorldmapAndDoSthCommand() : UiSwitchToSceneAndDoSthCommand(GameConfig.SCENE_WORLDMAP)
{
    protected abstract void OnSwitchedToWorldmap();

    protected sealed override void OnSwitchedToScene() => OnSwitchedToWorldmap();
}
