using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Base class for the scene of a dialog or overlay: a canvas with one window on it, which the game's scene loader takes over.
/// Opened without a running game, the scene builds its preview from the gallery instead.</summary>
abstract class WindowScene : ISceneBuilder
{
    public IEnumerable<float> Build(SceneBuild b) => PreviewAttribute.IsNeeded ? PreviewAttribute.Build(b) : BuildForGame(b);

    /// <summary>Builds the window below the canvas and returns it.</summary>
    public SceneObject AddWindow(SceneObject canvas)
    {
        var window = canvas.Box("Window");
        window.Add<Canvas>();           // A nested canvas scales as a whole while it fades in, without rebuilding its children's meshes.
        Fill(window);
        return window;
    }

    /// <summary>Adds the open/close animator, the views and the controls to the window.</summary>
    protected abstract void Fill(SceneObject window);

    IEnumerable<float> BuildForGame(SceneBuild b)
    {
        SceneTexts.Need();
        AddWindow(b.ScreenCanvas());
        yield return 1;
    }
}
