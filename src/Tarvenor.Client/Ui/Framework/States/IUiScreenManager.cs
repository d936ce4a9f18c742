using Tarvenor.Ui.Ingame;

namespace Tarvenor.Ui.Framework.States;

/// <summary>Switches between the login screen and the in-game screen.</summary>
public interface IUiScreenManager
{
    IUiIngame Ingame { get; }
    bool CloseScreen(UiScreenManager.Screen type);
    bool SelectScreen(UiScreenManager.Screen type);
}
