using System.Collections;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Samples;

/// <summary>Opens a dialog or overlay alone, with the sample player's state. Mark one subclass per window with `[Preview]` and the window's own name;
/// further states are scenes of their own, such as `[SceneBuilder("Dialog.Upgrade.Blocked")]`.</summary>
abstract class WindowSample<TScene> : SampleScreen where TScene : WindowScene, new()
{
    protected sealed override void Fill(SceneObject canvas)
    {
        canvas.Add<RawImage>(backdrop =>
        {
            backdrop.Texture = BuiltIn.Load<Texture>("pictures/river_city");
            backdrop.PointerTarget = false;
        });
        var veil = canvas.FootVeil();                   // as behind the game's bottom bar
        veil.SetActive(false);
        var window = new TScene().AddWindow(canvas);
        window.SetActive(false);       // Its views read the selection when they are enabled, after Choose.
        canvas.Add<OpensAlone>(opener =>
        {
            opener.Prepare = Choose;
            opener.OpenWith = OpenWith;
            opener.Fill = () =>
            {
                opener.StartCoroutine(ShowVeil());
                Act(window);
            };
        });

        IEnumerator ShowVeil()
        {
            yield return null;          // By then the window has decided whether it hides the bar.
            veil.SetActive(window.Get<UiDialog>() is { IsFullscreen: true, m_hideBottomBar: false });
        }
    }

    /// <summary>The sample player's model or service of that type.</summary>
    protected static T Get<T>() where T : class => Context.Root!.Binder.Get<T>();

    /// <summary>Sets the selection and state that the player would have before the window opens.</summary>
    protected virtual void Choose() { }

    /// <summary>Does what the player would do in the open window, such as opening one of its pages.</summary>
    protected virtual void Act(SceneObject window) { }

    /// <summary>The context that the game would open the window with.</summary>
    protected virtual IDialogContext? OpenWith() => null;
}
