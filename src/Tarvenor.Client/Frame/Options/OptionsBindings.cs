namespace Tarvenor.Frame.Options;

/// The player's options, and what follows from them for picture and sound.
public sealed class OptionsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<OptionChangedSignal, OptionChangedCommand>();

    public void MapModels(Binder binder)
    {
        binder.Single<OptionsModel>();
        binder.Single<TvQualitySettings>();
    }
}
