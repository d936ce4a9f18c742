using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Dialogs;

/// The scene of a dialog: a canvas with one piece that opens and closes. In the game its loader takes that piece.
/// Looked at alone, the dialog opens by itself and shows the state of a made-up player.
abstract class DialogScene : ISceneBuilder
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
        var canvas = b.Rect("Canvas");
        canvas.Add<Canvas>();
        canvas.Add<CanvasScaler>();
        canvas.Add<Raycaster>();
        if (isAlone) canvas.Add<OpensAlone>(o => o.Prepare = Choose);
        var screen = canvas.Box("Dialog");
        Fill(screen, screen.OpensAndCloses<UiWmDialog>(dialog => dialog.m_useTopBarCloseButton = true));
        yield return 1;
    }

    /// Puts views and parts on the object that opens. They are on while it is open.
    protected abstract void Fill(SceneObject screen, UiDialog dialog);

    /// For a look at the scene alone: sets what the player would have chosen before.
    protected virtual void Choose() { }
}
