using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.Items;

/// <summary>Interface bindings for using items and asking for help.</summary>
public sealed class ItemUseBindings : IFeatureBindings
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<UiUseItemSignal, UiUseItemCommand>();
        commands.Bind<UiRequestHelpSignal, UiRequestHelpCommand>();
    }
}
