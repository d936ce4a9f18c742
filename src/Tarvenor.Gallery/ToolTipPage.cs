/*
 * Shows one tooltip over a city picture, with its texts given as wording keys.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Gallery;

/// <summary>A tooltip with all possible contents.</summary>
[SceneBuilder("Gallery.ToolTip")]
sealed class ToolTipPage : ISceneBuilder
{
    public IEnumerable<float> Build(SceneBuild b)
    {
        SceneTexts.Need();
        var canvas = b.ScreenCanvas();
        canvas.Box("City").Add<RawImage>(i => i.Texture = BuiltIn.Load<Texture>("pictures/river_city"));
        var tip = canvas.ToolTip();
        // Build only stores the call; the tooltip opens when OpensAlone runs Fill. The keys are
        // looked up because localize is true, and the null leaves one argument empty.
        canvas.Add<OpensAlone>(a =>
            a.Fill = () => tip.Open("base.hints.hint000", "base.hints.firsthint", "base.login.title", Art.Icon("resource/m_gold"), null, localize: true));
        yield return 1;
    }
}
