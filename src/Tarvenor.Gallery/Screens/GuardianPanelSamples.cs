/*
 * Lays out the panels about one guardian in four columns, with one page for each state of a
 * guardian. The subclasses only pass a guardian and, for the captive, another owner to
 * GuardianPanelsPage, whose sealed Fill does the rest. It builds everything under an inactive
 * page, and the OpensLater callback then adds the captivity data, sets the selection and activates
 * the page, in that order.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Guardians;

namespace Tarvenor.Gallery.Screens;

/// <summary>All panels about the selected guardian, side by side, as the guardian dialog holds them on its tabs.</summary>
abstract class GuardianPanelsPage(string guardian, int owner = GuardianPanelsPage.ME) : SampleScreen
{
    /// <summary>
    /// Player ids, given as the owner of the guardian; ME is the default.
    /// </summary>
    protected const int ME = 7, ENEMY = 1042;
    const float WIDTH = 448;

    protected override bool ClockRuns => false;

    protected sealed override void Fill(SceneObject canvas)
    {
        canvas.Plate(Looks.Plain(Theme.Night600));
        var page = canvas.Box("Page");
        page.SetActive(false);          // The panels read the selection when they are enabled.
        page.Add<HorizontalLayout>(layout => (layout.Padding, layout.Spacing, layout.ChildAlign, layout.FillsBreadth) =
            (new(Theme.Pad), Theme.Pad, Align.UpperLeft, false));
        // Both stand on the canvas, outside the inactive page, and are built first because the
        // captive panel and the modifier cards take them as arguments.
        var question = canvas.CaptiveQuestion();
        var breakdown = canvas.SkillBreakdown();
        var first = Column(page);
        var basic = first.BasicInfo();
        first.LevelPanel();
        var second = Column(page);
        second.SummonTeaser();
        second.MaterialPanel();
        second.CapturedPanel();
        second.SacrificedPanel();
        second.CaptivePanel(question);
        second.ActionPanel();
        Column(page).Sized(height: 600).ModifierCards(breakdown);
        Column(page).Sized(height: 600).ModifierRows();
        canvas.Add<OpensLater>(opener => opener.Open = () =>
        {
            SampleGuardians.AddCaptivity();
            // The selection has to be in place before the page is activated, or the panels would
            // read the previous one.
            UiView.SelectionModel.SelectedGuardian = new(guardian, owner);
            page.SetActive(true);
            // The basic info is told its owner and guardian directly, and only once it is active.
            basic.UpdateContent(owner, guardian);
        });
    }

    static SceneObject Column(SceneObject page)
    {
        // The fixed width keeps the columns equal whatever they hold; those with modifiers get a
        // fixed height as well.
        var column = page.Column(padding: new(Theme.Gap), name: "Column").Sized(width: WIDTH);
        column.Plate(Looks.Panel);
        return column;
    }
}

[SceneBuilder("Gallery.Guardian")]
sealed class GuardianPanels() : GuardianPanelsPage(SampleGuardians.CITY_GUARDIAN);

[SceneBuilder("Gallery.Guardian.Best")]
sealed class BestGuardianPanels() : GuardianPanelsPage("MONSTER_ASSASSIN_CROCODILE");

[SceneBuilder("Gallery.Guardian.NotSummoned")]
sealed class NotSummonedGuardianPanels() : GuardianPanelsPage("MONSTER_HEALER_PHOENIX");

[SceneBuilder("Gallery.Guardian.Captured")]
sealed class CapturedGuardianPanels() : GuardianPanelsPage("MONSTER_SIEGE_MONKEY");

[SceneBuilder("Gallery.Guardian.Sacrificed")]
sealed class SacrificedGuardianPanels() : GuardianPanelsPage("MONSTER_ELEMENTAL_ICE_GENIE");

/// <summary>
/// The one page with a foreign owner: the guardian belongs to the enemy, and so both the selection
/// and the basic info carry that id.
/// </summary>
[SceneBuilder("Gallery.Guardian.Captive")]
sealed class CaptiveGuardianPanels() : GuardianPanelsPage("MONSTER_UNDERWORLD_DARK_DEMON", ENEMY);
