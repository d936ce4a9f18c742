using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Ingame;

namespace Tarvenor.Gallery.Samples;

/// Lets views find what a page has of the running game's screen.
sealed class SampleScreens(IUiIngame ingame) : IUiScreenManager
{
    public IUiIngame Ingame => ingame;

    public bool CloseScreen(UiScreenManager.Screen type) => false;
    public bool SelectScreen(UiScreenManager.Screen type) => false;
}
