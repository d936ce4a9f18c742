using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Ingame;

namespace Tarvenor.Ui.Framework.Views;

/// The base of components of the interface that need nothing from the context.
public abstract class UiBehaviour : Component
{
    public static IUiScreenManager? ScreenManager => UiScreenManager.Instance;
    public static IUiIngame? Ingame => ScreenManager?.Ingame;
    public static UiActionBar? ActionBar => Ingame?.BottomBar?.ActionBar;
    public static UiManager UiManager => UiManager.Instance!;

    /// The routine goes on when this component's own object is switched off.
    public static Routine? StartCoroutineInRoutineRunner(IEnumerator routine) => TvCoroutineProvider.Instance.OrNone()?.StartCoroutine(routine);
    public static void StopCoroutineInRoutineRunner(Routine? routine) => TvCoroutineProvider.Instance.OrNone()?.StopCoroutine(routine);

    /// A copy of the component's object beside it.
    public static T CloneScenode<T>(T source) where T : Component => CloneScenode(source, source.Transform.Parent);

    /// A copy of the component's object, placed in `parent` as the source is in its own.
    public static T CloneScenode<T>(T source, Transform? parent) where T : Component => Life.Clone(source.SceneObject, parent).Get<T>()!;
}
