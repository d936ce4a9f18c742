using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Gallery.Samples;

/// Shows a part of the running game alone: it is built into a canvas, and lives with the state of a made-up player.
abstract class SampleScreen : ISceneBuilder
{
    public IEnumerable<float> Build(SceneBuild b)
    {
        SceneTexts.Need();
        b.Object("Sample").Add<SampleLogin>(l => l.m_clockRuns = ClockRuns);
        b.Object("UI manager").Add<UiManager>();
        var canvas = b.ScreenCanvas();
        Fill(canvas);
        yield return 1;
    }

    /// Screens without times need none.
    protected virtual bool ClockRuns => true;

    protected abstract void Fill(SceneObject canvas);
}
