/*
 * Lays out the building info dialog and connects its parts to the components that work with them.
 * Fill builds the side panel from top to bottom: picture and texts, values, storage bar,
 * restriction banner and actions. The texts start out empty, and at the end UiBuildingInfo
 * receives the references. ProductionInfoScene inherits the whole layout and changes only the
 * sample building.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Hud.Actions;

namespace Tarvenor.Ui.Screens.Buildings;

/// Builds the panel that tells about a building.
[SceneBuilder("Dialog.Info")]
class BuildingInfoScene : DialogScene
{
    const float PICTURE = 104, ACTION = 131.2f;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        const int lines = 3;
        var panel = screen.SidePanel("");
        var about = panel.Content.Line(24, name: "About");
        var picture = about.Icon("building/Palace", PICTURE);
        var texts = about.Column(Theme.Tight, name: "Texts").Flexible();
        var level = texts.Text("", Theme.Subtitle, name: "Level");
        var text = texts.Lines("", Theme.Quiet, lines, name: "Description");

        var values = panel.Content.Column(0, name: "Values");
        // An empty row that is handed to UiBuildingImprovementValues as its m_row.
        var row = values.Stat("", "", "symbol/power");
        var effects = values.Add<UiBuildingImprovementValues>(v => v.m_row = row);
        var storage = panel.Content.Bar(0, Theme.Turquoise400);
        var restriction = panel.Content.Banner("symbol/lock", Theme.Warning, " ", " ").Get<BannerPart>()!;

        var actions = panel.Content.Line(0, align: Align.MiddleCenter, name: "Actions");
        // The button has to exist before the action bar is added, which gets it as its m_button.
        var button = BottomBarBuilder.ActionButton(actions, ACTION);
        actions.Add<UiBuildingActionBar>(a => a.m_button = button);
        // Comes last because it gathers parts made above; a new part that UiBuildingInfo needs
        // must be assigned here too.
        screen.Add<UiBuildingInfo>(i =>
        {
            (i.m_dialog, i.m_headline, i.m_level, i.m_buildingText, i.m_picture) = (dialog, panel.Title, level, text, picture);
            (i.m_values, i.m_valuesContainer, i.m_totalStorage, i.m_restriction) = (effects, values, storage, restriction);
        });
    }

    protected override void Choose() => SampleCity.Choose(UiBuildingType.Barracks);
}

/// The same for buildings that make or keep resources.
[SceneBuilder("Dialog.ProductionInfo")]
sealed class ProductionInfoScene : BuildingInfoScene
{
    /// <summary>
    /// A farm, as an example of a building that makes resources, in place of the barracks.
    /// </summary>
    protected override void Choose() => SampleCity.Choose(UiBuildingType.Farm);
}
