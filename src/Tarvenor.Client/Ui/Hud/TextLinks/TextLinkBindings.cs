using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.TextLinks;

/// Binds the command for links in texts.
public sealed class TextLinkBindings : IFeatureBindings
{
    public void MapCommands(CommandBinder commands) => commands.Bind<UiTextLinkActionSignal, UiTextLinkActionCommand>();
}
