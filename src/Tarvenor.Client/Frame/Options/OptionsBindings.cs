namespace Tarvenor.Frame.Options;

/// <summary>Binds the player's options and the quality settings.</summary>
public sealed class OptionsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<OptionChangedSignal, OptionChangedCommand>();

    public void MapModels(Binder binder)
    {
        binder.Single<OptionsModel>();
        binder.Single<TvQualitySettings>();
    }
}
