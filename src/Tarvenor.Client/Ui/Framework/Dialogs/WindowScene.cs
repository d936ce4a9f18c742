using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Dialogs;

/// The scene of something that opens above the game: a canvas with one piece on it. In the game its loader takes that piece.
/// Looked at alone, it opens by itself and shows the state of a made-up player.
abstract class WindowScene : ISceneBuilder
{
    public IEnumerable<float> Build(SceneBuild b)
    {
        SceneTexts.Need();
        bool isAlone = Context.Root == null;
        if (isAlone)
        {
            b.Object("Sample").Add<SampleLogin>();
            b.Object("UI manager").Add<UiManager>();
        }
        var canvas = b.ScreenCanvas();
        if (isAlone)
        {
            canvas.Add<RawImage>(i => (i.Texture, i.PointerTarget) = (BuiltIn.Load<Texture>("pictures/river_city"), false));
            canvas.Add<OpensAlone>(o => (o.Prepare, o.OpenWith) = (Choose, OpenWith));
        }
        var window = canvas.Box("Window");
        window.Add<Canvas>();           // it grows while it fades in: as a whole, and not each of its parts anew
        Fill(window);
        if (isAlone) window.SetActive(false);       // its views look at the choice when they begin
        yield return 1;
    }

    /// Makes the object one that opens and closes, and puts views and parts on it.
    protected abstract void Fill(SceneObject window);

    /// For a look at the scene alone: sets what the player would have chosen before.
    protected virtual void Choose() { }

    /// For a look at the scene alone: what the game would open it with.
    protected virtual IDialogContext? OpenWith() => null;
}
