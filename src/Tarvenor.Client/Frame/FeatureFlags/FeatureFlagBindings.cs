/*
 * Connects the feature flag parts: the received signal runs the command that changes the model,
 * and model and service are bound as single instances.
 */
namespace Tarvenor.Frame.FeatureFlags;

/// <summary>Features that the server switches.</summary>
public sealed class FeatureFlagBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<FeatureFlagNotificatonReceivedSignal, UpdateFeatureFlagModelCommand>();
    public void MapModels(Binder binder) => binder.Single<FeatureFlagModel>();
    public void MapServices(Binder binder) => binder.Single<IFeatureFlagService, FeatureFlagService>();
}
