/*
 * Ties the two locale signals to the commands that handle them, and binds a single `LocaleService`
 * behind `ILocaleService`.
 */
namespace Tarvenor.Frame.Locales;

/// <summary>Binds the classes for languages and texts.</summary>
public sealed class LocaleBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<LoadLanguageSignal, LoadLanguageCommand>();
        commands.Bind<SwitchLocaleSignal, SwitchLocaleCommand>();
    }

    public void MapServices(Binder binder) => binder.Single<ILocaleService, LocaleService>();
}
