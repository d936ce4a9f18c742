using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.TextLinks;

/// <summary>Binds the command for links in texts.</summary>
public sealed class TextLinkBindings : IFeatureBindings
{
    public void MapCommands(CommandBinder commands) => commands.Bind<UiTextLinkActionSignal, UiTextLinkActionCommand>();
}
