using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Gallery.Samples;

/// <summary>Base class for scenes that show a part of the game's interface alone, with the sample player's state.</summary>
abstract class SampleScreen : ISceneBuilder
{
    public IEnumerable<float> Build(SceneBuild b)
    {
        SceneTexts.Need();
        b.Object("Sample").Add<SampleLogin>(l => l.m_clockRuns = ClockRuns);
        var manager = b.Object("UI manager");
        var fade = manager.Add<CameraFade>();       // not on a camera, so that what waits for its end never leaves the sample
        manager.Add<UiManager>(m => m.m_cameraFade = fade);
        var canvas = b.ScreenCanvas();
        Fill(canvas);
        yield return 1;
    }

    /// <summary>Whether the sample's server clock advances.</summary>
    protected virtual bool ClockRuns => true;

    protected abstract void Fill(SceneObject canvas);
}
