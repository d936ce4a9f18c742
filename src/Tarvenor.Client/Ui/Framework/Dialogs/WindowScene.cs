using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Dialogs;

/// Base class for the scene of a dialog or overlay: a canvas with one window on it, which the game's scene loader takes over.
/// Opened without a running game, the scene builds its preview from the gallery instead.
abstract class WindowScene : ISceneBuilder
{
    public IEnumerable<float> Build(SceneBuild b) => PreviewAttribute.IsNeeded ? PreviewAttribute.Build(b) : BuildForGame(b);

    /// Builds the window below the canvas and returns it.
    public SceneObject AddWindow(SceneObject canvas)
    {
        var window = canvas.Box("Window");
        window.Add<Canvas>();           // A nested canvas scales as a whole while it fades in, without rebuilding its children's meshes.
        Fill(window);
        return window;
    }

    /// Adds the open/close animator, the views and the controls to the window.
    protected abstract void Fill(SceneObject window);

    IEnumerable<float> BuildForGame(SceneBuild b)
    {
        SceneTexts.Need();
        AddWindow(b.ScreenCanvas());
        yield return 1;
    }
}
