using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Ingame;

namespace Tarvenor.Ui.Framework.Views;

/// <summary>Base class for interface components that need no injection.</summary>
public abstract class UiBehaviour : Component
{
    public static IUiScreenManager? ScreenManager => UiScreenManager.Instance;
    public static IUiIngame? Ingame => ScreenManager?.Ingame;
    public static UiActionBar? ActionBar => Ingame?.BottomBar?.ActionBar;
    public static UiManager UiManager => UiManager.Instance!;

    /// <summary>Starts a coroutine that keeps running when this component's object is deactivated.</summary>
    public static Routine? StartCoroutineInRoutineRunner(IEnumerator routine) => TvCoroutineProvider.Instance.OrNone()?.StartCoroutine(routine);
    public static void StopCoroutineInRoutineRunner(Routine? routine) => TvCoroutineProvider.Instance.OrNone()?.StopCoroutine(routine);

    /// <summary>Clones the component's object under the same parent.</summary>
    public static T CloneScenode<T>(T source) where T : Component => CloneScenode(source, source.Transform.Parent);

    /// <summary>Clones the component's object under `parent`, with the same local placement.</summary>
    public static T CloneScenode<T>(T source, Transform? parent) where T : Component => Life.Clone(source.SceneObject, parent).Get<T>()!;
}
