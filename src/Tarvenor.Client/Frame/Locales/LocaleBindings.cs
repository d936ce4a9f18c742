namespace Tarvenor.Frame.Locales;

/// Binds the classes for languages and texts.
public sealed class LocaleBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<LoadLanguageSignal, LoadLanguageCommand>();
        commands.Bind<SwitchLocaleSignal, SwitchLocaleCommand>();
    }

    public void MapServices(Binder binder) => binder.Single<ILocaleService, LocaleService>();
}
