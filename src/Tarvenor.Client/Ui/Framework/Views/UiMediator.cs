/*
 * Gives derived mediators their injected, typed view and shortcuts to the current screen manager
 * and in-game screen, both of which can be null.
 */
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Ingame;

namespace Tarvenor.Ui.Framework.Views;

/// <summary>The mediator of a view of the user interface.</summary>
public abstract class UiMediator<TMediator, TView> : TvMediator where TMediator : UiMediator<TMediator, TView> where TView : View
{
    [Inject] public TView View { get; set; }

    protected static IUiScreenManager? ScreenManager => UiScreenManager.Instance;
    protected static IUiIngame? Ingame => ScreenManager?.Ingame;
}
