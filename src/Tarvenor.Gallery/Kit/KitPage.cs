/*
 * Gives the kit pages a common frame: canvas, background, edge shades, and a top bar with sample
 * goods. Build first lets the subclass place its content through Fill, then adds the bar, and
 * calls Finish last for whatever lies beside or above the page.
 */
using System.Globalization;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Gallery.Kit;

/// <summary>A page that shows parts of the interface between a top bar and its edges.</summary>
abstract class KitPage(string title) : ISceneBuilder
{
    static readonly (string Icon, int Amount)[] s_goods =
        [("resource/m_gold", 23900), ("resource/m_brick", 12450), ("resource/m_food", 8120), ("resource/m_worship", 4210), ("resource/m_ankh", 340)];

    public IEnumerable<float> Build(SceneBuild b)
    {
        SceneTexts.Need();
        var canvas = b.Rect("Canvas");
        canvas.Add<Canvas>();
        canvas.Add<Raycaster>();
        canvas.Plate(Looks.Plain(Theme.Night900));
        EdgeShades.AddTo(canvas);
        // The bar is added to the canvas and not to this column, so the top padding has to reserve
        // its height plus 24.
        Fill(canvas.Column(padding: new(Theme.Pad, Theme.Pad, Theme.TopBar + 24, 0), name: "Page"));
        var bar = canvas.TopBar(title, [.. s_goods.Select(g => g.Icon)]);
        // Amounts and goods match by index because the bar was made from the same array. 23900 is
        // shown as 23,900 in any system language.
        for (int i = 0; i < s_goods.Length; i++) bar.Amounts[i].Value = s_goods[i].Amount.ToString("N0", CultureInfo.InvariantCulture);
        Finish(canvas);
        yield return 1;
    }

    protected abstract void Fill(SceneObject page);
    /// <summary>Adds objects beside or above the page.</summary>
    protected virtual void Finish(SceneObject canvas) { }

    protected static void Pose(Component part, ControlState state) => part.Add<Posed>(p => p.State = state);
}
