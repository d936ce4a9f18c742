using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Gallery.Samples;

/// Opens a dialog or overlay alone, with the sample player's state. Mark one subclass per window with `[Preview]` and the window's own name;
/// further states are scenes of their own, such as `[SceneBuilder("Dialog.Upgrade.Blocked")]`.
abstract class WindowSample<TScene> : SampleScreen where TScene : WindowScene, new()
{
    protected sealed override void Fill(SceneObject canvas)
    {
        canvas.Add<RawImage>(backdrop =>
        {
            backdrop.Texture = BuiltIn.Load<Texture>("pictures/river_city");
            backdrop.PointerTarget = false;
        });
        canvas.Add<OpensAlone>(opener =>
        {
            opener.Prepare = Choose;
            opener.OpenWith = OpenWith;
        });
        new TScene().AddWindow(canvas).SetActive(false);       // Its views read the selection when they are enabled, after Choose.
    }

    /// The sample player's model or service of that type.
    protected static T Get<T>() where T : class => Context.Root!.Binder.Get<T>();

    /// Sets the selection and state that the player would have before the window opens.
    protected virtual void Choose() { }

    /// The context that the game would open the window with.
    protected virtual IDialogContext? OpenWith() => null;
}
