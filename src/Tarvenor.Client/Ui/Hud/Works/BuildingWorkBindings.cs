/*
 * Ties the two signals for building work to their commands, so that callers dispatch a signal and
 * need not know who carries it out.
 */
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.Works;

/// <summary>Interface bindings for starting and finishing building work.</summary>
public sealed class BuildingWorkBindings : IFeatureBindings
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<UiStartBuildingTaskSignal, UiStartBuildingTaskCommand>();
        commands.Bind<FinishFreeFinishableTasksSignal, FinishFreeFinishableTasksCommand>();
    }
}
