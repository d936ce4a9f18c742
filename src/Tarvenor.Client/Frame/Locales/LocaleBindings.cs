namespace Tarvenor.Frame.Locales;

/// The language of the game.
public sealed class LocaleBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<LoadLanguageSignal, LoadLanguageCommand>();
        commands.Bind<SwitchLocaleSignal, SwitchLocaleCommand>();
    }

    public void MapServices(Binder binder) => binder.Single<ILocaleService, LocaleService>();
}
