using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Ingame;

namespace Tarvenor.Gallery.Samples;

/// <summary>Gives views access to the parts of the in-game screen that a gallery page has built.</summary>
sealed class SampleScreens(IUiIngame ingame) : IUiScreenManager
{
    public IUiIngame Ingame => ingame;

    public bool CloseScreen(UiScreenManager.Screen type) => false;
    public bool SelectScreen(UiScreenManager.Screen type) => false;
}
