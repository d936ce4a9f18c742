using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Navigation;

/// Does something that needs the city.
public abstract class UiSwitchToCityAndDoSthCommand() : UiSwitchToSceneAndDoSthCommand(GameConfig.SCENE_ORBIT)
{
    protected abstract void OnSwitchedToCity();

    protected sealed override void OnSwitchedToScene() => OnSwitchedToCity();
}
