/*
 * Ties the two campaign signals to their commands, so that dispatching a signal runs the command
 * with the signal's values injected.
 */
using Tarvenor.Frame;
using Tarvenor.Services.Campaigns;

namespace Tarvenor.Ui.Hud.Campaigns;

/// <summary>Binds the commands of campaigns.</summary>
public sealed class CampaignBindings : IFeatureBindings
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<CrmSignals.CrmDisplaypointReachedSignal, CrmDisplaypointReachedCommand>();
        commands.Bind<CrmCallToActionTriggeredSignal, CrmCallToActionTriggeredCommand>();
    }
}
