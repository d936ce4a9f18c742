using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Navigation;

/// Base class for actions that need the city.
public abstract class UiSwitchToCityAndDoSthCommand() : UiSwitchToSceneAndDoSthCommand(GameConfig.SCENE_ORBIT)
{
    protected abstract void OnSwitchedToCity();

    protected sealed override void OnSwitchedToScene() => OnSwitchedToCity();
}
