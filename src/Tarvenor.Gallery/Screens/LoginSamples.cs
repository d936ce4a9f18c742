using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Logins;

namespace Tarvenor.Gallery.Screens;

/// <summary>The login screen while the game loads.</summary>
[SceneBuilder("Screen.Loading")]
sealed class LoadingPage() : LoginPage(login =>
{
    login.ShowLoadingScreen(animated: false);
    login.m_tip.Get<Text>()!.Value = LocalizationManager.GetString("base.hints.hint003");
    login.SetAssetBundleLoadingProgress(1);
    login.SetLoadingProgress(0.5f);
});

/// <summary>The login screen on the way to the world map.</summary>
[SceneBuilder("Screen.Loading.Map")]
sealed class LoadingMapPage() : LoginPage(login =>
{
    login.SetScreenPurpose(UiLogin.ScreenPurpose.TransitionToMap);
    login.ShowLoadingScreen(animated: false);
});

/// <summary>The login screen between two attempts.</summary>
[SceneBuilder("Screen.Waiting")]
sealed class WaitingPage() : LoginPage(login => login.ShowLoginCountdown(10));

/// <summary>Shows the login screen in one of its states.</summary>
abstract class LoginPage(Action<UiLogin> show) : ISceneBuilder
{
    public IEnumerable<float> Build(SceneBuild b)
    {
        var canvas = LoginScene.Build(b);
        canvas.Get<OpensAlone>()!.Fill = () =>
        {
            var login = canvas.GetInChildren<UiLogin>()!;
            login.SetScreenPurpose(UiLogin.ScreenPurpose.Login);
            show(login);
        };
        yield return 1;
    }
}
