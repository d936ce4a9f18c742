using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.Works;

/// Interface bindings for starting and finishing building work.
public sealed class BuildingWorkBindings : IFeatureBindings
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<UiStartBuildingTaskSignal, UiStartBuildingTaskCommand>();
        commands.Bind<FinishFreeFinishableTasksSignal, FinishFreeFinishableTasksCommand>();
    }
}
