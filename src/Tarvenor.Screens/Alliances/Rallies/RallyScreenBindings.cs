using Tarvenor.Frame;
using Tarvenor.Model.Rallies;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// Binds the command that opens the page of a rally.
public sealed class RallyScreenBindings : IFeatureBindings
{
    public void MapCommands(CommandBinder commands) => commands.Bind<RallyShowDetailScreenSignal, RallyShowDetailScreenCommand>();
}
