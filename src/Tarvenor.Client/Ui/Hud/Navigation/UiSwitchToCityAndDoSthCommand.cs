using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Base class for actions that need the city.</summary>
public abstract class UiSwitchToCityAndDoSthCommand() : UiSwitchToSceneAndDoSthCommand(GameConfig.SCENE_ORBIT)
{
    protected abstract void OnSwitchedToCity();

    protected sealed override void OnSwitchedToScene() => OnSwitchedToCity();
}
