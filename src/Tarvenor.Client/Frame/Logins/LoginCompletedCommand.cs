using Tarvenor.Frame.Application;

namespace Tarvenor.Frame.Logins;

/// Starts the game when the player's state is there. After a silent login the player stays where he is.
public sealed class LoginCompletedCommand : Command
{
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }

    public override void Execute()
    {
        LoginModel.IsLoggedInCompletedAndDynamicDataRecieved = true;
        if (Scenes.Find(GameConfig.SCENE_ORBIT) == null && Scenes.Find(GameConfig.SCENE_WORLDMAP) == null) SwitchSceneSignal.Dispatch(GameConfig.SCENE_ORBIT);
    }
}
