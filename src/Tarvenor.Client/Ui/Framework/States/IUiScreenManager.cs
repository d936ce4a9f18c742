using Tarvenor.Ui.Ingame;

namespace Tarvenor.Ui.Framework.States;

/// Switches between the login screen and the in-game screen.
public interface IUiScreenManager
{
    IUiIngame Ingame { get; }
    bool CloseScreen(UiScreenManager.Screen type);
    bool SelectScreen(UiScreenManager.Screen type);
}
