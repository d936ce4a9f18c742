using Tarvenor.Frame;
using Tarvenor.Model.Rallies;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>Binds the command that opens the page of a rally.</summary>
public sealed class RallyScreenBindings : IFeatureBindings
{
    public void MapCommands(CommandBinder commands) => commands.Bind<RallyShowDetailScreenSignal, RallyShowDetailScreenCommand>();
}
