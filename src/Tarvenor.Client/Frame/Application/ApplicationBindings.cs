/*
 * Registers what the program shares: commands that answer signals, single models, and mediators
 * for views. The signals that ApplicationMediator raises on pause and quit, and the one
 * ApplicationModel raises on a change of connectivity, find their commands here.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.SceneSwitches;

namespace Tarvenor.Frame.Application;

/// <summary>What the whole program shares.</summary>
public sealed class ApplicationBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        // Decided once, when the commands are mapped, by comparing the device's memory with a
        // threshold. Just one of the two commands is bound, so a scene switch is not carried out
        // twice.
        if (ApplicationModel.LoadScenesAdditive) commands.Bind<SwitchSceneSignal, SwitchSceneAdditiveCommand>();
        else commands.Bind<SwitchSceneSignal, SwitchSceneSingleCommand>();
        commands.Bind<GameErrorSignal, GameErrorCommand>();
        commands.Bind<GoogleAccountNotFoundErrorSignal, GoogleAccountNotFoundErrorCommand>();
        commands.Bind<GameCenterAccountNotFoundErrorSignal, GameCenterAccountNotFoundErrorCommand>();
        commands.Bind<GamePausedSignal, ReconnectAfterApplicationPauseCommand>();
        commands.Bind<GameQuitSignal, GameQuitCommand>();
        commands.Bind<ConnectivityChangedSignal, ConnectivityChangedCommand>();
    }

    public void MapModels(Binder binder)
    {
        binder.Single<ContextSingletons>();
        binder.Single<ITvPlayerPrefs, TvPlayerPrefs>();
        binder.Single<ApplicationModel>();
    }

    public void MapViews(MediationBinder views)
    {
        views.Bind<MainView, ApplicationMediator>();
        views.Bind<Building, BuildingMediator>();
    }
}
