namespace Tarvenor.Frame.Options;

/// Binds the player's options and the quality settings.
public sealed class OptionsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<OptionChangedSignal, OptionChangedCommand>();

    public void MapModels(Binder binder)
    {
        binder.Single<OptionsModel>();
        binder.Single<TvQualitySettings>();
    }
}
